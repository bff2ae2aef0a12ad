/*
 * Runs the real page model against the test shop and opens its sheets as a customer would. It
 * checks that a typed name survives a visit to the titles, and that recipient and sender each show
 * their own dialling code.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { testNavigation } from '../../../../../scripts/testNavigation';
import { testShop } from '../../../../../scripts/testShop';
import { TrackOrderContext } from '../trackOrderContext';
import { TrackOrderModel } from '../trackOrderModel';
import { EditSheets } from './EditSheets';

jest.mock('expo-font', () => ({ isLoaded: () => true }));

const shop = testShop('2027-03-01T10:00:00+05:30');

test('a typed receiver outlives a look at the titles, and each number has its own dialling code', async () => {
  await shop.logInAsha();
  // A code other than the recipient's +91, so that a mix-up of the two would show.
  Object.assign(shop.asha(), { countryCode: '971', phone: '501234567' });
  const order = { orderId: '12340002', subOrderId: '22340002' };
  const page = new TrackOrderModel({ ...order, subOrderDetailData: order }, testNavigation().navigation);
  // The order has to be there first, since the recipient's dialling code comes from it.
  await page.load();
  render(
    <TrackOrderContext.Provider value={page}>
      <EditSheets />
    </TrackOrderContext.Provider>,
  );

  page.edits.handlePressEdit();
  fireEvent.changeText(await screen.findByLabelText('Receiver’s Name*'), 'Kamala Devi');
  screen.getByText('+91');
  fireEvent.press(screen.getByRole('button', { name: /^Title/ }));
  // Waits until the first sheet is gone; otherwise the search below could find the old field and
  // prove nothing.
  await waitFor(() => expect(screen.queryByLabelText('Receiver’s Name*')).not.toBeOnTheScreen());
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect((await screen.findByLabelText('Receiver’s Name*')).props.value).toBe('Kamala Devi');

  await page.edits.showSenderDetail();
  await waitFor(() => screen.getByText('+971'));
  // Typed with code and spaces, the number ends up as its nine digits alone.
  page.edits.senderForm.type('number', '+971 50 765 4321');
  expect(page.edits.senderForm.check()).toBe(true);
  expect(page.edits.senderForm.values.number).toBe('507654321');
});
