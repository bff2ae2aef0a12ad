import type { SavedAddress } from '@/base/addresses';
import { pause } from '@/base/pause';
import { asNumber, asRecord, asRecords } from '@/base/records';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { createTurns } from '@/base/turns';
import { deleteAddress, fetchAddress } from '@/network/operations/addresses';
import { ActionTypes } from './actionTypes';
import { type ActionsOf, createReducer } from './createReducer';
import type { AppThunk } from './store';

/** The shopper's saved addresses, as far as their pages have been loaded. */
export interface AddressBookState {
  /** A further page is on its way. */
  loading: boolean;
  /** Nothing has been answered since the last reset, not even that it failed. */
  showProgress: boolean;
  /** The last page that was asked for has not come. Without it an empty list means that there are no addresses. */
  error: boolean;
  /** The last page loaded, from 0. */
  page: number;
  /** How many addresses the shopper has. */
  totalResults: number;
  /** Addresses a page. */
  viewSize: number;
  addressList: SavedAddress[];
  /** An address is being deleted. */
  progressLoaderVisible: boolean;
  addressFetched: boolean;
}

const initialState: AddressBookState = {
  loading: false,
  showProgress: true,
  error: false,
  page: 0,
  totalResults: 0,
  viewSize: 5,
  addressList: [],
  progressLoaderVisible: false,
  addressFetched: false,
};

/** How long a deleted address still stands under the overlay, in milliseconds. */
const DELETION_SHOWN = 1000;

interface PageQuery {
  /** The page, from 0. */
  viewIndex: number;
}

const actions = {
  fetchingMore: () => ({ type: ActionTypes.FETCHING_MORE_ADDRESS }),
  pageFetched: (reply: ServerResponse, { viewIndex }: PageQuery) => ({
    type: ActionTypes.ADDRESS_FETCH_SUCCESS,
    payload: { reply, viewIndex },
  }),
  popupMenuVisibility: (position: number) => ({
    type: ActionTypes.ADDRESS_EDIT_DELETE_POPUP,
    payload: position,
  }),
  deleting: () => ({ type: ActionTypes.DELETE_ADDRESS_LOADER }),
  deleted: (reply: ServerResponse, postalAddress: string) => ({
    type: ActionTypes.ADDRESS_DELETED,
    payload: { reply, postalAddress },
  }),
  reset: () => ({ type: ActionTypes.RESET_ADDRESS_DATA }),
};

/** What is on its way when another page is asked for, or when the shopper logs out, must not come into the book. */
const takeTurn = createTurns();

const fetchPage =
  (query: PageQuery): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isLatest = takeTurn();
    const reply = await fetchAddress(query);
    if (isLatest()) dispatch(actions.pageFetched(reply, query));
  };

/** Another one from each `resetData` on: what belongs to the last shopper is known by it. */
let owner = {};

/** Empties the book, which loads anew where it is shown next: after a logout, and when addresses were changed elsewhere. */
const resetData = (): AppThunk => (dispatch) => {
  owner = {};
  takeTurn();
  dispatch(actions.reset());
};

export const AddressAction = {
  popupMenuVisibility: actions.popupMenuVisibility,
  resetData,

  /** Loads a page. The first one takes the place of the whole list, which stays on screen until then. */
  fetchAddresses: fetchPage,

  fetchMoreAddresses:
    (query: PageQuery): AppThunk<Promise<void>> =>
    (dispatch) => {
      dispatch(actions.fetchingMore());
      return dispatch(fetchPage(query));
    },

  /** Tells whether the server has deleted it. */
  deleteAddress:
    (address: PageQuery & { postalAddress: string }): AppThunk<Promise<boolean>> =>
    async (dispatch) => {
      const asking = owner;
      dispatch(actions.deleting());
      const reply = await deleteAddress(address);
      await pause(DELETION_SHOWN);
      if (asking === owner) dispatch(actions.deleted(reply, address.postalAddress));
      return isSuccess(reply);
    },

  /** Empties the book and loads it again, also after it could not be loaded. */
  resetList:
    (query: PageQuery): AppThunk<Promise<void>> =>
    (dispatch) => {
      dispatch(actions.reset());
      return dispatch(fetchPage(query));
    },
};

const closeMenus = (list: SavedAddress[]): SavedAddress[] =>
  list.map((address) => ({ ...address, isOpenPopup: false }));

/** Takes over a reply's counts, and those of its addresses that are not listed yet. */
const withReply = (state: AddressBookState, { data }: ServerResponse): AddressBookState => {
  const { addressList, viewSize, completeSize } = asRecord(data);
  const listed = new Set<unknown>(state.addressList.map(({ postalAddress }) => postalAddress));
  const added = asRecords(addressList).filter(({ postalAddress }) => !listed.has(postalAddress));
  return {
    ...state,
    addressList: closeMenus([...state.addressList, ...added]),
    viewSize: asNumber(viewSize, state.viewSize),
    totalResults: asNumber(completeSize, state.totalResults),
  };
};

const withoutAddress = (state: AddressBookState, deleted: string): AddressBookState => ({
  ...state,
  addressList: state.addressList.filter(({ postalAddress }) => postalAddress !== deleted),
});

export const addressReducer = createReducer<AddressBookState, ActionsOf<typeof actions>>(initialState, {
  [ActionTypes.FETCHING_MORE_ADDRESS]: (state) => ({ ...state, loading: true, error: false }),
  [ActionTypes.ADDRESS_FETCH_SUCCESS]: (state, { payload: { reply, viewIndex } }) => {
    const answered = { ...state, loading: false, showProgress: false, error: !isSuccess(reply) };
    if (answered.error) return answered;
    const addressList = viewIndex === 0 ? [] : state.addressList;
    return withReply({ ...answered, addressList, page: viewIndex, addressFetched: true }, reply);
  },
  [ActionTypes.ADDRESS_EDIT_DELETE_POPUP]: (state, { payload }) => ({
    ...state,
    addressList: state.addressList.map((address, position) =>
      position === payload ? { ...address, isOpenPopup: !address.isOpenPopup } : address,
    ),
  }),
  [ActionTypes.DELETE_ADDRESS_LOADER]: (state) => ({
    ...state,
    addressList: closeMenus(state.addressList),
    progressLoaderVisible: true,
  }),
  [ActionTypes.ADDRESS_DELETED]: (state, { payload: { reply, postalAddress } }) => {
    const answered = { ...state, progressLoaderVisible: false };
    return isSuccess(reply) ? withoutAddress(withReply(answered, reply), postalAddress) : answered;
  },
  [ActionTypes.RESET_ADDRESS_DATA]: () => initialState,
});
