import { addToCart as cartRecord } from '@/analytics/customerData/productRecords';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseAnalyticsTracker, FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { logError } from '@/base/errorLog';
import type { PriceRecord, ProductDetails } from '@/base/product';
import { asRecord, asText } from '@/base/records';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { shippingAmount } from '@/base/shipping';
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
import { isInCart } from '@/store/pdp/cartCheck';
import { PdpAction } from '@/store/pdp/pdpAction';
import type { PdpState } from '@/store/pdp/state';
import store from '@/store/store';
import { getMultiOrderDateRange } from '@/utils/deliveryDays';
import { isInternationalProduct } from '@/utils/productKinds';
import { listMethods } from '@/utils/shippingMethods';
import { addGiftAgainProductID } from '@/utils/storedProducts';
import { refreshOffer } from '../daysAndSlots/refreshOffer';
import type { BlockName } from './blocks';
import { findMissing, type Missing, ownEntries } from './missing';
import { occasionOf } from './pageFacts';
import type { PdpPage } from './pdpPage';
import { isUploading } from './personal/uploading';
import type { GiftPlace } from './place';

const { ADDTOCART, BUYNOW, DIGITAL_GOOD, PDP, CDP_PDP } = AppConstant;

export type Press = typeof ADDTOCART | typeof BUYNOW;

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
    return { pinCode, deliveryLocation: locationDetails?.deliveryLocation };
  const { geoId, displayText } = gift.shippingDisplayOptions?.defaultGeoDetails ?? {};
  return { pinCode: geoId, deliveryLocation: displayText };
};

/** The system's dialog does not open while the loader is still closing. */
const alertLater = (text: string) => setTimeout(() => showAlert(text), REST);

/** An unknown number is neither more nor less than another. */
const countCart = (): number => store.getState().cartCount.count ?? Number.NaN;

/** A gift on its way into the cart, and what was there before it. */
interface Sending {
  form: RequestParams;
  gift: Parameters<typeof isInCart>[0];
  wasThere: boolean;
  count: number;
}

/**
 * After a reply that was lost on the way, only the cart knows whether the gift is in it; nothing when it does not answer
 * either. One more of those that were there before shows in the number of pieces alone.
 */
const hasArrived = async ({ gift, wasThere, count }: Sending): Promise<boolean | undefined> => {
  const [isThere] = await Promise.all([isInCart(gift), store.dispatch(CartCountAction.fetchCartCount())]);
  if (!isThere || !wasThere) return isThere;
  // Nobody will ever know: the shopper sees the cart, and decides.
  if (Number.isNaN(count)) return false;
  const now = countCart();
  return Number.isNaN(now) ? undefined : now > count;
};

/** Puts the gift into the cart as it stands on the page. */
export class Ordering {
  private isResting = false;
  private isSending = false;
  /** The last try, as long as nobody can say what has become of it. */
  private unanswered?: Sending;

  constructor(
    private readonly page: PdpPage,
    private readonly place: GiftPlace,
  ) {}

  /** Leads to the next thing that an order needs. */
  goOn = (missing: Missing): void => {
    if (missing === 'place') this.place.onClickGate();
    else if (missing === 'offer') this.ask(missing);
    else this.page.blocks.show(blockOf[missing]);
  };

  addToCart = async (press: Press): Promise<void> => {
    const { reports, state } = this.page;
    reports.facebookEvent(String.FBEVENT_ADD_TO_CART);
    // What is on its way may change what would be ordered.
    const isUnsettled = store.getState().loader.isLoading || this.isSending;
    if (this.isResting || isUnsettled) return;
    this.isResting = true;
    setTimeout(() => {
      this.isResting = false;
    }, REST);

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
    const facts = {
      ...reports.giftWithDelivery(),
      ...reports.cartFacts(state.getState().messagecardDetails),
    };
    CleverTapTracker.pdp[press === BUYNOW ? 'buyNowClicked' : 'addToCart'](facts);
    this.reportDigital(press);
    // The answer may take longer than the rest between two taps.
    this.isSending = true;
    try {
      if (await isConnected()) await this.send(press, pdp);
      else showAlert(String.no_internet);
    } catch (error) {
      logError('addToCart', error);
      alertLater(String.some_thing_went_wrong);
    } finally {
      this.isSending = false;
      state.setState({ isOrdering: false });
    }
  };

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
    const { state } = this.page;
    state.setState({ isOrdering: true });
    const form = this.makeForm(pdp, gift, main);
    const putting = this.putIntoCart(form, pdp.isProductAddedToCart);
    this.reportSending(press, form, pdp);

