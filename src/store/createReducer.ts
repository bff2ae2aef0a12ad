import type { UnknownAction } from '@reduxjs/toolkit';

/** What happens to a slice on each type of action it knows. */
export type Handlers<State> = Record<string, (state: State, action: UnknownAction) => State>;

/** A reducer that looks the action's type up in a table; the slice stays the same record for any other type. */
export const createReducer =
  <State>(initial: State, handlers: Handlers<State>) =>
  (state: State | undefined = initial, action: UnknownAction): State => {
    const handler = Object.hasOwn(handlers, action.type) ? handlers[action.type] : undefined;
    return handler ? handler(state, action) : state;
  };
