/*
 * Loads what stands around a gift on its page: reviews, two strips of other gifts, stock, days
 * that cost more and the time left for today. Every exported function wraps its requests in load,
 * so a reply that has been overtaken throws at its dispatch and goes no further. Replies are
 * narrowed by the record helpers before they reach the reducer through pdpChange. An unsuccessful
 * reply mostly ends quietly, without the mark of a failed load.
 */
import type { ProductDetails } from '@/base/product';
import { asNumber, asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { whatOthersViewing, youMayAlsoLike } from '@/network/forms/product';
import * as catalogue from '@/network/operations/catalogue';
import * as operations from '@/network/operations/product';
import { Services } from '@/network/services';
import { getSameSkuProductIds, isSameSku } from '@/utils/twinGifts';
import { parseProductDetails } from '@/utils/variants';
import { ActionTypes } from '../actionTypes';
import { HomePageTimerParser } from '../homePageTimer';
import { reportStrip } from '../recentlyViewed';
import { load } from './loads';
import { pdpChange } from './reducer';

const REVIEWS_SHOWN = 3;
const STRIP_SIZE = 10;

const fetchReviews = async (productId: string): Promise<LooseRecord[]> => {
  if (FeatureControl.verdictEnabled) {
    // The limit goes with this request; the other source is asked by product id alone.
    const asked = { productId, domainId: Services.domainId, size: REVIEWS_SHOWN };
    return asRecords((await catalogue.fetchProductReviewsR2(asked)).data);
  }
  const reply = await catalogue.fetchProductReviews({ productId });
  return isSuccess(reply) ? asRecords(reply.data) : [];
};

/** Loads some reviews of a gift. After them stands the way to all others. */
export const getReviewsAndRating = (productId: string) =>
  load('reviews', async (dispatch) => {
    const reviews = await fetchReviews(productId);
    // Without reviews nothing is dispatched, so the entry that leads to the others does not stand
    // there alone.
    if (reviews.length)
      dispatch(pdpChange(ActionTypes.REVIEWS_RATING, [...reviews, { type: 'viewAllReviews' }]));
  });

/** Loads other gifts that go with this one, and a page of those that others look at beside it. */
export const getRelavantProducts = (gift: ProductDetails, lastViewIndex: number, fromScreen: string) =>
  load('related', async (dispatch) => {
    const { productId = '', catalogId = '', isRakhiProduct = false } = gift;
    const loadAlike = async () => {
      const reply = await catalogue.youMayAlsoLike(youMayAlsoLike(STRIP_SIZE, productId, catalogId));
      if (!isSuccess(reply)) return;
      const gifts = asRecords(asRecord(reply.data).productResults);
      dispatch(pdpChange(ActionTypes.PRODUCT_YOU_MAY_ALSO_LIKE, gifts));
      // Reported after the dispatch on purpose: for an overtaken load that dispatch throws, and a
      // strip nobody sees is not counted.
      reportStrip(fromScreen, AppConstant.you_may_also_like, 1, gifts);
    };
    const loadViewedByOthers = async () => {
      const reply = await catalogue.productOthersLooking(
        whatOthersViewing(catalogId, isRakhiProduct, productId, lastViewIndex),
      );
      if (!isSuccess(reply)) return;
      const whatOthersAreViewing = asRecords(asRecord(reply.data).productResults);
      // Counted in pages and not rounded: 25 gifts give 2.5.
      const totalIndex = asNumber(reply.totalSize) / STRIP_SIZE;
      dispatch(
        pdpChange(ActionTypes.WHAT_OTHERS_ARE_VIEWEING, { whatOthersAreViewing, lastViewIndex, totalIndex }),
      );
      reportStrip(fromScreen, 'Customer Reviews', 2, whatOthersAreViewing);
    };
    // The strips do not wait for each other. If one throws, the load is marked as failed, but the
    // other can still fill its strip.
    await Promise.all([loadAlike(), loadViewedByOthers()]);
  });

/** Asks which forms and variants of the gift are in stock. */
export const isProductStockAvailable = (gift: ProductDetails) =>
  load('stock', async (dispatch) => {
    const variants = parseProductDetails(gift);
    const variantIds = variants.keys().map((key) => variants.get(key)?.productId);
    // The ids of a pair are already joined by a comma, so the outer join gives one flat list:
    // 'A,B' and the variant C become 'A,B,C'.
    const reply = await operations.isProductStockAvailable({
      productId: [isSameSku(gift) ? getSameSkuProductIds(gift) : gift.productId, ...variantIds].join(','),
    });
    const stock = isSuccess(reply) ? asRecords(reply.data) : [];
    // An id that is answered twice keeps its last answer, as Object.fromEntries lets later entries
    // win.
    const answers = stock.map((entry) => [asText(entry.productId), asText(entry.isProductStockAvailable)]);
    dispatch(pdpChange(ActionTypes.IS_PRODUCT_STOCK_AVAILABLE, Object.fromEntries(answers)));
  });

/** Loads the days on which the gift costs more. */
export const getPriceSurgeDetails = (productId: string) =>
  load('surge', async (dispatch) => {
    const { data } = await operations.getPriceSurge({ productId });
    if (!data) return;
    const surge = asRecord(data);
    // The template makes the dates a text whatever came; missing ones become '' and not
    // 'undefined'.
    dispatch(
      pdpChange(ActionTypes.SURGE_PRICE_DETAILS, { ...surge, eventDates: `${surge.eventDates ?? ''}` }),
    );
  });

/** Loads how long the gift can still be ordered for today. */
export const productDeliveryTimeLeft = () =>
  load('countdown', async (dispatch) => {
    const reply = await operations.productDeliveryTimeLeft();
    // An unsuccessful reply still dispatches, with an empty timer.
    const timer = isSuccess(reply) ? HomePageTimerParser.parseHomePageTimer(reply.data) : {};
    dispatch(pdpChange(ActionTypes.PRODUCT_DELIVERY_TIME_LEFT, timer));
  });
