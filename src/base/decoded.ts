/** A part of a link or form as it was before it was encoded; as it stands when nobody encoded it. */
export const decoded = (text: string): string => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};
