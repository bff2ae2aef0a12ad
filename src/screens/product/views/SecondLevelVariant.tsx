/** The variants of the second level, such as with egg or without. */
export const SecondLevelVariant = () => null;
