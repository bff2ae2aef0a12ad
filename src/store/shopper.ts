import { AnalyticsTracker } from '@/analytics/facade';
import { createListeners } from '@/base/listeners';
import { Preferences } from '@/config/preferences';
import { loginEndings } from '@/network/relogin';

/** Why the app forgets a shopper. */
export type Farewell =
  /** They have logged out, or deleted their account. */
  | 'logout'
  /** The server has ended the login; the same shopper may come back. */
  | 'ended'
  /** After a login that had ended, somebody else has logged in. */
  | 'somebody else';

/** Told once the app has forgotten a shopper, and when the one whose login had ended is back. */
export const shopperChanges = createListeners<Farewell | 'back again'>();

/** What the device keeps of a shopper beside who they are. Who comes back after a login that has ended gets it back. */
const KEPT_OF_SHOPPER = [
  Preferences.USER_DATA,
  // Written by an earlier version they hold receivers, too; the places themselves stand in the store's state.
  Preferences.SELECTED_LOCATION_DETAILS,
  Preferences.SELECTED_LOCATION_DETAILS_LIST,
  Preferences.WALLLET_PRICE,
  Preferences.SENDER_EMAIL,
  Preferences.SENDER_PHONE,
  Preferences.PAYMENT_EMAIL,
  Preferences.PAYMENT_PHONE,
  Preferences.PAYMENT_METHOD,
  Preferences.PAYMENT_GATEWAY,
  // The next person must not pay with the account of the last.
  Preferences.MOBIK_ACCESS_TOKEN,
  Preferences.MOBIK_ACCESS_PHONE,
  Preferences.RANDOM_KEY,
  Preferences.LAZY_PAY_USER_ID,
  Preferences.LAZY_PAY_ACCESS_TOKEN,
  Preferences.LAZY_PAY_REFRESH_TOKEN,
  Preferences.LAZY_RANDOM_KEY,
  Preferences.ORDERLIST_HOME_PAGE,
  Preferences.ORDER_HISTORY_TRACK,
  Preferences.GIFT_AGAIN_PRODUCTS,
  Preferences.RECENTLY_VIEWED_LIST,
];

/** The one way to forget a shopper. The cart and the session stay, but for a logout. */
export const forgetShopper = (why: Farewell): void => {
  Preferences.clearLoginDetails();
  for (const key of KEPT_OF_SHOPPER) Preferences.removeItem(key);
  AnalyticsTracker.logout();
  shopperChanges.tell(why);
};

interface Absentee {
  userId: string;
  kept: [key: string, text: string | null][];
}

/** The shopper whose login has ended, until somebody logs in. */
let absentee: Absentee | undefined;

loginEndings.add((userId) => {
  const shopper: Absentee = { userId, kept: [] };
  Preferences.getMultipleItems(KEPT_OF_SHOPPER).then((kept = []) => {
    shopper.kept = kept;
  });
  forgetShopper('ended');
  absentee = shopper;
});

/** For a login, before it is stored: whoever comes after a login that has ended is the same shopper, or another. */
export const greetShopper = (userId: string): void => {
  const last = absentee;
  absentee = undefined;
  if (!last) return;
  if (last.userId !== userId) {
    forgetShopper('somebody else');
    return;
  }
  for (const [key, text] of last.kept) if (text) Preferences.setItem(key, text);
  shopperChanges.tell('back again');
};

let farewells = 0;
shopperChanges.add((change) => {
  if (change !== 'back again') farewells += 1;
});

/**
 * For an answer about the shopper that may come when it belongs to nobody any more:
 * `const isSameShopper = noteShopper(); const reply = await load(); if (!isSameShopper()) return;`
 */
export const noteShopper = (): (() => boolean) => {
  const before = farewells;
  return () => farewells === before;
};
