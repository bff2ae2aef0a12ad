import type { DeliveryGroup } from '@/base/deliveryGroups';
import { asNumber, asText } from '@/base/records';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { showToast } from '@/components/toasts/toasts';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { String as Texts } from '@/config/texts';
import * as forms from '@/network/forms/deliveryDetails';
import { setItemAttributeForOrderItem } from '@/network/operations/cart';
import * as operations from '@/network/operations/checkout';
import { noteLoginEnd } from '@/network/relogin';
import { Api } from '@/network/transport';
import { CartCountAction } from '@/store/cartCount';
import store from '@/store/store';
import { CART_HAS_CHANGED } from '../../cart/cartServer';
import { wholeRupees } from '../../cart/costs/amounts';
import { walletLabels } from '../../cart/costs/walletLabels';
import { prepareOptions } from '../../payment/paying/gateways';
import { unsentSender } from '../sender/unsentSender';
import { type DeliveryPage, isCovered } from './deliveryPage';
import { type DeliveryCart, movedGifts, NO_SENDER } from './deliveryState';
import { deliveriesOf } from './knownCart';
import { withNames } from './people/cardNames';
import { keepContact } from './sender';

const PAYMENT_IS_NEXT = 'paymentoptions';

/** What the order needs beside what every topic gets. */
interface OrderPage extends DeliveryPage {
  /** Reads the cart once more; false when that has failed. */
  readCart(): Promise<boolean>;
  /** The cart as the shopper has last seen or changed it. */
  knownCart(): Promise<DeliveryCart | undefined>;
  /** The function tells whether a change has failed since, as the shopper was told. */
  noteFailures(): () => boolean;
  /** Does something after all changes that are under way, and before the next ones. */
  inTurn<Value>(work: () => Promise<Value>): Promise<Value>;
  /** Whether store credit had to give way to the coupon in force; nothing when nobody knows. */
  settleCredit(): Promise<boolean | undefined>;
  askForNumber(): void;
  /** Brings a gift into view, or its day and messages. */
  showGift(cartIndex: number, part?: 'delivery'): void;
  getCartDetails(): void;
}

const tellFailure = (reason?: unknown): void =>
  showToast({ type: 'infoToast', text1: asText(reason) || AppConstant.TryAfterSomeTime });

const sumOf = ({ cartAmountDetails }: DeliveryCart): number => asNumber(cartAmountDetails.orderGrandTotal);

const isSameCart = (one: DeliveryCart, other: DeliveryCart): boolean =>
  deliveriesOf(one) === deliveriesOf(other) && sumOf(one) === sumOf(other);

const hasDate = ({ deliveryDetails }: DeliveryGroup): boolean => deliveryDetails.isDateAvailable;
const hasAddress = ({ addressDetails }: DeliveryGroup): boolean => Boolean(addressDetails.contactMechId);

/** Each gift whose slot has moved, with the slot that it has now. */
const movedSlots = (cart?: DeliveryCart): string[] =>
  movedGifts(cart?.productDetails).map(({ orderItemSeqId, deliveryDetails }) =>
    [orderItemSeqId, deliveryDetails.deliveryDateId, deliveryDetails.timeSlotId].join(),
  );

/** From "Proceed To Pay" to the payment page. */
export class PlaceOrder {
  constructor(private readonly page: OrderPage) {}

  proceedToPay = async (): Promise<void> => {
    const { cart } = this.page.read();
    if (movedGifts(cart?.productDetails).length) {
      this.page.sheets.open('movedSlots');
      return;
    }
    this.page.reports.proceedClicked();
    await this.updateCartAndGetNext();
  };

  /** Also for a shopper who has seen which slots have moved. */
  updateCartAndGetNext = async (): Promise<void> => {
    const { page } = this;
    const hasChangeFailed = page.noteFailures();
    page.sheets.close('movedSlots');
    await page.awaitSender();
    if (!this.isComplete()) return;
    prepareOptions();
    await page.whileLoading(() => this.callPlaceOrderAPI(hasChangeFailed));
  };

  /** Leads the shopper to the first thing that the order lacks. */
  private isComplete(): boolean {
    const groups = this.page.read().cart?.productDetails ?? [];
    const expired = groups.findLastIndex(({ deliveryDetails }) => deliveryDetails.expiredTime);
    if (expired >= 0) {
      this.page.showGift(expired, 'delivery');
      return false;
    }
    const lacking = groups.findLastIndex((group) => !hasDate(group) || !hasAddress(group));
    if (lacking >= 0) this.markMissing();
    const { senderDetails } = this.page.read();
    if (senderDetails !== NO_SENDER && !senderDetails.primaryContactNumber) {
      this.page.askForNumber();
      return false;
    }
    if (lacking >= 0) this.page.showGift(lacking);
    return lacking < 0 && groups.length > 0;
  }

  private markMissing(): void {
    const { cart } = this.page.read();
    this.page.note((group) => {
      if (!hasDate(group))
        return { ...group, deliveryDetails: { ...group.deliveryDetails, isDateNotAdded: true } };
      if (hasAddress(group)) return group;
      return { ...group, addressDetails: { ...group.addressDetails, noAddress: true } };
    });
    if (cart?.productDetails.some((group) => hasDate(group) && !hasAddress(group)))
      showToast({ type: 'infoToast', text1: Texts.Add_Address_Toast_Msg, visibilityTime: 3000 });
  }

