/** The variants of the first level, such as weights, as tiles. */
export const FirstLevelVariant = () => null;
