/*
 * Hands the page's model to its components through React context; one hook gives the model, the
 * other a selected piece of its state.
 */
import { createModelContext, usePageModel, usePageState } from '../modelContext';
import type { PdpModel } from './pdpModel';
import type { PdpPageState } from './pdpState';

const Pdp = createModelContext<PdpModel>();
export const PdpProvider = Pdp.Provider;
export const usePdp = () => usePageModel(Pdp);
export const usePdpState = <Value>(select: (state: PdpPageState) => Value) => usePageState(Pdp, select);
