/** A whole number that chance picks; both bounds are among them. */
export const randomBetween = (lowest: number, highest: number): number =>
  lowest + Math.floor(Math.random() * (highest - lowest + 1));
