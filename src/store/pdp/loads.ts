import type { UnknownAction } from '@reduxjs/toolkit';
import type { AppThunk } from '../store';

type LoadKind = 'product' | 'blockedDates';

/** The latest load of each kind. */
const latest = new Map<LoadKind, symbol>();

/**
 * An action that loads something for the product page. It is overtaken by the next load of its kind, and by the next
 * gift whatever its kind: from then on nothing that it sends reaches the state.
 */
export const load =
  (kind: LoadKind, run: (...store: Parameters<AppThunk>) => Promise<void>): AppThunk<Promise<void>> =>
  (dispatch, getState, extra) => {
    if (kind === 'product') latest.clear();
    const self = Symbol(kind);
    latest.set(kind, self);
    const send = (action: UnknownAction) => (latest.get(kind) === self ? dispatch(action) : undefined);
    return run(send as typeof dispatch, getState, extra);
  };
