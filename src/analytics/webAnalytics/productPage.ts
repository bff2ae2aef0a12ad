/*
 * Reports what happens on the product page, from the view and the delivery choice to putting the
 * gift and its add-ons into the cart. Views of the product go through productDetails, cart actions
 * through baseAddToCard, and the string builders of productPageStrings supply the products. Facts
 * that belong to the visit, such as the pincode or the place in a list, are first laid over a copy
 * of the product with placed. pdpBaseTracking stands apart: it calls trackState itself with its
 * own set of keys.
 */
import type { ProductDetails } from '@/base/product';
import { asRecords, asText, type LooseRecord } from '@/base/records';
import { device } from '@/platform/device';
import { system } from '@/platform/system';
import { guarded } from '../guarded';
import type { Known } from '../known';
import { type AdobeContextData, trackState } from './bridge';
import { DaPageProductString } from './cartStrings';
import {
  type AdobeDeliveryInfo,
  getFBTPDPProductString,
  getPDPImageString,
  getPDPProductString,
  getSpecificPDPProductString,
  type ProductPageRecord,
} from './productPageStrings';
import {
  baseAction,
  baseAddToCard,
  basePageNameAction,
  baseTagging,
  getAdobeTrackOSType,
  getInLowerCase,
  withShopper,
} from './tagging';

/**
 * May be undefined, so fields are read with optional chaining; the string builders give an empty
 * string for a missing product, and the report still goes out.
 */
type Product = ProductDetails | undefined;

/** The product as the product strings want it: with what is known of its place among its own fields. */
const placed = (product: Product, place: LooseRecord): Product => product && { ...product, ...place };

/**
 * Out of stock is reported here only when stockAvailable is exactly false. The products string is
 * stricter: with the field undefined there is no app.productoos, yet eVar117 is Y. The products
 * key comes last, so data cannot replace it.
 */
export const productDetails = guarded(
  'productDetails',
  (pageName: string, data: AdobeContextData, product: Product, kind?: 'deliverydate') =>
    baseTagging(
      pageName,
      {
        ...data,
        'app.producttemplate': getInLowerCase(product?.primaryCategoryId),
        'app.productcatalog': getInLowerCase(product?.catalogId),
        ...(product?.stockAvailable === false ? { 'app.productoos': '1' } : {}),
        '&&products': getSpecificPDPProductString(product, kind),
      },
      'pdp',
      'product',
    ),
);

/** The parameters that the page was opened with know the list and the place of the product in it. */
export const productView = guarded(
  'productView',
  (pageName: string, product: Product, position: number, params?: LooseRecord) =>
    productDetails(
      pageName,
      {
        'app.productposition': position,
        'app.categorytype': getInLowerCase(product?.primaryCategoryId),
        'app.event.prodview': '1',
      },
      placed(product, { ...params, ...(product?.pincode ? {} : { pincode: params?.pinCode }) }),
    ),
);

/** The days on which the product can be delivered are shown; method and slot are told for gifts abroad only. */
export const productDeliveryDate = guarded(
  'productDeliveryDate',
  (pageName: string, product: Product, pincode: Known, dayCount: Known, method?: string, slot?: string) =>
    productDetails(
      pageName,
      {
        'app.delpincode': getInLowerCase(pincode),
        ...(method ? { 'app.delshipmethod': getInLowerCase(method) } : {}),
        ...(slot ? { 'app.deltimeslot': getInLowerCase(slot) } : {}),
        'app.noofdd': getInLowerCase(dayCount),
        'app.event.deliverydate': '1',
      },
      placed(product, { pincode }),
      'deliverydate',
    ),
);

/**
 * The pincode that was tried replaces the product's own in a copy, leaving the caller's product as
 * it was. The kind keeps eVar22 and eVar40 at their general values instead of the place in a list.
 */
export const pincodeNotServiceable = guarded(
  'pincodeNotServiceable',
  (linkPageName: string, product: Product, pincode: Known) =>
    baseAction('select delivery location', {
      'app.linkpagename': linkPageName,
      'app.delpincode': getInLowerCase(pincode),
      'app.event.pincodens': '1',
      '&&products': getSpecificPDPProductString(placed(product, { pincode }), 'pincodenotservicable'),
    }),
);

/** Of the many taps that are told here, only those of shoppers who do not know the pincode are reported. */
export const pdpTracking = guarded(
  'pdpTracking',
  (linkPageName: string, linkName: string, page: ProductPageRecord | undefined) => {
    // Both tests are case-sensitive, and buynow takes precedence: "dont know pincode" is reported,
    // "buynow dont know" and "share" are not.
    if (linkName.includes('buynow') || !linkName.includes('dont')) return;
    // The pincode is the fixed text na, since the shopper has none to give. A missing page leaves
    // the products string empty.
    const data = {
      'app.linkname': getInLowerCase(linkName),
      'app.linkpagename': getInLowerCase(linkPageName),
      'app.delpincode': 'na',
      '&&products': getSpecificPDPProductString(page?.productDetails),
      'app.event.dontknowpincode': '1',
    };
    // The action is named after the page; the name of the tapped link travels only in the data.
    baseAction(linkPageName, data, true);
  },
);

/**
 * The link name is fixed. The prefix for the system goes into app.linkpagename but not into the
 * name of the action.
 */
export const productImage = guarded('productImage', (_pageName: string, product: Product) => {
  const linkName = 'pdp:product image';
  baseAction(linkName, {
    'app.event.productimage': '1',
    'app.linkpagename': `${getAdobeTrackOSType()}${linkName}`,
    '&&products': getPDPImageString(product),
  });
});

