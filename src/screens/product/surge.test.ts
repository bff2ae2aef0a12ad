/*
 * Checks on which chosen days surgeMessage passes on the notice of higher prices.
 */
import { initialPdpState } from '@/store/pdp/state';
import { surgeMessage } from './surge';

// Dates are compared as days, not as text: "14-2-2027" behind a space matches "14-02-2027".
test.each([
  ['14-02-2027', '14-02-2027', true],
  ['14-02-2027', '13-02-2027, 14-2-2027,01-03-2027', true],
  ['14-02-2027', '14-02-2028,13-02-2027', false],
  ['14-02-2027', '', false],
  ['', '14-02-2027', false],
  ['', '', false],
])('on "%s", with higher prices on "%s": %s', (selectedDeliveryDate, eventDates, isDearer) => {
  const surgePriceDetails = { eventDates, notificationMessage: 'Busy day' };
  const message = surgeMessage({ ...initialPdpState, selectedDeliveryDate, surgePriceDetails });
  expect(message).toBe(isDearer ? 'Busy day' : '');
});
