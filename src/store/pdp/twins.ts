/*
 * Turns actions about a gift's two forms, hand-delivered and couriered, into changes of the page's
 * state. A handler returns just the members it sets, and `satisfies` checks the table while
 * keeping the payload types from which `action` is typed.
 */
import type { PriceRecord, ProductDetails } from '@/base/product';
import { isCourierProduct } from '@/utils/productKinds';
import { ActionTypes } from '../actionTypes';
import { actionsOf, type Changes } from './changes';
import type { TwinState } from './state';

export const twinChanges = {
  [ActionTypes.PRODUCT_DETAIL_SAME_SKU]: (
    _,
    { shown, other }: { shown: ProductDetails; other?: ProductDetails },
  ) => {
    // The kind of the shown gift decides the sides. A hand-delivered gift without `other` gives an
    // undefined `courierSku` and `courierPrice`, so no values of an earlier twin are passed on.
    const [courierSku, expressSku] = isCourierProduct(shown) ? [shown, other] : [other, shown];
    return {
      courierSku,
      expressSku,
      courierPrice: courierSku?.productPrice,
      expressPrice: expressSku?.productPrice,
    };
  },
  [ActionTypes.COURIER_PRICE]: (_, courierPrice?: PriceRecord) => ({ courierPrice }),
  [ActionTypes.EXPRESS_PRICE]: (_, expressPrice?: PriceRecord) => ({ expressPrice }),
  [ActionTypes.EARLIEST_DELIVERY_DATES]: (
    _,
    days: Pick<TwinState, 'courierEarliestDate' | 'expressEarliestDate'>,
  ) => days,
  [ActionTypes.KNOW_MORE]: (_, texts: Pick<TwinState, 'courierKnowMore' | 'expressKnowMore'>) => texts,
  [ActionTypes.DISABLE_TOAST]: () => ({ showSameSkuToast: false }),
} satisfies Changes;

const action = actionsOf<typeof twinChanges>();

/** The notice that the gift cannot be delivered by hand has been shown. */
export const disableToast = () => action(ActionTypes.DISABLE_TOAST);
