import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';

/**
 * Price and earliest delivery at a place. A variant is asked for in place of its gift. For a gift and its twin the
 * ids are joined by "," and there is no variant.
 */
export const getDateAndShippingDetails = (
  productId: string,
  pinCode: string,
  variantProductId: string,
  currencyUomId: string,
  catalogId: string,
  countryGeoId: string,
  isVariant = false,
) =>
  FeatureControl.onSelectVariant && isVariant
    ? { productId: variantProductId, pinCode, currencyUomId, catalogId, countryGeoId }
    : { productId, pinCode, sProductId: variantProductId, currencyUomId, catalogId, countryGeoId };

/** Methods and slots of one day, "DD/MM/YYYY". */
export const getDateAndShippingDetailsTomorrow = (
  productId: string,
  pinCode: string,
  deliveryDate: string,
  countryGeoId: string,
) => ({ productId, pinCode, deliveryDate, countryGeoId });

export const getDeliveryDates = (
  productId: string,
  pinCode: string,
  countryGeoId: string,
  includeShippingDetails: boolean,
  isDomestic: boolean,
) => ({ productId, pinCode, countryGeoId, includeShippingDetails, isDomestic });

/** The price on one day, "DD-MM-YYYY". */
export const getDateAndGeoPrice = (
  productId: string,
  geoId: string,
  deliveryDate: string,
  catalogId: string,
) => ({ productId, geoId, currencyUomId: AppConstant.INR, deliveryDate, catalogId });

export const getPinCode = (latitude: number, longitude: number) => ({ latitude, longitude });

// Abroad

export const getCitySelection = (productId: string) => ({ productId });

export const getShippingDetailsForIntl = (productId: string, city: string) => ({ productId, city });

export const getDeliveryDateForIntl = (
  productId: string,
  city: string,
  shipmentType: string,
  timeSlotId: string,
) => ({ productId, city, shipmentType, timeSlotId });

// Several gifts at once

interface ListedGift {
  productId?: string;
  /** The gifts of a section, on a page that has sections. */
  productListing?: { productId: string }[];
}

export const getEarliestProductParams = (
  page: string,
  listed: ListedGift[],
  pincode: string,
  catalogId: string,
) => {
  const gifts =
    page === AppConstant.MICROSITE ? listed.flatMap((section) => section.productListing ?? []) : listed;
  return {
    productIds: gifts.map(({ productId }) => productId).join(','),
    VLR_CURRENT_CATALOG_ID: catalogId || AppConstant.INDIA_CATALOG,
    ...(pincode && { pincode }),
  };
};