    const { isAdded, reply } = await putting;
    state.setState({ isOrdering: false });
    if (isAdded === 'as before') {
      alertLater('This gift is in your cart already, as you had chosen it before. Please look at it there.');
      store.dispatch(PdpAction.checkProductAddedToCart());
      return;
    }
    if (isAdded === undefined) {
      alertLater(AppConstant.TryAfterSomeTime);
      return;
    }
    if (!isAdded) {
      alertLater('Product not added to cart. Please change your delivery date or time.');
      store.dispatch(refreshOffer());
      return;
    }
    if (reply.addonStatus === 'error') alertLater('Sorry Addons not added to cart.');
    this.openAddOns(press, pdp, asText(asRecord(reply.data).orderItemSeqId));
    this.page.say('sucessToast', 'This Gift has been added to cart');
    this.noteAdded(main.productId ?? '');
  }

  /** A second try first asks what has become of the first one: two of them would be two gifts. */
  private async putIntoCart(
    form: RequestParams,
    wasThere: boolean,
  ): Promise<{ isAdded?: boolean | 'as before'; reply: ServerResponse }> {
    const gift = {
      baseProductId: form.product_id,
      productId: form.add_product_id,
      pincode: form.pinCode,
      deliveryDate: form.itemDesiredDeliveryDate,
    };
    const last = this.unanswered;
    if (last) {
      const hasFirst = await hasArrived(last);
      if (hasFirst === undefined) return { reply: {} };
      this.unanswered = undefined;
      const isSame = JSON.stringify(last.form) === JSON.stringify(form);
      if (hasFirst) return { isAdded: isSame || 'as before', reply: {} };
    }
    const sending = { form, gift, wasThere, count: countCart() };
    const reply = await addToCart(form);
    if (reply.status) return { isAdded: isSuccess(reply) && asRecord(reply.data).itemIndex === 0, reply };
    const isAdded = await hasArrived(sending);
    this.unanswered = isAdded === undefined ? sending : undefined;
    return { isAdded, reply };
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
      contactMechId: pdp.selectedContactMechId,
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

  private reportSending(press: Press, form: RequestParams, pdp: PdpState): void {
    const { productDetails: gift = {}, productDetailsMain: main = {} } = pdp;
    const { param, routeParam } = this.page.state.getState();
    const [picture = ''] = gift.productContent?.productImages ?? [];
    AnalyticsTracker.addToCart(
      gift.productId ?? '',
      gift.productName,
      param.categoryId,
      `${main.imageDomain ?? ''}${picture}`,
      gift.productPrice?.price,
      1,
    );
    const delivery = {
      selectedDeliveryDate: pdp.selectedDeliveryDate,
      pincode: pdp.pinCode,
      timeSlotId: pdp.sTimeSlotId,
      shippingMethodId: pdp.sShipMethodId,
      deliveryLocation: gift.catalogId === AppConstant.INDIA_CATALOG ? pdp.delivery_location : pdp.pinCode,
      categoryId: routeParam.categoryId,
      pos: routeParam.pos,
    };
    if (press === BUYNOW) AdobeAnalyticsTracker.productBuyNow(gift, 'pdp:buynow', delivery);
    else {
      FirebaseAnalyticsTracker.updateAddToCartEvent(FirebaseConstant.ADD_TO_CART, gift);
      AdobeAnalyticsTracker.productAddToCart(gift, 'pdp:addtocart', delivery);
    }
    const kind = press === BUYNOW ? 'buynow' : 'addtocart';
    CDPAnalyticsTracker.cdp_addProduct(param.fromScreen, PDP, cartRecord(form, pdp), kind, CDP_PDP);
  }

  /** A gift that arrives as a file, unless its own page has reported it. */
  private reportDigital(press: Press): void {
    const { productDetails: gift, productDetailsMain: main } = store.getState().pdp;
    const fieldCount = gift?.personalizedInfo?.personalizedOptions?.length ?? 0;
    const isDigital = !gift?.shippingDisplayOptions?.showPincodeOrCity && gift?.skuCode?.includes('_DG');
    if (!this.page.state.getState().callCDP || !isDigital || fieldCount < 1 || fieldCount > 2) return;
    const { personalizedImgs, noOfImgs, personalizedText } = gift?.personalizedDetails ?? {};
    const { price = '0' }: PriceRecord = gift?.productPrice ?? {};
    CDPAnalyticsTracker.cdp_digital_product(
      personalizedImgs,
      noOfImgs,
      personalizedText,
      '',
      '',
      main?.productId,
      price,
      AppConstant.currency,
      '~~',
      PDP,
      PDP,
      press === BUYNOW ? 'buyNow' : 'addToCart',
    );
  }
}
