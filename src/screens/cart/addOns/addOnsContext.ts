/*
 * Ties the shared context helpers to AddOnsModel, so that views reach the step and its selected
 * category without props.
 */
import { createModelContext, usePageModel, usePageState } from '../../modelContext';
import type { AddOnsModel } from './addOnsModel';

const AddOns = createModelContext<AddOnsModel>();
export const AddOnsProvider = AddOns.Provider;
export const useAddOns = () => usePageModel(AddOns);
export const useSelectedCategory = () => usePageState(AddOns, ({ selectedKey }) => selectedKey);
