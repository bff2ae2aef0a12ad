/*
 * Gives the components of the order list their shared `MyOrdersModel` and selected parts of its
 * state, typed after the model's own store.
 */
import { createModelContext, usePageModel, usePageState } from '../../modelContext';
import type { MyOrdersModel } from './myOrdersModel';

export const MyOrdersContext = createModelContext<MyOrdersModel>();

export const useMyOrders = () => usePageModel(MyOrdersContext);

type State = ReturnType<MyOrdersModel['store']['getState']>;
export const useMyOrdersState = <Value>(select: (state: State) => Value): Value =>
  usePageState(MyOrdersContext, select);
