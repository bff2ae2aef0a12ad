/**
 * A value as text: its JSON, or its own form where JSON has nothing to say (an error), "" for a cyclic value and
 * nothing for an absent one.
 */
export const getString = (value: unknown): string | undefined => {
  try {
    const text = JSON.stringify(value);
    return text === '' || text === '{}' ? String(value) : text;
  } catch {
    return '';
  }
};
