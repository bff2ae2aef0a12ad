/*
 * Ties the general model context to GateModel: the provider hands a gate down, and the hooks read
 * it or a selected part of its state.
 */
import { createModelContext, usePageModel, usePageState } from '../../modelContext';
import type { GateModel } from './gateModel';
import type { GateState } from './gateState';

const Gate = createModelContext<GateModel>();
export const GateProvider = Gate.Provider;
export const useGate = () => usePageModel(Gate);
export const useGateState = <Value>(select: (state: GateState) => Value) => usePageState(Gate, select);
