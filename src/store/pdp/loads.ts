import type { UnknownAction } from '@reduxjs/toolkit';
import { logError } from '@/base/errorLog';
import type { ServerResponse } from '@/base/serverResponse';
import { codeOf, isHeard } from '@/network/replies';
import { ActionTypes } from '../actionTypes';
import { LoaderAction } from '../loader';
import type { AppThunk } from '../store';
import { pdpChange } from './reducer';

/** The page is covered by its loader until these have ended. */
const covering = {
  product: true,
  /** Days, methods and price of the gift shown at the place in force. */
  dates: true,
  /** The same of the chosen day. */
  day: true,
};

const ofPlace = ['day', 'blockedDates', 'addOns', 'cartCheck'] as const;
const ofGift = ['dates', ...ofPlace, 'twinDays', 'stock', 'socialProof', 'reviews', 'related'] as const;

export type LoadKind =
  | keyof typeof covering
  | (typeof ofGift)[number]
  // The page asks for these by itself, before or after its gift.
  | 'surge'
  | 'countdown'
  | 'savedAddresses';

const builtOn: Partial<Record<LoadKind, readonly LoadKind[]>> = { product: ofGift, dates: ofPlace };

/** The latest load of each kind. */
const latest = new Map<LoadKind, { isCovering: boolean }>();
const isCovered = (): boolean => [...latest.values()].some((running) => running.isCovering);

/** Puts earlier loads out of date: those of the kind, and those that build on what it brings. */
const overtake = (kind: LoadKind): void => {
  for (const overtaken of [kind, ...(builtOn[kind] ?? [])]) latest.delete(overtaken);
};

/** The same where no new load follows: nobody waits any more. */
export const dropLoads =
  (...kinds: LoadKind[]): AppThunk =>
  (dispatch) => {
    const wasCovered = isCovered();
    kinds.forEach(overtake);
    if (wasCovered && !isCovered()) dispatch(LoaderAction.showLoader(false));
  };

/** Thrown by a load whose request got no answer: what it would have brought is not known then. */
export class NoAnswer extends Error {}

/** Whether a reply that lacks what was asked for says that there is none. After any other one nobody knows. */
export const isRefusal = (reply: ServerResponse): boolean => isHeard(reply) && codeOf(reply) < 500;

/**
 * An action that loads something for the product page. It is overtaken by the next load of its kind, by the next gift,
 * and by another place if it was for one: then it ends with the next thing that it wants to tell the state. It never
 * fails; `failedLoads` tells of one that brought nothing.
 */
export const load =
  (kind: LoadKind, run: (...store: Parameters<AppThunk>) => Promise<void>): AppThunk<Promise<void>> =>
  async (dispatch, getState, extra) => {
    overtake(kind);
    const self = { isCovering: kind in covering };
    latest.set(kind, self);
    const { pinCode, failedLoads } = getState().pdp;
    const isForPlace = ['dates', ...ofPlace].includes(kind);
    const isWanted = () => latest.get(kind) === self && (!isForPlace || getState().pdp.pinCode === pinCode);
    const send = (action: UnknownAction) => {
      if (!isWanted()) throw new Error('overtaken');
      return dispatch(action);
    };

    if (self.isCovering) dispatch(LoaderAction.showLoader(true));
    if (failedLoads[kind]) dispatch(pdpChange(ActionTypes.LOAD_FAILED, { [kind]: false }));
    try {
      await run(send as typeof dispatch, getState, extra);
    } catch (error) {
      if (isWanted()) {
        if (!(error instanceof NoAnswer)) logError('PDP', error);
        dispatch(pdpChange(ActionTypes.LOAD_FAILED, { [kind]: true }));
      }
    }
    if (!self.isCovering || latest.get(kind) !== self) return;
    self.isCovering = false;
    if (!isCovered()) dispatch(LoaderAction.showLoader(false));
  };
