import type { CartLine, PlacedOrder } from './orderTypes';
import { type Reminder, savedReminders } from './reminders';
import type { Ticket } from './tickets';

/** An address as a person keeps it, with all that its form can say; what nobody filled in is missing. */
export interface SavedAddress {
  id: string;
  name: string;
  address: string;
  /** Abroad, the postal code. */
  address2: string;
  pincode: string;
  city: string;
  countryGeoId: string;
  countryCode: string;
  phone: string;
  salutation?: string;
  /** home, office or other. */
  kind?: string;
  email?: string;
  houseNo?: string;
  flatHouseNo?: string;
  locality?: string;
  landmark?: string;
  doorBell?: string;
  altPhone?: string;
  altCountryCode?: string;
  /** Id that the outside look-up knows the street by. */
  streetId?: string;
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
  /** What the tokens begin with that log the person in again without a password. */
  accessToken: string;
  /** The token that each login was renewed with last. */
  renewals: Record<string, string>;
  password: string;
  /** Such an account exists but nobody may log in to it. */
  isDisabled: boolean;
  /** Store credit in paise. */
  credit: number;
  addresses: SavedAddress[];
  /** The id that was given out last. */
  lastAddressId?: number;
  reminders: Reminder[];
  /** The id that was given out last. */
  lastReminderId?: number;
  /** Questions to customer care, the newest first; `ticketsOf` reads them. */
  tickets?: Ticket[];
  /** Title, gender and days of the profile, by their names on the wire. */
  details: Partial<Record<'salutation' | 'gender' | 'dateOfBirth' | 'anniversaryDate', string>>;
  /** What was typed of the sender for the next order. */
  sender?: Partial<Sender>;
  /** The same for the orders before it. */
  lastSender?: Partial<Sender>;
}

/** Who gifts are from, by the names on the wire. */
export type Sender = Record<
  'senderName' | 'primaryContactNumber' | 'primaryCountryCode' | 'senderCity' | 'salutationId',
  string
>;

const person = (partyId: string, loginId: string, known: Partial<Person>): Person => ({
  partyId,
  loginId,
  email: loginId.includes('@') ? loginId : '',
  firstName: '',
  lastName: '',
  phone: '',
  countryCode: '+91',
  accessToken: `tok-${partyId}`,
  renewals: {},
  password: '',
  isDisabled: false,
  credit: 0,
  addresses: [],
  reminders: [],
  details: {},
  cart: [],
  orders: [],
  couponCode: '',
  ...known,
});

type Row = [
  name: string,
  phone: string,
  lines: [string, string],
  pincode: string,
  city: string,
  more?: Partial<SavedAddress>,
];

const addressBook = (rows: Row[]): SavedAddress[] =>
  rows.map(([name, phone, [address, address2], pincode, city, more], index) => ({
    id: `${20_011 + index}`,
    name,
    address,
    address2,
    pincode,
    city,
    countryGeoId: 'IND',
    countryCode: '91',
    phone,
    ...more,
  }));

/**
 * Asha has bought here before, Vikram is new to the shop, and Farah's account is closed. Venkatanarasimha has long names
 * and a number abroad, and Zoya told the shop no more than her first name. Arjun's address has no title.
 */
