/*
 * Runs the whole login screen against a pretended shop, from the e-mail address to the sign-up.
 * Both tests reach the registration form through `goOnWith`; the second also plans the shop's
 * answers beforehand and reads the sent requests afterwards.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderScreen } from '../../../scripts/renderScreen';
import { setTime } from '../../../scripts/testClock';
import { testShop } from '../../../scripts/testShop';
import { LoginScreen } from './LoginScreen';

// Fonts count as loaded and the web view draws nothing, so neither needs its native part in the
// test.
jest.mock('expo-font', () => ({ isLoaded: () => true }));
jest.mock('react-native-webview', () => ({ WebView: () => null }));

const shop = testShop();

/**
 * Submits an address and resolves with the "Name" field, so a caller goes on only once the
 * registration form is there.
 */
const goOnWith = async (email: string) => {
  fireEvent.changeText(await screen.findByLabelText('Enter Email Address'), email);
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  return screen.findByLabelText('Name');
};

test('a new shopper who corrects the e-mail address finds name and number again', async () => {
  renderScreen(LoginScreen, 'LoginScreen');
  fireEvent.changeText(await goOnWith('mira.joshi@exmaple.com'), 'Mira Joshi');
  // The way back to the e-mail step asks for confirmation first, hence the "YES".
  fireEvent.press(screen.getByRole('button', { name: /^Email/ }));
  fireEvent.press(await screen.findByText('YES'));
  expect((await goOnWith('mira.joshi@example.com')).props.value).toBe('Mira Joshi');
});

test('a sign-up that was refused goes out with a new token the next time', async () => {
  renderScreen(LoginScreen, 'LoginScreen');
  const answerWith = (lgt: string) =>
    shop.faults.add({ operation: 'usl', kind: 'fail', reply: { status: 200, data: { eae: 0, lgt } } });
  // Picks the token out of each "signUp" request: a text with "logintoken=reg-1&" gives "reg-1".
  // Other requests, and texts without a token, add nothing to the list.
  const tokens = () =>
    shop.sent.flatMap(({ operation, text }) =>
      operation === 'signUp' ? (/logintoken=([^&]*)/.exec(text)?.[1] ?? []) : [],
    );
  // Two answers are laid ready in order, one token for each attempt. The test fails if the second
  // attempt sends "reg-1" again.
  answerWith('reg-1');
  answerWith('reg-2');
  shop.faults.add({ operation: 'signUp', kind: 'fail', times: 2, reply: { status: 400 } });
  fireEvent.changeText(await goOnWith('mira.joshi@example.com'), 'Mira Joshi');
  fireEvent.changeText(screen.getByLabelText('Enter mobile number'), '9812345678');
  const start = screen.getByRole('button', { name: 'Start Gifting' });
  fireEvent.press(start);
  // Waiting for busy and then for not busy makes sure that the first refusal has been dealt with
  // before the second press.
  await waitFor(() => expect(start).toBeBusy());
  await waitFor(() => expect(start).not.toBeBusy());
  setTime(new Date(Date.now() + 1000).toISOString());
  fireEvent.press(start);
  await waitFor(() => expect(tokens()).toEqual(['reg-1', 'reg-2']));
});
