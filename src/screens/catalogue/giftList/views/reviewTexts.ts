const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const UNITS: [name: string, length: number][] = [
  ['year', 365 * DAY],
  ['month', 30 * DAY],
  ['week', 7 * DAY],
  ['day', DAY],
  ['hour', HOUR],
  ['minute', MINUTE],
];

/** "3 days ago", in the largest unit that has passed in full. A view reads it through `useClock`. */
export const timeAgo = (instant: number, now = Date.now()): string => {
  const passed = Math.max(now - instant, MINUTE);
  const [name, length] = UNITS.find((unit) => passed >= unit[1]) ?? ['minute', MINUTE];
  const count = Math.floor(passed / length);
  return `${count} ${name}${count === 1 ? '' : 's'} ago`;
};

/**
 * The colour behind a reviewer's initial, always the same for a name: its first three letters are the red, green and
 * blue. A shorter name begins anew; letters beyond the Latin ones count by their low byte.
 */
export const avatarColor = (name: string): string => {
  const channels = [0, 1, 2].map((place) => name.charCodeAt(place % name.length) % 256);
  return `#${channels.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
};
