import { addToCart as cartRecord } from '@/analytics/customerData/productRecords';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import type { ProductEventInput } from '@/analytics/engagement/productEvents';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseAnalyticsTracker, FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { guarded } from '@/analytics/guarded';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { logError } from '@/base/errorLog';
import type { PriceRecord } from '@/base/product';
import type { LooseRecord } from '@/base/records';
import type { WrittenMessageCard } from '@/base/routes/deliveryDetails';
import type { DeliveryFacts } from '@/base/routes/productAndCart';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { Services } from '@/network/services';
import type { RequestParams } from '@/network/urls';
import { facebookEvents } from '@/platform/facebookEvents';
import { system } from '@/platform/system';
import { methodsAbroad } from '@/store/pdp/chooseDayAbroad';
import type { PdpState } from '@/store/pdp/state';
import store from '@/store/store';
import { getPincode } from '@/utils/locations';
import { checkForImageCount } from '@/utils/personalisationChecks';
import { isInternationalProduct } from '@/utils/productKinds';
import { listMethods } from '@/utils/shippingMethods';
import { chosenDelivery, commonData, deliveryKeys, earliestDay, hasEgg, placeKeys } from './pageFacts';
import type { PdpSheets } from './pdpSheets';
import type { PdpPageStore, Press } from './pdpState';
import { showSameDayView } from './sameDay';

const { BUYNOW, CDP_PDP, INR, PDP } = AppConstant;

const page = (): PdpState => store.getState().pdp;

/** Address of the large first picture; nothing without one. */
const largePicture = ({ productDetails, productDetailsMain }: PdpState): string | undefined => {
  const [first] = productDetails?.productContent?.productExtraLargeImages ?? [];
  return first && `${productDetailsMain?.imageDomain ?? ''}${first}`;
};

/** What the page tells of itself, and the facts that all its events share. */
export class PdpReports {
  private hasReportedPage = false;
  private hasReportedStock = false;
  private isDayChanged = false;
  /** The gift is shown in its other form, whose days may still be on their way. */
  private isFormChanged = false;
  private pickedVariant = -1;
  private nextDateDiff?: number;

  constructor(
    private readonly state: PdpPageStore,
    private readonly sheets: PdpSheets,
  ) {}

  /** What every event about the gift tells. */
  commonData = () => commonData(page());

  /** The chosen day, method and slot, and where the gift goes. */
  deliveryFacts = (): DeliveryFacts => ({
    ...chosenDelivery(page()),
    ...deliveryKeys(page(), this.nextDateDiff),
  });

  /** The gift itself with them, as the events about days, slots and texts want it. */
  giftWithDelivery = () => ({ ...page().productDetails, ...this.deliveryFacts() });

  /** How far off the next free day abroad is. */
  noteNextDate = (nextAvailableDateDiff?: number): void => {
    this.nextDateDiff = nextAvailableDateDiff;
  };

  /** The shopper has tapped a day: it is reported once it is in force. */
  dateChanged = (): void => {
    this.isDayChanged = true;
  };

  /** A variant of the first level was tapped: it is reported once it is shown. */
  variantPicked = (position: number): void => {
    this.pickedVariant = position;
  };

  /** Search or cart, in the bar on top. */
  headerClicked = (menu_name: string): void => {
    const { productDetails } = page();
    CleverTapTracker.pdp.headerClicked({
      page_name: productDetails?.urlIdentifier,
      page_type: CDP_PDP,
      menu_name,
      sku_id: productDetails?.skuCode,
    });
  };

  giftOfStripOpened = (
    gift: LooseRecord,
    strip: { widget: string; fromScreen: string; position: number; country: string },
  ): void => {
    const { locationDetails, productDetails } = page();
    CleverTapTracker.pdp.widgetClickedPdp({
      widget_name: strip.widget,
      widget_id: strip.fromScreen,
      page_name: gift.urlIdentifier,
      page_type: CDP_PDP,
      is_carousel: true,
      is_having_product: true,
      is_having_image: false,
      is_having_cta: false,
      product_name: gift.productName,
      pid: gift.productId,
      product_category: gift.primaryCategoryId,
      is_international: gift.primaryCategoryId === AppConstant.INTERNATIONAL,
      product_position: gift.pos,
      product_row: strip.position,
      pincode: locationDetails?.pincode,
      system_pincode: locationDetails?.pincode,
      area: locationDetails?.deliveryLocation,
      city: locationDetails?.cityName,
      country: strip.country,
      sku_id: productDetails?.skuCode,
    });
  };

