/** What a finger comes down on. */
interface Tap {
  /** The button, field or row, or what lies around them. React keeps it when it only draws it anew. */
  view: unknown;
  /** What it says: the same view may have become something else. */
  name: string;
  x: number;
  y: number;
  /** Milliseconds, of whichever clock. */
  time: number;
}

/** Points around a tap that are the same spot. */
const SPOT = 24;
/** Milliseconds in which nobody aims anew. */
const HASTE = 600;
/** Milliseconds between taps of somebody who just goes on tapping. Slower ones are aimed at what is there by now. */
const DRUMMING = 350;

let last: (Tap & { holdsUntil: number }) | undefined;

/**
 * One tap does one thing. The second of two quick ones often hits what the first has put under the finger, or uncovered:
 * such a slip does not count. On the same thing it is meant, as on a "+".
 */
export const isSlip = (tap: Tap): boolean => {
  const isHasty =
    last !== undefined &&
    tap.time < last.holdsUntil &&
    Math.hypot(tap.x - last.x, tap.y - last.y) < SPOT &&
    (tap.view !== last.view || tap.name !== last.name);
  // Whoever goes on tapping still means the first thing.
  last =
    isHasty && last
      ? { ...last, holdsUntil: Math.max(last.holdsUntil, tap.time + DRUMMING) }
      : { ...tap, holdsUntil: tap.time + HASTE };
  return isHasty;
};

/** The finger scrolls: that was no tap. */
export const forgetTap = (): void => {
  last = undefined;
};
