/*
 * Feeds `askPermission` made-up answers of the system, then checks both its result and how many
 * alerts it showed.
 */
import { showAlert } from './alert';
import { askPermission } from './askPermission';

jest.mock('./alert', () => ({ showAlert: jest.fn() }));

test.each([
  ['is open', true, true, 0],
  ['is refused just now', true, false, 0],
  ['was refused for good', false, false, 1],
  ['was allowed in the settings', false, true, 0],
])('a permission that %s', async (_how, canAskAgain, granted, alerts) => {
  // The rows share one mock; the alert of the third would otherwise count in the fourth.
  jest.mocked(showAlert).mockClear();
  const look = async () => ({ granted: false, canAskAgain });
  const isGranted = await askPermission('camera', look, async () => ({ granted, canAskAgain: granted }));
  expect([isGranted, jest.mocked(showAlert).mock.calls.length]).toEqual([granted, alerts]);
});
