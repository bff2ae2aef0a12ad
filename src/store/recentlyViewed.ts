import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { latestOnly } from '@/base/latestOnly';
import { asRecord, asRecords, type LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { fetchRecentlyViewed as fetchProducts } from '@/network/operations/catalogue';
import { fetchDocument } from '@/network/operations/content';
import { setWidgetListAttr } from '@/utils/engagementTexts';
import { getProductRecentlyViewed } from '@/utils/storedProducts';
import { ActionTypes } from './actionTypes';
import { type ActionsOf, createReducer } from './createReducer';
import { noteShopper } from './shopper';
import type { AppThunk } from './store';

interface RecentlyViewedState {
  recentlyViewedList: LooseRecord[];
  /** How the badge of each product attribute looks. */
  productAttrs: LooseRecord;
}

const actions = {
  setProducts: (products: LooseRecord[]) => ({
    type: ActionTypes.RECENTLY_VIEWED_FETCH_SUCCESS,
    payload: products,
  }),
  setAttributes: (attributes: LooseRecord) => ({
    type: ActionTypes.PRODUCT_ATTRIBUTES_FETCH_SUCCESS,
    payload: attributes,
  }),
};

const fetchAttributes = (): AppThunk<Promise<void>> => async (dispatch) => {
  const attributes = await fetchDocument('PRODUCT_ATTR_TAG', 'PRODUCT_ATTR_TAG_RVBY');
  if (attributes) dispatch(actions.setAttributes(asRecord(attributes)));
};

/** Reports that the product page shows a strip of gifts. */
export const reportStrip = (fromScreen: string, name: string, position: number, gifts: LooseRecord[]): void =>
  CDPAnalyticsTracker.cdp_widget(
    fromScreen,
    AppConstant.PDP,
    runValues.widgetClicked,
    'products',
    name,
    position,
    setWidgetListAttr(gifts, true),
    AppConstant.PDP_Widget,
  );

const takeTurn = latestOnly();

/**
 * Loads the gifts that the shopper looked at lately, and what their badges look like. On the product page, which
 * names its widget and the screen that it was opened from, showing them is reported.
 */
export const fetchRecentlyViewed =
  (widgetName = '', fromScreen = ''): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isSameShopper = noteShopper();
    const isLatest = takeTurn();
    const productId = await getProductRecentlyViewed();
    if (!productId) return;
    const { productResults } = asRecord((await fetchProducts({ productId })).data);
    if (!productResults || !isLatest() || !isSameShopper()) return;
    const products = asRecords(productResults);
    dispatch(actions.setProducts(products));
    if (widgetName === AppConstant.PDP_Widget)
      reportStrip(fromScreen, String.recently_viewed_by_you, 1, products);
    if (products.length) await dispatch(fetchAttributes());
  };

/** What was looked at may be a surprise for the next person at this phone. */
export const forgetRecentlyViewed = () => actions.setProducts([]);

export const recentlyViewedReducer = createReducer<RecentlyViewedState, ActionsOf<typeof actions>>(
  { recentlyViewedList: [], productAttrs: {} },
  {
    [ActionTypes.RECENTLY_VIEWED_FETCH_SUCCESS]: (state, { payload }) => ({
      ...state,
      recentlyViewedList: payload,
    }),
    [ActionTypes.PRODUCT_ATTRIBUTES_FETCH_SUCCESS]: (state, { payload }) => ({
      ...state,
      productAttrs: payload,
    }),
  },
);
