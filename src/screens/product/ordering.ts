import { logError } from '@/base/errorLog';
import { giftKey } from '@/base/giftKey';
import { previewOf } from '@/base/giftPreviews';
import type { ProductDetails } from '@/base/product';
import type { ProductPageRequest } from '@/base/productPageRequest';
import { asRecord, asText } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { shippingAmount } from '@/base/shipping';
import { showToast } from '@/components/toasts/toasts';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { String } from '@/config/texts';
import { getAddToCart } from '@/network/forms/addToCart';
import { addToCart } from '@/network/operations/cart';
import type { RequestParams } from '@/network/urls';
import { showAlert } from '@/platform/alert';
import { isConnected } from '@/platform/reachability';
import { ActionTypes } from '@/store/actionTypes';
import { CartCountAction } from '@/store/cartCount';
import { PdpAction } from '@/store/pdp/pdpAction';
import type { PdpState } from '@/store/pdp/state';
import store from '@/store/store';
import { getMultiOrderDateRange } from '@/utils/deliveryDays';
import { isInternationalProduct } from '@/utils/productKinds';
import { listMethods } from '@/utils/shippingMethods';
import { addGiftAgainProductID } from '@/utils/storedProducts';
import type { BlockName } from './blocks';
import { findMissing, type Missing, ownEntries } from './missing';
import { occasionOf } from './pageFacts';
import type { PdpPage } from './pdpPage';
import type { Press } from './pdpState';
import { isUploading } from './personal/uploading';
import type { GiftPlace } from './place';
import { SameGift } from './sameGift';
import { SentGifts } from './sentGifts';

const { BUYNOW, DIGITAL_GOOD, PDP } = AppConstant;

/** A second tap in this time is a slip of the finger. */
const REST = 500;

const blockOf: Record<Missing, BlockName> = {
  place: 'place',
  offer: 'days',
  day: 'days',
  slot: 'days',
  photo: 'personal',
  text: 'personal',
};

/** A slot that is counted from now has hours of its own. */
const isDynamic = (pdp: PdpState): string => {
  if (isInternationalProduct(pdp.productDetails)) return '';
  const method = listMethods(pdp.currentShippingData).find(({ id }) => id === pdp.sShipMethodId);
  return asText(method?.slots.find(({ timeSlotId }) => timeSlotId === pdp.sTimeSlotId)?.isDynamic);
};

/** Where the gift goes; one that goes to no place names its own. */
const destination = ({ productDetails: gift, pinCode, locationDetails }: PdpState) => {
  if (gift?.productTypeId !== DIGITAL_GOOD)
    return {
      pinCode,
      deliveryLocation: locationDetails?.deliveryLocation,
      contactMechId: locationDetails?.contactMechId,
    };
  const { geoId, displayText } = gift.shippingDisplayOptions?.defaultGeoDetails ?? {};
  return { pinCode: geoId, deliveryLocation: displayText };
};

/** The system's dialog does not open while the loader is still closing. */
const alertLater = (text: string) => setTimeout(() => showAlert(text), REST);

/** What the shopper reads as its price: at first that of the list. Of another variant that which stands on its button. */
const priceOnShow = ({ productPrice, productDetails }: PdpState, { productId }: ProductPageRequest): string =>
  asText((productPrice ?? productDetails?.productPrice ?? previewOf(productId)?.price)?.price);

export const arrivalOf = (pdp: PdpState): string =>
  [
    pdp.selectedDeliveryDate,
    pdp.sShipMethodId,
    pdp.sTimeSlotId,
    pdp.dynamicStartTime,
    shippingAmount(pdp.sShipMethodPrice),
  ].join();

/** Puts the gift into the cart as it stands on the page. */
export class Ordering {
  private isResting = false;
  private isSending = false;
  private readonly sameGift: SameGift;
  readonly sentGifts: SentGifts;
  /** Day, hours and delivery cost as the shopper saw them last: while the page loads they may be out of sight. */
  private arrival = '';

  constructor(
    private readonly page: PdpPage,
    private readonly place: GiftPlace,
  ) {
    this.sameGift = new SameGift(page);
    this.sentGifts = new SentGifts(page);
  }

  /** Leads to the next thing that an order needs. */
  goOn = (missing: Missing): void => {
    if (missing === 'place') this.place.onClickGate();
    else if (missing === 'offer') this.ask(missing);
    else this.page.blocks.show(blockOf[missing]);
  };

  /** For each time that the page begins or ends to wait for days and prices. */
  followLoading = (isLoading: boolean): void => {
    if (isLoading) this.arrival = arrivalOf(store.getState().pdp);
    // The hours of a slot that counts from now are known once it is drawn.
    else setTimeout(this.takeUp);
  };

