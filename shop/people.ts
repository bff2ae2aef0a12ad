import type { CartLine, PlacedOrder } from './ordering';

/** An address as a person keeps it. */
export interface SavedAddress {
  id: string;
  name: string;
  address: string;
  address2: string;
  pincode: string;
  city: string;
  countryGeoId: string;
  countryCode: string;
  phone: string;
}

/** What somebody has chosen and bought. */
export interface Basket {
  cart: CartLine[];
  orders: PlacedOrder[];
  couponCode: string;
}

/** Somebody with an account. */
export interface Person extends Basket {
  partyId: string;
  /** The e-mail address, or the id of a sign-in provider that keeps the address to itself. */
  loginId: string;
  email: string;
  firstName: string;
  lastName: string;
  phone: string;
  countryCode: string;
  /** Logs the person in again without a password. */
  accessToken: string;
  password: string;
  /** Such an account exists but nobody may log in to it. */
  isDisabled: boolean;
  /** Store credit in paise. */
  credit: number;
  addresses: SavedAddress[];
}

/** The one-time code that reaches every address and number; the app's code entry has four cells. */
export const ONE_TIME_CODE = '1234';

const person = (partyId: string, loginId: string, known: Partial<Person>): Person => ({
  partyId,
  loginId,
  email: loginId.includes('@') ? loginId : '',
  firstName: '',
  lastName: '',
  phone: '',
  countryCode: '+91',
  accessToken: `tok-${partyId}`,
  password: '',
  isDisabled: false,
  credit: 0,
  addresses: [],
  cart: [],
  orders: [],
  couponCode: '',
  ...known,
});

const addressBook = (
  rows: [name: string, phone: string, lines: [string, string], pincode: string, city: string][],
): SavedAddress[] =>
  rows.map(([name, phone, [address, address2], pincode, city], index) => ({
    id: `${20_011 + index}`,
    name,
    address,
    address2,
    pincode,
    city,
    countryGeoId: 'IND',
    countryCode: '91',
    phone,
  }));

/** Asha has bought here before, Vikram is new to the shop, and Farah's account is closed. */
const knownPeople = (): Person[] => [
  person('100234', 'asha.rao@example.com', {
    firstName: 'Asha',
    lastName: 'Rao',
    phone: '9876543210',
    credit: 350_00,
    addresses: addressBook([
      ['Asha Rao', '9876543210', ['12 Park Road', 'Indiranagar'], '560038', 'Bengaluru'],
      ['Kamala Rao', '9845012345', ['4 Temple Street', 'Malleswaram'], '560003', 'Bengaluru'],
      ['Rohan Mehta', '9820098200', ['Flat 7B, Sea Breeze', 'Carter Road'], '400050', 'Mumbai'],
      ['Neha Kapoor', '9811122233', ['21 Babar Lane', 'Connaught Place'], '110001', 'New Delhi'],
      ['Arjun Nair', '9895098950', ['Lake View House', 'Kakkanad'], '682030', 'Kochi'],
      ['Priya Sen', '9830098300', ['9 Lake Terrace', 'Ballygunge'], '700019', 'Kolkata'],
    ]),
  }),
  person('100235', 'vikram.shah@example.com', { firstName: 'Vikram', lastName: 'Shah', phone: '9825011223' }),
  person('100236', 'farah.khan@example.com', { firstName: 'Farah', lastName: 'Khan', isDisabled: true }),
];

/** Everybody with an account; people who sign up join them. */
export class People {
  private all = knownPeople();
  private awaitingCode = new Set<string>();

  /** The person with this e-mail address or provider's id. */
  find(loginId: string): Person | undefined {
    const wanted = loginId.toLowerCase();
    return wanted ? this.all.find((known) => known.loginId.toLowerCase() === wanted) : undefined;
  }

  add(loginId: string, details: Partial<Person>): Person {
    const added = person(`${100_234 + this.all.length}`, loginId, details);
    this.all.push(added);
    return added;
  }

  /** Sends a one-time code to an e-mail address or a number. */
  sendCode(receiver: string): void {
    this.awaitingCode.add(receiver.toLowerCase());
  }

  /** Whether this is the code that the receiver was sent; a code is good for one use. */
  acceptCode(receiver: string, code: string): boolean {
    return code === ONE_TIME_CODE && this.awaitingCode.delete(receiver.toLowerCase());
  }
}
