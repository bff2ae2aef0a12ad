/*
 * Holds the sections one can read about a gift, gets their text and reports the reading of one. A
 * section's field picks its HTML from the gift's content; textOf joins lines, so 'a', a line break
 * and 'b' become 'a b', and gives a 'No Info' paragraph when nothing is left. The tracking
 * function takes the same section and looks up the gift in the store.
 */
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { icons } from '@/assets/icons';
import type { ProductDetails } from '@/base/product';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import store from '@/store/store';
import { placeKeys } from './pageFacts';

interface Section {
  key: string;
  title: string;
  icon: number;
  /** What the trackers call it. */
  reportedAs: string;
  /**
   * Limited to the parts of productContent that textOf can look up; a further section needs its
   * field added here.
   */
  field: 'productDescription' | 'careInstructions' | 'deliveryInfo';
}

/** What there is to read about a gift. */
export const productProperties: Section[] = [
  {
    key: String.description,
    title: 'Product Description',
    icon: icons.description,
    reportedAs: 'description',
    field: 'productDescription',
  },
  {
    key: String.care,
    title: 'Care Instructions',
    icon: icons.care,
    reportedAs: 'careinstruction',
    field: 'careInstructions',
  },
  {
    key: String.delivery_info,
    title: 'Delivery Information',
    icon: icons.truckFastGrey,
    reportedAs: 'deliveryinformation',
    field: 'deliveryInfo',
  },
];

/** HTML. A line break in it is no more than a blank. */
export const textOf = ({ field }: Section, gift?: ProductDetails): string =>
  gift?.productContent?.[field]?.replace(/\s*[\r\n]+\s*/g, ' ').trim() || '<p>No Info</p>';

/** The shopper reads a section. */
export const trackProductInfo = ({ reportedAs, title }: Section, fromScreen = ''): void => {
  // Read at the moment of the call, so the gift reported is the one in the store then. If there is
  // none, its details go out as undefined.
  const { pdp } = store.getState();
  const { productDetails: gift } = pdp;
  AdobeAnalyticsTracker.productInfo(reportedAs, reportedAs, gift);
  CDPAnalyticsTracker.cdp_description(fromScreen, AppConstant.PDP, true, AppConstant.CDP_PDP);
  // This tracker gets the title as the description type, where the web analytics above get the
  // short reportedAs name.
  CleverTapTracker.common.pageViewed(AppConstant.CLEVERTAP.Description_Viewed, {
    page_name: AppConstant.CDP_PDP,
    page_type: gift?.urlIdentifier,
    product_name: gift?.productName,
    pid: gift?.productId,
    sku_id: gift?.skuCode,
    product_price: gift?.productPrice?.price,
    description_type: title,
    ...placeKeys(pdp),
  });
};
