/** A list of callbacks; whoever adds one gets back the way to end it. */
export const createListeners = <Event = void>() => {
  const callbacks = new Set<(event: Event) => void>();
  return {
    add: (callback: (event: Event) => void): (() => void) => {
      callbacks.add(callback);
      return () => callbacks.delete(callback);
    },
    tell: (event: Event): void => {
      for (const callback of [...callbacks]) callback(event);
    },
  };
};
