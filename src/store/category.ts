/*
 * Holds the category menu and the position of its open row. A menu is either handed in directly or
 * fetched by the thunk, and both ways end in the same action, which replaces the old menu and ends
 * the loading.
 */
import { parseJson } from '@/base/json';
import { asRecord, asRecords, type LooseRecord } from '@/base/records';
import { fetchCategories } from '@/network/operations/catalogue';
import { ActionTypes } from './actionTypes';
import { type ActionsOf, createReducer } from './createReducer';
import type { AppThunk } from './store';

interface CategoryState {
  loading: boolean;
  error: boolean;
  /** The category menu. */
  categoryList: LooseRecord[];
  /** The open row of the sub-categories; -1 for none. */
  selectedCategoryVarientPosition: number;
}

const actions = {
  /** Takes the menu that the content platform gave. */
  setCategories: (menu: LooseRecord[]) => ({ type: ActionTypes.CATEGORY_FETCH_SUCCESS, payload: menu }),
  setLoading: (isLoading: boolean) => ({ type: ActionTypes.FETCHING_CATEGORY_DATA, payload: isLoading }),
  selectedCategoryVarientPosition: (position: number) => ({
    type: ActionTypes.SELECTED_SUBCATEGORY_POSITION,
    payload: position,
  }),
};

export const CategoryAction = {
  ...actions,

  /** Takes the menu of the classic back end; without one the menu is empty, but no longer loading. */
  fetchCategories:
    (query: { catalogId: string }): AppThunk<Promise<void>> =>
    async (dispatch) => {
      // The previous menu stays in the state while the new one is fetched.
      dispatch(actions.setLoading(true));
      const { data } = await fetchCategories(query);
      // The menu comes as JSON text inside the reply, so it has to be parsed on its own before it
      // can be read as rows.
      const menu = parseJson(asRecord(data).CATEGORY_LIST, 'category', []);
      dispatch(actions.setCategories(asRecords(menu)));
    },
};

/**
 * Loading is true from the start, so an empty list is not taken for an empty menu before one has
 * come.
 */
const initialState: CategoryState = {
  loading: true,
  error: false,
  categoryList: [],
  selectedCategoryVarientPosition: 0,
};

export const category = createReducer<CategoryState, ActionsOf<typeof actions>>(initialState, {
  [ActionTypes.CATEGORY_FETCH_SUCCESS]: (state, { payload }) => ({
    ...state,
    categoryList: payload,
    loading: false,
    error: false,
  }),
  [ActionTypes.FETCHING_CATEGORY_DATA]: (state, { payload }) => ({ ...state, loading: payload }),
  // The position is stored as given, without toggling: to close the open row the caller passes -1.
  [ActionTypes.SELECTED_SUBCATEGORY_POSITION]: (state, { payload }) => ({
    ...state,
    selectedCategoryVarientPosition: payload,
  }),
});
