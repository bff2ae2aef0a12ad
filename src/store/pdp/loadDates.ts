import { AnalyticsTracker } from '@/analytics/facade';
import type { ProductDetails } from '@/base/product';
import { asRecord } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import type { ShippingData } from '@/base/shipping';
import { AppConstant } from '@/config/constants';
import { getDateAndShippingDetails } from '@/network/forms/deliveryDates';
import * as operations from '@/network/operations/product';
import { priceOn } from '@/utils/offerOnDay';
import { getSameSkuProductIds, isSameSku } from '@/utils/twinGifts';
import { getProductSelectedVarient, parseProductDetails } from '@/utils/variants';
import { ActionTypes } from '../actionTypes';
import { getBlockedDates } from './blockedDates';
import { getFrequentlyProducts } from './boughtTogether';
import { chooseDayAgain } from './chooseDay';
import { fetchMethods, reportDay } from './dayOffer';
import { isRefusal, load, NoAnswer } from './loads';
import { pdpChange } from './reducer';
import { fetchTwin, showTwin } from './showGift';

/** A gift with the days on which it reaches the place. */
interface Offer {
  gift: ProductDetails;
  shipping: ShippingData;
}

/**
 * Asks about the variant on the page; of a gift that is sold both by hand and by courier, about both forms. Nothing when
 * the server refuses the place.
 */
const fetchOffers = async (
  gift: ProductDetails,
  shown: ProductDetails,
  pinCode: string,
): Promise<Offer[]> => {
  const place = [AppConstant.INR, gift.catalogId ?? '', gift.countryGeoId ?? ''] as const;
  const isPair = isSameSku(gift);
  const pairIds = getSameSkuProductIds({ ...gift, productId: shown.productId });
  const reply = await operations.getDateAndShippingDetails(
    isPair
      ? getDateAndShippingDetails(pairIds, pinCode, '', ...place)
      : getDateAndShippingDetails(gift.productId ?? '', pinCode, shown.productId ?? '', ...place, true),
  );
  if (!isSuccess(reply) || !reply.data) {
    if (isRefusal(reply)) return [];
    throw new NoAnswer();
  }
  const data = asRecord(reply.data);
  if (!isPair) return [{ gift: shown, shipping: data }];
  const [own = '', twin = ''] = pairIds.split(',');
  return [
    { gift: shown, shipping: asRecord(data[own]) },
    { gift: { ...gift, productId: twin }, shipping: asRecord(data[twin]) },
  ];
};

/**
 * The offer from the first day that can be served. The server proposes no method and slot for a first day that is
 * booked out; then the next one counts, if all is known about it.
 */
const fromServedDay = async (
  { gift, shipping }: Offer,
  pinCode: string,
): Promise<ShippingData | undefined> => {
  const { deliveryDates, shippingDetails } = shipping;
  if (!deliveryDates?.isDatesAvailable) return undefined;
  if (shippingDetails?.selectedShippingMethod && shippingDetails.selectedTimeSlot) return shipping;

  const [, ...days] = deliveryDates.deliveryDates ?? [];
  const [day] = days;
  if (!day) return undefined;
  const item = { ...gift, pinCode };
  const [methods, priceDetails] = await Promise.all([fetchMethods(day, item), priceOn(day, item)]);
  if (!priceDetails) throw new NoAnswer();
  return (
    methods && {
      ...shipping,
      deliveryDates: { ...deliveryDates, deliveryDates: days, selectedDeliveryDate: day },
      shippingDetails: methods,
      priceDetails,
    }
  );
};

interface Found {
  /** Nothing when the gift does not reach the place as it is on the page. */
  shipping?: ShippingData;
  /** The days of the gift's other form. */
  twinShipping?: ShippingData;
  /** The other form itself, when only that one reaches the place: the days are its own then. */
  instead?: ProductDetails;
}

/** The days of the gift in this size, and of its other form. */
const fetchDates = async (gift: ProductDetails, size: ProductDetails, pinCode: string) => {
  const offers = await fetchOffers(gift, size, pinCode);
  return Promise.all(offers.map((offer) => fromServedDay(offer, pinCode)));
};

/** The size with which the gift opens by itself. */
const usualSize = (gift: ProductDetails): ProductDetails => {
  const sizes = parseProductDetails(gift);
  return sizes.get(getProductSelectedVarient(gift, sizes) ?? '') ?? gift;
};

/** The gift gives way to its other form when it does not reach the place itself. When only this size does not, it stays. */
const findDates = async (gift: ProductDetails, shown: ProductDetails, pinCode: string): Promise<Found> => {
  const [shipping, twinShipping] = await fetchDates(gift, shown, pinCode);
  const found = { shipping, twinShipping };
  if (shipping || !twinShipping) return found;
  const usual = usualSize(gift);
  if (usual.productId !== shown.productId && (await fetchDates(gift, usual, pinCode))[0]) return found;
  const instead = await fetchTwin(gift);
  if (!instead) throw new NoAnswer();
  return { shipping: twinShipping, instead };
};

/** Loads when and how the gift on the page reaches the place in force, and comes back to the day chosen before. */
export const loadDates = () =>
  load('dates', async (dispatch, getState) => {
    const { productDetailsMain: gift, productDetails: shown, pinCode } = getState().pdp;
    if (!gift || !shown) return;
    if (!pinCode) {
      dispatch(getFrequentlyProducts());
      return;
    }
    dispatch(pdpChange(ActionTypes.isNoDateAvailable));
    const datesLoadedAt = Date.now();
    const { shipping, twinShipping, instead } = await findDates(gift, shown, pinCode).catch((error) => {
      const { locationDetails, locationDetailsList } = getState().pdp;
      const asked = { locationDetails, locationDetailsList, hasFailed: true };
      dispatch(pdpChange(ActionTypes.NO_SHIPPING_AVAILABLE, asked));
      throw error;
    });

    const { locationDetails, locationDetailsList } = getState().pdp;
    const offer = { locationDetails, locationDetailsList, twinShipping };
    if (instead) dispatch(showTwin(instead, gift));
    dispatch(
      shipping
        ? pdpChange(ActionTypes.FETCH_EARLIEST_SHIP_DETAILS, {
            ...offer,
            shipping_data: shipping,
            datesLoadedAt,
          })
        : pdpChange(ActionTypes.NO_SHIPPING_AVAILABLE, offer),
    );

    const { productDetails, fromScreen, reportedDay } = getState().pdp;
    const { productId = '' } = productDetails ?? {};
    const { deliveryDates, shippingDetails } = shipping ?? {};
    const proposed = deliveryDates?.selectedDeliveryDate ?? '';
    if (reportedDay === undefined) {
      AnalyticsTracker.onLocationSelection(productId, pinCode, shipping ? 'Y' : 'N', fromScreen);
      dispatch(reportDay(proposed, shippingDetails));
    }
    const areBlockedKnown = dispatch(getBlockedDates({ pinCode, productId }));
    // Without them nobody knows whether it can come on all its days.
    if (productDetails?.isMultiOrderProduct) await areBlockedKnown;
    await dispatch(chooseDayAgain());
    // Another size or form may come by courier on another day.
    if (proposed && getState().pdp.selectedDeliveryDate === proposed)
      dispatch(reportDay(proposed, shippingDetails));
  });