  /** Another slot may be chosen while the page loads. */
  followArrival = (arrival: string): void => {
    if (store.getState().pdp.sTimeSlotId) this.arrival = arrival;
  };

  addToCart = async (press: Press): Promise<void> => {
    const { reports, state } = this.page;
    reports.facebookEvent(String.FBEVENT_ADD_TO_CART);
    // The answer may take longer than the rest between two taps.
    if (this.isResting || this.isSending) return;
    this.isResting = true;
    setTimeout(() => {
      this.isResting = false;
    }, REST);
    if (!store.getState().loader.isLoading) {
      await this.order(press);
      return;
    }
    const price = priceOnShow(store.getState().pdp, state.getState().param);
    state.setState({ pressed: { press, price, arrival: this.arrival } });
  };

  /** What was pressed while the page was loading goes on, but never to an order that the shopper has not seen so. */
  private takeUp = (): void => {
    const { state } = this.page;
    const { pressed, param } = state.getState();
    const { pdp, loader } = store.getState();
    if (!pressed || loader.isLoading) return;
    state.setState({ pressed: undefined });
    const isAsSeen = pressed.price === priceOnShow(pdp, param) && pressed.arrival === arrivalOf(pdp);
    // A day that was tapped and is lost leaves the last one in force.
    const canGoOn = isAsSeen && !pdp.failedLoads.day;
    if (pdp.productDetails && (canGoOn || findMissing(pdp))) this.order(pressed.press);
  };

  private async order(press: Press): Promise<void> {
    // Otherwise the gift would go out with the photo that is just being replaced.
    if (isUploading()) {
      this.page.say('infoToast', String.PleaseWaitUploadingPhotos);
      this.page.blocks.show('personal');
      return;
    }
    const { pdp } = store.getState();
    const missing = findMissing(pdp);
    if (missing) {
      this.ask(missing);
      return;
    }
    this.page.reports.orderAsked(press);
    this.isSending = true;
    try {
      if (await isConnected()) await this.send(press, pdp);
      else showAlert(String.no_internet);
    } catch (error) {
      logError('addToCart', error);
      alertLater(String.some_thing_went_wrong);
    } finally {
      this.isSending = false;
      this.page.state.setState({ isOrdering: false });
    }
  }

  /** Says what the order that was asked for lacks, and brings it into view. */
  ask = (missing: Missing): void => {
    const { reports, blocks, say, state } = this.page;
    const tell = (text: string) => {
      say('infoToast', text);
      if (missing !== 'slot') reports.validation(text, AppConstant.Location_Field);
    };
    switch (missing) {
      case 'place':
        store.dispatch(PdpAction.setRequiredFieldError(ActionTypes.LOCATION_ERROR));
        tell(String.toastMsgDeliveryLoaction);
        break;
      case 'offer':
        store.dispatch(PdpAction.loadOffer());
        break;
      case 'day':
        state.setState({ dateTimeErrorIntl: true });
        store.dispatch(PdpAction.setRequiredFieldError(ActionTypes.INTERNATIONAL_DATE_ERROR));
        tell(String.toastMsgDeliverDate);
        break;
      case 'photo':
        store.dispatch(PdpAction.setRequiredFieldError(ActionTypes.PERSONALISED_IMAGE_ERROR));
        break;
      case 'text':
        store.dispatch(PdpAction.setRequiredFieldError(ActionTypes.PERSONALISED_TEXT_ERROR));
        break;
      case 'slot':
        tell(String.timeSlotValidation);
        break;
    }
    blocks.show(blockOf[missing]);
  };

  private async send(press: Press, pdp: PdpState): Promise<void> {
    const { productDetails: gift = {}, productDetailsMain: main = {} } = pdp;
    this.page.state.setState({ isOrdering: true });
    const form = this.makeForm(pdp, gift, main);
    const sending = addToCart(form);
    this.page.reports.orderSent(press, form, pdp);

    const reply = await sending;
    const { itemIndex, orderItemSeqId } = asRecord(reply.data);
    const isAdded = isSuccess(reply) && itemIndex === 0;
    this.sentGifts.note(form, isAdded);
    if (!reply.status) this.showCart();
    else if (!isAdded) this.refuse(asText(reply.errorMessage), main);
    else {
      if (reply.addonStatus === 'error') alertLater('Sorry Addons not added to cart.');
      this.noteAdded(main.productId ?? '');
      const isSettled = await this.sameGift.settle({
        key: giftKey({ orderItemSeqId: asText(orderItemSeqId), productId: gift.productId ?? '' }),
        pincode: pdp.pinCode,
        contactMechId: destination(pdp).contactMechId,
      });
      this.openAddOns(press, pdp, asText(orderItemSeqId));
      if (isSettled) this.page.say('sucessToast', 'This Gift has been added to cart');
    }
  }

