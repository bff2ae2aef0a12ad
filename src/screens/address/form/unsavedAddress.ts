import type { NewGift } from '@/base/giftInCart';
import type { UpdateAddressScreenParams } from '@/base/routes/deliveryDetails';
import { Drafts, GiftDrafts } from '@/store/drafts';
import type { AddressValues } from './addressForm';

interface UnsavedAddress {
  place: string;
  values: Partial<AddressValues>;
}

const forGifts = new GiftDrafts<UnsavedAddress>();
const forBook = new Drafts<UnsavedAddress>();

/** What was typed of a new address, for somebody who has left its form and comes back. */
export const unsavedAddress = (params: UpdateAddressScreenParams) => {
  const [drafts, about] = params.from === 'myaccount' ? [forBook, ''] : [forGifts, params.gift.key];
  const { countryGeoId, postalcode } = params.item;
  const place = [countryGeoId, postalcode].join();
  const draft = drafts.find(about);
  const keep = drafts.keeper(about);
  return {
    // A gift that was taken out and ordered anew for another place may have the same key.
    typed: draft?.place === place ? draft.values : undefined,
    keep: (values: AddressValues) => keep({ place, values }),
    drop: () => drafts.drop(about),
  };
};

/** For a gift that gives way to the same one for another pincode. Tells whether the receiver's name was typed. */
export const handReceiverOver = (gift: string, to: NewGift): boolean => {
  const draft = forGifts.find(gift);
  if (!draft) return false;
  const { pincode, city, ...values } = draft.values;
  const [countryGeoId] = draft.place.split(',');
  forGifts.keep(to.key, { place: [countryGeoId, to.pincode].join(), values });
  return Boolean(values.toName);
};
