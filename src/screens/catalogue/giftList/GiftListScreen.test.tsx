/*
 * Draws the gift list screen in a real navigator with the app's store and checks what a shopper
 * would see. startListShop sets up the shop once for all tests, and each test opens the screen
 * with its own params, as a link would. Since replies arrive later, the tests wait with findBy or
 * waitFor before they check. Only parts that need a layout or a phone are replaced.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Preferences } from '@/config/preferences';
import store from '@/store/store';
import { GiftListScreen } from './GiftListScreen';
import { startListShop } from './testLists';

// It draws only what a real layout has room for.
jest.mock('@shopify/flash-list', () => ({ FlashList: require('react-native').FlatList }));
// A string as the module turns the icon into a plain element of that name, so no icon font is
// needed.
jest.mock('@expo/vector-icons/MaterialIcons', () => 'Icon');
// Films and web pages need a phone.
jest.mock('@/components/carousel/VideoWv', () => ({}));
jest.mock('react-native-webview', () => ({}));

let place: Awaited<ReturnType<typeof startListShop>>;
// The shop and the store are shared, so what one test leaves in them is still there for the next.
beforeAll(async () => {
  place = await startListShop();
});
afterAll(() => place.shop.close());

const Stack = createNativeStackNavigator();
const open = (params: object) =>
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="GiftListScreen" component={GiftListScreen} initialParams={params} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );

test('a search tells what it found, and is sorted at the foot of the page', async () => {
  // It may have been opened under the name of a banner, which other gifts do not keep.
  open({ searchString: 'chocolate', title: 'Cakes' });
  // Checked before the first wait: until a reply has come, the title from the params stands.
  screen.getByRole('heading', { name: 'Cakes' });
  await screen.findByText('Search results for chocolate (28 items)');
  expect(screen.getByRole('heading', { name: 'Search Results' })).toBeTruthy();
  expect(screen.queryByText('Filter')).toBeNull();
  // A pattern, so the button is found even if its name holds more than these words.
  fireEvent.press(screen.getByRole('button', { name: /Sort By/ }));
  fireEvent.press(screen.getByRole('radio', { name: 'Price low to high' }));
  // Buttons with a price in their name stand for the gifts. The sorted list comes later, so the
  // check repeats until the cheapest one is first.
  await waitFor(() => expect(screen.getAllByRole('button', { name: /₹/ })[0]).toHaveTextContent(/Lollipop/));
});

test('a search without a match does not count the gifts shown instead', async () => {
  open({ searchString: 'submarine' });
  await screen.findByText('No results for submarine, showing other products');
});

// The press opens the new list from within the screen, and only its heading shows that the gifts
// have changed.
test('a pill above the gifts leads to its list, and is kept by its place', async () => {
  open({ productCategoryId: 'cakes' });
  await screen.findByRole('heading', { name: 'Cakes' });
  fireEvent.press(await screen.findByRole('button', { name: 'Anniversary' }));
  await screen.findByRole('heading', { name: 'Anniversary Cakes' });
  expect(await Preferences.getItem(Preferences.M_CATEGORY)).toBe('PLP_Cakes_P2');
});
