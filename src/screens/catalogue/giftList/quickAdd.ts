/*
 * A tap on a tile runs through `add`, which needs a saved pincode, then asks whether the gift is
 * in the cart already and whether it is in stock. Only a gift that is available and not yet there
 * goes on to `order`, which fetches a delivery proposal and sends it to the cart. The list's
 * `showLoader` is both the spinner and the lock that lets one gift through at a time.
 */
import { FirebaseAnalyticsTracker } from '@/analytics/firebaseAnalytics';
import { logError } from '@/base/errorLog';
import type { LocationDetails } from '@/base/location';
import { asRecord, asRecords } from '@/base/records';
import type { ShippingData } from '@/base/shipping';
import { AppConstant } from '@/config/constants';
import { getAddToCart } from '@/network/forms/addToCart';
import { addToCart } from '@/network/operations/cart';
import {
  getDateAndShippingDetails,
  isProductAddedToCart,
  isProductStockAvailable,
} from '@/network/operations/product';
import { showAlert } from '@/platform/alert';
import { CartCountAction } from '@/store/cartCount';
import store from '@/store/store';
import { shownPrice } from '@/utils/prices';
import { getSelectedShipInfo } from '@/utils/shippingMethods';
import type { GiftListStore } from './giftListState';
import type { HandOffs } from './handOffs';
import { savedPlace } from './places';
import type { GiftListItem } from './records';

const { INDIA_CATALOG, INR, PLP, TryAfterSomeTime } = AppConstant;
const INDIA = 'IND';

/**
 * Only the first record counts, and it must say exactly "Y"; an empty reply means out of stock.
 */
const isInStock = async (productId: string): Promise<boolean> => {
  const [stock] = asRecords((await isProductStockAvailable({ productId })).data);
  return stock?.isProductStockAvailable === 'Y';
};

/** Puts a gift into the cart from its tile, with the earliest day and the method that the shop proposes. */
export class QuickAdd {
  constructor(
    private readonly list: GiftListStore,
    private readonly handOffs: HandOffs,
    private readonly askForPlace: () => void,
  ) {}

  add = async (gift: GiftListItem): Promise<void> => {
    const { productId = '' } = gift;
    const { catalogId, showLoader } = this.list.getState();
    const place = savedPlace(catalogId);
    // Nothing is awaited between this check and the `setState` that raises the flag, so a quick
    // second tap stops here before it sends a request.
    if (showLoader) return;
    // The pincode is "" until a place is chosen. The tap is not kept: `askForPlace` is not told
    // which gift it was for.
    if (!place.pincode) {
      this.askForPlace();
      return;
    }
    this.list.setState({ showLoader: true });
    try {
      // Neither answer needs the other, so both are asked for at once. Being in the cart is looked
      // at first and outweighs being out of stock.
      const [inCart, isAvailable] = await Promise.all([
        isProductAddedToCart({ productId, pincode: place.pincode }),
        isInStock(productId),
      ]);
      // Another phone may have put it there.
      if (asRecord(inCart.data).itemExist) this.noteAdded(productId);
      else if (!isAvailable) showAlert(TryAfterSomeTime);
      else await this.order(gift, productId, place);
    } catch (error) {
      // An error thrown by any of the requests, those of `order` included, ends here: it is logged
      // and no alert is shown.
      logError('onClickAdd to cart', error);
    } finally {
      this.list.setState({ showLoader: false });
    }
  };

  /** Where the proposal does not do, the shopper chooses on the product page. */
  private async order(gift: GiftListItem, productId: string, place: LocationDetails): Promise<void> {
    const { catalogId, categoryId } = this.list.getState();
    const { pincode: pinCode, deliveryLocation, cityName } = place;
    const proposal: ShippingData = asRecord(
      (
        await getDateAndShippingDetails({
          productId,
          pinCode,
          sProductId: productId,
          currencyUomId: INR,
          catalogId,
          countryGeoId: INDIA,
        })
      ).data,
    );
    const deliveryDate = proposal.deliveryDates?.selectedDeliveryDate;
    // This stands before the cart request, so a gift handed to the product page here has not been
    // added.
    if (!deliveryDate || !proposal.shippingDetails) return this.handOffs.openGift(gift);
    const { sShipMethodId, sShipMethodPrice, sTimeSlotId } = getSelectedShipInfo(proposal.shippingDetails);

    const reply = await addToCart(
      getAddToCart({
        productId,
        variantProductId: productId,
        price: shownPrice(gift),
        countryGeoId: INDIA,
        pinCode,
        catalogId: INDIA_CATALOG,
        deliveryLocation: deliveryLocation || cityName,
        shippingCost: sShipMethodPrice,
        categoryId,
        personalizedOptions: [],
        contactMechId: place.contactMechId,
        deliveryDate,
        shippingMethodId: sShipMethodId,
        timeSlotId: sTimeSlotId,
      }),
    );
    // Three outcomes: `isSuccess` strictly true counts as added, a reply with a status but without
    // that success opens the product page, and one without a status leaves the result unknown.
    if (asRecord(reply.data).isSuccess === true) {
      this.noteAdded(productId);
      FirebaseAnalyticsTracker.plpToAddToCart(AppConstant.PlpToAddToCart, productId);
    } else if (reply.status) this.handOffs.openGift(gift);
    else {
      // Nobody knows whether it has come. The icon of the cart may, and another tap adds no second one.
      showAlert(TryAfterSomeTime);
      store.dispatch(CartCountAction.fetchCartCount());
    }
  }

  /**
   * The action gets the whole list, not just the new gift: with A noted and B added, it carries A,
   * then B marked with `PLP`.
   */
  private noteAdded(productId: string): void {
    const { addedProductIds } = store.getState().cartCount;
    store.dispatch(CartCountAction.fetchCartCount());
    store.dispatch(CartCountAction.fetchCartProductIds([...addedProductIds, { productId, isFrom: PLP }]));
  }
}
