/*
 * Gives the components of the page its model through a context, and lets them read the part of its
 * state they select.
 */
import { createModelContext, usePageModel, usePageState } from '../../modelContext';
import type { GiftListModel } from './giftListModel';
import type { GiftListState } from './giftListState';

const GiftList = createModelContext<GiftListModel>();
export const GiftListProvider = GiftList.Provider;
export const useGiftList = () => usePageModel(GiftList);
export const useGiftListState = <Value>(select: (state: GiftListState) => Value) =>
  usePageState(GiftList, select);
