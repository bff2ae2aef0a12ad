import type { ClockTime } from '@/base/clockTime';
import { asRecord, asText } from '@/base/records';
import { FeatureControl } from '@/config/featureControl';
import type { PdpState } from '@/store/pdp/state';
import { DD_MM_YYYY_FORMAT } from '@/utils/dateFormats';
import { isSameDayDeliveryLinkShow } from '@/utils/deliveryDays';
import { isInternationalProduct } from '@/utils/productKinds';
import type { BannerLook } from '../daysAndSlots/SameDayDelivery';

/** Whether to offer gifts that arrive today: this one does not, and there is still time. */
export const showSameDayView = (
  { productDetailsMain, calenderList, pinCode }: PdpState,
  cutOff = FeatureControl.sameDayLinkCutOffTime,
  now?: ClockTime,
): boolean => {
  const [first] = calenderList;
  if (!first || !pinCode || isInternationalProduct(productDetailsMain)) return false;
  return isSameDayDeliveryLinkShow('PDP', cutOff, first, DD_MM_YYYY_FORMAT, now);
};

/** The way to the few gifts that reach the place at all, as the server words it. */
export const fewGiftsBanner = (content: unknown) => {
  const { webmessage, linkText, link, ...contentData } = asRecord(content);
  return {
    description: asText(webmessage),
    linkName: asText(linkText),
    productCategoryId: asText(link),
    contentData: contentData as BannerLook,
  };
};
