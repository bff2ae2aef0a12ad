/*
 * Hands the model of an address form down to the parts of its page: useReceiver gives the model
 * itself, useReceiverState a selected piece of its state.
 */
import { createModelContext, usePageModel, usePageState } from '../../modelContext';
import type { ReceiverModel, ReceiverState } from './receiverModel';

const Receiver = createModelContext<ReceiverModel>();
export const ReceiverProvider = Receiver.Provider;
export const useReceiver = () => usePageModel(Receiver);
export const useReceiverState = <Value>(select: (state: ReceiverState) => Value) =>
  usePageState(Receiver, select);
