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

/**
 * For a gift that gives way to the same one for another pincode: gives back the way to hand the receiver over, which tells
 * whether a name was typed.
 */
export const noteReceiver = (gift: string): ((newGift: string, pincode: string) => boolean) => {
  const draft = forGifts.find(gift);
  return (newGift, postalcode) => {
    if (!draft) return false;
    const { pincode, city, ...values } = draft.values;
    const [countryGeoId] = draft.place.split(',');
    forGifts.keep(newGift, { place: [countryGeoId, postalcode].join(), values });
    return Boolean(values.toName);
  };
};
