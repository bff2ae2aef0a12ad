/** On a phone a tap leaves the focus where it is. */
export const keepFocus: object = {};
