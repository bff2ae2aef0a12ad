import { AnalyticsTracker } from '@/analytics/facade';
import type { ProductDetails } from '@/base/product';
import type { ProductPageRequest } from '@/base/productPageRequest';
import { asRecord, asText } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { fetchDocument } from '@/network/operations/content';
import { fetchEarliestDeliveries } from '@/network/operations/product';
import { isCourierProduct } from '@/utils/productKinds';
import { getSameSkuProductIds } from '@/utils/twinGifts';
import { ActionTypes } from '../actionTypes';
import { loadDates } from './loadDates';
import { getRelavantProducts, getReviewsAndRating } from './loadRelated';
import { load } from './loads';
import { pdpChange } from './reducer';
import { fetchTwin, showTwin } from './showGift';

/** Loads the first day of either form of a gift, wherever it goes, and what the two ways of delivery are about. */
export const getEarliestDeliveryDays = (gift: ProductDetails) =>
  load('twinDays', async (dispatch) => {
    const loadDays = async () => {
      const productIds = getSameSkuProductIds(gift);
      const reply = await fetchEarliestDeliveries({ productIds });
      if (!isSuccess(reply) || !reply.isDatesAvailable) return;
      const days = asRecord(reply.deliveryDates);
      const [own, other] = productIds.split(',').map((id) => asText(days[id]));
      const [courierEarliestDate = '', expressEarliestDate = ''] = isCourierProduct(gift)
        ? [own, other]
        : [other, own];
      dispatch(pdpChange(ActionTypes.EARLIEST_DELIVERY_DATES, { courierEarliestDate, expressEarliestDate }));
    };
    const loadTexts = async () => {
      const texts = await fetchDocument(AppConstant.know_more);
      if (!texts) return;
      const { courier, express } = asRecord(texts);
      dispatch(
        pdpChange(ActionTypes.KNOW_MORE, {
          courierKnowMore: asText(courier),
          expressKnowMore: asText(express),
        }),
      );
    };
    await Promise.all([loadDays(), loadTexts()]);
  });

/** Shows the gift in its other form: brought by hand in place of by courier, or the other way round. */
export const refreshDataForSku = ({ categoryId }: ProductPageRequest, lastViewIndex = 0) =>
  load('dates', async (dispatch, getState) => {
    const { productDetailsMain: gift, courierSku, expressSku, fromScreen } = getState().pdp;
    if (!gift) return;
    const known = isCourierProduct(gift) ? expressSku : courierSku;
    const twin = known ?? (await fetchTwin(gift));
    if (twin) dispatch(showTwin(twin, gift));
    if (twin && !known) {
      // It has no place in the list from which the other form was opened.
      const { productId } = twin;
      AnalyticsTracker.pdpPage(twin, twin, { productId, catalogId: gift.catalogId, categoryId, fromScreen });
      dispatch(getReviewsAndRating(twin.productId ?? ''));
      dispatch(getRelavantProducts(twin, lastViewIndex, fromScreen));
    }
    // Also without the other form: the switch has overtaken the days that were on their way.
    await dispatch(loadDates());
  });
