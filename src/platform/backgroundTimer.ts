const running = new Map<string, () => void>();

/** Ids are kept on the device, where a later run finds them: each run counts from a place of its own. */
let lastId = Math.floor(Math.random() * 2 ** 48);

const keep = (stop: () => void): string => {
  lastId += 1;
  running.set(`${lastId}`, stop);
  return `${lastId}`;
};

const clear = (id: string): void => {
  running.get(id)?.();
  running.delete(id);
};

/**
 * Timers that can be stopped from anywhere by the text that names them. A text that no timer of this run has stops
 * nothing.
 */
export const backgroundTimer = {
  setInterval: (work: () => void, milliseconds: number): string => {
    const timer = setInterval(work, milliseconds);
    return keep(() => clearInterval(timer));
  },
  setTimeout: (work: () => void, milliseconds: number): string => {
    const timer = setTimeout(() => {
      clear(id);
      work();
    }, milliseconds);
    const id = keep(() => clearTimeout(timer));
    return id;
  },
  clear,
};
