import type { Amount, PriceRecord, ProductDetails } from '@/base/product';
import type { DeliveryDay, ShippingData, ShippingMethodList } from '@/base/shipping';
import { isCourierProduct } from '@/utils/productKinds';
import { ActionTypes } from '../actionTypes';
import { actionsOf, type Changes } from './changes';
import type { DateState, TwinState } from './state';

interface LoadedTwin {
  productDetails: ProductDetails;
  /** The other form, when it is known. */
  skuData?: ProductDetails;
  /** Both forms get the prices of their records. */
  setDefaultPrice: boolean;
}

/** The form of the gift that the shopper switched to, with its day and method. */
interface ShownTwin
  extends Pick<
    DateState,
    'selectedDeliveryDate' | 'calenderList' | 'selectedPosition' | 'sShipMethodId' | 'sShipMethodPrice'
  > {
  skuData?: ProductDetails;
  productPrice?: PriceRecord;
  shipping_data?: ShippingData;
  shippingData?: ShippingMethodList;
  currentShippingData?: ShippingMethodList;
  /** The switch went to hand delivery. */
  isSameskuExpressDelivery: boolean;
}

interface TwinMethod {
  selectedPosition: number;
  slotSelectedPosition: number;
  sMethodPrice: Amount;
  shippingMethodId: string;
  timeSlotId: string;
}

const chooseMethod = (method: TwinMethod) => ({
  selectedPosition: method.selectedPosition,
  slotSelectedPosition: method.slotSelectedPosition,
  expressShipMethodPrice: method.sMethodPrice,
  expressShipMethodId: method.shippingMethodId,
  expressTimeSlotId: method.timeSlotId,
});

export const twinChanges = {
  [ActionTypes.PRODUCT_DETAIL_SAME_SKU]: (_, { productDetails, skuData, setDefaultPrice }: LoadedTwin) => {
    const [courierSku, expressSku] = isCourierProduct(productDetails)
      ? [productDetails, skuData]
      : [skuData, productDetails];
    return {
      courierSku,
      expressSku,
      ...(setDefaultPrice && {
        courierPrice: courierSku?.productPrice,
        expressPrice: expressSku?.productPrice,
      }),
    };
  },
  [ActionTypes.SAME_SKU]: (_, twin: ShownTwin) => ({
    productDetails: twin.skuData,
    productDetailsMain: twin.skuData,
    productPrice: twin.productPrice,
    isViewReady: false,
    shipping_data: twin.shipping_data,
    calenderList: twin.calenderList,
    selectedDeliveryDate: twin.selectedDeliveryDate,
    shippingDetails: twin.shippingData,
    currentShippingData: twin.currentShippingData,
    selectedPosition: twin.selectedPosition,
    sShipMethodId: twin.sShipMethodId,
    sShipMethodName: '',
    sShipMethodPrice: twin.sShipMethodPrice,
    sTimeSlotId: '',
    slotSelectedPosition: -1,
    isSameskuExpressDeliverySelected: twin.isSameskuExpressDelivery,
  }),
  [ActionTypes.SET_SELECTED_POSITION_TODAY_SAME_SKU]: (_, method: TwinMethod) => ({
    ...chooseMethod(method),
    selectedPositionToday: method.selectedPosition,
  }),
  [ActionTypes.SET_SELECTED_POSITION_TOMORROW_SAME_SKU]: (_, method: TwinMethod) => ({
    ...chooseMethod(method),
    selectedPositionTomorrow: method.selectedPosition,
  }),
  [ActionTypes.SET_SELECTED_POSITION_LATER_SAME_SKU]: (_, method: TwinMethod) => ({
    ...chooseMethod(method),
    slotSelectedPosition: -1,
  }),
  [ActionTypes.DATE_TIME_SLOT_TOMORROW_SAME_SKU]: (_, methods?: ShippingMethodList) => ({
    shippingDetailsTomorrow: methods,
  }),
  [ActionTypes.DATE_TIME_SLOT_LATER_SAME_SKU]: (_, methods?: ShippingMethodList) => ({
    shippingDetailsLater: methods,
  }),
  [ActionTypes.DATE_TIME_SLOT_DELIVERY_SAME_SKU]: (_, deliveryDay: DeliveryDay) => ({ deliveryDay }),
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
