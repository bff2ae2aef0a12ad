/** A browser has no font size of its own for an app's texts. */
export const ignoreSystemFontSize = (): void => undefined;
