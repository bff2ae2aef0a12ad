/*
 * Checks that a press whose answer gets lost takes effect once at the shop, however it is
 * repeated, and that a later wish that merely looks the same still counts as new. The tests cut
 * connections through `shop.faults`, call the operations, and then mostly read the shop's own
 * memory, since the replies alone would not show a doubled effect. The table of rows runs under
 * two lengths of the cut; the tests after it cover sequences that one row cannot show. Session and
 * login token lie in `Preferences`, so `beforeEach` logs in anew and fills the cart with two
 * gifts.
 */
import { pause } from '@/base/pause';
import { asRecord, asText } from '@/base/records';
import { runValues } from '@/base/runValues';
import type { ServerResponse } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { fillCart } from '../../scripts/fillCart';
import { setTime } from '../../scripts/testClock';
import { testShop } from '../../scripts/testShop';
import type { Buyer } from '../../shop/cart';
import { known } from '../../shop/catalogue/known';
import { ONE_TIME_CODE, WALLET_CODE } from '../../shop/codes';
import { getStoreAddress, getUpdateAddress } from './forms/addresses';
import { getAddToCart } from './forms/addToCart';
import * as account from './operations/account';
import { deleteAddress, fetchAddress, storeAddressDetails, updateAddress } from './operations/addresses';
import { addAddOnsToCart, addToCart, deleteCartItems } from './operations/cart';
import { addDonation, applyPromoCode, removeCouponCode, removeDonation } from './operations/checkout';
import { sendWalletOtp, validateWalletOTP } from './operations/payment';
import { submitFeedBackDetails, submitUsersRaisedQuery } from './operations/support';
import { aboutCart } from './requestIds';

const shop = testShop('2027-03-01T10:00:00+05:30');
const USERNAME = 'asha.rao@example.com';
const PHONE = '9876543210';
const NEW = 'mira.joshi@example.com';

let codesSent = 0;
// The rows count from this state: two gifts in the cart, nine addresses and four reminders. The
// counter goes back to 0 after the login, so that a code sent for the login itself is not counted.
beforeEach(async () => {
  shop.visitors.clear();
  await shop.logInAsha();
  codesSent = 0;
  shop.visitors.codes.onMessage = () => {
    codesSent += 1;
  };
  const inTwoDays = { place: '560038', placeName: 'Bengaluru', inDays: 2 };
  const gifts = [known.plantByHand, known.cakeFromTomorrow];
  fillCart(
    shop,
    shop.asha(),
    gifts.map((productId) => ({ productId, ...inTwoDays })),
  );
});

/**
 * Puts a newly opened session, to which nobody belongs yet, in place of the one from `beforeEach`.
 * Otherwise the rows that log somebody in would start out logged in, and could pass without their
 * press.
 */
const beGuest = async () => {
  await Preferences.setItem(Preferences.IS_LOGIN, '');
  await Preferences.setItem(Preferences.SESSION_TOKEN, shop.visitors.open().session);
};
/**
 * Reads the session at the moment of asking, as a login may have stored another one; undefined
 * while nobody belongs to it.
 */
const whoIsLoggedIn = async () => {
  const session = await Preferences.getItem(Preferences.SESSION_TOKEN);
  return shop.visitors.of(session).visitor.person?.loginId;
};

const plant = { productId: known.plantByHand, pinCode: '560038', countryGeoId: 'IND', estimatedDate: true };
const receiver = {
  userId: '100234',
  toName: 'Meera Iyer',
  phone: '9840098400',
  address1: '5 Tank Street',
  addressLine2: 'Indiranagar',
  city: 'Bengaluru',
  pincode: '560038',
  countryGeoId: 'IND',
};
const reminder = { occasion: 'Birthday', name: 'Neha', relation: 'Sister', day: 4, month: 'May', year: 2027 };
const question = { name: 'Asha', phone: PHONE, email: USERNAME, commMsg: 'Where?', incidenceType: 'OTHER' };

interface Row {
  /**
   * Runs before the connection is broken, so its own requests arrive undisturbed.
   */
  before?: () => unknown;
  press: () => Promise<ServerResponse>;
  /** What the shop has of it afterwards. */
  result: () => unknown;
  /**
   * The value after exactly one effect. With two gifts at the start, 3 means one was added; 2
   * would mean that the press was lost, 4 that it counted twice.
   */
  expected: unknown;
}

/** Milliseconds for which the shop works on after the connection has broken. */
const WORK = 30;