/** A section of the description was opened. */
export const productInfo = guarded('productInfo', (section: string, sectionWord: string, product: Product) =>
  basePageNameAction(getInLowerCase(`pdp:${sectionWord}`), {
    'app.productinfo': getInLowerCase(section),
    'app.event.productinfo': '1',
    '&&products': getPDPProductString(product),
  }),
);

// Into the cart

export const productBuyNow = guarded(
  'productBuyNow',
  (product: Product, linkName: string, delivery?: AdobeDeliveryInfo) =>
    baseAddToCard(
      { 'app.event.buynow': '1', 'app.productsku': asText(product?.skuCode) },
      getPDPProductString(product, 'buynow', delivery),
      linkName,
    ),
);

/**
 * Differs from productBuyNow in the event; the kinds buynow and addtocart lead to the same string.
 * Without delivery that string is empty, but baseAddToCard is still called.
 */
export const productAddToCart = guarded(
  'productAddToCart',
  (product: Product, linkName: string, delivery?: AdobeDeliveryInfo) =>
    baseAddToCard(
      { 'app.event.addcart': '1', 'app.productsku': asText(product?.skuCode) },
      getPDPProductString(product, 'addtocart', delivery),
      linkName,
    ),
);

/** With add-ons that are often bought together with the product. */
export const productFbtAddToCart = guarded(
  'productFbtAddToCart',
  (product: Product, addOns: unknown, linkName: string, delivery?: AdobeDeliveryInfo) =>
    baseAddToCard(
      { 'app.event.addcart': '1', 'app.event.fbtproduct': '1' },
      getFBTPDPProductString(product, addOns, delivery),
      linkName,
    ),
);

/**
 * The kind buynow is passed for its full set of variables with eVar52=N; the event says that
 * add-ons were shown. The template is read from primaryProductCategoryId, whereas productDetails
 * reads primaryCategoryId.
 */
export const productAddOnView = guarded(
  'productAddOnView',
  (pageName: string, product: Product, delivery?: AdobeDeliveryInfo) =>
    baseTagging(
      pageName,
      {
        '&&products': getPDPProductString(product, 'buynow', delivery),
        'app.producttemplate': getInLowerCase(product?.primaryProductCategoryId),
        'app.event.addonshown': '1',
      },
      'addons',
      'product',
    ),
);

/**
 * addOnId is reported as app.addonid; in the gift's entry it merely turns eVar52 to Y.
 */
export const productAddOnSelected = guarded(
  'productAddOnSelected',
  (product: Product, addOnId: string, linkName: string, delivery?: AdobeDeliveryInfo, addOns?: unknown) => {
    // The gift comes first, then the add-ons. Each add-on is copied with addon set to Y, because
    // DaPageProductString chooses the form of a line by that flag and leaves out a line where it
    // is undefined.
    const products = [
      getPDPProductString(product, 'addonselected', delivery, addOnId),
      DaPageProductString(asRecords(addOns).map((addOn) => ({ ...addOn, addon: 'Y' }))),
    ];
    // Dropping empty strings before the join avoids a stray comma when there are no add-ons or the
    // gift's string failed.
    baseAddToCard(
      { 'app.addonid': getInLowerCase(addOnId), 'app.event.addonselect': '1' },
      products.filter(Boolean).join(','),
      linkName,
    );
  },
);

/** A view of the product page under keys of its own, some of them oddly spelled. */
export const pdpBaseTracking = guarded(
  'pdpBaseTracking',
  (pageName: string, data: AdobeContextData, linkName: string, page: ProductPageRecord) => {
    // One name serves as the tracked state, the page name and the link page name. The state keeps
    // it as built, while the two keys get it through getInLowerCase.
    const name = `${getAdobeTrackOSType()}${pageName}`;
    // The empty object lets the reads below give undefined instead of throwing when the page has
    // no product yet.
    const product = page.productDetails ?? {};
    // Collected in one record so that getInLowerCase is applied to all of them in one place. Some
    // values go out twice under different keys, such as the catalog id, and city carries the
    // pincode.
    const inLowerCase = Object.entries({
      catalogId: product.catalogId,
      categoryType: product.primaryCategoryId,
      city: page.pincode,
      occasion: page.occasion,
      productType: product.productTypeId,
      heirarchy: product.productName,
      'app.pageName': name,
      'app.deviceId': device.model,
      'app.linkName': linkName,
      'app.linkPageName': name,
      productCatalog: product.catalogId,
      productTemplate: product.primaryCategoryId,
    }).map(([key, value]) => [key, getInLowerCase(value)]);
    // Later keys win: the lower-cased values over data, the fixed ones over both. Identity is not
    // spread as elsewhere but copied key by key, since two of the three names differ here, with an
    // empty text for what is absent. Unknown stock counts as out of stock.
    return withShopper(({ loginFlag, identity }) =>
      trackState(name, {
        ...data,
        ...Object.fromEntries(inLowerCase),
        loginStatus: getInLowerCase(loginFlag),
        'app.customerid': identity['app.custid'] ?? '',
        'app.custemail': identity['app.custemail'] ?? '',
        'app.custmob': identity['app.custmob'] ?? '',
        'app.brand': 'vlr ind',
        'app.channel': 'pdp',
        'app.pageCategory': 'product',
        'app.linkType': 'clicked',
        'app.device': system,
        productOOS: product.stockAvailable ? 'n' : 'y',
        productPosition: page.productPosition ?? '',
        '&&products': getSpecificPDPProductString(page.productDetails),
      }),
    );
  },
);