const knownPeople = (): Person[] => [
  person('100234', 'asha.rao@example.com', {
    firstName: 'Asha',
    lastName: 'Rao',
    phone: '9876543210',
    credit: 350_00,
    details: { salutation: 'Ms.', gender: 'F', dateOfBirth: '1990-08-05' },
    reminders: savedReminders(),
    addresses: addressBook([
      [
        'Asha Rao',
        '9876543210',
        ['12 Park Road', 'Indiranagar'],
        '560038',
        'Bengaluru',
        { salutation: 'MS', flatHouseNo: 'Flat 3', locality: 'Second Stage' },
      ],
      [
        'Kamala Rao',
        '9845012345',
        ['4 Temple Street', 'Malleswaram'],
        '560003',
        'Bengaluru',
        { salutation: 'MRS', flatHouseNo: 'Ground Floor', locality: 'Eighth Cross' },
      ],
      [
        'Rohan Mehta',
        '9820098200',
        ['Sea Breeze Towers', 'Carter Road'],
        '400050',
        'Mumbai',
        { salutation: 'MR', kind: 'office', flatHouseNo: 'Flat 7B', locality: 'Union Park' },
      ],
      [
        'Neha Kapoor',
        '9811122233',
        ['21 Babar Lane', 'Connaught Place'],
        '110001',
        'New Delhi',
        { salutation: 'MS', flatHouseNo: 'First Floor', locality: 'Bengali Market' },
      ],
      [
        'Arjun Nair',
        '9895098950',
        ['Lake View House', 'Kakkanad East'],
        '682030',
        'Kochi',
        { flatHouseNo: 'Villa 4', locality: 'Infopark Road' },
      ],
      [
        'Priya Sen',
        '9830098300',
        ['9 Lake Terrace', 'Ballygunge'],
        '700019',
        'Kolkata',
        { salutation: 'MS', flatHouseNo: 'Flat 2A', locality: 'Gariahat' },
      ],
      [
        'Venkatanarasimha Raghunatha Subramanian-Krishnamurthy',
        '9840098400',
        [
          'Tower C, Sri Lakshmi Narasimha Residency, 3rd Cross Street, Kamarajar Salai',
          'Opposite the Water Tank, Thiruvanmiyur Extension',
        ],
        '600041',
        'Chennai',
        {
          salutation: 'DR',
          flatHouseNo: 'Flat 1204',
          locality: 'Valmiki Nagar',
          landmark: 'Behind the old temple, second gate after the petrol station',
          altPhone: '9840011223',
          altCountryCode: '91',
        },
      ],
      [
        'Fatima Al Mansoori',
        '501234567',
        ['Villa 18, Street 4B, Al Barsha 2', '00000'],
        '',
        'Dubai',
        {
          salutation: 'MS',
          countryGeoId: 'ARE',
          countryCode: '971',
          altPhone: '9811122233',
          altCountryCode: '91',
        },
      ],
      [
        'Siobhán O’Neill',
        '7700900123',
        ['Flat 2, 221 Upper Street', 'N1 1RU'],
        '',
        'London',
        {
          salutation: 'MS',
          countryGeoId: 'GBR',
          countryCode: '44',
          kind: 'other',
          email: 'siobhan@example.com',
        },
      ],
    ]),
  }),
  person('100235', 'vikram.shah@example.com', { firstName: 'Vikram', lastName: 'Shah', phone: '9825011223' }),
  person('100236', 'farah.khan@example.com', { firstName: 'Farah', lastName: 'Khan', isDisabled: true }),
  person('100237', 'venkatanarasimha.subramanian-krishnamurthy@mail.example.com', {
    firstName: 'Venkatanarasimha',
    lastName: 'Subramanian-Krishnamurthy',
    phone: '501234567',
    countryCode: '+971',
  }),
  person('100238', 'zoya@example.com', { firstName: 'Zoya' }),
];

/** Everybody with an account; people who sign up join them. */
export class People {
  private all = knownPeople();

  /** The person with this e-mail address or provider's id. */
  find(loginId: string): Person | undefined {
    const wanted = loginId.toLowerCase();
    return wanted ? this.all.find((known) => known.loginId.toLowerCase() === wanted) : undefined;
  }

  /** For trying things out: "asha" is enough. */
  findByFirstName(name: string): Person | undefined {
    return this.all.find(({ firstName }) => firstName.toLowerCase() === name.toLowerCase());
  }

  /** Who has placed an order. */
  findBuyer(orderId: string): Person | undefined {
    return this.all.find(({ orders }) => orders.some((order) => order.orderId === orderId));
  }

  add(loginId: string, details: Partial<Person>): Person {
    const added = person(`${100_234 + this.all.length}`, loginId, details);
    this.all.push(added);
    return added;
  }
}
