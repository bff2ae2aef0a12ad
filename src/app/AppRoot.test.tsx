/*
 * Sends made-up app states to every listener that AppRoot has registered and checks which
 * sequences ask for a new visit. The navigator is mocked away, and mockRoute decides which page
 * counts as open.
 */
import { act, render } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AppRoot } from './AppRoot';

let mockRoute = 'Splash';
jest.mock('./AppNavigator', () => ({ AppNavigator: () => null }));
jest.mock('@/base/navigation', () => ({ getCurrentRoute: () => ({ name: mockRoute }) }));

test('only who comes back from the background to a screen may begin a new visit', () => {
  const check = jest.spyOn(CleverTapTracker, 'checkSessionStart').mockImplementation();
  const listen = jest.spyOn(AppState, 'addEventListener');
  render(<AppRoot />);
  const change = (...states: AppStateStatus[]) => {
    for (const state of states) for (const [, hear] of listen.mock.calls) act(() => hear(state));
  };
  change('background', 'active');
  mockRoute = 'Pdp';
  // In both rows the state just before "active" is "inactive", so neither counts as a return; only
  // the direct step from "background" does.
  change('inactive', 'active');
  change('background', 'inactive', 'active');
  expect(check).not.toHaveBeenCalled();
  change('background', 'active');
  expect(check.mock.calls).toEqual([[undefined, 'Pdp']]);
});
