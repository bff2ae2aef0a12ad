/** The flavours of the gift, to choose one. */
export const ProductVariantPopUp = () => null;
