/*
 * Turns loosely typed server replies into the records that the delivery page works with: a
 * DeliveryGroup for each cart record, and titled lists of coupons. A cart record goes through
 * readGroup, which reads the gift first, because its add-ons borrow fields from it, and then hands
 * the same raw record to the readers for delivery, address and messages. Coupons come in two
 * shapes and are brought to one over common defaults. Many fields are converted with asText or
 * asNumber; copied and cast ones arrive just as the server sent them.
 */
import type {
  DAAddonsDetail,
  DAAddressDetail,
  DADeliveryDetail,
  DAMessageDetail,
  DAProductDetail,
  DeliveryGroup,
} from '@/base/deliveryGroups';
import type { Amount } from '@/base/product';
import { asList, asNumber, asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import type { ServerResponse } from '@/base/serverResponse';
import { DD_MM_YYYY_FORMAT } from '@/utils/dateFormats';
import { getDeliveryDateFromTimeStampForDAPage } from '@/utils/days';
import { priceText } from '@/utils/prices';
import type { PromoCode, PromoCodeList } from './coupons/couponState';

/** These fields have the same names in the records of the page. */
const copy = <Target>(from: LooseRecord, ...names: (keyof Target & string)[]): Partial<Target> =>
  Object.fromEntries(names.map((name) => [name, from[name]])) as Partial<Target>;

/**
 * Every name given to copy becomes a key, with the value undefined where the server sent nothing.
 * The price is the item's itemSubTotal, while the list price sits inside its productPrice record.
 * The three fields about a moved slot are left out unless the old start slot is filled, so a
 * message alone does not mark a gift as moved.
 */
const readGift = (item: LooseRecord): DAProductDetail => ({
  ...copy<DAProductDetail>(
    item,
    'productPrimaryCategoryId',
    'variantType',
    'catalogId',
    'productCategoryId',
    'productTypeId',
    'isPersonalizationSaved',
    'isVariant',
    'skuCode',
    'isMultiOrderProduct',
    'multiOrderProductDetails',
  ),
  ...(item.expiredStartTimeSlot
    ? copy<DAProductDetail>(item, 'expiredStartTimeSlot', 'expiredEndTimeSlot', 'timeSlotChangeMsg')
    : {}),
  isAddOns: 'N',
  cartItemIndex: asNumber(item.cartItemIndex),
  productId: asText(item.productId),
  baseProductId: asText(item.baseProductId),
  productName: asText(item.productName),
  productPrice: item.itemSubTotal as Amount,
  productListPrice: asRecord(item.productPrice).listPrice as Amount,
  productImage: asText(asRecord(item.productImage).path),
  quantity: asNumber(item.quantity),
  supplierPartyId: asText(item.supplierPartyId),
  addressPurposeType: asText(item.addressPurposeTypeId),
  noOfImages: asNumber(item.noOfImgs),
  personalisedImgUrls: item.personalizedImageUrl as string,
});

/**
 * The primary category and the supplier are those of the gift, not of the add-on's own record. Its
 * cart index is called itemIndex here, unlike the gift's cartItemIndex.
 */
const readAddOn = (addOn: LooseRecord, gift: DAProductDetail): DAProductDetail => ({
  isAddOns: 'Y',
  cartItemIndex: asNumber(addOn.itemIndex),
  productId: asText(addOn.productId),
  productName: asText(addOn.productName),
  productPrice: addOn.price as Amount,
  productImage: asText(addOn.productImageUrl),
  quantity: asNumber(addOn.quantity),
  productCategoryId: asText(addOn.productCategoryId),
  productPrimaryCategoryId: gift.productPrimaryCategoryId,
  supplierPartyId: gift.supplierPartyId,
  variantType: '',
});

/**
 * An offer starts with a quantity of 0, even when the same product is already among the add-ons in
 * the cart. Its picture is under imageUrl, not productImageUrl as for an add-on in the cart.
 */
const readOffer = (addOn: LooseRecord): DAAddonsDetail => ({
  ...copy<DAAddonsDetail>(addOn, 'priceDetails', 'addonInfo', 'addonCategory'),
  productId: asText(addOn.productId),
  productName: asText(addOn.productName),
  productPrice: addOn.price as Amount,
  productImage: asText(addOn.imageUrl),
  productQty: 0,
});

/**
 * Both ends are needed, otherwise the text is empty. The first five characters drop the seconds:
 * '09:00:00' and '13:00:00' give '09:00 - 13:00 Hrs'.
 */
const slotOf = ({ startTimeSlot, endTimeSlot }: LooseRecord): string =>
  startTimeSlot && endTimeSlot
    ? `${asText(startTimeSlot).slice(0, 5)} - ${asText(endTimeSlot).slice(0, 5)} Hrs`
    : '';

const readDelivery = (item: LooseRecord): DADeliveryDetail => {
  const marks = { expiredTime: false, isDateNotAdded: false };
  // Without a date nothing else is read: slot, shipping method and price stay out of the result,
  // even if the server sent them.
  if (!item.deliveryDate) return { ...marks, isDateAvailable: false };
  // Both texts come from one timestamp and so name the same day. Half past midnight in India on 5
  // March 2027 is still 4 March in UTC, yet must give '05 Mar' and '05-03-2027'.
  const day = (pattern: string) => getDeliveryDateFromTimeStampForDAPage(item.deliveryDate, pattern);
  const { selectedDatesList, deliveryDatesList } = asRecord(item.shippingDetails);
  return {
    ...copy<DADeliveryDetail>(item, 'shippingMethodName', 'shippingMethodId', 'timeSlotId', 'shippingPrice'),
    ...(item.isMultiOrderProduct
      ? {
          selectedDatesList: asList(selectedDatesList).map(asText),
          deliveryDatesList: asRecord(deliveryDatesList),
        }
      : {}),
    ...marks,
    isDateAvailable: true,
    deliveryDate: day('DD MMM'),
    deliveryDateId: day(DD_MM_YYYY_FORMAT),
    timeSlot: slotOf(item),
  };
};

/**
 * Gives the full address only when the chosen id is found among the saved ones. Otherwise just the
 * general fields come back, without a contactMechId; hasSaved may still be true then, as it only
 * tells that there is something to choose from.
 */
const readAddress = (item: LooseRecord): DAAddressDetail => {
  const saved = asRecords(item.relevantPostalAddressList);
  const kind = {
    noAddress: false,
    hasSaved: saved.length > 0,
    productTypeId: asText(item.productTypeId),
    addressPurposeType: asText(item.addressPurposeTypeId),
  };
  const chosen = asText(item.selectedPostalContactMechId);
  // The check of chosen comes first because a missing id reads as empty text, which would
  // otherwise match a saved address without an id. If an id occurs twice, the later entry wins.
  const address = saved.findLast(({ contactMechId }) => chosen && asText(contactMechId) === chosen);
  if (!address) return kind;
  // The phone numbers hang on the cart item, not on the address. A missing main number becomes
  // empty text, whereas a missing alternative one stays undefined.
  const phone = asRecord(item.selectedTelecomNumber);
  const otherPhone = asRecord(item.altSelectedTelecomNumber);
  return {
    ...copy<DAAddressDetail>(
      address,
      'address1',
      'address2',
      'salutationId',
      'addressType',
      'attnName',
      'city',
      'countryGeoId',
      'postalCode',
      'toName',
      'flatHouseNo',
      'directions',
    ),
    ...kind,
    contactMechId: chosen,
    doorbell: asText(address.doorBell),
    houseNo: asText(address.houseNo),
    landmark: asText(address.landmark),
    contactNumber: asText(phone.contactNumber),
    teleContactMechId: asText(phone.contactMechId),
    countryCode: asText(phone.countryCode),
    altContactNumber: otherPhone.contactNumber as string,
    altTeleContactMechId: otherPhone.contactMechId as string,
    altCountryCode: otherPhone.countryCode as string,
  };
};

const readMessages = (item: LooseRecord): DAMessageDetail => {
  const { itemMessage } = asRecord(item.messageOnCake);
  // The message in messageOnCake counts for the category CAKE only. The fallback to the item's own
  // cakeMsg applies when it is null or undefined, so an empty text there is kept.
  const isCake = item.productPrimaryCategoryId === 'CAKE';
  return {
    ...copy<DAMessageDetail>(
      item,
      'cardMsg',
      'dontShowSName',
      'occasion',
      'primaryKeywordId',
      'recipientname_card',
      'sendername_card',
      'showCakeMsgBox',
      'wish_card',
      'personalizedText',
      'productTypeId',
      'productPrimaryCategoryId',
    ),
    cakeMsg: ((isCake ? itemMessage : undefined) ?? item.cakeMsg) as string | undefined,
    personalizedImage: item.personalizedImageUrl as string,
    // Balloons take no card.
    showMsgCardBox: item.primaryKeywordId !== 'balloons',
  };
};

const readGroup = (item: LooseRecord): DeliveryGroup => {
  const gift = readGift(item);
  // One array serves as both addons and filteredAddons, which fits the filter 'All'. Changing it
  // in place would change both.
  const addons = asRecords(item.freqBoughtAddons).map(readOffer);
  return {
    cartItemIndex: gift.cartItemIndex,
    orderItemSeqId: asText(item.orderItemSeqId),
    products: [gift, ...asRecords(item.productAddonList).map((addOn) => readAddOn(addOn, gift))],
    addons,
    filteredAddons: addons,
    selectedFilter: 'All',
    addonsInfo: { addonsIndex: 0, addonsQty: 0, addonsPrice: 0 },
    addOnsData: asRecords(item.allOrganizedAddonsList),
    deliveryDetails: readDelivery(item),
    addressDetails: readAddress(item),
    addressInfo: copy<DeliveryGroup['addressInfo']>(
      item,
      'city',
      'countryGeoId',
      'countryName',
      'pinCode',
      'teleCode',
      'selectedPostalContactMechId',
    ),
    messageDetails: readMessages(item),
    cardMessageLength: asNumber(item.cardMessageLength),
    cakeMsgMaxLength: asNumber(item.cakeMsgMaxLength),
  };
};

/**
 * The given fields are spread last and win over the defaults. A key passed as undefined would win,
 * too, so the readers below pass text.
 */
const newCoupon = (coupon: Partial<PromoCode>): PromoCode => ({
  couponCode: '',
  couponImage: '',
  couponDetails: '',
  couponTerms: '',
  amount: 0,
  expiryDate: '',
  ...coupon,
});

/**
 * A 'PERCENT' coupon of 10 reads "You have 10% to avail discount."; an 'AMOUNT' of 150 goes
 * through priceText and shows ₹150. Other types get an empty text, but the coupon stays in the
 * list.
 */
const savingText = ({ valueType, amount }: LooseRecord): string => {
  if (valueType === 'PERCENT') return `You have ${amount}% to avail discount.`;
  return valueType === 'AMOUNT' ? `You have ${priceText(amount)} to avail discount.` : '';
};

/**
 * The terms are made up from the expiry date. The amount and the date go into the texts only; the
 * fields amount and expiryDate keep their defaults, 0 and empty.
 */
const readGiftCoupon = (coupon: LooseRecord): PromoCode =>
  newCoupon({
    couponCode: asText(coupon.promoCode),
    couponImage: asText(coupon.couponImage),
    couponDetails: savingText(coupon),
    couponTerms: `  Your coupon will expire on ${asText(coupon.expiryDate)}`,
  });

const readListedCoupon = (coupon: LooseRecord): PromoCode =>
  newCoupon({
    couponCode: asText(coupon.couponCode),
    couponImage: asText(coupon.couponImage),
    couponDetails: asText(coupon.details),
    couponTerms: asText(coupon.terms),
  });

/**
 * Drops records without any key, such as {}. It serves for coupons and for the lists that hold
 * them; a record with keys but empty values stays.
 */
const filledRecords = (list: unknown): LooseRecord[] =>
  asRecords(list).filter((entry) => Object.keys(entry).length);

/** Reads what the server sends for the delivery page. */
export const DeliveryDetailsParser = {
  /** The gifts of the cart, with their add-ons. */
  parseDeliveryDetails: (cartItems: unknown): DeliveryGroup[] => asRecords(cartItems).map(readGroup),

  /** The coupons on offer: presents for the shopper first. */
  parseCouponDetails: ({ status, data }: ServerResponse): PromoCodeList[] => {
    // A failed reply looks the same to the caller as one without coupons.
    if (status !== 200) return [];
    const { giftCoupon, contentList } = asRecord(data);
    const groups = [
      { couponTitle: 'Gift Coupons', couponList: filledRecords(giftCoupon).map(readGiftCoupon) },
      ...filledRecords(asRecord(contentList).listData).map(({ title, couponList }) => ({
        couponTitle: asText(title),
        couponList: filledRecords(couponList).map(readListedCoupon),
      })),
    ];
    // Runs after the empty coupons are gone, so a list that held only {} has length 0 and its
    // title disappears with it.
    return groups.filter(({ couponList }) => couponList.length);
  },
};
