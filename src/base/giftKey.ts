/**
 * What a gift of the cart is known by, wherever it stands there. The shop gives freed numbers again, and each cart
 * begins at 00001: the number alone may soon mean another gift.
 */
export const giftKey = ({
  orderItemSeqId,
  productId,
}: {
  orderItemSeqId: string;
  productId: string;
}): string => `${orderItemSeqId} ${productId}`;

/** For a page that is not told the `orderItemSeqId`. */
export const isKeyOf = (productId: string, key: string): boolean => key.endsWith(` ${productId}`);

/** The key of a gift with its add-ons, of which it is the first. */
export const keyOfGroup = ({
  orderItemSeqId,
  products: [gift],
}: {
  orderItemSeqId: string;
  products: { productId: string }[];
}): string => giftKey({ orderItemSeqId, productId: gift?.productId ?? '' });
