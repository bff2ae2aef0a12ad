/*
 * Tests three views around the calendar against the test shop: the calendar opened for a reminder,
 * the line on dearer days, and the page for method and slot. They press what a user would press
 * and then check what is handed back, shown, or written to the store.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { toastLayer } from '@/components/toasts/toasts';
import { FeatureControl } from '@/config/featureControl';
import store from '@/store/store';
import { renderScreen } from '../../../../scripts/renderScreen';
import { testShop } from '../../../../scripts/testShop';
import { known } from '../../../../shop/catalogue/known';
import { CalendarView } from './CalendarView';
import { DeliveryDateAndTimeSlot } from './DeliveryDateAndTimeSlot';
import { SurgeCalendar } from './SurgeCalendar';

const shop = testShop('2027-05-12T08:30:00+05:30');

test('a reminder takes any day since last year, and closes the calendar', async () => {
  const returnData = jest.fn();
  const data = {
    startDate: '2026-05-12',
    endDate: {},
    selectedDate: '2027-05-12',
    from: 'reminder',
  } as const;
  const { route } = renderScreen(CalendarView, 'Calender', { data, returnData });
  // Twelve steps back from May 2027 end in May 2026, the month of `startDate`, so the arrow must
  // be disabled there.
  for (let month = 0; month < 12; month += 1) fireEvent.press(screen.getByLabelText('Previous month'));
  screen.getByText('May 2026');
  expect(screen.getByLabelText('Previous month')).toBeDisabled();
  expect(screen.getByLabelText(/ 11 May/)).toBeDisabled();
  fireEvent.press(screen.getByLabelText(/ 12 May/));
  // The params have their days as "2026-05-12", but the day comes back as "12-05-2026".
  expect(returnData.mock.calls).toEqual([['12-05-2026']]);
  await waitFor(() => expect(route().name).toBe('main'));
});

test('the line on dearer days is about what is left of this month, and about all of another', () => {
  const days = ['10-12-2026', '20-12-2026', '02-01-2027', '01-02-2027'];
  const open = (eventDates: string) => {
    const surgePriceDetails = { eventDates, legendMessage: 'Dearer' };
    render(
      <SurgeCalendar
        days={days}
        selectedDate={days[0] ?? ''}
        surgePriceDetails={surgePriceDetails}
        onDateChange={() => undefined}
      />,
    );
  };
  const isTold = () => screen.queryByText('Dearer') !== null;
  // Presses an arrow and tells whether the line is there afterwards. The calls in the list below
  // run from left to right, so each starts from the month that the one before has reached.
  const turn = (name: string) => {
    fireEvent.press(screen.getByLabelText(`${name} month`));
    return isTold();
  };
  open('05-12-2026,02-01-2027');
  // At first the line counts from the selected 10 December, so the 5th is over. January has the
  // 2nd, February has nothing. Back in December the whole month counts, and the 5th brings the
  // line up.
  expect([isTold(), turn('Next'), turn('Next'), turn('Previous'), turn('Previous')]).toEqual([
    false,
    true,
    false,
    true,
    true,
  ]);
  screen.unmount();
  // The 20th is still ahead of the selected 10th, so the line is there without turning a page.
  open('20-12-2026');
  expect(isTold()).toBe(true);
});

describe('method and slot of one day', () => {
  // The last test switches a feature on; without this reset the setting would outlive it.
  afterEach(() => FeatureControl.setFeatureControl({}));
  const open = (from?: 'PDP') => {
    const returnData = jest.fn();
    const data = {
      productId: known.abroad,
      pinCode: 'LON',
      countryGeoId: 'GBR',
      selectedDate: '15-05-2027',
      productPrimaryCategoryId: 'INTERNATIONAL',
      isNewDate: true,
      from,
    };
    renderScreen(DeliveryDateAndTimeSlot, 'DelDateAndTimeSlot', { data, returnData });
    return returnData;
  };

  test('nothing goes back before the methods are there; then method and slot that are marked', async () => {
    // Compared at the end: without `from: 'PDP'`, choosing and submitting must leave the state of
    // the product page as it was.
    const before = store.getState().pdp;
    shop.faults.add({ operation: 'shippingAndTimeSlot', kind: 'fail', times: 5 });
    const returnData = open();
    await screen.findByText('Try Again');
    fireEvent.press(screen.getByText('SUBMIT'));
    expect(returnData).not.toHaveBeenCalled();

    // Faults that are not used up yet could make the second attempt fail as well.
    shop.faults.clear();
    fireEvent.press(screen.getByText('Try Again'));
    fireEvent.press(await screen.findByRole('radio', { name: /Fixed Time Delivery/ }));
    fireEvent.press(screen.getByText('14:00 - 17:00'));
    const choice = { shippingMethodKey: 'INTL_FIXED', selectedTimeSlotId: '82', shippingPrice: 749 };
    // The button drops a hasty second press.
    await waitFor(() => {
      fireEvent.press(screen.getByText('SUBMIT'));
      // The whole list of calls is compared, so the repeated presses must have handed back the
      // choice exactly once.
      expect(returnData.mock.calls).toEqual([[expect.objectContaining(choice), 'INTERNATIONAL']]);
    });
    expect(toastLayer.getState().toast?.text1).toBe('Delivery date/time added');
    expect(store.getState().pdp).toEqual(before);
  });

  test('the product page follows each tap', async () => {
    FeatureControl.setFeatureControl({ intlShippingMethodOldflow: true });
    open('PDP');
    const chosen = () => {
      const { sShipMethodId, sTimeSlotId } = store.getState().pdp;
      return [sShipMethodId, sTimeSlotId];
    };
    const method = await screen.findByRole('radio', { name: /Fixed Time Delivery/ });
    // One method and one of its slots are marked before anything is tapped.
    expect(chosen()).toEqual(['INTL_STANDARD', '71']);
    fireEvent.press(method);
    // A tap on a method brings a slot of that method along: 71 gives way to 81. The tap on a slot
    // below changes only the slot, to 83.
    expect(chosen()).toEqual(['INTL_FIXED', '81']);
    fireEvent.press(screen.getByText('18:00 - 21:00'));
    expect(chosen()).toEqual(['INTL_FIXED', '83']);
  });
});
