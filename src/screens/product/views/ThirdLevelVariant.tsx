/** The chosen flavour, which opens the list of all. */
export const ThirdLevelVariant = () => null;
