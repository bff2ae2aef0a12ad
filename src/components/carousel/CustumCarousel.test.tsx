import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { FeatureControl } from '@/config/featureControl';
import { journal } from '@/platform/journal';
import { CustumCarousel } from './CustumCarousel';

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outer variables only if
 * their names begin with "mock". The hook reads the object at each render, so a test can change
 * the focus midway.
 */
const mockPage = { isInFront: true };
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockPage.isInFront }));

/**
 * Collects what is posted into the web view. It is not emptied between tests.
 */
const mockPosted: string[] = [];
jest.mock('react-native-webview', () => {
  const { Component, createElement } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  return {
    WebView: class extends Component {
      /**
       * As a member of the class instance, this can be called through a ref to the component.
       */
      postMessage = (message: string) => mockPosted.push(message);
      /**
       * All props go on to a plain view, so that queries find the label and `fireEvent` finds the
       * handlers.
       */
      render = () => createElement(View, this.props);
    },
  };
});

const banner = (name: string) => ({
  category_Name: name,
  banner_image_url: `https://shop.test/${name}.jpg`,
  category_link: `/${name}?promo=${name}-1`,
});
const banners = { type: 'newOfferBannersSmall', id: 4, list: ['Cakes', 'Roses', 'Plants'].map(banner) };

describe('turning', () => {
  beforeEach(() => jest.useFakeTimers());
  // One test sets the interval to 5000, so the usual 3000 is restored after each.
  afterEach(() => {
    jest.useRealTimers();
    FeatureControl.change({ timerForOfferBanner: 3000 });
  });

  // Wrapped in `act`, so that the state set by the timer is rendered before the next check.
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
  // Throws when there is no pill, as with a single slide or while the film is on show.
  const shown = () => screen.getByText(/^\d\/\d$/).props.children;
  // Events fired here climb to the nearest ancestor that handles them, so scroll events sent to
  // this slide reach the strip around it.
  const slide = () => screen.getByRole('button', { name: 'Cakes' });
  const at = (x: number) => ({ nativeEvent: { contentOffset: { x } } });
  const drag = (from: number, to: number) => {
    fireEvent(slide(), 'scrollBeginDrag', at(from));
    fireEvent(slide(), 'scrollEndDrag', at(to));
  };

  test('the slides take turns, and the first one follows the last', () => {
    render(<CustumCarousel banners={banners} />);
    // The first step of 0 ms reads the position before any turn.
    const seen = [0, 3000, 3000, 3000].map((time) => {
      pass(time);
      return shown();
    });
    expect(seen).toEqual(['1/3', '2/3', '3/3', '1/3']);
    screen.unmount();
    // A timer left running after the unmount would still be counted here.
    expect(jest.getTimerCount()).toBe(0);
  });

  test('it stands still in the hand, then waits its full time, however often it is dragged', () => {
    // Set before rendering, because the interval is read when the timer starts.
    FeatureControl.change({ timerForOfferBanner: 5000 });
    render(<CustumCarousel banners={banners} />);
    pass(4000);
    fireEvent(slide(), 'scrollBeginDrag', at(0));
    pass(60_000);
    expect(shown()).toBe('1/3');
    fireEvent(slide(), 'scrollEndDrag', at(80));
    expect(shown()).toBe('2/3');
    drag(300, 200);
    // Nothing comes before the first.
    drag(0, -20);
    expect(shown()).toBe('1/3');
    // Before the drag 4000 of the 5000 ms had gone by. If they still counted, the slide would turn
    // after 1000 ms; instead it stays for 4900 and turns at 5000.
    pass(4900);
    expect(shown()).toBe('1/3');
    pass(100);
    expect(shown()).toBe('2/3');
    drag(300, 400);
    // The drag before this one reached the third slide. Nothing comes after the last, so this one
    // changes nothing.
    drag(600, 700);
    expect(shown()).toBe('3/3');
  });

  test('a finger that only rests on a slide keeps it there', () => {
    render(<CustumCarousel banners={banners} />);
    fireEvent(slide(), 'touchStart');
    pass(60_000);
    expect(shown()).toBe('1/3');
    fireEvent(slide(), 'touchEnd');
    pass(3000);
    expect(shown()).toBe('2/3');
  });

  test('it rests while another page covers it', () => {
    render(<CustumCarousel banners={banners} />);
    const cover = (isCovered: boolean) => {
      mockPage.isInFront = !isCovered;
      // Changing the mock renders nothing by itself. The copied `banners` object is a new prop,
      // which gets past `memo` and makes the component ask for the focus again.
      screen.rerender(<CustumCarousel banners={{ ...banners }} />);
    };
    cover(true);
    pass(60_000);
    expect(shown()).toBe('1/3');
    cover(false);
    pass(3000);
    expect(shown()).toBe('2/3');
  });

  test('it rests for who has asked their phone for less motion', async () => {
    jest.mocked(AccessibilityInfo.isReduceMotionEnabled).mockResolvedValueOnce(true);
    render(<CustumCarousel banners={banners} />);
    // The phone's answer comes through a promise; this empty `act` lets it arrive before the clock
    // moves.
    await act(async () => undefined);
    pass(60_000);
    expect(shown()).toBe('1/3');
  });

  test('it waits while the film plays, and stops a film that is turned away', () => {
    // The second entry only holds the place of the film, which is drawn there instead of the
    // picture.
    const pictures = { list: ['a.jpg', 'a.jpg', 'b.jpg'] };
    render(
      <CustumCarousel
        banners={pictures}
        domain="https://shop.test/"
        isVideo
        productVideoLink="https://film.test/1"
      />,
    );
    const say = (data: string) =>
      fireEvent(screen.getByLabelText('Product video'), 'message', { nativeEvent: { data } });
    // Unlike `shown`, this gives undefined when the film's triangle has replaced the pill.
    const numberShown = () => screen.queryByText(/^\d\/3$/)?.props.children;
    expect(numberShown()).toBe('1/3');
    pass(3000);
    say('play');
    // Emptied here so that the last check counts only what is posted once the film has begun.
    mockPosted.length = 0;
    // Somebody turns the sound on.
    fireEvent(screen.getByLabelText('Product video'), 'touchStart');
    // Letting go without a drag must not set the carousel turning again while the film plays.
    fireEvent(screen.getByLabelText('Product video'), 'touchEnd');
    pass(60_000);
    expect(numberShown()).toBeUndefined();

    say('pause');
    pass(3000);
    expect(numberShown()).toBe('3/3');
    expect(mockPosted).toEqual(['pause']);
  });

  test('a single slide neither turns nor is counted', () => {
    render(<CustumCarousel banners={{ list: [banner('Cakes')] }} />);
    drag(0, 50);
    expect(jest.getTimerCount()).toBe(0);
    expect(screen.queryByText('1/1')).toBeNull();
  });
});

