/** What a browser's page keeps for its reload; a phone starts anew. */
export const pageMemory = {
  keep: (_text: string): void => undefined,
  read: (): string | null => null,
};
