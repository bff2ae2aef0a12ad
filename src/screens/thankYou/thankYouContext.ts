/*
 * Ties the generic page-model context to ThankYouModel, so that views get the model and its state
 * fully typed without naming either.
 */
import { createModelContext, usePageModel, usePageState } from '../modelContext';
import type { ThankYouModel } from './thankYouModel';

export const ThankYouContext = createModelContext<ThankYouModel>();

type State = ReturnType<ThankYouModel['store']['getState']>;

export const useThankYou = () => usePageModel(ThankYouContext);
export const useThankYouState = <Value>(select: (state: State) => Value): Value =>
  usePageState(ThankYouContext, select);
