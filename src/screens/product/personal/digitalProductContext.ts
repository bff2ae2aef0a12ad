/*
 * Binds the general model context to DigitalProductModel, so that components below the provider
 * reach its methods through one hook and a selected part of its state through another.
 */
import { createModelContext, usePageModel, usePageState } from '../../modelContext';
import type { DigitalProductModel, DigitalProductState } from './digitalProductModel';

const DigitalProduct = createModelContext<DigitalProductModel>();
export const DigitalProductProvider = DigitalProduct.Provider;
export const useDigitalProduct = () => usePageModel(DigitalProduct);
export const useDigitalProductState = <Value>(select: (state: DigitalProductState) => Value) =>
  usePageState(DigitalProduct, select);
