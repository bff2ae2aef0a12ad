/** What a browser's page keeps for its reload; a phone starts anew. */
export const pageMemory = {
  keep: (_value: unknown): void => undefined,
  read: (): unknown => undefined,
};
