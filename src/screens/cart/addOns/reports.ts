/*
 * Translates what happens in the add-ons step into calls on several analytics trackers, each with
 * its own field names and argument order. The gift is fixed when the object is made, the store's
 * product details are read at the moment of a report, and the add-ons are handed in by the caller.
 * Two reports fetch the cart first and so go out later than they are called; the model does not
 * wait for them.
 */
import { getAddonSelectedProducts } from '@/analytics/customerData/addOnRecords';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseAnalyticsTracker, FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import type { AddOn } from '@/base/product';
import { asRecord } from '@/base/records';
import type { AddOnsScreenParams } from '@/base/routes/productAndCart';
import { AppConstant } from '@/config/constants';
import { fetchCartItems } from '@/network/operations/cart';
import store from '@/store/store';
import { checkForImageCount } from '@/utils/personalisationChecks';
import { chosenOf, countOf } from './chosen';

/**
 * Goes before the gift's name when the page is viewed and before the last chosen add-on's name on
 * continuing.
 */
const PAGE = 'addons:india:';

/** What the trackers hear of the add-ons step. */
export class AddOnReports {
  constructor(private readonly gift: AddOnsScreenParams) {}

  /**
   * The gift's shipping details are spread last, so they win over fields of the same name in the
   * stored product.
   */
  private get giftWithDelivery() {
    return { ...store.getState().pdp.productDetails, ...this.gift.shippingDetails };
  }

  /**
   * Spread into positional arguments by the reports, so the order, count before upload flag, must
   * stay.
   */
  private get photos(): [count: number | undefined, isUploaded: boolean | undefined] {
    return [this.gift.photo_count, this.gift.is_photo_uploaded];
  }

  private get delivery() {
    const { selectedDate, pinCode, timeSlotId, shippingMethod, deliveryLocation, categoryId, pos } =
      this.gift;
    return {
      selectedDeliveryDate: selectedDate,
      pincode: pinCode,
      timeSlotId,
      shippingMethodId: shippingMethod,
      deliveryLocation,
      categoryId,
      pos,
    };
  }

  /** The product with the category and catalogue that it was added from. */
  private get product() {
    const { productDetails, productType, catalogId } = this.gift;
    return { ...productDetails, primaryProductCategoryId: productType, prodCatalogId: catalogId };
  }

  pageViewed = async (): Promise<void> => {
    // The reply is not read here, but the report waits for it and is not sent if the fetch
    // rejects.
    await fetchCartItems();
    AdobeAnalyticsTracker.productAddOnView(PAGE + this.gift.productName, this.product, this.delivery);
  };

  offerViewed = (): void => CleverTapTracker.pdp.addonView(this.giftWithDelivery, ...this.photosIfAny());
  nothingOffered = (): void =>
    CleverTapTracker.pdp.addoonPopUpNotView(this.giftWithDelivery, ...this.photosIfAny());

  /** A gift that takes no photos has none to count. */
  private photosIfAny() {
    // Two empty strings take the place of the pair, so the arguments keep their number and
    // position.
    const { personalizedInfo } = this.gift.productDetails;
    return checkForImageCount(personalizedInfo?.personalizedOptions) ? this.photos : ['', ''];
  }

  /**
   * The quantity is a fixed 1, which matches the model: its add sets the quantity to 1 right after
   * this report.
   */
  added = ({ productName, priceDetails }: AddOn, category: string): void =>
    CleverTapTracker.pdp.addonAdded(
      this.giftWithDelivery,
      1,
      productName,
      priceDetails?.price,
      category,
      ...this.photos,
    );

  quantityChanged = (addOn: AddOn): void =>
    FirebaseAnalyticsTracker.updateAddonSelectedEvent(FirebaseConstant.Event_AddOns_Selected, { ...addOn });

  /**
   * Takes the whole list, not just the choice, and runs even when nothing was chosen; the guards
   * below then leave only the last report, with false and 0.
   */
  continued = (addOns: AddOn[], addonCategoryId: string): void => {
    const chosen = chosenOf(addOns);
    for (const { productId = '', productName, path, priceDetails, quantity } of chosen)
      AnalyticsTracker.addToCart(
        productId,
        productName,
        addonCategoryId || 'NA',
        path ?? '',
        priceDetails?.price,
        quantity,
      );
    if (chosen.some(({ isFBT }) => isFBT))
      AdobeAnalyticsTracker.productFbtAddToCart(
        this.gift.productDetails,
        addOns.filter(({ isFBT }) => isFBT),
        'pdp:fbt:addtocart',
      );
    // Two of A and one of B become 'A_2:B_1', and the page name ends with B's name as the last one
    // chosen. The length check ensures that there is a last one.
    if (chosen.length)
      AdobeAnalyticsTracker.productAddOnSelected(
        this.product,
        chosen.map(({ productId, quantity }) => `${productId}_${quantity}`).join(':'),
        PAGE + chosen.at(-1)?.productName,
        this.delivery,
        chosen,
      );
    CleverTapTracker.pdp.addonConitnueClicked(
      this.giftWithDelivery,
      ...this.photos,
      chosen.length > 0,
      countOf(chosen),
    );
  };

  /**
   * The report needs the cart's items, while the login page opens without waiting for them.
   */
  loginAsked = async (): Promise<void> => {
    const { data } = await fetchCartItems();
    AdobeAnalyticsTracker.pdpAddonLoginPopUp('checkout:login', asRecord(data).items);
  };

  /**
   * Needs the list as it was on the page, so the caller has to read it before it resets the slice,
   * as onBack does.
   */
  closed = (addOns: AddOn[]): void => {
    const { PDP, AddonScreen, ADDON } = AppConstant;
    const chosen = getAddonSelectedProducts(addOns);
    CDPAnalyticsTracker.cdp_addon(PDP, AddonScreen, ADDON, this.gift.productId, chosen);
    CleverTapTracker.pdp.addonClosed(this.giftWithDelivery, ...this.photos);
  };
}
