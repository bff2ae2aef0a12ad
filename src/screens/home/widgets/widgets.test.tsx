/*
 * Renders the home page's banners with a real `HomeModel` and checks what the shopper sees and
 * where taps lead. Each test calls `show` with one widget and its state, acts on the screen, and
 * then reads the spied `home.leadTo.banner` or the texts. `home` is shared between the tests, so
 * `show` has to run before anything reads it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { pause } from '@/base/pause';
import { runValues } from '@/base/runValues';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { backgroundTimer } from '@/platform/backgroundTimer';
import store from '@/store/store';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { gifts } from '../../../../shop/catalogue';
import { HomeProvider } from '../homeContext';
import { HomeModel } from '../homeModel';
import type { HomeWidget } from '../homeWidget';
import { HomePageBanners } from './HomePageBanners';

jest.mock('@expo/vector-icons/MaterialIcons', () => 'Icon');
// No slide is a film here, and films need a phone.
jest.mock('@/components/carousel/VideoWv', () => ({}));
// Only `useIsFocused` is replaced, since no navigator surrounds the banners here; the rest of the
// module stays real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

const shop = testShop();

let home: HomeModel;
/**
 * The widget under test follows one of type 'unknown' and so has index 1, which is what
 * `nearWidgets: [1]` refers to further down. `banner` is stubbed, so a tap is recorded but leads
 * nowhere.
 */
const show = (widget: HomeWidget, state = {}): void => {
  home = new HomeModel({}, testNavigation().navigation);
  home.store.setState({ widgets: [{ type: 'unknown' }, widget], ...state });
  jest.spyOn(home.leadTo, 'banner').mockResolvedValue();
  render(
    <Provider store={store}>
      <HomeProvider value={home}>
        <HomePageBanners />
      </HomeProvider>
    </Provider>,
  );
};
afterEach(() => home.close());

/**
 * The promo in each link, such as spring_Roses, is what several widgets below are expected to pass
 * on as the campaign.
 */
const entries = ['Cakes', 'Roses', 'Plants'].map((category_Name) => ({
  category_Name,
  category_link: `https://shop.test/gifts?promo=spring_${category_Name}`,
}));

// After type and number of entries come the expected `widgetClicked`, campaign and link name.
// `newBanner` is reported differently for 3 entries than for 2, and its campaign '2' is the place
// of Roses counted from 1. The 4 in the `storyGridPLP` link name is `sgp_sequence_no`.
test.each([
  ['categoryDoubleDecker', 3, 'occasion', 'spring_Roses', 'app_top_icon_pos_Roses'],
  ['newBanner', 3, 'herobanner', '2', ''],
  ['newBanner', 2, 'doubleBanner', '2', ''],
  ['newHorizontalCategory', 3, 'Ideas', 'spring_Roses', 'app_hp_ideas_pos_Roses'],
  ['horizontalCategorySmall', 3, 'Ideas', 'spring_Roses', 'app_hp_interest_pos_Roses'],
  ['internationalSection', 3, 'Ideas', 'spring_Roses', 'app_hp_abroad_pos_Roses'],
  ['storyGridPLP', 3, 'Ideas', 'spring_Roses', 'app_hp_sgp_4_pos_Roses'],
  ['offer', 3, '', '', ''],
  ['heroBannerCarouselDynamic', 3, '', 'spring_Roses', 'app_top_banner_pos_Roses'],
  ['newOfferBannersSmall', 3, '', 'spring_Roses', 'app_hp_offer_pos_Roses'],
])('a tap on a %s of %i is followed and reported by its names', (type, count, clicked, campaign, link) => {
  // This value outlives a test. Without the reset, a row that expects '' would find the name left
  // by the row before.
  runValues.widgetClicked = '';
  show({ type, id: '1', category_Name: 'Ideas', sgp_sequence_no: 4, list: entries.slice(0, count) });
  fireEvent.press(screen.getByRole('button', { name: 'Roses' }));
  // Arguments that were not passed count as '', so a row can expect '' for a widget that hands on
  // the entry alone.
  const [entry, toldCampaign = '', toldLink = ''] = jest.mocked(home.leadTo.banner).mock.lastCall ?? [];
  expect([entry, toldCampaign, toldLink]).toEqual([entries[1], campaign, link]);
  expect(runValues.widgetClicked).toBe(clicked);
});

