/*
 * Sends the account actions through the real store to the test shop, then compares what the caller
 * gets with what the slice holds. A fault added to the shop sets the answer of the operation it
 * names.
 */
import { testShop } from '../../scripts/testShop';
import { MyAccountAction } from './account';
import store from './store';

const shop = testShop();
const held = () => store.getState().CustomerAccountDetails;

test('the profile is held as it was answered, also when the answer is a refusal', async () => {
  await shop.logInAsha();
  const profile = await store.dispatch(MyAccountAction.customerAccount());
  expect(profile).toMatchObject({ valid: true, data: { customerName: 'Asha Rao', phoneNum: '9876543210' } });
  expect(held().customerAccountResponse?.data).toEqual(profile.data);

  // The caller gets the answer with `valid` added, while the slice holds it without.
  shop.faults.add({ operation: 'customerAccount', kind: 'fail', reply: { status: 404 } });
  expect(await store.dispatch(MyAccountAction.customerAccount())).toEqual({ status: 404, valid: false });
  expect(held().customerAccountResponse).toEqual({ status: 404 });
});

// The slice keeps only whether the status was a success; the coupon reaches the caller alone.
test.each([
  [{ status: 200, couponsDetails: { couponCode: 'SAVE' } }, true],
  [{ status: 400 }, false],
])('a reminder’s answer %j reaches the caller as it came', async (reply, renderUpcomingOccasion) => {
  shop.faults.add({ operation: 'addEditReminderes', kind: 'fail', reply });
  expect(await store.dispatch(MyAccountAction.saveReminder({ name: 'Mum' }))).toEqual(reply);
  expect(held().saveReminderResponse).toEqual({ renderUpcomingOccasion });
});