  /** The page is in front again. */
  cameBack = (): void => {
    const { productDetails, productDetailsMain, locationDetailsList } = page();
    const { param, isInCharge } = this.state.getState();
    if (!isInCharge || !productDetails || !productDetailsMain) return;
    AnalyticsTracker.pdpPage(
      productDetailsMain,
      productDetails,
      { ...param },
      getPincode(locationDetailsList),
    );
  };

  /** The shopper was told that something is missing. */
  validation = (text: string, field: string): void => {
    const { productDetails } = page();
    CleverTapTracker.validations.validationViewed({
      page_name: CDP_PDP,
      page_type: CDP_PDP,
      validation_text: text,
      validation_for: field,
      sku_id: productDetails?.skuCode,
      pid: productDetails?.productId,
      product_name: productDetails?.productName,
      ...placeKeys(page()),
    });
  };

  /** Once for a page, however many of its gifts are out of stock. */
  outOfStock = (): void => {
    // A page beneath draws the gift of the one above it, too.
    if (this.hasReportedStock || !this.state.getState().isInCharge) return;
    this.hasReportedStock = true;
    this.validation(String.OUT_OF_STOCK, String.OUT_OF_STOCK);
  };

  /** For the place gate and the login, which tell it of their taps. */
  adobePdpTacking = (pageName: string, linkName: string): void => {
    const { productDetails } = page();
    AdobeAnalyticsTracker.pdpTracking(pageName, linkName, { productDetails });
  };

  facebookEvent = guarded('facebookEvent', (name: string) => {
    const { productDetails: gift } = page();
    facebookEvents.logEvent(name, {
      'Content Type': gift?.primaryCategoryId,
      ContentId: gift?.productId,
      Description: gift?.productName,
      Currency: INR,
      ValueToSum: gift?.productPrice?.price,
    });
  });

  /** Follows what the shopper sees, while the page is `isInCharge` of the store's gift. Gives back the way to end it. */
  follow = (): (() => void) => {
    let last = page();
    return store.subscribe(() => {
      const now = page();
      const before = last;
      last = now;
      if (!this.state.getState().isInCharge) return;
      if (now !== before) this.tellChange(before, now);
      if (this.isFormChanged && !store.getState().loader.isLoading) this.tellForm(now);
    });
  };

  private tellChange(before: PdpState, now: PdpState): void {
    const { productDetails: gift } = now;
    if (now.shippingDetails !== before.shippingDetails && this.sheets.opened?.name === 'shippingAbroad') {
      const { shippingDetails = [] } = (isInternationalProduct(gift) && methodsAbroad(now)) || {};
      this.tellMethods(
        { ...gift, ...deliveryKeys(now, this.nextDateDiff) },
        shippingDetails.map(({ shippingMethodName = '' }) => shippingMethodName),
      );
    }

    const isOther = gift?.productId !== before.productDetails?.productId;
    const hasDates = !before.shipping_data && now.shipping_data !== undefined;
    if (before.pinCode ? hasDates : isOther) this.tellPage(now);

    const lastKind = before.productDetails?.primaryCategoryId;
    if (!gift) this.isFormChanged = false;
    else if (lastKind && lastKind !== gift.primaryCategoryId) this.isFormChanged = true;

    if (isOther && gift) {
      this.facebookEvent(String.FBEVENT_CONTENNT_VIEW);
      this.tellVariant(now);
    } else if (
      now.selectedDeliveryDate !== before.selectedDeliveryDate &&
      this.isDayChanged &&
      !isInternationalProduct(gift)
    ) {
      this.isDayChanged = false;
      const methods = listMethods(now.currentShippingData);
      // No slot is chosen yet on a new day: the method itself tells what it costs.
      const shippingMethodPrice = methods.find(({ id }) => id === now.sShipMethodId)?.price;
      const facts = { ...this.giftWithDelivery(), shippingMethodPrice };
      CleverTapTracker.pdp.deliveryDateSelected(facts);
      this.tellMethods(
        facts,
        methods.map(({ name }) => name),
      );
    }
  }