test('a tap hands on the slide, and the gift of the day is reported twice', async () => {
  const onClick = jest.fn();
  const list = [...banners.list, { ...banner('Gift Of Day'), productId: 'P7' }];
  render(<CustumCarousel banners={{ ...banners, list }} onClick={onClick} />);
  fireEvent.press(screen.getByRole('button', { name: 'Roses' }));
  fireEvent.press(screen.getByRole('button', { name: 'Gift Of Day' }));
  expect(onClick.mock.calls).toEqual([
    [list[1], 'Roses-1', 'app_hp_offer_pos_Roses', 1],
    [list[3], 'Gift Of Day-1', 'app_hp_offer_pos_Gift Of Day', 3],
  ]);

  await waitFor(() => expect(journal.of('engagement', 'recordEvent')).toHaveLength(2));
  expect(journal.of('engagement', 'recordEvent')[0]?.details).toMatchObject([
    'Banner Clicked',
    { banner_name: 'newOfferBannersSmall', banner_position: 4, image_position: 2, image_id: 'Roses-1' },
  ]);
  await waitFor(() => expect(journal.of('webAnalytics', 'trackAction')).toHaveLength(1));
  // The id was given as "P7" and is expected in lower case.
  expect(journal.of('webAnalytics')[0]?.details).toMatchObject([{}, { 'app.linkname': 'app_hp_god_pid_p7' }]);
});