  /** Nobody knows whether the gift is in the cart: there the shopper sees it. */
  private showCart(): void {
    this.page.navigation.push('CartScreen', { fromScreen: PDP });
    const text1 = 'Please see here whether your gift has arrived';
    // The cart has to come first.
    showToast({ type: 'infoToast', text1, visibilityTime: 8000 });
  }

  /** The day is full by now, or the gift sold out: the page shows what is left. */
  private refuse(reason: string, gift: ProductDetails): void {
    alertLater(reason || 'Product not added to cart. Please change your delivery date or time.');
    store.dispatch(PdpAction.isProductStockAvailable(gift));
    store.dispatch(PdpAction.loadOffer());
  }

  private makeForm(pdp: PdpState, gift: ProductDetails, main: ProductDetails): RequestParams {
    const { param, messagecardDetails } = this.page.state.getState();
    return getAddToCart({
      productId: main.productId,
      variantProductId: gift.productId ?? '',
      price: pdp.productPrice?.price,
      countryGeoId: gift.countryGeoId,
      ...destination(pdp),
      deliveryDate: pdp.selectedDeliveryDate,
      deliveryDatesList: getMultiOrderDateRange(gift, pdp.selectedDeliveryDate).join(','),
      shippingMethodId: pdp.sShipMethodId,
      timeSlotId: pdp.sTimeSlotId,
      catalogId: main.catalogId,
      shippingCost: pdp.sShipMethodPrice,
      categoryId: param.categoryId,
      personalizedOptions: ownEntries(pdp),
      occasion: occasionOf(param),
      itemMessage: pdp.cakeTextMsg,
      estimatedDate: false,
      messageCard: messagecardDetails,
      isMultiOrderProduct: gift.isMultiOrderProduct,
      dynamicStartTime: pdp.dynamicStartTime,
      dynamicEndTime: pdp.dynamicEndTime,
      isDynamic: isDynamic(pdp),
    });
  }

  /** Leads on to the things that go with the gift, and from there to the cart or to the checkout. */
  private openAddOns(press: Press, pdp: PdpState, orderItemSeqId: string): void {
    const { productDetails: gift = {}, productDetailsMain: main = {} } = pdp;
    const { categoryId, pos } = this.page.state.getState().routeParam;
    this.page.navigation.push('AddOnsScreen', {
      productType: gift.primaryProductCategoryId ?? '',
      shippingMethod: pdp.sShipMethodId,
      selectedDate: pdp.selectedDeliveryDate,
      productName: gift.productName ?? '',
      pinCode: pdp.pinCode,
      productId: gift.productId ?? '',
      timeSlotId: pdp.sTimeSlotId,
      catalogId: main.catalogId ?? '',
      isBuyNow: press === BUYNOW ? 'Y' : 'N',
      shipping: shippingAmount(pdp.sShipMethodPrice),
      productPrice: pdp.productPrice?.price ?? '',
      sAddons: {},
      isPushDeliveryDate: false,
      deliveryLocation: gift.catalogId === AppConstant.INDIA_CATALOG ? pdp.delivery_location : pdp.pinCode,
      productDetails: gift,
      freqAddons: pdp.freqAddons,
      orderItemSeqId,
      categoryId,
      pos,
      shippingDetails: this.page.reports.deliveryFacts(),
      is_photo_uploaded: pdp.uploadedDetailsSuccessfully,
      photo_count: pdp.uploadImageCount || 0,
    });
  }

  /** What was made for this gift is in the cart with it: the next one starts without. */
  private noteAdded(productId: string): void {
    store.dispatch(PdpAction.resetPersonalizedImageAndText());
    this.page.state.setState({ messagecardDetails: undefined });
    store.dispatch(PdpAction.checkProductAddedToCart());
    store.dispatch(PdpAction.getFrequentlyProducts());
    if (FeatureControl.plpAddToCartEnable) {
      const { addedProductIds } = store.getState().cartCount;
      store.dispatch(CartCountAction.fetchCartProductIds([...addedProductIds, { productId, isFrom: PDP }]));
    }
    store.dispatch(CartCountAction.fetchCartCount());
    if (this.page.state.getState().routeParam.isGiftAgain) addGiftAgainProductID(productId);
  }
}
