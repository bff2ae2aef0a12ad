import { waitAtMost } from './waitAtMost';

/**
 * For a load that several may ask for: who asks while it is under way waits for the same one, and no longer than the
 * first. It is begun anew only when it has ended. Never fails.
 */
export const sharedLoad = (tag: string, load: () => Promise<void>): (() => Promise<void>) => {
  let waiting: Promise<void> | undefined;
  return () => {
    waiting ??= waitAtMost(
      tag,
      load().finally(() => {
        waiting = undefined;
      }),
    );
    return waiting;
  };
};
