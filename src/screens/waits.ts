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
