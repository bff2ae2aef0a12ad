/*
 * Hands the page's TrackOrderModel to the views below it: one hook gives the model for its
 * actions, the other a selected part of its state.
 */
import { createModelContext, usePageModel, usePageState } from '../../modelContext';
import type { TrackOrderModel } from './trackOrderModel';
import type { TrackOrderState } from './trackOrderState';

export const TrackOrderContext = createModelContext<TrackOrderModel>();

export const useTrackOrder = () => usePageModel(TrackOrderContext);

export const useTrackOrderState = <Value>(select: (state: TrackOrderState) => Value): Value =>
  usePageState(TrackOrderContext, select);
