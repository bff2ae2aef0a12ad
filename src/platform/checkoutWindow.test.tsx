/*
 * Opens one checkout while the window is drawn and another after it is gone, and expects both to
 * end as lost.
 */
import { act, render } from '@testing-library/react-native';
import { openCheckout } from './checkouts';
import { CheckoutWindow } from './checkoutWindow';

jest.mock('./webFrame', () => ({ WebFrame: () => null }));

test('a checkout ends with the page that draws it, and none waits where nobody sees it', async () => {
  const ends: unknown[] = [];
  const open = () =>
    act(async () => {
      const bill = { service: 'Razorpay', reference: '12340004', amount: 499_00, way: 'Card' };
      // Nobody awaits this promise: the first checkout stays open until the unmount, so `act`
      // would never finish.
      openCheckout(bill).then((end) => ends.push(end));
    });
  const page = render(<CheckoutWindow host="https://pay.test" />);
  await open();
  expect(ends).toEqual([]);
  await act(async () => page.unmount());
  await open();
  expect(ends).toEqual([{ kind: 'lost' }, { kind: 'lost' }]);
});
