/*
 * Answers the cart operations: a handler reads the text fields of a form, builds a new cart with
 * the helpers of `../cart`, and stores it in `visitor.cart` or returns a failure before storing
 * anything. Lines are found in three ways: by sequence id in `changeLine`, by running number in
 * `lineAt` and `setQuantity`, and by product in `addAddonToCart`. Amounts and expiry are computed
 * from the request, so they must be asked for after the new cart is stored. `cartScreen` and
 * `deliveryPage` also store a cart, though they seem only to show one.
 */
import { canReceive, withKnownReceivers } from '../addresses';
import {
  addAddons,
  addLine,
  type Buyer,
  book,
  bookEarliest,
  expiryOf,
  makeAddon,
  makeLine,
  mayTakeBag,
  numbered,
  replaceLine,
  withOpenSlots,
  without,
  withQuantity,
} from '../cart';
import { findGift } from '../catalogue';
import { priceOn } from '../delivery';
import { type ClassicOperation, type ClassicOperations, failure, type ShopRequest } from '../operation';
import type { AddonLine, CartLine } from '../orderTypes';
import { amountsRecord, cartAmounts, cartView, deliveryItems, expiryRecord } from './cartRecords';
import { couponOperations } from './coupons';

export const NO_LINE = failure(404, 'This gift is not in your cart any more.');
const NO_QUANTITY = failure(400, 'You can order 1 to 9 pieces.');
const NO_SLOT = failure(400, 'This delivery slot is no longer available. Please choose another one.');
const NO_GIFT = failure(404, 'This gift is no longer available.');
export const LOGIN_FIRST = failure(401, 'Please log in to go on with your order.');

/**
 * Call it once the new cart is stored; earlier, it would give the amounts of the old one.
 */
const changed = (request: ShopRequest) => ({ cartAmountDetails: amountsRecord(cartAmounts(request)) });
const expiryFor = ({ visitor, clock }: ShopRequest) => expiryRecord(expiryOf(visitor.cart, clock));

const cartScreen: ClassicOperation = (request) => {
  const { visitor, clock, origin } = request;
  visitor.cart = withOpenSlots(visitor.cart, clock);
  return { data: cartView(visitor.cart, cartAmounts(request), origin) };
};

/**
 * Also reached from `deleteCartItem`, which does not ask for a login, so it has to work without a
 * person and then passes an empty list of addresses. The cart is stored first because the amounts,
 * the expiry and the bag flag below are read from it.
 */
const deliveryPage: ClassicOperation = (request) => {
  const { visitor, clock, origin } = request;
  visitor.cart = withKnownReceivers(withOpenSlots(visitor.cart, clock), visitor.person?.addresses ?? []);
  return {
    data: deliveryItems(visitor.cart, origin, visitor.person),
    ...changed(request),
    cartExpiryDetails: expiryFor(request),
    defaultCarryBagFlag: 'N',
    carryBagEligibleFlag: mayTakeBag(visitor.cart),
  };
};

/** "ID_3" as id and quantity. Ids may hold "_" themselves. */
const readQuantity = (text = ''): { id: string; quantity: number } => {
  // The last "_" is the border: "A_1_3" gives the id "A_1" and the quantity 3.
  const end = text.lastIndexOf('_');
  return { id: text.slice(0, end), quantity: Number(text.slice(end + 1)) };
};

/** The add-ons of a form; `isWhole` is false when one of them had to be left out. */
const readAddons = (request: ShopRequest): { list: AddonLine[]; isWhole: boolean } => {
  // An add-on that `makeAddon` does not make drops out of `list`, and the shorter length shows it.
  // A form without add-ons is whole. Callers decide what a gap means: `addToCart` keeps the rest,
  // the others refuse.
  const sent = request.all('addonProductId').map(readQuantity);
  const list = sent.flatMap(({ id, quantity }) => makeAddon(id, quantity) ?? []);
  return { list, isWhole: list.length === sent.length };
};

/**
 * Checks gift and slot before it builds the line, so a refusal leaves the cart as it was.
 */