const rows: Record<string, Row> = {
  'a gift is added': {
    press: () => addToCart(getAddToCart(plant)),
    result: () => shop.asha().cart.length,
    expected: 3,
  },
  'a gift is taken out': {
    press: () => deleteCartItems({ pageType: 'viewcart' }, 0),
    result: () => shop.asha().cart.length,
    expected: 1,
  },
  'an add-on is added': {
    press: () => addAddOnsToCart(`masterProductId=${known.plantByHand}&addonProductId=ADDN201_1`),
    result: () => shop.asha().cart.flatMap(({ addons }) => addons.map(({ quantity }) => quantity)),
    expected: [1],
  },
  'an address is typed for a gift': {
    press: () =>
      updateAddress(
        getUpdateAddress({ ...receiver, cartItemIndex: 0, action: AppConstant.NEW_ADDRESS_REQUEST }),
      ),
    result: () => shop.asha().addresses.length,
    expected: 10,
  },
  'an address is added to the book': {
    press: () => updateAddress(getUpdateAddress(receiver, true), true),
    result: () => shop.asha().addresses.length,
    expected: 10,
  },
  'an address is removed': {
    press: () => deleteAddress({ postalAddress: '20012', viewIndex: 0 }),
    result: () => shop.asha().addresses.length,
    expected: 8,
  },
  'a reminder is added': {
    press: () => account.saveReminder(reminder),
    result: () => shop.asha().reminders.length,
    expected: 5,
  },
  'a reminder is removed': {
    press: () => account.deleteReminders({ occasionReminderId: '50001', viewIndex: 0 }),
    result: () => shop.asha().reminders.length,
    expected: 3,
  },
  'customer care is asked': {
    press: () => submitUsersRaisedQuery(true, question),
    result: () => shop.visitors.ticketCount,
    expected: 1,
  },
  'the app is praised': {
    press: () => submitFeedBackDetails({ comment: 'Lovely' }),
    result: () => shop.visitors.feedback,
    expected: ['Lovely'],
  },
  'a code is sent': {
    before: beGuest,
    press: () => account.checkLoginOtpUserExists({ USERNAME }),
    result: () => codesSent,
    expected: 1,
  },
  'a right code logs in': {
    // The code has to be asked for before the fault is set; then the cut hits the validation
    // alone.
    before: async () => {
      await beGuest();
      await account.checkLoginOtpUserExists({ USERNAME });
    },
    press: () => account.validatingOtpExists({ USERNAME, OTP: ONE_TIME_CODE }),
    result: whoIsLoggedIn,
    expected: USERNAME,
  },
  'a right code links the wallet': {
    before: () => sendWalletOtp({ phone: PHONE }),
    press: () => validateWalletOTP({ phone: PHONE, otp: WALLET_CODE }),
    result: () => shop.visitors.mobikwik.account(PHONE).token,
    expected: `wallet-${PHONE}-1`,
  },
  'a new shopper signs up': {
    before: beGuest,
    press: () => account.registerUSer({ USERNAME: NEW, USER_FIRST_NAME: 'Mira' }),
    result: whoIsLoggedIn,
    expected: NEW,
  },
};

// With one cut the press sends again by itself and ends with 200. With four cuts all its sends are
// used up: the first press gives an error without a status, and the second one gets the 200.
describe.each([
  ['once', 1, [200]],
  ['for all sends of a press, which is pressed again', 4, [undefined, 200]],
])('when the connection breaks %s,', (_, times, statuses) => {
  test.each(Object.entries(rows))('%s once', async (_what, { before, press, result, expected }) => {
    await before?.();
    // The shop still does the work of a cut request, so a repeat meets something that is already
    // done, or still being done.
    shop.faults.add({ operation: '*', kind: 'cut', ms: WORK, times });
    // A lost press resolves with an `error` text and does not reject, so both outcomes can be
    // compared in the same way.
    for (const status of statuses)
      expect(await press()).toEqual(
        status ? expect.objectContaining({ status }) : { error: expect.any(String) },
      );
    // Cut requests work on for 30 ms after the break. Waiting 60 ms lets a late second effect show
    // itself before the result is read.
    await pause(2 * WORK);
    expect(await result()).toEqual(expected);
  });
});

/** All sends of one press are lost; the server does what it was asked all the same. */
const lose = async (press: () => Promise<ServerResponse>) => {
  // Four is the number of sends in one press. With more, the cuts left over would hit the next
  // press, which is meant to get through.
  shop.faults.add({ operation: '*', kind: 'cut', ms: 10, times: 4 });
  expect(await press()).not.toHaveProperty('status');
  // Longer than the 10 ms of work, so that the shop is done before the next press.
  await pause(30);
};

test('after a lost answer another gift is another one, and so is the next gift to be taken out', async () => {
  const gifts = () => shop.asha().cart.map(({ productId }) => productId);
  const [cake, ...others] = gifts();
  await lose(() => addToCart(getAddToCart(plant)));
  await addToCart(getAddToCart({ ...plant, productId: known.plantByCourier }));
  // Sorted, because what matters is which gifts are there, not where the shop puts them in the
  // cart.
  expect(gifts().sort()).toEqual([cake, ...others, known.plantByHand, known.plantByCourier].sort());

  const left = gifts().slice(2);
  const takeOutFirst = () => aboutCart(gifts().join(), () => deleteCartItems({ pageType: 'viewcart' }, 0));
  await lose(takeOutFirst);
  await takeOutFirst();
  // Both presses took out the gift then in front, so the list without its first two is left.
  expect(gifts()).toEqual(left);
});

