import { fireEvent, screen } from '@testing-library/react-native';
import store from '@/store/store';
import { UserAction } from '@/store/user';
import { renderScreen } from '../../../../scripts/renderScreen';
import { testShop } from '../../../../scripts/testShop';
import { GateMainViewScreen } from './GateMainViewScreen';

const shop = testShop();

test('addresses that did not arrive are no empty address book: they can be asked for again', async () => {
  await shop.logInAsha();
  store.dispatch(UserAction.setLoginStatus(true));
  shop.faults.add({ operation: 'userSavedAddresses', kind: 'fail', reply: { status: 404 } });
  renderScreen(GateMainViewScreen, 'GateMainViewScreen', {
    paramsInfo: { pageName: 'Home', selectedCountry: { countryName: 'India' } },
  });
  fireEvent.press(await screen.findByRole('button', { name: 'Try Again' }));
  await screen.findByRole('radio', { name: /Kamala Rao/ });
});