test('a late reply for one occasion does not replace the gifts of the next one', async () => {
  const [cake, rose] = gifts;
  const list = [cake, rose].map((gift, index) => ({ ...entries[index], products: [gift?.id ?? ''] }));
  // Held back for 300 ms, the reply can still be under way when the other tab is pressed.
  shop.faults.add({ operation: 'getRecentlyViewed', kind: 'late', ms: 300 });
  show({ type: 'tailoredForYourOccasions', id: '7', list }, { nearWidgets: [1] });

  fireEvent.press(screen.getByRole('tab', { name: 'Roses' }));
  await screen.findByText(rose?.name ?? '');
  // Waiting 500 ms outlasts the delay of 300 ms. Checked right after `findByText`, the rose would
  // be there even if a late reply were about to replace it.
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(screen.getByText(rose?.name ?? '')).toBeTruthy();
  expect(screen.queryByText(cake?.name ?? '')).toBeNull();

  fireEvent.press(screen.getByText('View All Roses Gifts'));
  expect(home.leadTo.banner).toHaveBeenCalledWith(
    list[1],
    'app_hp_tfyo_occ_pos_2_va',
    'app_hp_tfyo_occ_pos_all_Roses',
  );
});

describe('the countdown', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  // Inside `act`, so that the state changes made by the timers are drawn before the next check.
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

  test('runs on, whatever timer the last run of the app left behind, and gets more time at its end on a slow line, too', async () => {
    // A foreign interval is stored under the countdown's own key. It must go on ticking, which the
    // 3 calls after 3 seconds show.
    const other = jest.fn();
    // The id that the last run noted may belong to somebody else by now.
    await Preferences.setItem(Preferences.INTERVAL_HP, backgroundTimer.setInterval(other, 1000));
    FeatureControl.change({ samedayTimerHomeNew: true });
    const data = {
      isDeliveryTimeAvailable: true,
      currentTimestamp: '01-03-2027 22-58-30',
      cutoffTimestamp: '01-03-2027 23-00-00',
      deliveryDate: '02-03-2027 00-00-00',
    };
    // Each answer takes 6 seconds of fake time and grants 90 more seconds, from 22:58:30 to
    // 23:00:00. The delivery date is the day after `currentTimestamp`, hence the text about
    // tomorrow.
    const answer = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
      await pause(6000);
      return new Response(JSON.stringify({ status: 200, data }));
    });
    show({ type: 'sameDaydeliveryBanner' }, { countdown: { seconds: '3602', deliveryDay: "Today's " } });

    // An empty `act` lets promises that are already pending settle before the first look at the
    // screen.
    await act(async () => {});
    expect(screen.getByText('01:00:02')).toBeTruthy();
    pass(3);
    expect(screen.getByText('59:59')).toBeTruthy();
    expect(other).toHaveBeenCalledTimes(3);

    // 3602 - 3 = 3599 seconds read 59:59, without hours; another 3598 leave 1, and nothing has
    // been asked for yet.
    pass(3598);
    expect(screen.getByText('00:01')).toBeTruthy();
    expect(answer).not.toHaveBeenCalled();
    // The request is still to come and its answer needs 6 seconds, so after these 6 the old 00:01
    // still stands. The next 2 bring the answer, shown as 01:30.
    await act(() => jest.advanceTimersByTimeAsync(6000));
    expect(screen.getByText('00:01')).toBeTruthy();
    await act(() => jest.advanceTimersByTimeAsync(2000));
    expect(screen.getByText("Time Left For Tomorrow's Delivery")).toBeTruthy();
    expect(screen.getByText('01:30')).toBeTruthy();
    answer.mockRestore();
  });
});
