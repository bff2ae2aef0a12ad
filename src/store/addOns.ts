/*
 * Keeps the add-ons offered with a gift, and whether they are still loading. A request turns the
 * loader on; an offer, or the news that there is none, turns it off. An offer replaces the plain
 * fields but adds its groups to those already held, so a reset has to come between two gifts.
 */
import type { AddOn } from '@/base/product';
import { ActionTypes } from './actionTypes';
import { type ActionsOf, createReducer } from './createReducer';

/** One group of add-ons under its own key. */
export type AddOnGroup = Record<string, { categoryName: string; addOnProductIds?: string[] }>;

/** What the server offers with a gift. */
export interface AddOnOffer {
  addonsList: AddOn[];
  /** "Y" or "N". */
  isAddonsAvailable: string;
  /** The gift that the add-ons go with. */
  masterProductId: string;
  isBuyNow: string;
  /** Category of the first group. */
  addonCategoryId: string;
  allOrganizedAddonsList: AddOnGroup[];
}

interface AddOnsState extends AddOnOffer {
  showLoader: boolean;
}

export const AddOnsAction = {
  addOnsRequested: () => ({ type: ActionTypes.ADDONS_FETCH }),
  addOnsFetched: (offer: AddOnOffer) => ({ type: ActionTypes.ADDONS_FETCH_SUCCESS, payload: offer }),
  addOnsNotAvailable: () => ({ type: ActionTypes.ADDONS_NOT_AVAILABLE }),
  addOnsUpdateQuantity: (list: AddOn[]) => ({ type: ActionTypes.ADDONS_QTY_UPDATE, payload: list }),
  resetAddOns: () => ({ type: ActionTypes.RESET_ADDONS }),
};

const initialState: AddOnsState = {
  addonsList: [],
  isAddonsAvailable: 'Y',
  masterProductId: '',
  isBuyNow: '',
  addonCategoryId: '',
  showLoader: false,
  allOrganizedAddonsList: [{ All: { categoryName: 'All' } }],
};

export const addOnsReducer = createReducer<AddOnsState, ActionsOf<typeof AddOnsAction>>(initialState, {
  [ActionTypes.ADDONS_FETCH]: (state) => ({ ...state, showLoader: true }),
  // The groups come after the spread of the payload, which would otherwise replace them. From the
  // initial state, an offer with two groups leaves three, "All" first.
  [ActionTypes.ADDONS_FETCH_SUCCESS]: (state, { payload }) => ({
    ...state,
    ...payload,
    showLoader: false,
    allOrganizedAddonsList: [...state.allOrganizedAddonsList, ...payload.allOrganizedAddonsList],
  }),
  [ActionTypes.ADDONS_NOT_AVAILABLE]: (state) => ({ ...state, isAddonsAvailable: 'N', showLoader: false }),
  // The payload takes the place of the whole list, so it must also hold the add-ons whose quantity
  // stayed the same.
  [ActionTypes.ADDONS_QTY_UPDATE]: (state, { payload }) => ({ ...state, addonsList: payload }),
  [ActionTypes.RESET_ADDONS]: () => initialState,
});
