import { guarded } from './guarded';

/** Calls that follow each other within this time belong together. */
const BURST_GAP = 300;

/** Does the work once a burst of calls is over, with what the last call brought. */
export const debounce = <Inputs extends unknown[]>(tag: string, work: (...inputs: Inputs) => unknown) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...inputs: Inputs): void => {
    clearTimeout(timer);
    timer = setTimeout(guarded(tag, work), BURST_GAP, ...inputs);
  };
};
