/*
 * Runs DaysAbroad against the test shop with the real store and makes two loads fail in turn:
 * first the list of days, then the methods of one day. Each time it checks the loader, the message
 * and the way to recover.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { HashMap } from '@/base/hashMap';
import { newLocationDetails } from '@/base/location';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { testShop } from '../../../../scripts/testShop';
import { known } from '../../../../shop/catalogue/known';
import { openPage, request } from '../../product/testPage';
import { DaysAbroad } from './DaysAbroad';

const shop = testShop('2027-05-12T10:30:00+05:30');

test('days that did not come are asked for again, and nobody reads that none is free', async () => {
  const { page, leave } = await openPage(request(known.abroad));
  const city = { ...newLocationDetails(), pincode: 'LON', cityName: 'London', catalogID: 'uk' };
  // Awaited before rendering, so the component's first request is made for the city abroad.
  await store.dispatch(PdpAction.setCity(city, new HashMap([['uk', city]]), 'uk'));
  shop.faults.add({ operation: 'deliveryDates', kind: 'fail', times: 5 });
  const { unmount } = render(
    <Provider store={store}>
      <DaysAbroad host={page.days} />
    </Provider>,
  );
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  // While the days are on their way the date selection must not appear, as an empty one would read
  // as if no day were free.
  expect(screen.queryByText('Select Date')).toBeNull();
  const again = await screen.findByRole('button', { name: 'Try Again' }, { timeout: 5000 });
  // Cleared before the tap, so the retry meets a working shop.
  shop.faults.clear();
  fireEvent.press(again);

  // Concerns the chosen day alone. It must be used up by the first tap, since the second tap on
  // the same day has to succeed.
  shop.faults.add({ operation: 'shippingAndTimeSlot', kind: 'fail', reply: { status: 400 } });
  fireEvent.press(await screen.findByText('Tomorrow'));
  expect(await screen.findByLabelText('Loading')).toBeOnTheScreen();
  expect(await screen.findByText('This day did not arrive. Please choose it again.')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Tomorrow'));
  // A checked slot shows that one was proposed without a tap.
  expect(await screen.findByRole('radio', { name: /09:00 am/, checked: true })).toBeOnTheScreen();
  await act(async () => leave());
  unmount();
});
