import type { GiftChosenAnew, NewGift } from '@/base/giftInCart';
import type { PdpPage } from './pdpPage';

/** After a change of pincode at checkout the gift for the last one is still in the cart, and would be paid, too. */
export class SameGift {
  /** The shopper is asked once. */
  private settled?: GiftChosenAnew;

  constructor(private readonly page: PdpPage) {}

  /** The old one stays unless the shopper has it taken out. When that fails, they have been told, and the answer is false. */
  settle = async (added: NewGift): Promise<boolean> => {
    const { state } = this.page;
    const { chosenAnew: old } = state.getState().param;
    // A reload of the browser keeps no callbacks.
    const isAsked = old?.isThere && old !== this.settled && old.pincode !== added.pincode;
    if (!isAsked || !(await old.isThere())) return true;
    this.settled = old;
    state.setState({ isOrdering: false });
    if (!(await this.isToGo(old))) return true;
    state.setState({ isOrdering: true });
    return old.giveWay(added);
  };

  private isToGo({ pincode }: GiftChosenAnew): Promise<boolean> {
    const { sheets } = this.page;
    return new Promise((answer) => {
      const remove = () => {
        answer(true);
        sheets.close('sameGift');
      };
      sheets.open('sameGift', { pincode, remove });
      const stop = sheets.store.subscribe(({ opened }) => {
        if (opened?.name === 'sameGift') return;
        stop();
        answer(false);
      });
    });
  }
}
