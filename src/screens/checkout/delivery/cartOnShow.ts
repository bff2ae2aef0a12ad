import type { DeliveryGroup } from '@/base/deliveryGroups';
import type { GiftInCart } from '@/base/giftInCart';
import { keyOfGroup } from '@/base/giftKey';
import { asRecord, asRecords, isRecord } from '@/base/records';
import type { CartAmountDetails } from '@/base/routes/payment';
import type { ServerResponse } from '@/base/serverResponse';
import { showToast } from '@/components/toasts/toasts';
import { AppConstant } from '@/config/constants';
import { getCartItem } from '@/network/operations/cart';
import { codeOf } from '@/network/replies';
import { CartCountAction } from '@/store/cartCount';
import { keepDraftsOfGifts } from '@/store/drafts';
import store from '@/store/store';
import { WalletAction } from '@/store/wallets';
import { CartServer } from '../../cart/cartServer';
import { DeliveryDetailsParser } from './deliveryDetailsParser';
import type { CartChange, DeliveryPage } from './deliveryPage';
import type { DeliveryCart, Place } from './deliveryState';
import { withExpiry } from './expiry';
import { markedLines, stampOf } from './knownCart';
import { withoutGuess } from './people/awaitedReceivers';
import { withSavedMessages } from './people/cakeMessages';
import type { CartExpiryDetails } from './views/CartExpiry';

interface CartHost extends Pick<DeliveryPage, 'read' | 'set' | 'navigation' | 'whileLoading'> {
  askForLogin(): void;
  /** The page shows what the shop has said of the whole cart. */
  cartRead(cart: DeliveryCart): void;
}

/** The cart on the page: read from the shop, changed there, and marked with what only this page knows. */
export class CartOnShow {
  readonly server: CartServer<DeliveryCart>;
  private ownChange: Promise<unknown> = Promise.resolve();
  /** How many changes have failed, as the shopper was told. */
  private failures = 0;
  /** How many shoppers have used the page before this one. */
  private shopper = 0;

  constructor(private readonly page: CartHost) {
    this.server = new CartServer<DeliveryCart>({
      fetch: this.fetch,
      cart: () => page.read().cart,
      lines: markedLines,
      stamp: stampOf,
      take: this.take,
      noteRead: (hasFailed) => page.set({ hasFailed }),
      isFocused: () => page.navigation.isFocused(),
    });
  }

  /** False when it has failed. */
  readonly read = async (): Promise<boolean> => {
    await this.server.read();
    return !this.page.read().hasFailed;
  };

  /** After a change that the shopper has made on a page above. */
  readonly readOwnChange = (): Promise<boolean> => this.noteOwn(this.page.whileLoading(this.read));

  /** What the shopper changes, until it is on show. */
  private noteOwn<Value>(change: Promise<Value>): Promise<Value> {
    this.ownChange = change;
    return change;
  }

  /** The cart as the shopper knows it: without what comes from elsewhere after their own last change. */
  readonly known = async (): Promise<DeliveryCart | undefined> => {
    await this.ownChange;
    return this.page.read().cart;
  };

  private readonly fetch = async (): Promise<ServerResponse> => {
    const reply = await getCartItem({ sdl: 'Y' });
    if (AppConstant.AUTH_ERROR.includes(codeOf(reply))) this.page.askForLogin();
    return reply;
  };

  private readonly take = (reply: ServerResponse): boolean => {
    if (!Array.isArray(reply.data)) return false;
    const productDetails = DeliveryDetailsParser.parseDeliveryDetails(reply.data);
    const gifts = productDetails.map(keyOfGroup);
    keepDraftsOfGifts((gift) => gifts.includes(gift));
    const cart: DeliveryCart = {
      shopper: this.shopper,
      productDetails: withSavedMessages(productDetails).map(withoutGuess),
      cartAmountDetails: asRecord(reply.cartAmountDetails) as CartAmountDetails,
      cartExpiryDetails: {},
      carryBagEligibleFlag:
        'carryBagEligibleFlag' in reply
          ? reply.carryBagEligibleFlag === true
          : (this.page.read().cart?.carryBagEligibleFlag ?? false),
      data: asRecords(reply.data),
    };
    this.page.set({ cart });
    this.changeExpiryDetails(asRecord(reply.cartExpiryDetails));
    this.page.cartRead(cart);
    store.dispatch(CartCountAction.cartRead(productDetails.flatMap(({ products }) => products)));
    store.dispatch(WalletAction.walletPrice(true));
    return true;
  };

  readonly takeAmounts = (amounts: unknown): boolean => {
    const { cart } = this.page.read();
    if (!cart || !isRecord(amounts)) return false;
    this.page.set({ cart: { ...cart, cartAmountDetails: amounts } });
    store.dispatch(WalletAction.walletPrice(true));
    return true;
  };

  readonly note = (change: (group: DeliveryGroup, cartIndex: number) => DeliveryGroup): void => {
    const { cart } = this.page.read();
    if (cart) this.page.set({ cart: { ...cart, productDetails: cart.productDetails.map(change) } });
  };

  readonly change = async (change: CartChange): Promise<boolean> => {
    const { seen, send, take, isQuiet, isFreshNeeded } = change;
    const outcome = await this.noteOwn(
      this.page.whileLoading(() => this.server.change(seen, send, take, isFreshNeeded)),
    );
    if (!outcome.isDone && !isQuiet && !this.page.read().showLogin) {
      this.failures += 1;
      showToast({ type: 'infoToast', text1: outcome.why });
    }
    return outcome.isDone;
  };

  /** The function tells whether a change has failed since, as the shopper was told. */
  readonly noteFailures = (): (() => boolean) => {
    const before = this.failures;
    return () => this.failures !== before;
  };

  /** A gift for a page of its own. */
  giftInCart(cart: DeliveryCart, group: DeliveryGroup): GiftInCart {
    const send = this.server.changeLater({ cart, index: group.cartItemIndex });
    return {
      key: keyOfGroup(group),
      send: async (request) => {
        const outcome = await send(request);
        // Each page asks for a login that has ended by itself.
        return outcome.isDone || !this.page.read().showLogin ? outcome : { isDone: false, why: '' };
      },
    };
  }

  /** For the countdown, too: it hands over what the server says later on, and a record with 0 seconds in the end. */
  readonly changeExpiryDetails = (details: CartExpiryDetails): void => {
    const { cart } = this.page.read();
    if (!cart) return;
    const changed = withExpiry(cart, details);
    this.page.set({ cart: changed.cart });
    if (changed.expired >= 0) this.showGift(changed.expired, 'delivery');
  };

  /** Brings a gift into view, or its day and messages. */
  readonly showGift = (cartIndex: number, part?: Place['part']): void =>
    this.page.set({ place: { cartIndex, part } });

  /** What is on show is nobody else's. */
  forget(): void {
    this.shopper += 1;
    this.page.set({ cart: undefined });
  }
}
