/*
 * Sets what surrounds the gift on its page, such as reviews, similar gifts, add-ons and a timer. A
 * change returns only the fields it sets, and the reducer merges them into the state. New values
 * replace the old ones; offered add-ons alone are first matched with the current list.
 */
import type { AddOn } from '@/base/product';
import type { LooseRecord } from '@/base/records';
import { ActionTypes } from '../actionTypes';
import type { HomePageTimer } from '../homePageTimer';
import { actionsOf, type Changes } from './changes';
import type { RelatedState } from './state';

/** The add-ons with the quantities that the shopper has chosen already. */
const keepQuantities = (addOns: AddOn[], chosen: AddOn[]): AddOn[] => {
  // Of duplicate IDs the last quantity counts. `??` lets a chosen 0 stand, so an add-on that was
  // taken off does not return with the quantity of the offer. Chosen add-ons that are not offered
  // again drop out.
  const quantities = new Map(chosen.map(({ productId, quantity }) => [productId, quantity]));
  return addOns.map((addOn) => ({
    ...addOn,
    quantity: quantities.get(addOn.productId) ?? addOn.quantity,
  }));
};

export const relatedChanges = {
  [ActionTypes.REVIEWS_RATING]: (_, reviewsAndRating: LooseRecord[]) => ({ reviewsAndRating }),
  [ActionTypes.PRODUCT_YOU_MAY_ALSO_LIKE]: (_, productYouMayAlsoLike: LooseRecord[]) => ({
    productYouMayAlsoLike,
  }),
  [ActionTypes.WHAT_OTHERS_ARE_VIEWEING]: (
    _,
    page: Required<Pick<RelatedState, 'whatOthersAreViewing' | 'lastViewIndex' | 'totalIndex'>>,
  ) => page,
  [ActionTypes.SOCIAL_PROOF]: (_, { msg, number }: { msg: string; number: number }) => ({
    socialStripMessage: msg,
    socialStripNumber: number,
  }),
  [ActionTypes.FREQ_ADDONS]: (state, offer: { addons: AddOn[]; addonCategory: string }) => ({
    freqAddons: keepQuantities(offer.addons, state.freqAddons),
    addonCategory: offer.addonCategory,
  }),
  // Replaces the whole list, so the payload has to contain the unchanged add-ons too.
  [ActionTypes.FREQ_ADDONS_UPDATE]: (_, freqAddons: AddOn[]) => ({ freqAddons }),
  [ActionTypes.PRODUCT_DELIVERY_TIME_LEFT]: (_, timerDetails: HomePageTimer) => ({ timerDetails }),
  [ActionTypes.BuyNowOrGoToCart]: (_, isProductAddedToCart: boolean) => ({ isProductAddedToCart }),
  [ActionTypes.SET_SUPPRESSED_POPUP_STATUS]: () => ({ showSupressedProductPopUp: false }),
} satisfies Changes;

const action = actionsOf<typeof relatedChanges>();

/** The notice about hidden products has been shown. */
export const setSupressedProductPopUpStatus = () => action(ActionTypes.SET_SUPPRESSED_POPUP_STATUS);
