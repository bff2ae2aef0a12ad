/*
 * Carries out changes of quantity on the delivery page, the choice of an add-on category and the
 * removal of a line. A change of quantity reads the cart, stops silently if the entry it names is
 * gone, and gives page.change the cart it saw, an index in it and a function that sends the
 * request. Follow-up steps wait until page.change reports success. A removal has two stages:
 * showDeleteDialog stores what was pressed in the sheet, and deleteCartItem acts on it.
 */
import { AnalyticsTracker } from '@/analytics/facade';
import type { DAProductDetail, DeliveryGroup } from '@/base/deliveryGroups';
import type { ServerResponse } from '@/base/serverResponse';
import { addAddonsToCart, deleteAddonFromCart, updateAddonQuantity } from '@/network/forms/cartItem';
import * as operations from '@/network/operations/cart';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { deleteGiftAgainProductID } from '@/utils/storedProducts';
import { isOneOfSeveral } from '../../cart/cartServer';
import { getUpdatedProducts, withOffers } from './addOns';
import type { DeliveryPage } from './deliveryPage';
import type { Removal } from './deliveryState';

/** How many of what: quantities, offered add-ons, and taking a gift out. */
export class Gifts {
  constructor(private readonly page: DeliveryPage) {}

  /** For a gift or an add-on among its lines. */
  updateBaseProductQuantity = async (line: DAProductDetail, quantity: number): Promise<void> => {
    const { cart } = this.page.read();
    if (!cart) return;
    const isDone = await this.page.change({
      seen: { cart, index: line.cartItemIndex },
      isFreshNeeded: isOneOfSeveral(
        line,
        cart.productDetails.flatMap(({ products }) => products),
      ),
      // Uses the index that page.change hands in, not the line's own. For the product CAKE,
      // quantity 2 and index 4 the field reads 'CAKE_2_4'.
      send: (index) =>
        operations.updateBaseProductQuantity({
          productId_quantity: `${line.productId}_${quantity}_${index}`,
          isBaseProductQuantityModify: 'Y',
        }),
    });
    if (isDone) this.page.askForMissing();
  };

  /** For an add-on among the lines of a gift, by its place there. */
  changeQuantityOfAddOn = async (
    cartIndex: number,
    productIndex: number,
    quantity: number,
  ): Promise<void> => {
    const { cart } = this.page.read();
    const group = cart?.productDetails[cartIndex];
    const line = group?.products[productIndex];
    if (!cart || !group || !line) return;
    const fields = updateAddonQuantity(group.orderItemSeqId, line.productId, quantity);
    await this.page.change({
      seen: { cart, index: line.cartItemIndex },
      // The gift is named by orderItemSeqId and the add-on by productId, so the index handed in
      // isn't needed.
      send: () => operations.updateQty('updateAddonQuantity', fields),
    });
  };

  // Offered add-ons

  onPressCapsule = (categoryName: string, orderItemSeqId: string): void =>
    this.page.note((group) =>
      group.orderItemSeqId === orderItemSeqId ? withOffers(group, group.addons, categoryName) : group,
    );

