/*
 * Draws both headers around one real home model and plays scrolling and presses on them. The first
 * half checks when the second search button appears, the second half where the buttons lead.
 * Navigation is mocked, so the screens asked for can be read from its calls.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { openScreen } from '@/base/navigation';
import { asRecord } from '@/base/records';
import store from '@/store/store';
import { testNavigation } from '../../../../scripts/testNavigation';
import { HomeProvider } from '../homeContext';
import { HomeModel } from '../homeModel';
import { BottomHeader } from './BottomHeader';
import { TopHeader } from './TopHeader';

jest.mock('@/base/navigation', () => ({ openScreen: jest.fn() }));
// Glyphs draw themselves again when their font has come.
jest.mock('expo-font', () => ({ isLoaded: () => true }));

test('the header leads to the search once the search bar is scrolled away', () => {
  const home = new HomeModel({}, testNavigation().navigation);
  render(
    <Provider store={store}>
      <HomeProvider value={home}>
        <TopHeader />
        <BottomHeader />
      </HomeProvider>
    </Provider>,
  );
  const searchButtons = () => screen.getAllByRole('button', { name: 'Search' });
  // Scrolling changes the store that the headers listen to, so it runs inside act to have them
  // drawn again before the next check.
  const scrollTo = (y: number) =>
    act(() =>
      home.onScroll({
        contentOffset: { y },
        contentSize: { height: 5000 },
        layoutMeasurement: { height: 700 },
      }),
    );
  // The search bar's own button is always counted. Position 41 adds the one in the header, 40 on
  // the way back still keeps it, and 39 takes it away. At exactly 40 the state stays as it was, so
  // the button does not flicker there.
  const seen = [40, 41, 40, 39].map((y) => {
    scrollTo(y);
    return searchButtons().length;
  });
  expect(seen).toEqual([1, 2, 2, 1]);

  scrollTo(100);
  const buttons = ['Where to deliver?', 'Cart', 'Search by voice'];
  for (const name of buttons) fireEvent.press(screen.getByRole('button', { name }));
  // At 100 there are two such buttons, the header's and the bar's, and neither may start a voice
  // search.
  for (const button of searchButtons()) fireEvent.press(button);
  const opened = jest
    .mocked(openScreen)
    .mock.calls.map(([name, params]) => [name, asRecord(params).fromVoice]);
  expect(opened).toEqual([
    ['GateMainViewScreen', undefined],
    ['CartScreen', undefined],
    ['SearchScreen', true],
    ['SearchScreen', false],
    ['SearchScreen', false],
  ]);
});