const addToCart: ClassicOperation = (request) => {
  const { fields, visitor, clock } = request;
  const productId = fields.add_product_id ?? fields.product_id ?? '';
  const gift = findGift(productId);
  if (!gift?.inStock) return NO_GIFT;
  const { pinCode: place = '', itemDesiredDeliveryDate: day, estimatedDateEnabled } = fields;
  const { dynamicStartTime, dynamicEndTime } = fields;
  const choice = {
    day: day ?? '',
    days: fields.itemDesiredDeliveryDatesList?.split(','),
    methodId: fields.shippingMethodId,
    slotId: fields.timeSlotId,
    hours: dynamicStartTime && `${dynamicStartTime}-${dynamicEndTime}`,
  };
  // A digital gift without a day is booked for the earliest time, as if the form had asked for it.
  const isEarliest = estimatedDateEnabled === 'Y' || (gift.isDigital && !day);
  const booking = isEarliest ? bookEarliest(gift, place, clock) : book(gift, place, choice, clock);
  // A missing booking is a failure only if a day or the earliest time was asked for. Otherwise the
  // line enters the cart without a booking.
  if (!booking && (day || isEarliest)) return NO_SLOT;
  const addons = readAddons(request);
  const where = { place, placeName: fields.deliveryLocation ?? place, booking };
  const line = addAddons(makeLine(gift, productId, where, clock, fields), addons.list);
  const receiver = visitor.person?.addresses.find(({ id }) => id === line.addressId);
  // An address that cannot receive this line is taken off it, and the line is added all the same.
  // An id that is not in the person's book does not count as elsewhere and stays on the line.
  const isElsewhere = receiver !== undefined && !canReceive(receiver, line);
  visitor.cart = addLine(visitor.cart, isElsewhere ? { ...line, addressId: '' } : line);
  // The first line of the cart is reported as the new one, which relies on `addLine` putting it in
  // front.
  return {
    data: { isSuccess: true, itemIndex: 0, orderItemSeqId: visitor.cart[0]?.seqId },
    ...(addons.isWhole ? {} : { addonStatus: 'error' }),
  };
};

/** Finds the line that a form names by its sequence id, and puts a changed one in its place. */
const changeLine =
  (change: (line: CartLine, request: ShopRequest) => CartLine | undefined): ClassicOperation =>
  (request) => {
    const { visitor, fields } = request;
    // The id may come with "ID" before it, which the lines in the cart do not have.
    const seqId = fields.orderItemSeqId?.replace(/^ID/, '');
    const line = visitor.cart.find((entry) => entry.seqId === seqId);
    if (!line) return NO_LINE;
    const next = change(line, request);
    // `change` returns undefined to refuse, and the refusal is always reported as one of quantity.
    if (!next) return NO_QUANTITY;
    visitor.cart = replaceLine(visitor.cart, line, next);
    return changed(request);
  };

/** The id tells whether another phone has moved the lines since. */
const setQuantity = (request: ShopRequest, number: number, given: ReturnType<typeof readQuantity>) => {
  const { id, quantity } = given;
  const entry = numbered(request.visitor.cart)[number];
  // An add-on has a number of its own, and its entry also holds the line it belongs to, so the
  // add-on is compared first. A number without an entry gives undefined and ends here as well.
  if ((entry?.addon ?? entry?.line)?.productId !== id) return NO_LINE;
  const cart = withQuantity(request.visitor.cart, number, quantity);
  if (!cart) return NO_QUANTITY;
  request.visitor.cart = cart;
  return cartScreen(request);
};

/** The gift that a form names by its number; the number may also be that of one of its add-ons. */
export const lineAt = ({ visitor }: ShopRequest, number = ''): CartLine | undefined =>
  numbered(visitor.cart)[Number(number || Number.NaN)]?.line;

/**
 * Changes the person in place and not the cart. Only the given key is written, so a donation
 * leaves the choice of a carry bag alone.
 */
const setExtra =
  (extra: Pick<Buyer, 'donates' | 'takesCarryBag'>): ClassicOperation =>
  ({ visitor }) => {
    if (!visitor.person) return LOGIN_FIRST;
    Object.assign(visitor.person, extra);
    return {};
  };

/**
 * Names without the line number. `storeMessageOnCard` looks them up with it, as in `cardMsg_2`.
 */
const CARD_FIELDS = [
  'sendername_card',
  'cardMsg',
  'occasion',
  'recipientname_card',
  'wish_card',
  'dontShowSName',
];

