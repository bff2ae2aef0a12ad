import type { StoreApi } from 'zustand/vanilla';

/** The fields that are either true or false. */
export type MarkOf<State> = {
  [Name in keyof State]: State[Name] extends boolean ? Name : never;
}[keyof State];

/** Marks a field of a state, such as `isWaiting`, until the work has ended, however it does. */
export const whileBusy = async <State, Result>(
  store: Pick<StoreApi<State>, 'setState'>,
  mark: MarkOf<State>,
  work: () => Promise<Result>,
): Promise<Result> => {
  store.setState({ [mark]: true } as Partial<State>);
  try {
    return await work();
  } finally {
    store.setState({ [mark]: false } as Partial<State>);
  }
};

/** Milliseconds after which something under way says so. Most is over by then, and nothing flickers. */
const PATIENCE = 300;

/** Shows that something is under way until the last work has ended: `whileLoading = createWaits((showLoader) => this.set({ showLoader }))`. */
export const createWaits = (show: (isWaiting: boolean) => void) => {
  let waits = 0;
  return async <Value>(work: () => Promise<Value>): Promise<Value> => {
    waits += 1;
    const timer = setTimeout(() => show(true), PATIENCE);
    try {
      return await work();
    } finally {
      clearTimeout(timer);
      waits -= 1;
      if (waits === 0) show(false);
    }
  };
};
