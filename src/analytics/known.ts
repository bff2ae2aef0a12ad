import type { LooseRecord } from '@/base/records';

/** A value that a screen hands on, as far as it has it. */
export type Known = string | number | boolean | null | undefined;

/** What an event tells, with "" for what is not known: services write a missing value as a word. */
export const withoutGaps = (values: LooseRecord): LooseRecord =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, Number.isNaN(value) ? '' : (value ?? '')]),
  );
