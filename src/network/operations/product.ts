import type { ServerResponse } from '@/base/serverResponse';
import { ServiceApi } from '../serviceApi';
import { UrlBuilder } from '../urls';
import { get, query } from './sending';

export const getProductDetailsV2 = query<
  'urlIdentifier' | 'productId' | 'currencyUomId' | 'catalogId' | 'categoryId'
>(ServiceApi.PRODUCT_DETAIL_v2);
export const isProductAddedToCart = query<'baseProductId' | 'productId' | 'pincode' | 'deliveryDate'>(
  ServiceApi.BuyNowOrGoToCart,
);
/** Several ids are joined by ",". */
export const isProductStockAvailable = query<'productId'>(ServiceApi.isProductStockAvailable);
/** Add-ons that are often bought with a gift. Fields without a value are left out. */
export const getFrequentlyProducts = query<
  'productId' | 'catalogId' | 'pinCode' | 'shippingMethod' | 'timeSlotId' | 'deliveryDate'
>(ServiceApi.getFBTAddons);
/** Fields without a value are left out. */
export const fetchAddOns = query<
  | 'productType'
  | 'shippingMethod'
  | 'pinCode'
  | 'productId'
  | 'timeSlotId'
  | 'catalogId'
  | 'itemIndex'
  | 'orderItemSeqId'
>(ServiceApi.addOns);
export const getPriceSurge = query<'productId'>(ServiceApi.getPriceSurgeDetails);
/** Where a shopper's photo can be stored. */
export const getAWSPreSignedUrl = query<'fileName' | 'isBeacon' | 'includeDirectoryPath'>(
  ServiceApi.getAWSPreSignedUrl,
);

// Delivery dates, methods and slots

export const getDateAndShippingDetails = query<
  'productId' | 'pinCode' | 'sProductId' | 'currencyUomId' | 'catalogId' | 'countryGeoId'
>(ServiceApi.PRICE_EARLIEST_SHIP_DETAILS);
/** Methods and slots of one day; here it is written "DD/MM/YYYY". */
export const getDateAndShippingDetailsTomorrow = query<
  'productId' | 'pinCode' | 'deliveryDate' | 'countryGeoId'
>(ServiceApi.SHIPPING_AND_TIME_SLOT);
export const getDeliveryDatesAndGeoPrice = query<
  'productId' | 'geoId' | 'currencyUomId' | 'deliveryDate' | 'catalogId'
>(ServiceApi.GET_DELIVERY_DATE_AND_GEO_PRICE);
export const getDeliveryDates = query<
  'productId' | 'pinCode' | 'countryGeoId' | 'includeShippingDetails' | 'isDomestic'
>(ServiceApi.deliveryDates);
/** The server takes either spelling of the pincode. */
export const getBlockedDates = query<'productId' | 'pincode' | 'pinCode'>(ServiceApi.getBlockedDates);
/** For a gift that is sold both by hand delivery and by courier: its two ids, joined by ",". */
export const fetchEarliestDeliveries = query<'productIds'>(ServiceApi.getEarliestDeliveryDays);
export const getShippingDetailsForIntl = query<'productId' | 'city'>(
  ServiceApi.GET_SHIPPING_METHODS_AND_TIME_SLOTS_FOR_INTL,
);
export const getInternationalTimeSlot = query<'productId' | 'city' | 'shipmentType' | 'timeSlotId'>(
  ServiceApi.GET_DELIVERY_DATES_FOR_INTL,
);

// Countdowns to the last order for today

export const productDeliveryTimeLeft = query(ServiceApi.productDeliveryTimeLeft);
export const fetchRemainingTimeForTodayDelivery = (): Promise<ServerResponse> =>
  get(UrlBuilder.getHomeDataUrl(ServiceApi.timeLeftForTodayDelivery));
