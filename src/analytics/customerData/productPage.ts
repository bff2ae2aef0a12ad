/*
 * Tells the customer-data platform what happens around a single gift: viewing it, touching its
 * photos, checking delivery, buying it and choosing add-ons. Each function shapes its arguments
 * into a place and a details object and ends in one call of report. Where one function serves two
 * actions, a word from the caller decides the event type or the clicked text.
 */
import type { LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import { AppConstant } from '@/config/constants';
import { guarded } from '../guarded';
import type { Known } from '../known';
import { OTHER } from './envelope';
import { CDP_EVENTS } from './eventTypes';
import type { ProductView } from './productRecords';
import { report } from './sending';

const { PDP, CDP_PDP } = AppConstant;

/** Words that callers write in any case. */
const isWord = (value: Known, word: string): boolean => `${value}`.toLowerCase() === word;

/**
 * Takes the record that setProductDetailPDP builds; its next is the page being opened and so
 * becomes to. The widget that led here is read from runValues at the time of the call.
 */
export const cdp_productGet = guarded(
  'cdp_productGet',
  ({ from, next, productId, price, currency, freeflow }: ProductView, pageName: Known = '') =>
    report(
      CDP_EVENTS.PRODUCTDETAIL,
      { from, to: next, clicked: runValues.widgetClicked, pageName },
      { productDetail: { Id: productId, price, currency, freeflow } },
    ),
);

/** A gift that is delivered as a file; its photos and texts are told with it. */
export const cdp_digital_product = guarded(
  'cdp_digital_product',
  (
    images: unknown,
    noi: Known,
    msg: unknown,
    model: Known,
    type: Known,
    productId: Known,
    price: Known,
    currency: Known,
    freeflow: Known,
    from: Known,
    to: Known,
    clicked: Known,
    pageName: Known = CDP_PDP,
  ) =>
    report(
      CDP_EVENTS.PRODUCTDETAIL,
      { from, to, clicked, pageName },
      {
        productDetail: { Id: productId, price, currency, freeflow },
        digital: { images, noi, msg, model, type },
      },
    ),
);

/**
 * Only 'addtocart', in any case, counts as putting into the cart: 'AddToCart' gives ADDCARTBUY.
 * Any other kind, even a missing one, is told as BUYNOW.
 */
export const cdp_addProduct = guarded(
  'cdp_addProduct',
  (from: Known, to: Known, productDetail: LooseRecord | undefined, kind: Known, pageName: Known) =>
    report(
      isWord(kind, 'addtocart') ? CDP_EVENTS.ADDCARTBUY : CDP_EVENTS.BUYNOW,
      { from, to, pageName },
      { productDetail },
    ),
);

/**
 * Any action but 'click' counts as a slide. The case is ignored for that choice only: 'Click'
 * gives IMAGECLICK, yet clicked is still sent as 'Click'.
 */
export const cdp_imageTouch = guarded(
  'cdp_imageTouch',
  (imageUrl: Known, index: Known, action: Known, pageName: Known) =>
    report(
      isWord(action, 'click') ? CDP_EVENTS.IMAGECLICK : CDP_EVENTS.IMAGESLIDE,
      { from: PDP, to: 'images', clicked: action, pageName },
      { imageDetail: { imageUrl, index } },
    ),
);

export const cdp_description = guarded(
  'cdp_description',
  (from: Known, to: Known, description: Known, pageName: Known) =>
    report(CDP_EVENTS.DESCRIREAD, { from, to, pageName }, { description }),
);

export const cdp_getLocation = guarded(
  'cdp_getLocation',
  (from: Known, to: Known, pin: Known, avail: Known, pid: Known, pageName: Known) =>
    report(CDP_EVENTS.LOCATION, { from, to, pageName }, { location: { pin, avail, pid } }),
);

/**
 * The target is always the gift's own page. An omitted pageName falls back to OTHER, while a null
 * is passed on.
 */
export const cdp_delivery = guarded(
  'cdp_delivery',
  (
    from: Known,
    date: Known,
    days: Known,
    shiptype: Known,
    shippri: Known,
    time: Known,
    pageName: Known = OTHER,
  ) =>
    report(
      CDP_EVENTS.DELIVERYDATE,
      { from, to: PDP, pageName },
      { delDate: { date, days, shiptype, shippri, time } },
    ),
);

/** Add-ons were offered with a gift. */
export const cdp_addonload = guarded(
  'cdp_addonload',
  (from: Known, to: Known, isBuyNow: Known, productFor: Known, product: unknown) => {
    // Only a capital 'Y' means buying now; 'y', true or nothing at all give 'Add to cart'. The
    // text is used both as the click and as the origin of the add-ons.
    const clicked = isBuyNow === 'Y' ? 'Buy now' : 'Add to cart';
    return report(
      CDP_EVENTS.ADDON,
      { from, to, clicked, pageName: OTHER },
      { addOn: { from: clicked, productFor, product } },
    );
  },
);

/**
 * The page is from in the place, whereas from in the details repeats what was clicked.
 */
export const cdp_addon = guarded(
  'cdp_addon',
  (from: Known, to: Known, clicked: Known, proforid: Known, addOnadd: unknown) =>
    report(
      CDP_EVENTS.ADDONADD,
      { from, to, clicked, pageName: OTHER },
      { from: clicked, proforid, addOnadd },
    ),
);
