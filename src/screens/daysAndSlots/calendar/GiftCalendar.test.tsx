/*
 * Opens the gift calendar over a product page fed by the test shop, and checks which days can be
 * taken and when the host hears of them.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { pause } from '@/base/pause';
import store from '@/store/store';
import { testShop } from '../../../../scripts/testShop';
import { known } from '../../../../shop/catalogue/known';
import { openPage, request, sendTo, shown } from '../../product/testPage';
import { GiftCalendar } from './GiftCalendar';

/**
 * The tests name days in May by their number alone, so they depend on this moment lying in the
 * same month, a few days earlier.
 */
const shop = testShop('2027-05-12T08:30:00+05:30');

/**
 * The order matters: the page loads while the faults still apply, and they are cleared just before
 * the calendar is rendered, so that its own request can succeed.
 */
const open = async (productId: string) => {
  const { leave } = await openPage(request(productId));
  await act(() => sendTo('560038'));
  await act(() => pause(100));
  shop.faults.clear();
  const host = { chooseDay: jest.fn() };
  const close = jest.fn();
  render(
    <Provider store={store}>
      <GiftCalendar host={host} onSameDayClick={() => undefined} close={close} />
    </Provider>,
  );
  return { host, close, leave };
};
/**
 * The space before the number keeps 5 from matching "15 May".
 */
const day = (date: number) => screen.getByLabelText(new RegExp(` ${date} May`));

test('dearer days are told, blocked ones are closed even if they failed to come before, and a tap takes the day', async () => {
  shop.faults.add({ operation: 'getBlockedDates', kind: 'fail', times: 20 });
  const { host, close, leave } = await open(known.dearerOnOneDay);
  await waitFor(() => expect(day(18)).toBeDisabled());
  expect(day(15)).toHaveAccessibleName(/costs more/);
  expect(screen.getByText('Higher price')).toBeOnTheScreen();
  fireEvent.press(day(15));
  expect([close.mock.calls.length, host.chooseDay.mock.calls]).toEqual([1, [['15-05-2027']]]);
  leave();
});

test('several days are confirmed first, and none of them is blocked', async () => {
  const { host, leave } = await open(known.threeDaySurprise);
  expect(shown().calenderList).not.toHaveLength(0);
  screen.getByText(/for the next 3 days/);
  fireEvent.press(day(15));
  // The third day would be the 18th.
  fireEvent.press(day(16));
  expect(host.chooseDay).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Save & Continue'));
  // Still the 15th: the tap on the 16th, whose three days would reach the 18th, changed nothing.
  expect(host.chooseDay).toHaveBeenCalledWith('15-05-2027');
  leave();
});
