/** The sheets for texts and photos. */
export const PersonalSheets = () => null;
