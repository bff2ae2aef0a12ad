import type { GiftInCart } from '@/base/giftInCart';
import { isSuccess } from '@/base/serverResponse';

/** The first gift of a cart that nobody else changes, for a page that the delivery page would open. */
export const testGift: GiftInCart = {
  key: '00001 A gift',
  send: async (request) =>
    isSuccess(await request(0)) ? { isDone: true } : { isDone: false, why: 'Please try after sometime' },
};
