/** A record from outside whose fields nobody has checked yet. */
export type LooseRecord = Record<string, unknown>;

/** The record with some of its optional fields surely there. */
export type WithRequired<Type, Field extends keyof Type> = Type & Required<Pick<Type, Field>>;

export const isRecord = (value: unknown): value is LooseRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The value as a record; an empty one when it is anything else. */
export const asRecord = (value: unknown): LooseRecord => (isRecord(value) ? value : {});

/** The value as a list; an empty one when it is anything else. */
export const asList = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** The records of a list; whatever else it holds is left out. */
export const asRecords = (value: unknown): LooseRecord[] => asList(value).filter(isRecord);

/** A text as it is, a number as its digits, anything else as "". */
export const asText = (value: unknown): string =>
  typeof value === 'string' ? value : typeof value === 'number' && Number.isFinite(value) ? `${value}` : '';

/** A number, or the number that a text holds; the fallback for everything else. */
export const asNumber = (value: unknown, fallback = 0): number => {
  const number =
    typeof value === 'number'
      ? value
      : typeof value === 'string' && value.trim()
        ? Number(value)
        : Number.NaN;
  return Number.isFinite(number) ? number : fallback;
};
