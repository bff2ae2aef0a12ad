/*
 * Renders the delivery field over a small store that holds nothing but `pdp`, with a page model of
 * two mocks, and checks what the field says and what it reports. The table covers the text for
 * several kinds of place. The last test takes one mounted field through changes of variant,
 * pincode and reach, so its steps build on each other and must keep their order.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from 'zustand/vanilla';
import type { ProductDetails } from '@/base/product';
import { runValues } from '@/base/runValues';
import type { PdpState } from '@/store/pdp/state';
import type globalStore from '@/store/store';
import { PdpProvider } from '../pdpContext';
import type { PdpModel } from '../pdpModel';
import { DeliveryAndShipping } from './DeliveryAndShipping';

type Store = typeof globalStore;

const show = async (pdp: Partial<PdpState>) => {
  // A zustand store has the getState and subscribe that selectors need, but no dispatch, so this
  // setup suits views that only read.
  const store = createStore(() => ({ pdp }));
  const onClickGate = jest.fn();
  const validation = jest.fn();
  const page = { place: { onClickGate }, reports: { validation } };
  render(
    <Provider store={store as unknown as Store}>
      <PdpProvider value={page as unknown as PdpModel}>
        <DeliveryAndShipping />
      </PdpProvider>
    </Provider>,
  );
  // The glyphs' font arrives.
  await act(async () => undefined);
  // setState merges the top level alone; without spreading `before`, a change of one field would
  // drop the rest of `pdp`.
  const change = (changes: Partial<PdpState>) =>
    act(() => store.setState(({ pdp: before }) => ({ pdp: { ...before, ...changes } })));
  return { onClickGate, validation, change };
};

const gift = (productId: string, catalogId = 'india'): ProductDetails => ({ productId, catalogId });
const abroad = {
  productDetailsMain: { primaryCategoryId: 'INTERNATIONAL' },
  productDetails: gift('1', 'uk'),
};
const inIndia = { pinCode: '560038', delivery_location_name: '560038, Indiranagar' };

test.each<[string, Partial<PdpState>]>([
  ['Enter Receiver’s pincode / location, area', { productDetails: gift('1') }],
  ['Enter city name', abroad],
  ['560038, Indiranagar', { ...inIndia, productDetails: gift('1') }],
  ['Select Delivery Location', { pinCode: '560038', productDetails: gift('1') }],
  ['Leeds', { ...abroad, pinCode: 'LDS', delivery_city: 'Leeds', catalogId: 'uk' }],
  ['Select City', { ...abroad, ...inIndia, delivery_city: 'Indiranagar', catalogId: 'india' }],
])('the field says "%s"', async (text, pdp) => {
  const { onClickGate } = await show(pdp);
  fireEvent.press(screen.getByText(text));
  expect(onClickGate).toHaveBeenCalledTimes(1);
});

test('a place out of reach says so, and is reported once for each variant', async () => {
  // Shared by the whole module and not reset here, so a test added below would still find it.
  runValues.userInputPincode = { typed: '560099', usedInstead: inIndia.pinCode };
  const { validation, change } = await show({
    ...inIndia,
    productDetails: gift('1'),
    isNoDateAvailable: true,
    delivery_location_error: true,
  });
  expect(screen.getByText('PIN- 560099')).toBeOnTheScreen();
  expect(screen.getByText('This product cannot be delivered at the desired location')).toBeOnTheScreen();
  expect(screen.queryByText('Please enter delivery location')).toBeNull();
  expect(validation).toHaveBeenCalledTimes(1);
  change({ productDetails: gift('2') });
  // The typed pincode belongs to 560038, so its line goes once the place is 560039.
  change({ pinCode: '560039' });
  expect(screen.queryByText(/^PIN-/)).toBeNull();
  change({ isNoDateAvailable: false });
  expect(screen.getByText('Please enter delivery location')).toBeOnTheScreen();
  change({ isNoDateAvailable: true });
  // One report for variant 1 and one for 2; the return of the error finds variant 2 already
  // reported.
  expect(validation).toHaveBeenCalledTimes(2);
});
