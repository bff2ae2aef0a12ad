/*
 * Ties the general page context to `AccountModel`, so that views can take the model, or a selected
 * part of its state, without props.
 */
import { createModelContext, usePageModel, usePageState } from '../modelContext';
import type { AccountModel } from './accountModel';

export const AccountContext = createModelContext<AccountModel>();

export const useAccount = () => usePageModel(AccountContext);

type State = ReturnType<AccountModel['store']['getState']>;
export const useAccountState = <Value>(select: (state: State) => Value): Value =>
  usePageState(AccountContext, select);
