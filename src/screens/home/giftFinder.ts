import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { parseJson } from '@/base/json';
import { asList, asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import { AppConstant } from '@/config/constants';
import type { FinderTab, GiftFinderState, HomeStore } from './homeState';
import type { GiftFinderOption } from './homeWidget';
import { openGiftList } from './leadTo';

/** The record names options and pairs of them this way. */
const keyOf = (...options: (GiftFinderOption | undefined)[]): string =>
  options
    .map((option) => option?.value ?? '')
    .join('')
    .replaceAll('-', '')
    .toLowerCase();

const optionsIn = (value: unknown): GiftFinderOption[] =>
  asRecords(value).map(({ label, value: name, image_url }) => ({
    label: asText(label),
    value: asText(name),
    image_url: asText(image_url) || undefined,
  }));

/** Finds gifts by occasion, by kind, or by both. */
export class GiftFinder {
  /** What there is to choose, what goes together, and the category that each pair opens. */
  private data: LooseRecord = {};

  constructor(
    private readonly home: HomeStore,
    /** Scrolls to the finder, so that its options and buttons are on the screen. */
    readonly show: () => void,
  ) {}

  private get state(): GiftFinderState {
    return this.home.getState().giftFinder;
  }

  private set(changes: Partial<GiftFinderState>): void {
    this.home.setState({ giftFinder: { ...this.state, ...changes } });
  }

  /** Takes the finder's record as the server sends it. */
  fill(text: unknown): void {
    this.data = asRecord(parseJson(text, 'setQuickSearchData'));
    this.forget();
  }

  openTab = (openTab: FinderTab): void => {
    this.set({ openTab, isChoiceMissing: false });
    this.show();
  };

  /** Takes an option of the open tab and leaves in the other one what goes with it. */
  choose = (option: GiftFinderOption): void => {
    const hidden = asList(this.data.appNotSupporing);
    const fitting = optionsIn(this.data[keyOf(option)]).filter(({ value }) => !hidden.includes(value));
    const { openTab, isOccasionFirst = openTab === 'occasion' } = this.state;
    if (openTab === 'occasion') {
      this.set({ occasion: option, giftTypes: fitting, isOccasionFirst });
      this.openTab('giftType');
    } else this.set({ giftType: option, occasions: fitting, isOccasionFirst });
  };

  clear = (): void => {
    this.forget();
    this.set({ openTab: undefined });
  };

  /** Forgets what was chosen. The open tab stays, with everything on offer. */
  forget(): void {
    this.set({
      occasions: optionsIn(this.data.occassions),
      giftTypes: optionsIn(this.data.giftTypes),
      occasion: undefined,
      giftType: undefined,
      isOccasionFirst: undefined,
      isChoiceMissing: false,
    });
  }

  showGifts = (): void => {
    const { occasion, giftType } = this.state;
    this.report();
    runValues.widgetClicked = 'findGift';
    if (!occasion?.value && !giftType?.value) {
      this.set({ isChoiceMissing: true });
      return;
    }
    const category = asRecord(this.data.combinations)[keyOf(occasion, giftType)];
    openGiftList({
      productCategoryId: asText(category) || undefined,
      fromScreen: AppConstant.HOME,
    });
  };

  private report(): void {
    const { occasion, giftType, isOccasionFirst } = this.state;
    const marks = [occasion && '_occ', giftType && '_pt'];
    const campaign = isOccasionFirst ? marks : marks.reverse();
    const labels = [occasion?.label, giftType?.label].filter(Boolean);
    AdobeAnalyticsTracker.onSelectCategory(
      ['app_hp_quicksearch', ...labels].join('_'),
      ['app_hp_quicksearch', ...campaign.filter(Boolean)].join(''),
    );
    CleverTapTracker.home.giftFinder({
      occasion_gift_finder: occasion?.label,
      gift_type: giftType?.label,
    });
    AnalyticsTracker.giftFinder(occasion?.value, giftType?.value, AppConstant.CDP_HOME);
  }
}
