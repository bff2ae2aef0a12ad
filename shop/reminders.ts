/** A day that somebody wants to be reminded of, every year. */
export interface Reminder {
  id: string;
  name: string;
  occasion: string;
  relation: string;
  note: string;
  /** "YYYY-MM-DD". */
  day: string;
}

type Row = [name: string, occasion: string, relation: string, day: string, note?: string];

const rows: Row[] = [
  ['Kamala Rao', 'Birthday', 'Mother', '2026-03-05', 'Orchids, never roses. She is up by six.'],
  ['Rohan Mehta', 'Birthday', 'Friend', '2026-07-19'],
  ['Amma and Appa', 'Anniversary', 'Mother', '2026-11-28', 'Forty years together in 2027'],
  ['Arjun', 'Raksha Bandhan', 'Brother', '2026-08-28'],
];

/** Those of a regular buyer. */
export const savedReminders = (): Reminder[] =>
  rows.map(([name, occasion, relation, day, note = ''], index) => ({
    id: `${50_001 + index}`,
    name,
    occasion,
    relation,
    note,
    day,
  }));
