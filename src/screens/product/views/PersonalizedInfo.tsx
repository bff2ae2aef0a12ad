/** The fields that make the gift personal. */
export const PersonalizedInfo = () => null;
