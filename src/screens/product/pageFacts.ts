import type { ProductPageRequest } from '@/base/productPageRequest';
import { asRecord, asText } from '@/base/records';
import type { DeliveryFacts } from '@/base/routes/productAndCart';
import { AppConstant } from '@/config/constants';
import type { PdpState } from '@/store/pdp/state';
import { findFirstNonExistingElement } from '@/utils/deliveryDays';
import { getDiscount } from '@/utils/prices';
import { getDeliveryType, isInternationalProduct } from '@/utils/productKinds';
import { getParameterFromUrl } from '@/utils/queries';
import { listMethods } from '@/utils/shippingMethods';
import { getTimeSlot12hr } from '@/utils/slotTimes';
import { isSameSku } from '@/utils/twinGifts';

/** The variant with egg is chosen. */
export const hasEgg = ({ productSubVariants, variantKey }: PdpState): boolean =>
  productSubVariants.some(
    (option) => option.variantKey === variantKey && option.featureName.toLowerCase() === 'with egg',
  );

/** The first day that is on offer and not blocked. */
export const earliestDay = ({ blockedDates, calenderList }: PdpState): string =>
  asText(findFirstNonExistingElement(blockedDates.deliveryBlockDates, calenderList));

/** Day, method and slot as they are chosen; nothing while no day is. */
export const chosenDelivery = (pdp: PdpState): DeliveryFacts => {
  const { productDetails, productDetailsMain, selectedDeliveryDate, sShipMethodId, sTimeSlotId } = pdp;
  if (!selectedDeliveryDate) return {};
  const choice = { sTimeSlotId, selectedDeliveryDate };
  if (isInternationalProduct(productDetails)) {
    const { price = pdp.sShipMethodPrice } = asRecord(pdp.sShipMethodPrice);
    return {
      ...choice,
      shippingMethodName: pdp.sShipMethodName,
      shippingMethodPrice: price as DeliveryFacts['shippingMethodPrice'],
      timeSlot: pdp.sTimeSlotStart && getTimeSlot12hr(pdp.sTimeSlotStart, pdp.sTimeSlotEnd),
    };
  }
  const method = listMethods(pdp.currentShippingData).find(({ id }) => id === sShipMethodId);
  const slot = method?.slots.find(({ timeSlotId }) => timeSlotId === sTimeSlotId);
  return {
    ...choice,
    shippingMethodName: method?.name,
    shippingMethodPrice: isSameSku(productDetailsMain) ? method?.price : slot?.shippingPrice,
    timeSlot: slot ? getTimeSlot12hr(slot.startTime, slot.endTime) : '',
  };
};

/** Where the gift goes, as the events about its delivery tell it. */
export const deliveryKeys = (pdp: PdpState, nextDateDiff?: number): DeliveryFacts => ({
  pinCode: pdp.locationDetails?.pincode,
  delivery_location: pdp.locationDetails?.deliveryLocation,
  city: pdp.locationDetails?.cityName,
  selectedDeliveryDate: pdp.selectedDeliveryDate,
  is_egg: hasEgg(pdp),
  earliest_delivery_date: earliestDay(pdp),
  next_available_date_difference:
    pdp.shipping_data?.nextAvailableDifference?.nextAvailableDateDiff ?? nextDateDiff,
});

/** The place for events about what the page says, never with the name of who lives there. */
export const placeKeys = ({ pinCode, delivery_location }: PdpState) =>
  pinCode ? { pincode: pinCode, system_pincode: pinCode, area: delivery_location } : {};

/** What each engagement event of the page tells about its gift. */
export const commonData = (pdp: PdpState) => {
  const { productDetails: gift = {}, locationDetails, productVariants, pinCode } = pdp;
  const { productPrice, productReviewsAndRatings: rating } = gift;
  const { cityName = '' } = locationDetails ?? {};
  return {
    page_type: AppConstant.CDP_PDP,
    page_name: gift.urlIdentifier,
    pid: gift.productId,
    sku_id: gift.skuCode,
    product_name: gift.productName,
    product_category: gift.primaryCategoryId,
    product_price: productPrice?.price,
    strike_price: productPrice?.listPrice,
    discount_percentage: productPrice?.price ? getDiscount(productPrice) : 0,
    product_rating: rating?.ratingValue,
    ...(rating?.totalReview ? { product_review_count: rating.totalReview } : {}),
    is_variant_available: productVariants.length > 1,
    is_egg: hasEgg(pdp),
    is_international: isInternationalProduct(gift),
    delivery_type: getDeliveryType(gift.primaryCategoryId),
    country: gift.catalogId,
    pincode: pinCode,
    system_pincode: pinCode,
    area: cityName,
    city: cityName,
  };
};

/** The occasion that the gift was found for stands in its address. */
export const occasionOf = ({ url }: ProductPageRequest): string =>
  getParameterFromUrl(url?.trim(), 'OCCASION_TAGS');
