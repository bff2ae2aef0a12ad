/*
 * Tests how a gift in the cart gets another slot, at home through `DaDeliveryDateAndTimeSlot` and
 * abroad through `ItemSlotIntl`. Both hand their choice to a callback, and the tests watch what it
 * receives while replies are late or fail. After every test the product page's part of the store
 * must be as it was at the start.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { CartCalendarData } from '@/base/routes/listsAndDates';
import { hideToast, toastLayer } from '@/components/toasts/toasts';
import store from '@/store/store';
import { testShop } from '../../../scripts/testShop';
import { known } from '../../../shop/catalogue/known';
import { ItemSlotIntl } from './abroad/ItemSlotIntl';
import { DaDeliveryDateAndTimeSlot } from './DaDeliveryDateAndTimeSlot';

// A Wednesday.
const shop = testShop('2027-05-12T08:30:00+05:30');
/**
 * Taken once, before any test runs. The comparison is by content, so the test that changes the
 * product page's state is the one that fails.
 */
const before = store.getState().pdp;
// A product page may lie beneath the cart.
afterEach(() => expect(store.getState().pdp).toEqual(before));

const tap = (text: string) => fireEvent.press(screen.getByText(text));

describe('a gift of the cart on one day', () => {
  // Day, method and slot here are the present choice: the 13th, `FIXED_TIME` and slot 23, the one
  // from 02:00 pm to 03:00 pm.
  const item = {
    from: 'cart',
    productId: known.cakeOfThreeChoices,
    pinCode: '560038',
    countryGeoId: 'india',
    productPrimaryCategoryId: 'CAKE',
    selectedDate: '2027-05-13',
    selectedDateForCT: '13 May 2027',
    deliveryDetails: { shippingMethodId: 'FIXED_TIME', timeSlotId: '23' },
  } as CartCalendarData;

  test('its choice is marked on its own day; another day, method or slot is a new choice', async () => {
    const getTimeSlotData = jest.fn();
    const onDay = (selectedDate: string) => (
      <DaDeliveryDateAndTimeSlot item={item} selectedDate={selectedDate} getTimeSlotData={getTimeSlotData} />
    );
    const { rerender } = render(onDay('13-05-2027'));
    const present = await screen.findByRole('radio', { name: /02:00 pm - 03:00 pm/, checked: true });
    // Being marked is not yet a choice: the callback gets undefined until the shopper taps, even
    // on the slot the gift already has.
    expect(getTimeSlotData).toHaveBeenLastCalledWith(undefined);
    fireEvent.press(present);
    expect(getTimeSlotData).toHaveBeenLastCalledWith({
      selectedDate: '13-05-2027',
      shippingMethodKey: 'FIXED_TIME',
      shippingMethodName: 'Fixed Time Delivery',
      shippingPrice: 99,
      selectedTimeSlotId: '23',
      selectedTimeSlot: '14:00 - 15:00',
      productPrimaryCategoryId: 'CAKE',
    });

    // A slot belongs to its method, so changing the method withdraws the choice until one of the
    // new slots is tapped.
    tap('Midnight Delivery');
    expect(getTimeSlotData).toHaveBeenLastCalledWith(undefined);
    tap('11:00 pm - 11:59 pm');
    expect(getTimeSlotData).toHaveBeenLastCalledWith(
      expect.objectContaining({ shippingMethodKey: 'MIDNIGHT', selectedTimeSlotId: '31' }),
    );

    // The methods of the first day tapped come last.
    shop.faults.add({ operation: 'shippingAndTimeSlot', kind: 'late', ms: 80 });
    // The first request takes the delay of 80 ms, so the methods of the 12th arrive after those of
    // the 14th.
    rerender(onDay('12-05-2027'));
    rerender(onDay('14-05-2027'));
    expect(getTimeSlotData).toHaveBeenLastCalledWith(undefined);
    await screen.findByText('Standard Delivery');
    // Waits past the 80 ms, so that the late reply has come in and could have done its harm before
    // the check.
    await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
    expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1);
    tap('09:00 am - 01:00 pm');
    // The choice must carry the 14th; had the late reply won, the methods shown would be those of
    // the 12th.
    expect(getTimeSlotData).toHaveBeenLastCalledWith(
      expect.objectContaining({ selectedDate: '14-05-2027', shippingMethodKey: 'STANDARD' }),
    );
  });

  test('when the slots do not come they can be asked for again', async () => {
    shop.faults.add({ operation: 'shippingAndTimeSlot', kind: 'fail', times: 5 });
    render(
      <DaDeliveryDateAndTimeSlot item={item} selectedDate="13-05-2027" getTimeSlotData={() => undefined} />,
    );
    const retry = await screen.findByText('Try Again');
    // Failures that are still queued are removed, or the second attempt could fail like the first.
    shop.faults.clear();
    fireEvent.press(retry);
    await screen.findByText('Standard Delivery');
  });
});

