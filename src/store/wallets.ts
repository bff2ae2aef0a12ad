import { getString } from '@/base/getString';
import { parseJson } from '@/base/json';
import { latestOnly } from '@/base/latestOnly';
import type { Amount } from '@/base/product';
import { asRecord, isRecord, type LooseRecord } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { getVlrWalletPrice } from '@/network/operations/account';
import { getSystemProperty } from '@/network/operations/content';
import { ActionTypes } from './actionTypes';
import { type ActionsOf, createReducer } from './createReducer';
import type { AppThunk } from './store';

/** The shopper's store credit. */
export interface Balance extends LooseRecord {
  balance?: Amount;
  /** What the present order may use of it. */
  usableBalance?: Amount;
}

export interface WalletsState {
  /** Switch, texts and rules of store credit; its `wallet` record is missing until it was loaded. */
  walletInfo: LooseRecord;
  /** The balance; "" when it is not known. */
  walletPrice: Amount;
  walletData?: Balance;
}

const actions = {
  setWalletInfo: (info: LooseRecord) => ({ type: ActionTypes.WALLET_INFO, payload: info }),
  setBalance: (balance?: Balance) => ({ type: ActionTypes.WALLLET_PRICE, payload: balance }),
};

/** The balance of a shopper who has logged out since, or of another order, must not come back. */
const takeTurn = latestOnly();

export const WalletAction = {
  /** Without an answer the last known rules hold. A shop without store credit answers with none. */
  walletsInfo: (): AppThunk<Promise<void>> => async (dispatch) => {
    const reply = await getSystemProperty({ resource: 'vlr', name: 'WALLET_INFO' });
    if (!isSuccess(reply)) return;
    const rules = asRecord(parseJson(asRecord(reply.data).value, 'walletReducer'));
    const info = { vlrcashswitch: false, ...rules };
    FeatureControl.setVlrWallet(info);
    dispatch(actions.setWalletInfo(info));
  },

  /**
   * Loads the balance, for one order when given, or forgets it when nobody is logged in. Without an answer the last known
   * one holds.
   */
  walletPrice:
    (isLoggedIn: boolean, orderId?: string): AppThunk<Promise<void>> =>
    async (dispatch) => {
      const isLatest = takeTurn();
      if (!isLoggedIn) {
        dispatch(actions.setBalance());
        return;
      }
      const { data } = await getVlrWalletPrice(orderId);
      if (!isLatest() || !isRecord(data)) return;
      const balance: Balance = data;
      Preferences.setItem(Preferences.WALLLET_PRICE, getString(balance.balance || '0') ?? '');
      dispatch(actions.setBalance(balance));
    },
};

export const walletReducer = createReducer<WalletsState, ActionsOf<typeof actions>>(
  { walletInfo: {}, walletPrice: '' },
  {
    [ActionTypes.WALLET_INFO]: (state, { payload }) => ({ ...state, walletInfo: payload }),
    [ActionTypes.WALLLET_PRICE]: (state, { payload }) => ({
      ...state,
      walletPrice: payload?.balance ?? '',
      walletData: payload,
    }),
  },
);
