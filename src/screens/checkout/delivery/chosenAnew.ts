/*
 * Hands another page what it needs to replace a gift of this cart: a check that the old gift is
 * still there, and a way to let it give way to the new one. Both find the gift by its key at the
 * moment of the call, because its place may have changed since. The receiver and the words pass to
 * the new gift while the old one is being removed.
 */
import type { DeliveryGroup } from '@/base/deliveryGroups';
import type { GiftChosenAnew } from '@/base/giftInCart';
import { keyOfGroup } from '@/base/giftKey';
import { noteShopper } from '@/store/shopper';
import { handReceiverOver } from '../../address/form/unsavedAddress';
import type { DeliveryPage } from './deliveryPage';
import type { Gifts } from './gifts';
import { awaitedReceivers, withoutGuess } from './people/awaitedReceivers';
import type { People } from './people/people';

/** Gifts that the shopper chooses anew on their own page, for another pincode. This page has closed by then. */
export class ChosenAnew {
  constructor(
    private readonly page: DeliveryPage,
    private readonly gifts: Gifts,
    private readonly people: People,
  ) {}

  of = (group: DeliveryGroup): GiftChosenAnew => {
    const key = keyOfGroup(group);
    const isSameShopper = noteShopper();
    return {
      pincode: group.addressInfo.pinCode ?? '',
      isThere: async () => {
        await this.page.getCartItem();
        return isSameShopper() && this.find(key) !== undefined;
      },
      giveWay: async (to) => {
        const old = this.find(key);
        // A gift that has gone already needs no removal, so this counts as success.
        if (!old) return true;
        // Started but not awaited; its outcome is returned only after the handover.
        const removal = this.gifts.takeOut({ ...old, productIndex: 0 });
        // At once: when the answer is lost, the old gift may be gone all the same.
        const isTyped = handReceiverOver(key, to);
        if (isTyped && !to.contactMechId) awaitedReceivers.keep(to.key, true);
        this.page.note(withoutGuess);
        const added = this.find(to.key);
        if (added) this.people.handWordsOver(old.group, added);
        return removal;
      },
    };
  };

  private find(key: string) {
    const { cart } = this.page.read();
    // A missing cart or an unknown key gives -1, where the list holds nothing, so find returns
    // undefined.
    const cartIndex = cart?.productDetails.findIndex((group) => keyOfGroup(group) === key) ?? -1;
    const group = cart?.productDetails[cartIndex];
    return cart && group && { cart, cartIndex, group, index: group.cartItemIndex };
  }
}
