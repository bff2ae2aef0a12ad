/*
 * Walks one deletion from start to end against a test shop: reasons that fail to load, ticks in a
 * changing order, a refused request, then an accepted one.
 */
import { testNavigation } from '../../../../../scripts/testNavigation';
import { testShop } from '../../../../../scripts/testShop';
import { DeleteAccountModel } from './deleteAccountModel';

const shop = testShop();

test('the reasons go out as they were ticked, and the account ends once the shop has agreed', async () => {
  await shop.logInAsha();
  const handlePress = jest.fn();
  const page = new DeleteAccountModel({ handlePress }, testNavigation().navigation);
  // A refusal and an answer that is broken JSON have to end in the same failure.
  for (const reply of [{ status: 400 }, { status: 200, data: '[{' }]) {
    shop.faults.add({ operation: 'getJsonFromContentId', kind: 'fail', reply });
    await page.load();
    expect(page.store.getState()).toMatchObject({ hasFailed: true });
  }
  // An empty list is a good answer, not a failure.
  shop.faults.add({ operation: 'getJsonFromContentId', kind: 'fail', reply: { status: 200, data: '[]' } });
  await page.load();
  expect(page.store.getState()).toMatchObject({ hasFailed: false, reasons: [] });
  await page.load();

  const [first = '', second = '', third = ''] = page.store.getState().reasons ?? [];
  // After the first four ticks second and third are left; the fifth takes second away and the
  // sixth puts it back at the end, which gives third, second.
  for (const reason of [first, second, third, first, second, second]) page.tick(reason);
  shop.faults.add({ operation: 'deleteUserLogin', kind: 'fail', reply: { status: 400 } });
  await page.deleteAccount();
  expect(handlePress).not.toHaveBeenCalled();

  await page.deleteAccount();
  // Pressed again after the success, this sends nothing: the two requests counted below are the
  // refused and the accepted one.
  await page.deleteAccount();
  const requests = shop.sent.filter(({ operation }) => operation === 'deleteUserLogin');
  const form = new URLSearchParams(requests[1]?.text.split(' ')[1]);
  expect([requests.length, form.get('deletion_reason')]).toEqual([2, `${third},${second}`]);
  expect(handlePress.mock.calls).toEqual([['Logout On Delete']]);
  expect(shop.asha().isDisabled).toBe(true);
});
