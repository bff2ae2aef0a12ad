/** On phones a style costs nothing until a view uses it. */
export const makeStylesLate = (): void => undefined;