  /** The cart may have changed on another page or another phone, so what goes out is what the shop has now. */
  private async callPlaceOrderAPI(hasChangeFailed: () => boolean): Promise<void> {
    const { page } = this;
    const hasLoginEnded = noteLoginEnd();
    const before = await page.knownCart();
    if (hasChangeFailed()) return;
    const seen = movedSlots(before);
    const isRead = await page.readCart();
    const { cart, senderDetails, showLogin } = page.read();
    if (!isRead || senderDetails === NO_SENDER) {
      if (!showLogin) tellFailure();
      return;
    }
    if (movedSlots(cart).some((slot) => !seen.includes(slot))) {
      page.sheets.open('movedSlots');
      return;
    }
    if (!cart || !this.isComplete()) return;
    if (before && deliveriesOf(before) !== deliveriesOf(cart)) {
      tellFailure(CART_HAS_CHANGED);
      return;
    }
    if (!(await this.isPaidAsShown(cart))) return;
    if (before && sumOf(before) !== sumOf(cart)) {
      tellFailure(CART_HAS_CHANGED);
      return;
    }
    // In another tab the next shopper may have logged in, and would get this one's name and number.
    if (hasLoginEnded()) {
      tellFailure();
      return;
    }
    keepContact(senderDetails.emailAddress, senderDetails.primaryContactNumber);
    const partyId = (await Preferences.getItem(Preferences.USER_ID)) ?? '';
    const sender = { ...senderDetails, makeProfileCity: 'Y' };
    let reply: ServerResponse = {};
    let messages: Promise<unknown> | undefined;
    const send = async () => {
      // What was changed at the last moment is in the cart by now.
      const groups = page.read().cart?.productDetails ?? [];
      messages = this.updateMsgOnCake(groups);
      reply = await this.send(groups, sender, partyId);
      return reply;
    };
    const ordering = page.change({ send, take: () => true, isQuiet: true });
    // The payment does not wait for them. Later changes do: they go by the numbers of the lines, too.
    page.inTurn(async () => messages);
    await ordering;
    const { errorMessage, nextPage } = reply;
    if (!isSuccess(reply)) {
      if (!page.read().showLogin) tellFailure(errorMessage);
      return;
    }
    unsentSender.drop(senderDetails.emailAddress);
    // Right after the press something else may have been changed, or opened: then the shopper is not done here.
    const ordered = await page.knownCart();
    const isDone = ordered && isSameCart(cart, ordered) && !hasChangeFailed() && !isCovered(page);
    if (nextPage === PAYMENT_IS_NEXT && isDone) this.openPayment(ordered);
  }

  private send(groups: DeliveryGroup[], sender: forms.Sender, partyId: string): Promise<ServerResponse> {
    const items = groups.map((group) => withNames(group, this.page.read()));
    return operations.updateCartAndGetNext(forms.updateCartAndGetNext(items, sender, partyId));
  }

  /** A coupon may have come from another phone: when store credit goes off, the shopper first sees the new sum. */
  private async isPaidAsShown({ cartAmountDetails }: DeliveryCart): Promise<boolean> {
    if (!this.page.credit().usedAmount || !cartAmountDetails.promoCode) return true;
    const hasGivenWay = await this.page.settleCredit();
    const { vlrcash } = walletLabels(store.getState().wallets.walletInfo);
    if (hasGivenWay !== false) tellFailure(hasGivenWay && `${vlrcash} ${Texts.promocode_Alert}`);
    return hasGivenWay === false;
  }

  /** Whether they arrive does not matter: the order brings the messages, too. */
  private updateMsgOnCake(groups: DeliveryGroup[]): Promise<unknown> {
    const cakes = groups.filter(({ messageDetails }) => messageDetails.productPrimaryCategoryId === 'CAKE');
    return Promise.all(
      cakes.map(({ messageDetails, cartItemIndex }) =>
        setItemAttributeForOrderItem({
          attrName: 'ITEM_MESSAGE',
          attrValue: messageDetails.cakeMsg ?? '',
          itemIndex: cartItemIndex,
        }),
      ),
    );
  }

  private openPayment(cart: DeliveryCart): void {
    const { page } = this;
    const { updateCleverTapMobile, senderDetails, VLRCashView } = page.read();
    if (updateCleverTapMobile) {
      Api.CTApiCall({ profile: { identity: senderDetails.emailAddress } });
      page.set({ updateCleverTapMobile: false });
    }
    const { cartAmountDetails, productDetails } = cart;
    const { totalAmount, usedAmount } = page.credit();
    store.dispatch(CartCountAction.updateCurrentCartData(productDetails.map((group) => ({ ...group }))));
    page.navigation.push('PaymentPage', {
      fromScreen: AppConstant.DDPage,
      total: wholeRupees(totalAmount),
      orderGrandTotal: cartAmountDetails.orderGrandTotal ?? 0,
      orderSavedAmount: cartAmountDetails.priceSummary?.orderSavedAmount,
      totalPromoDiscountAmount: Math.abs(cartAmountDetails.totalDiscountAmount ?? 0),
      cartAmountDetails,
      cartDetails: productDetails,
      VLRCashView,
      vlrUsedAmount: usedAmount,
      updateVLRCash: page.updateVLRCash,
      getCartDetails: page.getCartDetails,
    });
    page.reports.paymentOpened(cart);
  }
}
