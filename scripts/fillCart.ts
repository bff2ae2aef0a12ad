import { addAddons, addLine, book, makeAddon, makeLine } from '../shop/cart';
import { findGift } from '../shop/catalogue';
import type { Person } from '../shop/people';
import type { Shop } from '../shop/server';

export interface CartWish {
  productId: string;
  /** Pincode, or the key of a city abroad. */
  place: string;
  placeName: string;
  /** Days from now; the first slot of that day is taken. */
  inDays: number;
  /** Ids of add-ons. */
  addons?: string[];
}

/** Puts gifts into somebody's cart, the last one on top, as if they had been ordered on their pages. */
export const fillCart = ({ clock }: Shop, person: Person, wishes: CartWish[]): void => {
  for (const { productId, place, placeName, inDays, addons = [] } of wishes) {
    const gift = findGift(productId);
    const days = Array.from({ length: gift?.daysInARow || 1 }, (_, more) => clock.dayText(inDays + more));
    const booking = gift && book(gift, place, { day: clock.dayText(inDays), days }, clock);
    if (!gift || !booking) throw new Error(`${productId} does not reach ${place} in ${inDays} days`);
    const line = makeLine(gift, productId, { place, placeName, booking }, clock);
    const wanted = addons.flatMap((id) => makeAddon(id) ?? []);
    person.cart = addLine(person.cart, addAddons(line, wanted));
  }
};