export const cartOperations: ClassicOperations = {
  addToCart,

  // Add-ons count as pieces of their own: an entry for 2 cakes and one for 3 candles make 5.
  cartItemCount: ({ visitor }) => ({
    data: {
      carttotalquantity: numbered(visitor.cart).reduce(
        (sum, { line, addon }) => sum + (addon ?? line).quantity,
        0,
      ),
    },
  }),

  // A field that is not sent sets no condition: without a pincode, `place` is compared with
  // itself.
  isBuyNowOrGoToCart: ({ fields, visitor }) => ({
    data: {
      itemExist: visitor.cart.some(
        ({ productId, place, booking }) =>
          productId === (fields.productId ?? fields.baseProductId) &&
          place === (fields.pincode ?? place) &&
          (!fields.deliveryDate || booking?.day === fields.deliveryDate),
      ),
    },
  }),

  viewCart: cartScreen,
  getCartItems: (request) => (request.visitor.person ? deliveryPage(request) : LOGIN_FIRST),
  getCartExpiryDetails: (request) => ({ cartExpiryDetails: expiryFor(request) }),

  updateAddonQuantityProduct: (request) =>
    setQuantity(
      request,
      Number(request.fields.itemIndex ?? Number.NaN),
      readQuantity(request.fields.productId_quantity),
    ),

  /** The number of the line stands behind the quantity: "ID_3_0". */
  updateBaseProductQuantity: (request) => {
    // Read twice from the end: "ID_3_0" first gives "ID_3" and the line number 0, then "ID" and
    // the quantity 3.
    const { id: amount, quantity: number } = readQuantity(request.fields.productId_quantity);
    return setQuantity(request, number, readQuantity(amount));
  },

  /** The line is named by a key alone: "DELETE_3". */
  deleteCartItem: (request) => {
    // `Number` turns empty text into 0, which would delete the first entry. The fallback to NaN
    // makes a missing key or number find nothing.
    const key = Object.keys(request.fields).find((name) => name.startsWith('DELETE_')) ?? '';
    const cart = without(request.visitor.cart, Number(key.slice('DELETE_'.length) || Number.NaN));
    if (!cart) return NO_LINE;
    request.visitor.cart = cart;
    return request.fields.pageType === 'deliveryaddress' ? deliveryPage(request) : cartScreen(request);
  },

  addAddonToCart: (request) => {
    const { visitor, fields } = request;
    // The form may name the product on the line or the gift it belongs to. The first match gets
    // the add-ons.
    const line = visitor.cart.find(
      ({ productId }) =>
        productId === fields.masterProductId || findGift(productId)?.id === fields.masterProductId,
    );
    if (!line) return NO_LINE;
    const { list, isWhole } = readAddons(request);
    if (!isWhole) return NO_QUANTITY;
    visitor.cart = replaceLine(visitor.cart, line, addAddons(line, list));
    return {};
  },

  addAddonsToCart: changeLine((line, request) => {
    const { list, isWhole } = readAddons(request);
    return isWhole ? addAddons(line, list) : undefined;
  }),

  updateAddonQuantity: changeLine((line, { fields }) => {
    const { id, quantity } = readQuantity(fields.productId_quantity);
    // Undefined from `makeAddon` is passed on, and `changeLine` answers it with `NO_QUANTITY`.
    const addon = makeAddon(id, quantity);
    return addon && { ...line, addons: line.addons.map((known) => (known.productId === id ? addon : known)) };
  }),

  deleteAddonFromCart: changeLine((line, { fields }) => ({
    ...line,
    addons: line.addons.filter(({ productId }) => productId !== fields.productId),
  })),

  setCartItemValues: (request) => {
    const { visitor, fields, clock } = request;
    const line = lineAt(request, fields.itemIndex);
    const gift = line && findGift(line.productId);
    // Covers both a number without a line and a line whose gift cannot be found.
    if (!gift) return NO_LINE;
    const choice = {
      day: fields.deliveryDate ?? '',
      days: fields.deliveryDatesList?.split(','),
      methodId: fields.shippingMethodId,
      slotId: fields.timeSlotId,
    };
    const booking = book(gift, line.place, choice, clock);
    if (!booking) return NO_SLOT;
    // The price is taken anew because it can depend on the day. It must follow `...line`, or the
    // old price would win. The new booking also clears the missed slot and the mark of an
    // estimate.
    visitor.cart = replaceLine(visitor.cart, line, {
      ...line,
      ...priceOn(gift, line.productId, booking.day, clock),
      booking,
      missedSlot: undefined,
      isEstimated: false,
    });
    const amounts = changed(request);
    return {
      data: {
        ...amounts,
        cartExpiryDetails: expiryFor(request),
        pricingSummary: amounts.cartAmountDetails.priceSummary,
      },
    };
  },

  setItemAttributeForOrderItem: (request) => {
    const { visitor, fields } = request;
    const line = lineAt(request, fields.itemIndex);
    if (!line) return NO_LINE;
    if (fields.attrName !== 'ITEM_MESSAGE') return failure(400, 'A gift has no such attribute.');
    visitor.cart = replaceLine(visitor.cart, line, { ...line, cakeMessage: fields.attrValue ?? '' });
    return {};
  },

  storeMessageOnCard: (request) => {
    const { visitor, fields } = request;
    // Kept as text, since it is both the number of the line and the ending of the field names.
    const number = fields.cartItemIndex ?? '';
    const line = lineAt(request, number);
    if (!line) return NO_LINE;
    // All six fields are written, so one that is not sent empties what an earlier card had there.
    // Other fields of the line stay.
    const card = Object.fromEntries(CARD_FIELDS.map((name) => [name, fields[`${name}_${number}`] ?? '']));
    visitor.cart = replaceLine(visitor.cart, line, { ...line, fields: { ...line.fields, ...card } });
    return {};
  },

  addDonation: setExtra({ donates: true }),
  removeDonation: setExtra({ donates: false }),
  addCarrybag: setExtra({ takesCarryBag: true }),
  removeCarrybag: setExtra({ takesCarryBag: false }),

  ...couponOperations,
};
