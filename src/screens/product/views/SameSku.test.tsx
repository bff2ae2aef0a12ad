/*
 * Tests when the shopper is told that hand delivery is not available, with SameSku rendered on the
 * real store and an opened page. It turns to the courier form first and expects silence, then
 * moves to a closed pincode and expects the message.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { hideToast, toastLayer } from '@/components/toasts/toasts';
import { ActionTypes } from '@/store/actionTypes';
import { pdpChange } from '@/store/pdp/reducer';
import store from '@/store/store';
import { testShop } from '../../../../scripts/testShop';
import { known } from '../../../../shop/catalogue/known';
import { PdpProvider } from '../pdpContext';
import { openPage, request, rest, sendTo, shown } from '../testPage';
import { SameSku } from './SameSku';

testShop('2027-05-12T10:30:00+05:30');

test('that no rider comes is said where it is so, not to who looks at the courier while one size has no rider', async () => {
  const { page, leave } = await openPage(request(known.plantByHand));
  await sendTo('560038');
  render(
    <Provider store={store}>
      <PdpProvider value={page}>
        <SameSku />
      </PdpProvider>
    </Provider>,
  );
  const { locationDetails, locationDetailsList, courierShip: twinShipping } = shown();
  const noDays = { locationDetails, locationDetailsList, twinShipping };
  // The void drops what dispatch returns, so act stays synchronous.
  act(() => void store.dispatch(pdpChange(ActionTypes.NO_SHIPPING_AVAILABLE, noDays)));
  fireEvent.press(screen.getByRole('radio', { name: /^Courier Delivery/ }));
  await rest();
  // The product id is checked along with the toast: it proves that the switch took place, so the
  // silence is not that of a press without effect.
  expect([shown().productDetailsMain?.productId, toastLayer.getState().toast]).toEqual([
    known.plantByCourier,
    undefined,
  ]);

  await act(() => sendTo(known.closedPincode));
  expect(toastLayer.getState().toast?.text1).toBe('Hand delivery is not available at entered location.');
  // The toast lives outside the rendered tree and would outlast it.
  hideToast();
  act(leave);
});