test('who chooses a receiver, another one, and the first again sends the gift to the first', async () => {
  const choose = (selectedContactMechId: string) => () =>
    storeAddressDetails(getStoreAddress({ cartItemIndex: 0, selectedContactMechId, userId: '100234' }));
  // Gives the second address the pincode to which the gifts in the cart go.
  Object.assign(shop.asha().addresses[1] ?? {}, { pincode: '560038' });
  await lose(choose('20011'));
  await lose(choose('20012'));
  expect(shop.asha().cart[0]?.addressId).toBe('20012');
  // Equal to the first request, whose answer never came. It still has to be carried out, because
  // another choice was made in between.
  await choose('20011')();
  expect(shop.asha().cart[0]?.addressId).toBe('20011');
});

test.each([
  ['donates', addDonation, removeDonation, ({ donates }: Buyer) => donates],
  [
    'uses a coupon',
    () => applyPromoCode({ productPromoCodeId: 'SAVE10' }),
    () => removeCouponCode({ promoCode: 'SAVE10' }),
    ({ couponCode }: Buyer) => couponCode !== '',
  ],
])('who %s, takes it back, and wants it after all has it', async (_what, press, takeBack, isDone) => {
  await lose(press);
  await lose(takeBack);
  // The shop has carried out the taking back although its answer was lost. So the next press,
  // equal to the first, has something to do again.
  expect(isDone(shop.asha())).toBe(false);
  await press();
  expect(isDone(shop.asha())).toBe(true);
});

test('whoever asks for a code again when the first has expired gets another one', async () => {
  const ask = () => account.checkLoginOtpUserExists({ USERNAME });
  await lose(ask);
  // Three minutes after the start of the shop's clock the first code has expired. The same request
  // is then no repeat: one code from the four lost sends and one from now make two.
  setTime('2027-03-01T10:03:00+05:30');
  expect(await ask()).toMatchObject({ status: 200 });
  expect(codesSent).toBe(2);
});

test('a login stays when the answer to its renewal is lost', async () => {
  shop.visitors.forget((await Preferences.getItem(Preferences.SESSION_TOKEN)) ?? '');
  // Each of the first two tries uses up one cut and ends with 401. The shop has renewed the login
  // by then, but the phone still holds the old token, so the third try succeeds only if the shop
  // goes on accepting that one.
  shop.faults.add({ operation: 'loginByAccessToken', kind: 'cut', ms: 10, times: 2 });
  const statuses = [];
  for (let tries = 0; tries < 3; tries += 1) {
    statuses.push((await fetchAddress({ viewIndex: 0 })).status);
    await pause(30);
  }
  expect(statuses).toEqual([401, 401, 200]);
});

test('two phones renew their logins, each for itself', async () => {
  const logIn = async () => {
    await account.checkLoginOtpUserExists({ USERNAME });
    const { data } = await account.validatingOtpExists({ USERNAME, OTP: ONE_TIME_CODE });
    return asText(asRecord(data).vlrAccessToken);
  };
  /** The phone with this token finds its session ended. */
  const renew = async (token: string) => {
    await Preferences.setItem(Preferences.USER_LOGIN_TOKEN, token);
    // With its session forgotten, the phone can get a 200 only by renewing the login with the
    // token stored just before. The token returned is the one to use next time.
    shop.visitors.forget((await Preferences.getItem(Preferences.SESSION_TOKEN)) ?? '');
    expect(await fetchAddress({ viewIndex: 0 })).toMatchObject({ status: 200 });
    return (await Preferences.getItem(Preferences.USER_LOGIN_TOKEN)) ?? '';
  };
  // The logins run one after the other, as the second `await` starts when the first is done. They
  // share `Preferences` and the one-time code.
  const [first, second] = [await logIn(), await logIn()];
  // Three renewals in a row, each with the token that the last one gave, must not end the other
  // phone's login, whose token has been lying unused.
  await renew(await renew(await renew(first)));
  await renew(second);
});

test('ids are for servers that know them; what no session has done yet has a new one', async () => {
  // The first press therefore carries no id. The test does not set the value again, yet the next
  // press has one: the client has learned in between that the server knows ids.
  runValues.areRequestIdsKnown = false;
  const ids = async (...replies: ServerResponse[]) => {
    shop.sent = [];
    for (const reply of replies) shop.faults.add({ operation: 'addToCart', kind: 'fail', reply });
    await addToCart(getAddToCart(plant));
    // The 401 may bring requests for a new login in between; they do not belong to the press.
    const sent = shop.sent.filter(({ operation }) => operation === 'addToCart');
    return sent.map(({ headers }) => headers.get('idempotency-key'));
  };
  expect(await ids()).toEqual([null]);
  // Three sends of one press: the first meets the 500, the second the 401, the third gets through.
  // After the 500 the id stays, since the shop may have done the work. After the 401 it changes,
  // as the refused session has done nothing.
  const [first, again, elsewhere] = await ids({ status: 500 }, { status: 401 });
  expect(first).toMatch(/^\w{32}$/);
  expect([again === first, elsewhere === first]).toEqual([true, false]);
});
