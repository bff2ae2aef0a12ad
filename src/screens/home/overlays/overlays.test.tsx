/*
 * Drives the two timed overlays with a fake clock and checks what is on the screen just before and
 * just after their time is up. The features they read are changed through FeatureControl.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FeatureControl } from '@/config/featureControl';
import { String } from '@/config/texts';
import { DeliveryUrgencyToast } from './DeliveryUrgencyToast';
import { OfferFooterNotification } from './OfferFooterNotification';

// The fake clock must be there before a render, because the overlays start their timers in an
// effect on mount.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
/**
 * The timers set state, so the clock moves inside `act` to have the new render done before the
 * next check.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test('the question about the place goes by itself after three seconds, and at once when it is tapped', () => {
  FeatureControl.change({ locationConfirmPopup: { enabled: true, text: '' } });
  const question = () => screen.queryByRole('button', { name: String.defaultLocationPopUpText });
  render(<DeliveryUrgencyToast />);
  pass(2900);
  expect(question()).toBeOnTheScreen();
  pass(100);
  expect(question()).toBeNull();
  screen.unmount();

  FeatureControl.change({ locationConfirmPopup: { enabled: true, text: 'Still there?' } });
  render(<DeliveryUrgencyToast />);
  fireEvent.press(screen.getByText('Still there?'));
  expect(screen.queryByText('Still there?')).toBeNull();
});

test('the foot of the page is kept clear for a minute, and only while footer offers are on', () => {
  FeatureControl.change({ enableOfferNotification: false });
  render(<OfferFooterNotification />);
  const isClear = () => screen.toJSON() !== null;
  pass(60_000);
  expect(isClear()).toBe(false);
  // No timer ran while the feature was off, so the minute starts here and the one that passed
  // above does not count: 59,900 + 100 = 60,000.
  act(() => FeatureControl.change({ enableOfferNotification: true }));
  pass(59_900);
  expect(isClear()).toBe(true);
  pass(100);
  expect(isClear()).toBe(false);
});
