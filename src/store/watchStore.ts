import store, { type RootState } from './store';

/** Tells of each change of what is picked out of the shared state. Gives back the way to end it. */
export const watchStore = <Value>(
  select: (state: RootState) => Value,
  onChange: (value: Value) => void,
): (() => void) => {
  let last = select(store.getState());
  return store.subscribe(() => {
    const value = select(store.getState());
    if (Object.is(value, last)) return;
    last = value;
    onChange(value);
  });
};
