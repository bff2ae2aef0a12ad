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
