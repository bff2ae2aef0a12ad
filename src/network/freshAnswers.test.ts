import { pause } from '@/base/pause';
import { asRecord, asRecords } from '@/base/records';
import { testShop } from '../../scripts/testShop';
import { myReminder, saveReminder } from './operations/account';
import { getCartItem, setItemAttributeForOrderItem } from './operations/cart';
import { updateCartAndGetNext } from './operations/checkout';

const shop = testShop('2027-03-01T10:00:00+05:30');
const NOTE = 'Likes tulips';

test('an answer from before a change does not bring back what was', async () => {
  await shop.logInAsha();
  const readFirst = async () => {
    const { data } = await myReminder({ viewIndex: 0 });
    return asRecords(asRecord(data).remainders)[0];
  };
  shop.faults.add({ operation: 'listReminders', kind: 'aged', ms: 300 });
  const reading = readFirst();
  await pause(50);
  const [{ id: occasionReminderId, name, occasion, relation } = asRecord({})] = shop.asha().reminders;
  const day = { day: 4, month: 'May', year: 2027 };
  await saveReminder({ occasionReminderId, name, occasion, relation, note: NOTE, ...day });
  expect(await reading).toMatchObject({ occasionReminderId, note: NOTE });
});

test.each([
  ['delivery page', () => updateCartAndGetNext({ vlrSalesChannelEnumId: 'MOBILE_ANDROID' })],
  [
    'payment',
    () => setItemAttributeForOrderItem({ attrName: 'ITEM_MESSAGE', attrValue: 'For Amma', itemIndex: 0 }),
  ],
])('the way to the %s does not wait for a second answer', async (_page, goOn) => {
  await shop.logInAsha();
  shop.sent = [];
  shop.faults.add({ operation: 'getCartItems', kind: 'late', ms: 100 });
  await Promise.all([goOn(), getCartItem()]);
  expect(shop.sent.map(({ operation }) => operation).slice(1)).toEqual(['getCartItems']);
});
