const SIDES = {
  X: ['scrollWidth', 'clientWidth', 'overflowX'],
  Y: ['scrollHeight', 'clientHeight', 'overflowY'],
} as const;

/** What scrolls in this direction: the view itself, or the nearest around it. */
export const findScroller = (view: Element | null, direction: keyof typeof SIDES): Element | undefined => {
  const [length, room, overflow] = SIDES[direction];
  for (let box = view; box; box = box.parentElement) {
    if (box[length] > box[room] && /auto|scroll/.test(getComputedStyle(box)[overflow])) return box;
  }
  return undefined;
};
