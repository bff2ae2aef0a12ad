/*
 * Checks that the text of an add-on opens in a sheet over the delivery page and that closing it
 * clears the opened sheet in the model. The real model and store are used, with only fonts, web
 * frame and focus replaced.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import store from '@/store/store';
import { testNavigation } from '../../../../../scripts/testNavigation';
import { DeliveryProvider } from '../deliveryContext';
import { DeliveryDetailsModel } from '../deliveryDetailsModel';
import { PageOverlays } from './PageOverlays';

jest.mock('expo-font', () => ({ isLoaded: () => true }));
jest.mock('@/platform/webFrame', () => ({ WebFrame: () => null }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Nothing here renders a navigator, so the real hook would have no navigation context to read.
  useIsFocused: () => true,
}));

test('what an add-on is stands in a sheet that its cross closes', async () => {
  const page = new DeliveryDetailsModel({}, testNavigation().navigation);
  render(
    <Provider store={store}>
      <DeliveryProvider value={page}>
        <PageOverlays />
      </DeliveryProvider>
    </Provider>,
  );
  act(() => page.gifts.openProductInfo('Burns for three hours'));
  expect(screen.getByRole('heading', { name: 'Add-ons Details' })).toBeTruthy();
  await screen.findByText('Burns for three hours');
  // Several elements may be called Close; the last one in the tree is pressed.
  fireEvent.press(screen.getAllByRole('button', { name: 'Close' }).at(-1));
  expect(page.sheets.opened).toBeUndefined();
});
