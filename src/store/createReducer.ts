import type { Action, UnknownAction } from '@reduxjs/toolkit';

/** The actions that a record of plain creators makes. */
export type ActionsOf<Creators extends Record<string, (...given: never[]) => Action<string>>> = ReturnType<
  Creators[keyof Creators]
>;

/** What happens to a slice on each type of action it knows; a handler sees what its own action carries. */
type Handlers<State, Known extends Action<string> = UnknownAction> = {
  [Type in Known['type']]?: (state: State, action: Extract<Known, { type: Type }>) => State;
};

/**
 * A reducer that looks the action's type up in a table; the slice stays the same record for any other type.
 * `Known` are the actions that the slice's creators make.
 */
export const createReducer =
  <State, Known extends Action<string> = UnknownAction>(initial: State, handlers: Handlers<State, Known>) =>
  (state: State | undefined = initial, action: UnknownAction): State => {
    const table = handlers as Handlers<State>;
    const handler = Object.hasOwn(table, action.type) ? table[action.type] : undefined;
    return handler ? handler(state, action) : state;
  };
