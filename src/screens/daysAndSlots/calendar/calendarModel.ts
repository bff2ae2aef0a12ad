import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { followClock } from '@/base/clock';
import { addDays, countBetween, hasDayBegunSince, readTime } from '@/base/clockTime';
import { logError } from '@/base/errorLog';
import { latestOnly } from '@/base/latestOnly';
import { asList, asNumber, asRecord, asText } from '@/base/records';
import type {
  CartCalendarData,
  CheckoutCalendarData,
  DaCalenderViewParams,
} from '@/base/routes/listsAndDates';
import { isSuccess } from '@/base/serverResponse';
import type { SlotChoice } from '@/base/shipping';
import { PageSheets } from '@/components/sheets/pageSheets';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { getDeliveryDates as daysOf } from '@/network/forms/deliveryDates';
import { getBlockedDates, getDeliveryDates } from '@/network/operations/product';
import { quietly } from '@/network/pipeline';
import { YYYY_MM_DD } from '@/utils/dateFormats';
import { firstDays, freeDays, getMultiOrderDateRange } from '@/utils/deliveryDays';
import { priceOn } from '@/utils/offerOnDay';
import { ScreenModel } from '../../screenModel';
import { CalendarReports } from './calendarReports';
import { writeDay } from './months';
import { tellNewDay } from './tellNewDay';

/** An empty list restricts nothing: then every day between the first and the last one is on offer. */
const daysOnOffer = ({
  calenderList,
  startDate,
  endDate,
}: CartCalendarData | CheckoutCalendarData): string[] => {
  if (calenderList.length) return calenderList;
  const [first, last] = [readTime(startDate, YYYY_MM_DD), readTime(endDate, YYYY_MM_DD)];
  return Array.from({ length: countBetween(first, last) + 1 || 0 }, (_, index) =>
    writeDay(addDays(first, index)),
  );
};

interface DaCalenderState {
  /** The days on offer, "DD-MM-YYYY" each, earliest first. */
  calenderList: string[];
  /** The days that can be chosen, "DD-MM-YYYY" each; missing until it is known which ones are blocked. */
  enabledDates?: string[];
  /** "" when there is none to choose. */
  selectedDate: string;
  /** Of one piece on that day, once it is known; some days are dearer. */
  price?: number;
  /** No answer came for it. */
  hasNoPrice: boolean;
  /** Method and slot of that day; missing until a slot was tapped. */
  timeSlotdata?: SlotChoice;
}

/** A new day, method and slot for one gift of cart or checkout. Only "Save & Continue" changes the gift. */
export class DaCalenderModel extends ScreenModel<DaCalenderState> {
  readonly sheets = new PageSheets<{ calendar: undefined }>();
  readonly reports: CalendarReports;
  private readonly takeTurn = latestOnly();
  private readAt = Date.now();

  constructor(
    private readonly params: DaCalenderViewParams,
    navigation: ScreenNavigation,
  ) {
    super({ calenderList: daysOnOffer(params.data), selectedDate: '', hasNoPrice: false }, navigation);
    this.reports = new CalendarReports(params.data);
  }

  protected override get analyticsScreen(): string {
    return FirebaseConstant.Screen_Calendar_Page;
  }

  protected override async onOpen(): Promise<void> {
    this.reports.opened();
    this.untilClosed(followClock(this.renewDays));
    await this.findFreeDays();
  }

  /** Keeps the day that is chosen, or that the gift has, unless it is over or blocked by now. */
  private async findFreeDays(): Promise<void> {
    const enabledDates = freeDays(this.state.calenderList, await this.fetchBlockedDays());
    const { selectedDate: present, productDetails } = this.params.data;
    const ownDay = this.state.selectedDate || (present ? writeDay(readTime(present, YYYY_MM_DD)) : '');
    const possible = firstDays(productDetails, enabledDates);
    const selectedDate = possible.includes(ownDay) ? ownDay : (possible[0] ?? '');
    this.set({ enabledDates, selectedDate });
    if (selectedDate !== ownDay) this.loadPrice();
  }

  /** Overnight a day has passed, and another one has come. */
  private readonly renewDays = async (): Promise<void> => {
    const { readAt } = this;
    if (!hasDayBegunSince(readAt)) return;
    this.readAt = Date.now();
    const { productId, pinCode, countryGeoId, isInternational } = this.params.data;
    const query = daysOf(productId, pinCode, countryGeoId, isInternational, !isInternational);
    const reply = await quietly(() => getDeliveryDates(query));
    if (isSuccess(reply)) {
      this.set({ calenderList: asList(asRecord(reply.data).deliveryDates).map(asText) });
      await this.findFreeDays();
    } else this.readAt = readAt;
  };

  protected override onBack(): void {
    this.reports.closed();
    this.leave();
  }

  openCalendar = (): void => this.sheets.open('calendar');

  chooseDay = (selectedDate: string): void => {
    this.sheets.close('calendar');
    this.set({ selectedDate });
    this.loadPrice();
    this.reports.dayPicked(selectedDate);

    const { data, returnData } = this.params;
    const { productId, pinCode, countryGeoId, productPrimaryCategoryId } = data;
    if (data.isCourier) {
      returnData({ productId, pinCode, countryGeoId, selectedDate }, productPrimaryCategoryId);
    } else if (data.isInternational && data.from === 'CheckOut') {
      returnData({ selectedDate }, productPrimaryCategoryId);
    }
  };

  /** The gift has its price from the day that it had before. Abroad it is the same on all days. */
  readonly loadPrice = async (): Promise<void> => {
    const { productId, pinCode, isInternational } = this.params.data;
    if (isInternational || !this.state.selectedDate) return;
    const isLatest = this.takeTurn();
    this.set({ hasNoPrice: false });
    const gift = { productId, pinCode, catalogId: AppConstant.INDIA_CATALOG };
    const found = await priceOn(this.state.selectedDate, gift);
    if (!isLatest()) return;
    const price = asNumber(found?.price) || undefined;
    this.set({ price, hasNoPrice: price === undefined });
  };

  takeSlot = (timeSlotdata: SlotChoice | undefined): void => this.set({ timeSlotdata });

  save = (): void => {
    const { timeSlotdata } = this.state;
    if (!timeSlotdata) return;
    const { data, returnData } = this.params;
    const multiOrderDateRange = getMultiOrderDateRange(data.productDetails, timeSlotdata.selectedDate);
    returnData({ ...timeSlotdata, multiOrderDateRange }, undefined);
    tellNewDay(data.isNewDate);
    this.leave();
  };

  /** Nothing is blocked as far as nobody knows. */
  private async fetchBlockedDays(): Promise<unknown> {
    const { pinCode: pincode, productId, isInternational } = this.params.data;
    if (!pincode || !productId || isInternational) return [];
    const reply = await getBlockedDates({ pincode, productId });
    if (!isSuccess(reply)) return [];
    if (!Array.isArray(reply.deliveryBlockDates))
      logError('getBlockedDates', new TypeError('deliveryBlockDates is no list'));
    return reply.deliveryBlockDates;
  }
}
