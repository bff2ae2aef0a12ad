/*
 * Checks that a navigation object taken from a page inside `MembersOnly` outlives the remount that
 * a logout and a new login bring about, and goes dead once the page itself is closed.
 */
import { act } from '@testing-library/react-native';
import { type ScreenNavigation, useScreen } from '@/components/useScreen';
import store from '@/store/store';
import { UserAction } from '@/store/user';
import { renderScreen } from '../../../scripts/renderScreen';
import { MembersOnly } from './MembersOnly';

const drawn: ScreenNavigation[] = [];
const Addresses = () => {
  const { navigation } = useScreen<'CartAddressListScreen'>();
  // Compared by identity, so redraws add nothing and the first entry stays the one from before the
  // logout.
  if (!drawn.includes(navigation)) drawn.push(navigation);
  return null;
};
const Page = () => (
  <MembersOnly title="Saved Addresses" invitation="Log in to see them.">
    <Addresses />
  </MembersOnly>
);

test('what a page has handed to the one above it still leads on after a new login, until the page closes', async () => {
  const logIn = (isLoggedIn: boolean) =>
    act(async () => store.dispatch(UserAction.setLoginStatus(isLoggedIn)));
  await logIn(true);
  const { route } = renderScreen(Page, 'WalletStatementScreen');
  const [before] = drawn;
  await act(async () => before?.navigate('CartScreen'));
  await logIn(false);
  await logIn(true);
  await act(async () => before?.goBack());
  expect(route().name).toBe('WalletStatementScreen');
  // This closes the page, so the `navigate` that follows must leave the route at `main`.
  await act(async () => before?.goBack());
  await act(async () => before?.navigate('CartScreen'));
  expect(route().name).toBe('main');
});
