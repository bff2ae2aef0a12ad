import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import store from '@/store/store';
import { GiftListScreen } from './GiftListScreen';
import { startListShop } from './testLists';
import '@shopify/flash-list/jestSetup';

jest.mock('@expo/vector-icons/MaterialIcons', () => 'Icon');
// Films and web pages need a phone.
jest.mock('@/components/VideoWv', () => ({}));
jest.mock('react-native-webview', () => ({}));

let place: Awaited<ReturnType<typeof startListShop>>;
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
  open({ searchString: 'chocolate' });
  await screen.findByText('Search results for chocolate (28 items)');
  expect(screen.getByRole('heading', { name: 'Search Results' })).toBeTruthy();
  expect(screen.queryByText('Filter')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: /Sort By/ }));
  fireEvent.press(screen.getByRole('radio', { name: 'Price low to high' }));
  await screen.findByText('Lollipop Bunch');
  expect(place.asked.at(-1)?.get('sortOption')).toBe('price%20asc');
});
