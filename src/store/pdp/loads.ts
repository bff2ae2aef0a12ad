import type { UnknownAction } from '@reduxjs/toolkit';
import { logError } from '@/base/errorLog';
import { LoaderAction } from '../loader';
import type { AppThunk } from '../store';

/** The page is covered by its loader until these have ended. */
const covering = {
  product: true,
  /** Days, methods and price of the gift shown at the place in force. */
  dates: true,
  /** The same of the chosen day. */
  day: true,
};

type LoadKind =
  | keyof typeof covering
  | 'twinDays'
  | 'stock'
  | 'socialProof'
  | 'reviews'
  | 'related'
  | 'surge'
  | 'countdown'
  | 'blockedDates'
  | 'addOns'
  | 'cartCheck';

/** The latest load of each kind. */
const latest = new Map<LoadKind, { isCovering: boolean }>();

/** Puts earlier loads out of date: those of the kind, and those that build on what it brings. */
export const overtake = (kind: LoadKind): void => {
  if (kind === 'product') latest.clear();
  if (kind === 'dates') latest.delete('day');
  latest.delete(kind);
};

/**
 * An action that loads something for the product page. It is overtaken by the next load of its kind, and by the next
 * gift whatever its kind: then it ends with the next thing that it wants to tell the state. It never fails.
 */
export const load =
  (kind: LoadKind, run: (...store: Parameters<AppThunk>) => Promise<void>): AppThunk<Promise<void>> =>
  async (dispatch, getState, extra) => {
    overtake(kind);
    const self = { isCovering: kind in covering };
    latest.set(kind, self);
    const isWanted = () => latest.get(kind) === self;
    const send = (action: UnknownAction) => {
      if (!isWanted()) throw new Error('overtaken');
      return dispatch(action);
    };

    if (self.isCovering) dispatch(LoaderAction.showLoader(true));
    try {
      await run(send as typeof dispatch, getState, extra);
    } catch (error) {
      if (isWanted()) logError('PDP', error);
    }
    if (!self.isCovering || !isWanted()) return;
    self.isCovering = false;
    const isCovered = [...latest.values()].some((other) => other.isCovering);
    if (!isCovered) dispatch(LoaderAction.showLoader(false));
  };