  /** The add-on is named by its place among those on show. */
  updateQty = async (
    cartIndex: number,
    productIndex: number,
    quantity: number,
    action: '' | 'add' | 'remove',
  ): Promise<void> => {
    const { cart } = this.page.read();
    const group = cart?.productDetails[cartIndex];
    // The place holds only for the category on show, as it counts within filteredAddons.
    const addOn = group?.filteredAddons[productIndex];
    if (!cart || !group || !addOn) return;

    // The order of the checks matters: 0 deletes, a recorded productQty of 0 adds, and the rest
    // sets a new total. So 0 to 1 adds, 1 to 2 updates and 1 to 0 deletes. The action has no say
    // in this; it only goes to the count of taps.
    const send = (cartItemIndex: number): Promise<ServerResponse> => {
      const item = { ...group, cartItemIndex };
      if (quantity === 0)
        return operations.updateQty('deleteAddonFromCart', deleteAddonFromCart(item, productIndex));
      if (addOn.productQty === 0)
        return operations.updateQty('addAddonsToCart', addAddonsToCart(item, productIndex));
      const fields = updateAddonQuantity(group.orderItemSeqId, addOn.productId, quantity);
      return operations.updateQty('updateAddonQuantity', fields);
    };
    // Reported before the request, and so for a failed one too, while countAddOnTap waits for
    // success.
    this.page.reports.addOnTapped(cartIndex, addOn, quantity);
    const isDone = await this.page.change({
      seen: { cart, index: group.cartItemIndex },
      send,
      take: (reply) => {
        // One that is among the gift's lines already is counted there.
        const isLine = group.products.some(({ productId }) => productId === addOn.productId);
        // For an add-on that is a line already, takeAmounts isn't even called. Otherwise the
        // tile's quantity changes only once the amounts are taken, so the number and the totals
        // move together.
        if (isLine || !this.page.takeAmounts(reply.cartAmountDetails)) return false;
        this.showQuantity(group, addOn.productId, quantity);
        return true;
      },
    });
    if (isDone) this.page.reports.countAddOnTap(cartIndex, addOn, action);
  };

  /** Tells what an add-on is. */
  openProductInfo = (info: string): void => this.page.sheets.open('addOnInfo', info);

  private showQuantity({ orderItemSeqId }: DeliveryGroup, addOnId: string, productQty: number): void {
    // Read again, since the cart may have changed while the request was under way; writing back
    // the older one would undo that.
    const { cart } = this.page.read();
    if (!cart) return;
    const changed = cart.productDetails.map((group) => {
      if (group.orderItemSeqId !== orderItemSeqId) return group;
      const addons = group.addons.map((addOn) =>
        addOn.productId === addOnId ? { ...addOn, productQty } : addOn,
      );
      // Built from the full addons, not from those on show, so the new quantity is still there
      // when another category is chosen.
      return withOffers(group, addons);
    });
    this.page.set({ cart: { ...cart, productDetails: getUpdatedProducts(changed) } });
  }

  // Taking something out

  showDeleteDialog = (cartIndex: number, productIndex: number): void => {
    // What is found now is stored with the cart it came from, so the later answer is about the
    // line that was pressed, not about one that has moved to its place.
    const { cart } = this.page.read();
    const group = cart?.productDetails[cartIndex];
    const line = group?.products[productIndex];
    if (cart && group && line)
      this.page.sheets.open('removal', { cart, index: line.cartItemIndex, cartIndex, productIndex, group });
  };

  keepGift = (): void => this.page.sheets.close('removal');

  deleteCartItem = async (): Promise<void> => {
    const { opened } = this.page.sheets;
    if (opened?.name !== 'removal') return;
    const removal = opened.about;
    const { productIndex, group } = removal;
    // The sheet closes before the request goes out, and so stays closed if that fails. The removal
    // was read beforehand and remains at hand.
    this.keepGift();
    if (!(await this.takeOut(removal))) return;
    deleteGiftAgainProductID(group.products[productIndex]?.productId ?? '');
    // Only a loaded product page has to check again whether its product is in the cart.
    if (store.getState().pdp.productDetails) store.dispatch(PdpAction.checkProductAddedToCart());
    this.page.askForMissing();
  };

  /**
   * Sends the removal and tells whether it went through; closing the sheet and tidying up are left
   * to the caller, as in deleteCartItem. AnalyticsTracker is told before the request, whatever its
   * outcome, and page.reports only after success.
   */
  takeOut = async (removal: Removal): Promise<boolean> => {
    const { productId = '', productCategoryId } = removal.group.products[removal.productIndex] ?? {};
    AnalyticsTracker.removeFromCart(productId, productCategoryId ?? '');
    const isDone = await this.page.change({
      seen: removal,
      isFreshNeeded: true,
      send: (index) => operations.deleteCartItems({ pageType: 'deliveryaddress' }, index),
    });
    if (isDone) this.page.reports.removed(removal);
    return isDone;
  };
}
