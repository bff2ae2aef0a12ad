const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A document with what a test has changed in it: records are changed field by field, anything else is replaced. */
export const withChanges = (document: unknown, changes: unknown): unknown => {
  if (changes === undefined) return document;
  if (!isRecord(document) || !isRecord(changes)) return changes;
  return {
    ...document,
    ...Object.fromEntries(
      Object.entries(changes).map(([field, change]) => [field, withChanges(document[field], change)]),
    ),
  };
};