  private tellForm(now: PdpState): void {
    this.isFormChanged = false;
    CleverTapTracker.pdp.deliveryTypeSelected({
      ...now,
      shippingDetails: now.currentShippingData,
      is_egg: hasEgg(now),
      earliest_delivery_date: earliestDay(now),
    });
  }

  // The keys are spelt so.
  private tellMethods(facts: ProductEventInput, names: string[]): void {
    CleverTapTracker.pdp.deliveryShippingViewed(facts, {
      avialable_delivery_shipping_methods: names.join(', '),
      avialable_delivery_shipping_count: names.length,
    });
  }

  private tellPage(now: PdpState): void {
    const { productDetails: gift } = now;
    if (this.hasReportedPage || !gift) return;
    this.hasReportedPage = true;
    const { urlIdentifier } = gift;
    CleverTapTracker.common.pageViewed(AppConstant.CLEVERTAP.PDP_Page_Viewed, {
      ...commonData(now),
      currency: INR,
      is_product_available: !now.isNoDateAvailable,
      is_same_sku: Boolean(gift.assocProductDetails),
      is_want_same_day_visible: !now.blockedDates.displayCatalogContent && showSameDayView(now),
      next_available_date_difference: deliveryKeys(now, this.nextDateDiff).next_available_date_difference,
      clean_url: urlIdentifier,
      image_url: largePicture(now),
      platform: system,
      product_url: `https://${Services.getDomain()}/gift/${urlIdentifier ?? ''}`,
    });
  }

  private tellVariant(now: PdpState): void {
    if (this.pickedVariant < 0) return;
    CleverTapTracker.pdp.onVariantSelect({
      ...commonData(now),
      currency: INR,
      variant_position: this.pickedVariant,
      is_product_available: !now.isNoDateAvailable,
      platform: system,
    });
    this.pickedVariant = -1;
  }

  /** What only putting the gift into the cart reports. A failure costs the event these facts, not the shopper the gift. */
  private cartFacts = (card?: WrittenMessageCard) => {
    try {
      const { productDetails, productPrice, uploadImageCount, uploadedDetailsSuccessfully } = page();
      return {
        free_message_card_occasion: card?.occasion,
        free_message_card_template: card?.occasion,
        free_message_card_text: card?.cardMsg,
        free_message_card_hide_sender_name: card?.dontShowSName,
        free_message_card_to: card?.recipientname_card,
        free_message_card_from: card?.sendername_card,
        currency: productPrice?.currencyUsed,
        image_url: largePicture(page()),
        ...(checkForImageCount(productDetails?.personalizedInfo?.personalizedOptions) && {
          photo_count: uploadImageCount || undefined,
          is_photo_uploaded: uploadedDetailsSuccessfully,
        }),
      };
    } catch (error) {
      logError('extraDataCtPdp', error);
      return {};
    }
  };

  /** An order that lacks nothing. A gift that arrives as a file is told of here, unless its own page has done so. */
  orderAsked = (press: Press): void => {
    const { callCDP, messagecardDetails } = this.state.getState();
    const facts = { ...this.giftWithDelivery(), ...this.cartFacts(messagecardDetails) };
    CleverTapTracker.pdp[press === BUYNOW ? 'buyNowClicked' : 'addToCart'](facts);

    const { productDetails: gift, productDetailsMain: main } = page();
    const fieldCount = gift?.personalizedInfo?.personalizedOptions?.length ?? 0;
    const isDigital = !gift?.shippingDisplayOptions?.showPincodeOrCity && gift?.skuCode?.includes('_DG');
    if (!callCDP || !isDigital || fieldCount < 1 || fieldCount > 2) return;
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
  };

  /** The gift is on its way into the cart. */
  orderSent = (press: Press, form: RequestParams, pdp: PdpState): void => {
    const { productDetails: gift = {}, productDetailsMain: main = {} } = pdp;
    const { param, routeParam } = this.state.getState();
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
  };
}
