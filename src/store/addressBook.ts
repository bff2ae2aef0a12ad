import type { SavedAddress } from '@/base/addresses';
import { latestOnly } from '@/base/latestOnly';
import { pause } from '@/base/pause';
import { asNumber, asRecord, asRecords } from '@/base/records';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { deleteAddress, fetchAddress } from '@/network/operations/addresses';
import { ActionTypes } from './actionTypes';
import { type ActionsOf, createReducer } from './createReducer';
import { forgetReceiver, renewReceivers } from './pdp/location';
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

const hasId =
  (id?: string) =>
  ({ postalAddress }: SavedAddress): boolean =>
    postalAddress === id;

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
  /** Without an id it is still there. */
  deleted: (reply: ServerResponse, postalAddress?: string) => ({
    type: ActionTypes.ADDRESS_DELETED,
    payload: { reply, postalAddress },
  }),
  reset: () => ({ type: ActionTypes.RESET_ADDRESS_DATA }),
};

/** What is on its way when another page is asked for, or when the shopper logs out, must not come into the book. */
const takeTurn = latestOnly();

/** How many addresses a reply counts. */
const countIn = ({ data }: ServerResponse, known: number): number =>
  asNumber(asRecord(data).completeSize, known);

/** Loads a page. Where another phone has added or removed addresses, those before it have moved, and come along. */
const fetchPage =
  (query: PageQuery): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isLatest = takeTurn();
    const reply = await fetchAddress(query);
    const { totalResults } = getState().addressReducer;
    const hasMoved = isSuccess(reply) && countIn(reply, totalResults) !== totalResults;
    const before = await Promise.all(
      Array.from({ length: hasMoved ? query.viewIndex : 0 }, (_, viewIndex) => fetchAddress({ viewIndex })),
    );
    if (!isLatest()) return;
    const failed = before.find((earlier) => !isSuccess(earlier));
    for (const [viewIndex, earlier] of (failed ? [] : before).entries())
      dispatch(actions.pageFetched(earlier, { viewIndex }));
    dispatch(actions.pageFetched(failed ?? reply, query));
    dispatch(renewReceivers(getState().addressReducer.addressList));
  };

/** An address as it is by now: null when it is gone, undefined when nobody has answered. */
const findAddress =
  (id?: string): AppThunk<Promise<SavedAddress | null | undefined>> =>
  async (_, getState) => {
    const { addressList: listed, viewSize } = getState().addressReducer;
    // Most often it still stands on the page where it stood.
    const likely = Math.max(0, Math.floor(listed.findIndex(hasId(id)) / viewSize));
    const pages = [likely];
    for (const viewIndex of pages) {
      const reply = await fetchAddress({ viewIndex });
      if (!isSuccess(reply)) return undefined;
      const { addressList, completeSize } = asRecord(reply.data);
      const found = asRecords(addressList).find(hasId(id));
      if (found) return found;
      const length = Math.ceil(asNumber(completeSize) / viewSize);
      if (pages.length === 1) pages.push(...Array.from({ length }, (__, page) => page));
    }
    return null;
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

  /** Loads a page. When the first one brings a change it takes the place of the whole list, which is on screen until then. */
  fetchAddresses: fetchPage,

  fetchMoreAddresses:
    (query: PageQuery): AppThunk<Promise<void>> =>
    (dispatch) => {
      dispatch(actions.fetchingMore());
      return dispatch(fetchPage(query));
    },

  findAddress,

  /** Tells whether it is gone, whoever has deleted it. The place that gifts go to then stays without who lived there. */
  deleteAddress:
    (address: PageQuery & { postalAddress: string }): AppThunk<Promise<boolean>> =>
    async (dispatch, getState) => {
      const asking = owner;
      const { postalAddress } = address;
      const { totalResults, page } = getState().addressReducer;
      dispatch(actions.deleting());
      const reply = await deleteAddress(address);
      await pause(DELETION_SHOWN);
      const isDeleted = isSuccess(reply);
      const isGone = isDeleted || (await dispatch(findAddress(postalAddress))) === null;
      if (isGone) dispatch(forgetReceiver(postalAddress));
      const { page: last, loading } = getState().addressReducer;
      // The reply has what moves up into the pages that were there, not into one that came meanwhile.
      const isOnlyChange =
        isDeleted && last === page && countIn(reply, totalResults - 1) === totalResults - 1;
      if (!isOnlyChange && asking === owner)
        // A further page that is still on its way is overtaken by this.
        await dispatch(fetchPage({ viewIndex: loading ? last + 1 : last }));
      if (asking === owner) dispatch(actions.deleted(reply, isGone ? postalAddress : undefined));
      return isGone;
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

/** Takes over a reply's counts and addresses; each stands once, where it stood. */
const withReply = (state: AddressBookState, { data }: ServerResponse): AddressBookState => {
  const { viewSize, completeSize } = asRecord(data);
  const listed = state.addressList;
  const fresh: SavedAddress[] = asRecords(asRecord(data).addressList);
  const renewed = listed.map((known) => fresh.find(hasId(known.postalAddress)) ?? known);
  const added = fresh.filter(({ postalAddress }) => !listed.some(hasId(postalAddress)));
  return {
    ...state,
    addressList: closeMenus([...renewed, ...added]),
    viewSize: asNumber(viewSize, state.viewSize),
    totalResults: asNumber(completeSize, state.totalResults),
  };
};

/** The first page is as it was, and so is the number of addresses: what was loaded behind it still holds. */
const isAsBefore = ({ addressList: listed, totalResults }: AddressBookState, { data }: ServerResponse) => {
  const { addressList, completeSize } = asRecord(data);
  const first = asRecords(addressList);
  const isInPlace = ({ postalAddress }: SavedAddress, place: number) =>
    postalAddress === listed[place]?.postalAddress;
  return completeSize === totalResults && first.every(isInPlace);
};

export const addressReducer = createReducer<AddressBookState, ActionsOf<typeof actions>>(initialState, {
  [ActionTypes.FETCHING_MORE_ADDRESS]: (state) => ({ ...state, loading: true, error: false }),
  [ActionTypes.ADDRESS_FETCH_SUCCESS]: (state, { payload: { reply, viewIndex } }) => {
    const answered = { ...state, loading: false, showProgress: false, error: !isSuccess(reply) };
    if (answered.error) return answered;
    const fetched = { ...answered, addressFetched: true };
    if (viewIndex > 0) return withReply({ ...fetched, page: viewIndex }, reply);
    return withReply(isAsBefore(state, reply) ? fetched : { ...fetched, addressList: [], page: 0 }, reply);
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
    const left = isSuccess(reply) ? withReply(answered, reply) : answered;
    return { ...left, addressList: left.addressList.filter((address) => !hasId(postalAddress)(address)) };
  },
  [ActionTypes.RESET_ADDRESS_DATA]: () => initialState,
});
