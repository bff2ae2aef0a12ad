import type { Amount, PriceRecord } from '@/base/product';
import { AppConstant } from '@/config/constants';
import { device } from '@/platform/device';
import { system } from '@/platform/system';
import { getParameterFromUrl } from './queries';

interface WidgetEntry {
  productId?: string;
  price?: PriceRecord;
  brandName?: string;
  category_Name?: string;
}

/** An entry of a widget, as the customer-data platform wants it. */
export interface WidgetItem {
  id: string;
  pri: Amount;
  /** Place in the widget, counted from 1. */
  pos: string;
  label: string;
  freeflow: '';
}

export const setWidgetListAttr = (entries: WidgetEntry[] = [], areProducts = false): WidgetItem[] =>
  entries.map(({ productId = '', price, brandName = '', category_Name = '' }, index) => ({
    id: areProducts ? productId : '',
    pri: (areProducts && price?.price) || '',
    pos: `${index + 1}`,
    label: areProducts ? brandName : category_Name,
    freeflow: '',
  }));

const PAGE_TAGS: Record<string, string | undefined> = {
  [AppConstant.HOME]: 'HP',
  [AppConstant.PLP]: 'PLP',
  [AppConstant.PDP]: 'PDP',
  [AppConstant.PdpPage]: 'PDP',
  [AppConstant.SEARCH]: 'SP',
  [AppConstant.MY_ACCOUNT]: 'MY',
  [AppConstant.CART]: 'CP',
};

export const getTagForPage = (page: string): string => PAGE_TAGS[page] ?? '';

const ENGAGEMENT_PAGES: Record<string, string | undefined> = {
  GiftListScreen: 'PLP',
  ProductDetailScreen: 'PDP',
  WebViewScreen: 'Microsite Page',
  MyOrderPage: 'Order Page',
  PaymentPage: 'Payment Page',
  DeliveryAddress: 'DA',
};

/** The engagement service's name for a screen or a link's target. */
export const getPageNameForCT = (screen?: string): string =>
  screen ? (ENGAGEMENT_PAGES[screen] ?? screen) : AppConstant.CDP_HOME;

/** Answers a moment later, never within the call. */
export const getCategoryName = (id: string, callback: (name: string) => void): void =>
  queueMicrotask(() => callback(`plp:${id}`));

export interface GiftFinderChoice {
  selectedOccasion?: string;
  selectedGiftType?: string;
  selectedDate?: string;
  selectedCity?: string;
}

/** What was chosen in the gift finder, such as "0-birthday|c-Pune". */
export const getGiftFinderDetails = (choice: GiftFinderChoice): string =>
  [
    ['0', choice.selectedOccasion],
    ['pt', choice.selectedGiftType],
    ['d', choice.selectedDate],
    ['c', choice.selectedCity],
  ]
    .filter(([, value]) => value)
    .map((part) => part.join('-'))
    .join('|');

/** What the engagement service is told when the shopper begins a visit. */
export const sessionStartDetails = (visit: { url?: string; page_name: string; page_type: string }) => ({
  platform: system,
  operation_system: system,
  page_name: visit.page_name,
  page_type: visit.page_type,
  app_version: device.appVersion,
  app_version_code: device.buildNumber,
  device_model: device.model,
  deviceManufacture: device.manufacturer,
  channel: getParameterFromUrl(visit.url, 'utm_source'),
});
