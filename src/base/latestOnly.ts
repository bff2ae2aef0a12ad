/**
 * For work that a later one overtakes. Whoever begins takes a turn, and asks it before using an answer:
 * `const isLatest = takeTurn(); const reply = await load(); if (!isLatest()) return;`
 */
export const latestOnly = () => {
  let latest = 0;
  return (): (() => boolean) => {
    latest += 1;
    const turn = latest;
    return () => turn === latest;
  };
};