describe('a gift of the cart that goes abroad', () => {
  const open = () => {
    const returnData = jest.fn();
    const close = jest.fn();
    const item = { productId: known.abroad, pinCode: 'LON', productPrimaryCategoryId: 'INTERNATIONAL' };
    const about = { page: 'CartPage', group: {} } as const;
    render(<ItemSlotIntl item={item} about={about} returnData={returnData} close={close} />);
    return { returnData, close };
  };
  // Follows the order of the sheet: the days appear after a method is chosen, and the slots after
  // a day.
  const takeSaturday = async () => {
    fireEvent.press(await screen.findByText('Fixed Time Delivery'));
    fireEvent.press(await screen.findByLabelText(/15 May/));
    fireEvent.press(await screen.findByText('02:00 pm - 05:00 pm'));
  };

  // Each row gives a name, a preparation and the price expected. The method is listed at 599 but
  // costs 749 on the 15th; the listed price is the fallback when the day's own cannot be loaded.
  test.each([
    ['that of the day', () => undefined, 749],
    [
      'the listed one when that of the day does not come',
      () => shop.faults.add({ operation: 'shippingAndTimeSlot', kind: 'fail', times: 5 }),
      599,
    ],
  ])('is handed back with its price: %s', async (_, prepare, price) => {
    const { returnData, close } = open();
    // Runs after the sheet is rendered and before the first tap, so the failure hits the request
    // for the day's methods.
    prepare();
    await takeSaturday();
    await waitFor(() => expect(close).toHaveBeenCalled());
    const intlShipping = expect.objectContaining({ shippingMethodId: 'INTL_FIXED', price });
    // Comparing the whole list of calls also proves that the choice was handed back just once. The
    // final 1 is the index of the slot, the second of its method.
    expect(returnData.mock.calls).toEqual([
      [{ selectedDate: '15-05-2027', intlShipping }, 'INTERNATIONAL', 1],
    ]);
  });

  test('a method that is not available leaves the others to choose from', async () => {
    open();
    shop.faults.add({ operation: 'getDeliveryDatesForINTL', kind: 'fail', times: 5 });
    fireEvent.press(await screen.findByText('Standard Delivery'));
    // Waiting for the toast makes sure that the failure has been handled before the faults are
    // cleared and the other method is tried.
    await waitFor(() =>
      expect(toastLayer.getState().toast?.text1).toBe('Delivery not available for this slot'),
    );
    shop.faults.clear();
    await takeSaturday();
  });

  test('a sheet that was closed meanwhile says nothing more', async () => {
    // Toasts outlive a test, and the one from the test before would make the last check fail.
    hideToast();
    open();
    const asked = () => shop.sent.some(({ operation }) => operation === 'getDeliveryDatesForINTL');
    shop.faults.add({ operation: 'getDeliveryDatesForINTL', kind: 'fail', reply: { status: 404 } });
    fireEvent.press(await screen.findByText('Standard Delivery'));
    // Closed right after the tap, before the reply can be dealt with.
    screen.unmount();
    await waitFor(() => expect(asked()).toBe(true));
    // Leaves the reply time to arrive, as a check made at once would pass even if a toast came
    // later.
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(toastLayer.getState().toast).toBeUndefined();
  });
});
