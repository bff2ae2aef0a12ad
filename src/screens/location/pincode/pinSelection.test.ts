/*
 * Drives the pincode page's model without drawing the screen and checks who learns of a choice.
 * Depending on the opening parameters, a pincode goes to a form or a list, opens the gifts for
 * today, or is put into the store. Every test starts with 560003 in the store, so finding that
 * value afterwards means the shopper's place was left alone.
 */
import { waitFor } from '@testing-library/react-native';
import { HashMap } from '@/base/hashMap';
import { newLocationDetails } from '@/base/location';
import { openScreen } from '@/base/navigation';
import type { PincodeForGifts } from '@/base/routes/loginAndPlace';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { matchPincodes } from './pincodes';
import { PinSelectionModel } from './pinSelectionModel';

// Only `openScreen` is replaced; the rest of the module stays real. Jest lifts this call above the
// imports, so the model receives the mock too.
jest.mock('@/base/navigation', () => ({
  ...jest.requireActual('@/base/navigation'),
  openScreen: jest.fn(),
}));

testShop();

/**
 * The numeric key turns into the string '560038', the form in which the expectations name it.
 */
const indiranagar = { 560038: 'Indiranagar' };
const malleswaram = { ...newLocationDetails(), pincode: '560003', catalogID: 'india' };
const savedPincode = () => store.getState().pdp.locationDetailsList?.get('india')?.pincode;

// The rows of the table share the `openScreen` mock, so calls left from one row would count in the
// next.
beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(PdpAction.updateLocationAndPinCode(malleswaram, new HashMap([['india', malleswaram]])));
});

test('the address form gets the pincode; the place of the shopper stays', async () => {
  const { navigation, went } = testNavigation();
  const form = { savePincodeAndLocation: jest.fn(), openSearchModal: jest.fn() };
  const page = new PinSelectionModel({ from: 'deliveryLocationScreen', ...form }, navigation);
  page.type('400050');
  // The letter is not taken over: the text stays '400050'.
  page.type('400050x');
  expect(page.store.getState().text).toBe('400050');
  // The known pincodes arrive asynchronously, so the match has to be waited for.
  await waitFor(() =>
    expect(matchPincodes(page.store.getState().pincodes, '400050')).toEqual([{ 400050: expect.any(String) }]),
  );
  page.clear();
  expect(page.store.getState().text).toBe('');
  page.choose(indiranagar);
  expect(form.savePincodeAndLocation).toHaveBeenCalledWith(indiranagar);
  page.help("Don't know Pincode?");
  expect(form.openSearchModal).toHaveBeenCalledTimes(1);
  // Choosing and asking for help each go back once, which makes two entries.
  expect([went, savedPincode()]).toEqual([[['goBack'], ['goBack']], '560003']);
});

/**
 * Other parameters of the list screen are ignored; only the pincode and the same-day mark have to
 * agree.
 */
const forToday = expect.objectContaining({ pinCode: '560038', isSame: 'Y' });
const choice = { pinCode: '560038', pinCodeObject: indiranagar };

// After the name, a row gives the parameters, what the opener is told, the screens opened and the
// pincode stored at the end. Gifts for today store 560038, while a plain list or the home page is
// only told of it.
test.each<[string, Partial<PincodeForGifts>, unknown[], unknown[], string]>([
  ['tells a list', {}, [{ ...choice, isRefresh: false }], [], '560003'],
  ['opens the gifts for today', { sameDay: 'sameDay' }, [], [['GiftListScreen', forToday]], '560038'],
  [
    'tells a list of gifts for today, and opens them',
    { isSameDayDelivery: 'Y' },
    [{ ...choice, productCategoryId: 'same-day-delivery-gifts' }],
    [['GiftListScreen', forToday]],
    '560038',
  ],
  ['is the home page’s', { isFrom: 'homeScreen' }, [indiranagar], [], '560003'],
  ['is only stored', { isFrom: 'elsewhere' }, [], [], '560038'],
])('a pincode for gifts %s', (_does, asking, told, opened, saved) => {
  const refreshPlp = jest.fn();
  new PinSelectionModel({ refreshPlp, ...asking }, testNavigation().navigation).choose(indiranagar);
  // Flattening joins the arguments of all calls, so an opener told once with one object yields a
  // single entry.
  expect(refreshPlp.mock.calls.flat()).toEqual(told);
  expect(jest.mocked(openScreen).mock.calls).toEqual(opened);
  expect(savedPincode()).toBe(saved);
});

test('clearing the pincode for gifts forgets the place, and the opener hears of it on the way back', () => {
  const onClearPinCode = jest.fn();
  const page = new PinSelectionModel({ onClearPinCode }, testNavigation().navigation);
  page.clear();
  // The store forgets the place at once, but the opener has not been called yet; only `back` does
  // that.
  expect([savedPincode(), onClearPinCode.mock.calls.length]).toEqual([undefined, 0]);
  page.back();
  expect(onClearPinCode).toHaveBeenCalledTimes(1);
});
