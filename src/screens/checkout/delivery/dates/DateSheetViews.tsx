/** The sheets in which the day of a gift is chosen or looked through. */
export const DateSheetViews = () => null;
