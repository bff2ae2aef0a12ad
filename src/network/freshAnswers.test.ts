/*
 * Runs cart, reminder and checkout operations against a test shop whose answers can be made slow
 * or outdated. One group starts a read, makes a change while it is under way and expects the read
 * to give the changed value. The other counts the requests sent when a checkout step and a cart
 * read start together.
 */
import { pause } from '@/base/pause';
import { asRecord, asRecords } from '@/base/records';
import { fillCart } from '../../scripts/fillCart';
import { testShop } from '../../scripts/testShop';
import { known } from '../../shop/catalogue/known';
import { myReminder, saveReminder } from './operations/account';
import { getCartItem, setItemAttributeForOrderItem, updateBaseProductQuantity } from './operations/cart';
import { updateCartAndGetNext } from './operations/checkout';
import { creteOrderId } from './operations/payment';

const shop = testShop('2027-03-01T10:00:00+05:30');
const cake = { productId: known.cakeFromTomorrow, place: '560038', placeName: '', inDays: 1 };

beforeEach(async () => {
  await shop.logInAsha();
  // Emptied first, so that each test starts with just the one cake.
  shop.asha().cart = [];
  fillCart(shop, shop.asha(), [cake]);
});

/**
 * Looks at the first reminder listed, while changeNote rewrites the first one the shop holds; the
 * test needs these to be the same.
 */
const readNote = async () => {
  const { data } = await myReminder({ viewIndex: 0 });
  return asRecords(asRecord(data).remainders)[0]?.note;
};
const changeNote = () => {
  const [{ id: occasionReminderId, name, occasion, relation } = asRecord({})] = shop.asha().reminders;
  const day = { day: 4, month: 'May', year: 2027 };
  return saveReminder({ occasionReminderId, name, occasion, relation, note: 'Likes tulips', ...day });
};
const readQuantity = async () => asRecords((await getCartItem({ sdl: 'Y' })).data)[0]?.quantity;
const takeTwo = () =>
  updateBaseProductQuantity({
    productId_quantity: `${cake.productId}_2_0`,
    isBaseProductQuantityModify: 'Y',
  });

test.each<[string, string, read: () => Promise<unknown>, change: () => Promise<unknown>, after: unknown]>([
  ['reminders', 'listReminders', readNote, changeNote, 'Likes tulips'],
  ['cart', 'getCartItems', readQuantity, takeTwo, 2],
])('an answer about the %s from before a change does not bring back what was', async (...row) => {
  const [, operation, read, change, after] = row;
  shop.faults.add({ operation, kind: 'aged', ms: 300 });
  // Not awaited yet: the pause lets the read get under way before the change, and 50 ms is well
  // short of the fault's 300.
  const reading = read();
  await pause(50);
  await change();
  expect(await reading).toBe(after);
});

test.each([
  ['delivery page', () => updateCartAndGetNext({ vlrSalesChannelEnumId: 'MOBILE_ANDROID' })],
  [
    'payment',
    () => setItemAttributeForOrderItem({ attrName: 'ITEM_MESSAGE', attrValue: 'For Amma', itemIndex: 0 }),
  ],
  ['thank-you page', () => creteOrderId({})],
])('the way to the %s does not wait for a second answer', async (_page, goOn) => {
  // Forgets the requests of the setup, so that only those of this test are counted.
  shop.sent = [];
  shop.faults.add({ operation: 'getCartItems', kind: 'late', ms: 100 });
  await Promise.all([goOn(), getCartItem()]);
  // The step is called first, so slice(1) drops its own request; exactly one cart read may remain,
  // and a second would fail the test.
  expect(shop.sent.map(({ operation }) => operation).slice(1)).toEqual(['getCartItems']);
});
