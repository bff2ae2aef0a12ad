import { createContext, use } from 'react';
import { useModelState } from '../../screenModel';
import type { GiftListModel } from './giftListModel';
import type { GiftListState } from './giftListState';

const GiftListContext = createContext<GiftListModel | undefined>(undefined);

export const GiftListProvider = GiftListContext.Provider;

/** The list that the component stands on: `useGiftList().handOffs.openCart()`. */
export const useGiftList = (): GiftListModel => {
  const list = use(GiftListContext);
  if (!list) throw new Error('useGiftList() works only inside a GiftListProvider.');
  return list;
};

/** A field of the list's state for drawing with: `useGiftListState(({ rows }) => rows)`. */
export const useGiftListState = <Value>(select: (state: GiftListState) => Value): Value =>
  useModelState(useGiftList(), select);
