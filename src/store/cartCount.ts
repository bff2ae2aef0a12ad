import { latestOnly } from '@/base/latestOnly';
import { asNumber, asRecord, type LooseRecord } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { fetchCartCount } from '@/network/operations/cart';
import { ActionTypes } from './actionTypes';
import { type ActionsOf, createReducer } from './createReducer';
import type { AppThunk } from './store';

/** A gift known to be in the cart, and whether the product list or the product page put it there. */
export interface AddedProduct {
  productId: string;
  isFrom: 'plp' | 'pdp';
}

interface CartCountState {
  /** Everything in the cart, shown on its icon. Unknown until the server tells it. */
  count?: number;
  addedProductIds: AddedProduct[];
  /** The cart as the checkout handed it on to payment. */
  cartData: LooseRecord[];
}

const actions = {
  setCount: (count?: number) => ({ type: ActionTypes.CART_COUNT_FETCH_SUCCESS, payload: count }),
  setAddedProducts: (products: AddedProduct[]) => ({
    type: ActionTypes.CART_ADDED_PRODUCTIDS,
    payload: products,
  }),
  updateCurrentCartData: (cart: LooseRecord[]) => ({ type: ActionTypes.UPDATE_CART, payload: cart }),
};

const takeTurn = latestOnly();

export const CartCountAction = {
  updateCurrentCartData: actions.updateCurrentCartData,

  /** The callback, when it is wanted, runs as soon as the server has answered. */
  fetchCartCount:
    (isCallbackWanted = false, callback?: () => void): AppThunk<Promise<void>> =>
    async (dispatch) => {
      const isLatest = takeTurn();
      const reply = await fetchCartCount();
      if (isCallbackWanted) callback?.();
      if (!isLatest()) return;
      const count = isSuccess(reply) ? asNumber(asRecord(reply.data).carttotalquantity) : undefined;
      dispatch(actions.setCount(count));
    },

  /** A page has read the cart: when that holds another number of things than its icon says, they are counted anew. */
  cartRead:
    (lines: readonly { quantity?: number }[]): AppThunk =>
    (dispatch, getState) => {
      const quantity = lines.reduce((sum, line) => sum + asNumber(line.quantity), 0);
      if (quantity !== getState().cartCount.count) dispatch(CartCountAction.fetchCartCount());
    },

  /** Notes the gifts known to be in the cart, for later runs too. */
  fetchCartProductIds:
    (products: AddedProduct[]): AppThunk =>
    (dispatch) => {
      Preferences.setItem(AppConstant.isAddedCartProductIds, JSON.stringify(products));
      dispatch(actions.setAddedProducts(products));
    },
};

export const cartCountReducer = createReducer<CartCountState, ActionsOf<typeof actions>>(
  { addedProductIds: [], cartData: [] },
  {
    [ActionTypes.CART_COUNT_FETCH_SUCCESS]: (state, { payload }) => ({ ...state, count: payload }),
    [ActionTypes.CART_ADDED_PRODUCTIDS]: (state, { payload }) => ({ ...state, addedProductIds: payload }),
    [ActionTypes.UPDATE_CART]: (state, { payload }) => ({ ...state, cartData: payload }),
  },
);
