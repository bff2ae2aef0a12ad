import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Animated, Keyboard, type KeyboardEventName, Text } from 'react-native';
import { HashMap } from '@/base/hashMap';
import type { LocationDetails } from '@/base/location';
import type { VideoPageProps } from '@/platform/videoPage';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { VideoPlayer } from '@/unplaced/screens/product/gallery/VideoPlayer';
import { AnimatedBottomPopUp } from '@/unplaced/screens/product/views/AnimatedBottomPopUp';
import { AnimatedHeaderTabView } from '@/unplaced/screens/product/views/AnimatedHeaderTabView';
import { SameDayGiftsView } from '@/unplaced/screens/product/views/SameDayGiftsView';
import { testNavigation } from '../../../../../scripts/testNavigation';

/**
 * Holds the props of the latest `VideoPage` render, so that a test can read the address and call
 * `mayLoad` without a web view.
 */
let film: VideoPageProps | undefined;
jest.mock('@/platform/videoPage', () => ({
  VideoPage: (props: VideoPageProps) => {
    film = props;
    return null;
  },
}));

test.each([
  { header: [10, 20, 30, 60], selected: 'MORE', tabs: ['DETAILS', 'REVIEWS', 'MORE'] },
  { header: [10, 0, 30, 50], selected: 'DETAILS', tabs: ['DETAILS'] },
  { header: [10, 20, 30, 60], selected: '', tabs: [] },
])('the tabs of $header with "$selected" marked', async ({ header, selected, tabs }) => {
  // The numbers of a case fill these four in order. In the second case `reviesPos` is 0 and
  // `moreHeight` 50, and DETAILS is the only tab expected.
  const [detailsPos = 0, reviesPos = 0, morePos = 0, moreHeight = 0] = header;
  const press = jest.fn();
  await render(
    <AnimatedHeaderTabView
      header={{ detailsPos, reviesPos, morePos, moreHeight }}
      selected={selected}
      fadeAnim={new Animated.Value(1)}
      handleOnPressTab={press}
    />,
  );
  // `queryAllByRole` gives an empty list where `getAllByRole` would throw, which the case without
  // tabs needs.
  for (const tab of screen.queryAllByRole('tab')) fireEvent.press(tab);
  expect(press.mock.calls.flat()).toEqual(tabs);
  // With nothing selected there is no marked tab to find, and `getByRole` below would throw.
  if (!selected) return;
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent(selected);
  fireEvent.press(screen.getByRole('button', { name: 'Top' }));
  expect(press).toHaveBeenLastCalledWith('');
});

test('the link to gifts for today waits for a place in India', async () => {
  const { navigation, went } = testNavigation();
  await render(<SameDayGiftsView navigation={navigation} categoryId="cakes" msg="Today" />);
  // This press has to come before the dispatch: it shows that without a place the link does not
  // navigate.
  fireEvent.press(screen.getByRole('link'));
  expect(went).toEqual([]);
  const place = { pincode: '560038', catalogID: 'india' } as LocationDetails;
  // The place goes in twice, as the current one and in the map under its catalogue id, and the
  // list expected below takes its pin code and catalogue from it.
  store.dispatch(PdpAction.updateLocationAndPinCode(place, new HashMap([['india', place]])));
  fireEvent.press(screen.getByRole('link'));
  const list = { pinCode: '560038', isSame: 'Y', productCategoryId: 'cakes', catalogId: 'india' };
  expect(went).toEqual([['replace', 'GiftListScreen', list]]);
});

test('the film plays at once, and its player leads nowhere else', async () => {
  const close = jest.fn();
  await render(<VideoPlayer visible videoUrl="https://films.example/embed/7" onTouchOutside={close} />);
  expect(film).toMatchObject({
    url: 'https://films.example/embed/7?loop=1&rel=0&autoplay=1',
    playsAtOnce: true,
  });
  const addresses = [film?.url ?? '', 'about:blank', 'https://films.example/watch/8'];
  // The film's own address and the blank page may load; another page of the same host may not.
  expect(addresses.map((url) => film?.mayLoad(url))).toEqual([true, true, false]);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(close).toHaveBeenCalledTimes(1);
});

test('on iOS a sheet scrolls only while the keyboard is up', async () => {
  // Plays the keyboard: listeners are kept by event name, to be called by hand, and `remove`
  // deletes them, so a missing key means that the sheet has stopped listening.
  const heard = new Map<KeyboardEventName, () => void>();
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, hear) => {
    heard.set(name, hear as () => void);
    return { remove: () => heard.delete(name) } as unknown as ReturnType<typeof Keyboard.addListener>;
  });
  const sheet = (toValue: number) => (
    <AnimatedBottomPopUp toValue={toValue}>
      <Text>Your name</Text>
    </AnimatedBottomPopUp>
  );
  await render(sheet(1));
  const isScrolling = () => JSON.stringify(screen.toJSON()).includes('"scrollEnabled":true');
  const steps = [isScrolling()];
  for (const name of ['keyboardDidShow', 'keyboardDidHide'] as const) {
    await act(() => heard.get(name)?.());
    steps.push(isScrolling());
  }
  expect(steps).toEqual([false, true, false]);
  // At 0 the sheet must drop its listener although it stays mounted.
  await screen.rerender(sheet(0));
  expect(heard.has('keyboardDidShow')).toBe(false);
});
