import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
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
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

const shop = testShop();

let home: HomeModel;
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

const entries = ['Cakes', 'Roses', 'Plants'].map((category_Name) => ({
  category_Name,
  category_link: `https://shop.test/gifts?promo=spring_${category_Name}`,
}));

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
  runValues.widgetClicked = '';
  show({ type, id: '1', category_Name: 'Ideas', sgp_sequence_no: 4, list: entries.slice(0, count) });
  fireEvent.press(screen.getByRole('button', { name: 'Roses' }));
  const [entry, toldCampaign = '', toldLink = ''] = jest.mocked(home.leadTo.banner).mock.lastCall ?? [];
  expect([entry, toldCampaign, toldLink]).toEqual([entries[1], campaign, link]);
  expect(runValues.widgetClicked).toBe(clicked);
});

test('a late reply for one occasion does not replace the gifts of the next one', async () => {
  const [cake, rose] = gifts;
  const list = [cake, rose].map((gift, index) => ({ ...entries[index], products: [gift?.id ?? ''] }));
  shop.faults.add({ operation: 'getRecentlyViewed', kind: 'late', ms: 300 });
  show({ type: 'tailoredForYourOccasions', id: '7', list }, { nearWidgets: [1] });

  fireEvent.press(screen.getByRole('tab', { name: 'Roses' }));
  await screen.findByText(rose?.name ?? '');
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
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

  test('runs on, whatever timer the last run of the app left behind, and asks for more time at its end', async () => {
    const other = jest.fn();
    // The id that the last run noted may belong to somebody else by now.
    await Preferences.setItem(Preferences.INTERVAL_HP, backgroundTimer.setInterval(other, 1000));
    FeatureControl.change({ samedayTimerHomeNew: true });
    show({ type: 'sameDaydeliveryBanner' }, { countdown: { seconds: '3602', deliveryDay: "Today's " } });
    const refresh = jest.spyOn(home, 'refreshCountdown').mockResolvedValue();

    await act(async () => {});
    expect(screen.getByText('01:00:02')).toBeTruthy();
    pass(3);
    expect(screen.getByText('59:59')).toBeTruthy();
    expect(other).toHaveBeenCalledTimes(3);

    pass(3598);
    expect(screen.getByText('00:01')).toBeTruthy();
    expect(refresh).not.toHaveBeenCalled();
    pass(2);
    expect(screen.getByText('00:01')).toBeTruthy();
    expect(refresh).toHaveBeenCalledTimes(2);

    act(() => home.store.setState({ countdown: { seconds: '90', deliveryDay: "Tomorrow's " } }));
    pass(1);
    expect(screen.getByText("Time Left For Tomorrow's Delivery")).toBeTruthy();
    expect(screen.getByText('01:29')).toBeTruthy();
  });
});
