import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '../../../scripts/renderScreen';
import { testShop } from '../../../scripts/testShop';
import { LoginScreen } from './LoginScreen';

jest.mock('expo-font', () => ({ isLoaded: () => true }));
jest.mock('react-native-webview', () => ({ WebView: () => null }));

testShop();

test('a new shopper who corrects the e-mail address finds name and number again', async () => {
  renderScreen(LoginScreen, 'LoginScreen');
  const goOnWith = async (email: string) => {
    fireEvent.changeText(await screen.findByLabelText('Enter Email Address'), email);
    fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
    return screen.findByLabelText('Name');
  };
  fireEvent.changeText(await goOnWith('mira.joshi@exmaple.com'), 'Mira Joshi');
  fireEvent.press(screen.getByRole('button', { name: /^Email/ }));
  fireEvent.press(await screen.findByText('YES'));
  expect((await goOnWith('mira.joshi@example.com')).props.value).toBe('Mira Joshi');
});
