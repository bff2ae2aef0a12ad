/*
 * Turns what was loaded or chosen for the gift on the product page into new state. Each entry in
 * the table takes a payload, and the state where it needs it, and returns just the fields that
 * change. A newly loaded gift replaces the old one's details and brings back the photos and texts
 * entered for it; the other entries touch a few fields each.
 */
import type { PriceRecord } from '@/base/product';
import type { LooseRecord } from '@/base/records';
import { ActionTypes } from '../actionTypes';
import { actionsOf, type Changes } from './changes';
import { bringEntries } from './personalisation';
import type { PdpState, ProductState } from './state';

type Choices =
  | 'variantKey'
  | 'productVariants'
  | 'productSubVariants'
  | 'productFlavourVariants'
  | 'productComboComponents';

type LoadedProduct = Partial<
  Pick<ProductState, Choices | 'productDetails' | 'productDetailsMain' | 'hmVariants' | 'fromScreen'>
>;

/**
 * Spread before the loaded fields, so a choice the new gift lacks is emptied instead of staying
 * from the last gift.
 */
const withoutVariants: Partial<PdpState> = {
  hmVariants: undefined,
  variantKey: '',
  productVariants: [],
  productSubVariants: [],
  productFlavourVariants: [],
  productComboComponents: [],
};

export const productChanges = {
  // The order of the spreads matters: later ones win. A key that is present in the payload but
  // undefined still overwrites the empty default.
  [ActionTypes.PRODUCT_DETAIL]: (state, loaded: LoadedProduct) => ({
    ...bringEntries(state, loaded.productDetailsMain),
    ...withoutVariants,
    ...loaded,
    productPrice: loaded.productDetails?.productPrice,
    isViewReady: false,
    showProductNoLongerAvailableView: false,
    blockedDates: {},
    tappedSlot: undefined,
  }),
  // Leaves productDetailsMain alone, which isOnPage reads, so entered photos and texts still count
  // for the new variant.
  [ActionTypes.VARIANT_INFO]: (_, chosen: Required<Pick<ProductState, Choices | 'productDetails'>>) => ({
    ...chosen,
    isViewReady: false,
  }),
  [ActionTypes.VIEW_READY]: (
    _,
    pictures: Pick<ProductState, 'isViewReady' | 'productImages' | 'productVideoLink'>,
  ) => pictures,
  [ActionTypes.IS_PRODUCT_STOCK_AVAILABLE]: (_, productStock: Record<string, string>) => ({ productStock }),
  [ActionTypes.UPDATE_PRICE]: (_, productPrice?: PriceRecord) => ({ productPrice }),
  [ActionTypes.SAVE_PRODUCT_PARAMS]: (_, productParams?: LooseRecord) => ({ productParams }),
  // Merges by key, so one failure does not wipe out another.
  [ActionTypes.LOAD_FAILED]: (state, failed: PdpState['failedLoads']) => ({
    failedLoads: { ...state.failedLoads, ...failed },
  }),
  [ActionTypes.SAVE_PRODUCTDETAIL_TO_SHOW_VIEW]: (_, isGone: boolean) => ({
    showProductNoLongerAvailableView: isGone,
  }),
} satisfies Changes;

const action = actionsOf<typeof productChanges>();

export const setViewReadyInfo = (
  isViewReady: boolean,
  productImages: LooseRecord[],
  productVideoLink: string,
) => action(ActionTypes.VIEW_READY, { isViewReady, productImages, productVideoLink });

/** Tells the product page what to load when it opens next. */
export const saveProductInfoAtAddress = (params: LooseRecord) =>
  action(ActionTypes.SAVE_PRODUCT_PARAMS, params);

/** The page has loaded what it was told. */
export const clearProductParams = () => action(ActionTypes.SAVE_PRODUCT_PARAMS);
