/*
 * Turns the server's loosely typed cart reply into the grouped cart that the page shows. The flat
 * list of lines is walked once: a gift starts a group that carries its delivery, and the lines
 * after it join that group. Prices are read separately, and the raw reply stays in the result,
 * because the cart model looks lines up in it by their index. Several fields are handed on
 * unconverted, so their types are only as good as the reply.
 */
import type { Amount } from '@/base/product';
import { asList, asNumber, asRecord, asText, isRecord, type LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import { readAdjustments } from '@/utils/prices';
import { wholeRupees } from './costs/amounts';
import type { Cart, CartPrice, MyCartData, MyCartList } from './records';

const GIFT = 'N';
const ADD_ON = 'Y';

/**
 * A gift has its picture nested in absoluteImageUrl, an add-on has it flat in productImage. A line
 * with any other addon value gets an empty path.
 */
const pictureOf = (line: LooseRecord): string => {
  if (line.addon === GIFT) return asText(asRecord(line.absoluteImageUrl).path);
  return line.addon === ADD_ON ? asText(line.productImage) : '';
};

/**
 * The index is the line's position in the server's flat list, not in its group. Requests that
 * change a line name it by this position, so it must not be renumbered after grouping.
 */
const readLine = (line: LooseRecord, index: number): MyCartList => ({
  index,
  cartItemIndex: line.cartItemIndex,
  addOn: asText(line.addon),
  productId: asText(line.productId),
  baseProductId: line.baseProductId,
  productName: asText(line.productName),
  price: line.price as Amount,
  quantity: asNumber(line.quantity),
  imagePath: pictureOf(line),
  productUrl: asText(line.productUrl),
  productCategoryId: line.productCategoryId,
  primaryProductCategoryId: asText(line.primaryProductCategoryId),
  productCatalogId: asText(line.productCatalogId),
  isIntlCatalog: line.isIntlCatalog,
  dateForReport: asText(line.dateForReport),
  isMultiOrderProduct: line.isMultiOrderProduct === true,
  multiOrderProductDetails: asRecord(line.multiOrderProductDetails),
  setMessageOnCake: asText(asRecord(line.messageOnCake).itemMessage),
  showCakeMsgBox: line.showCakeMsgBox,
  cakeMsgMaxLength: line.cakeMsgMaxLength,
  cakeMsgMinLength: line.cakeMsgMinLength,
  recipientname_card: line.recipientname_card,
  sendername_card: line.sendername_card,
  dontShowSName: line.dontShowSName,
  cardMsg: line.cardMsg,
  cardMessageLength: line.cardMessageLength,
  ...(line.addon === GIFT && {
    variantType: line.variantType,
    isPersonalizationSaved: line.isPersonalizationSaved,
  }),
});

/** When and how a gift goes out, which holds for its add-ons too. */
const readDelivery = (line: LooseRecord): Omit<MyCartData, 'items'> => {
  const shippingDetails = asRecord(line.shippingDetails);
  const always = {
    pincode: asText(line.pincode),
    deliveryLocation: asText(line.deliveryLocation),
    productTypeId: asText(line.productTypeId),
    shippingPrice: wholeRupees(shippingDetails.shippingPrice),
    ...(line.timeSlotChangeMsg ? { timeSlotChangeMsg: asText(line.timeSlotChangeMsg) } : {}),
  };
  // The date decides the shape of the result. Without one, or with an empty text, the slot and the
  // shipping method are left out, so isDateAvailable has to be checked before those are read.
  if (!line.deliveryDate)
    return { ...always, isDateAvailable: false, deliveryDateToShow: asText(line.deliveryDateToShow) };
  return {
    ...always,
    isDateAvailable: true,
    deliveryDate: asText(line.deliveryDate),
    estimatedDateEnabled: asText(line.estimatedDateEnabled),
    shippingMethodName: asText(line.shippingMethodName),
    shippingMethodId: asText(shippingDetails.shippingMethodId),
    deliveryTime: asText(shippingDetails.deliveryTimeSlot),
    deliveryTimeSlotId: asText(shippingDetails.deliveryTimeSlotId),
    shippingDetails,
  };
};

/** Reads the server's flat list of gifts and add-ons. */
export const CartDetailsParser = {
  /** Each gift opens a group, and whatever follows goes with it. Also gives the gifts whose slot had to be moved. */
  parseCartDetails: (items: unknown): { cartItems: MyCartData[]; shipChangedProductIs: string[] } => {
    const cartItems: MyCartData[] = [];
    const shipChangedProductIs: string[] = [];
    for (const [index, line] of asList(items).entries()) {
      if (!isRecord(line)) continue;
      const product = readLine(line, index);
      // Taken before the line is placed, so for an add-on this is the group opened last. It is
      // undefined only while there is no group yet, and then the line opens one of its own without
      // a date and with free shipping.
      const open = cartItems.at(-1);
      if (line.addon === GIFT) {
        const group = { items: [product], ...readDelivery(line) };
        cartItems.push(group);
        if (group.timeSlotChangeMsg) shipChangedProductIs.push(product.productId);
      } else if (open) open.items.push(product);
      else cartItems.push({ items: [product], shippingPrice: 0, isDateAvailable: false });
    }
    // The flag is only raised here: a later reply without moved slots leaves it as it is.
    if (shipChangedProductIs.length) runValues.isShipTimeSlotChanged = true;
    return { cartItems, shipChangedProductIs };
  },
};

/** The four amounts that every reply about prices has in a record of their own. */
export const readPricingSummary = (summary: LooseRecord) => ({
  discountOnMRP: summary.discountOnMRP as Amount,
  orderSavedAmount: summary.orderSavedAmount as Amount,
  orderTotalMRP: summary.orderTotalMRP as Amount,
  totalPromoDiscountAmount: summary.totalPromoDiscountAmount as Amount,
});

const readPrices = (data: LooseRecord): CartPrice => ({
  subTotal: data.subTotal as Amount,
  discount: data.discount as Amount,
  totalShipping: data.totalShipping as Amount,
  additionalPromoAdjustment: readAdjustments(data.additionalPromoAdjustment),
  total: data.total as Amount,
  donationAmount: data.donationAmount as Amount,
  carryBagAmount: data.carryBagAmount as Amount,
  ...readPricingSummary(asRecord(data.pricingSummary)),
});

export const readCart = (data: LooseRecord): { cart: Cart; movedGifts: string[] } => {
  const { cartItems, shipChangedProductIs } = CartDetailsParser.parseCartDetails(data.items);
  // An empty cart gets no prices at all, so cartPrice.total is undefined then, and whoever reads
  // it has to allow for that.
  const cartPrice = cartItems.length ? readPrices(data) : {};
  return { cart: { cartItems, cartPrice, data }, movedGifts: shipChangedProductIs };
};
