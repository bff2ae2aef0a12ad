import { asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { entry, given, newestFirst, productString, shippingEvents, yesOrNo } from './productStrings';

// Whole lines of the cart

export const addOnEntry = ({ productId, productName, quantity, price }: LooseRecord): string =>
  entry(productId, quantity, price, {
    eVar135: price,
    eVar91: productName,
    eVar52: 'Y',
    eVar22: 'addon',
    eVar51: 'variant:n',
    eVar99: 'normal product',
  });

/** A gift of the cart. For a variant the entry names its base product and tells the variant itself apart. */
const giftEntry = (item: LooseRecord, date?: string): string => {
  const { productId, baseProductId, quantity, price } = item;
  const shipping = asRecord(item.shippingDetails);
  return entry(baseProductId || productId, quantity, price, {
    eVar26: asRecord(shipping.deliveryDate).fullDeliveryDate || date,
    eVar27: shipping.shippingMethodName,
    eVar135: price,
    eVar91: item.productName,
    eVar93: item.productUrl,
    eVar95: shipping.deliveryTimeSlot,
    eVar102: shipping.deliveryTimeSlotId,
    eVar107: `${baseProductId ? ' ' : ''}${asText(shipping.shippingPrice)}`,
    eVar88: item.primaryProductCategoryId,
    eVar52: ' N',
    eVar85: yesOrNo(item.isVariant),
    ...(baseProductId ? { eVar34: baseProductId } : {}),
    eVar79: item.dateForReport,
    eVar80: yesOrNo(item.isAddonsConfigured),
    eVar21: item.pincode,
    eVar94: item.occasion,
    eVar49: shipping.deliveryLocation,
    eVar51: item.variantType,
    eVar99: baseProductId ? productId : 'normal Product',
    eVar109: item.supplierPartyId,
  });
};

/** The lines of the cart; the date is that of gifts which have none of their own. */
export const DaPageProductString = (items: unknown, date?: string): string =>
  productString('DaPageProductString', () =>
    asRecords(given(items, 'items')).flatMap((item) => {
      if (item.addon === 'N') return giftEntry(item, date);
      return item.addon === 'Y' ? addOnEntry(item) : [];
    }),
  );

// Products by their ids

export const idOf = ({ baseProductId, productId }: LooseRecord): unknown => baseProductId || productId;

/** Whether a product is one that is often bought together with a gift. */
const companionFlag = ({ productCategoryId }: LooseRecord): 'Yes' | 'No' =>
  productCategoryId === AppConstant.FBT_PRODUCT ? 'Yes' : 'No';

const idEntry = (item: LooseRecord, addOnFlag: unknown): string =>
  entry(idOf(item), '', '', {
    eVar99: addOnFlag === 'Y' ? 'addon' : item.productId,
    eVar101: companionFlag(item),
  });

const groupItems = (group: unknown): LooseRecord[] => asRecords(asRecord(group).items);

/** A gift takes its whole delivery group with it when it is deleted, an add-on goes alone. */
export const getDCIProductString = (deleted: unknown, group: unknown): string =>
  newestFirst('getDCIProductString', () => {
    const item = asRecord(given(deleted, 'deleted item'));
    const items = item.addOn === 'Y' ? [item] : groupItems(given(group, 'group'));
    return items.map((each) => idEntry(each, each.addOn));
  });

/** For the add-ons page, which has the server's cart; its lines spell the flag in small letters. */
export const getAPProductString = (cart: unknown): string =>
  newestFirst('getCartItemProductString', () =>
    groupItems(given(cart, 'cart')).map((item) => idEntry(item, item.addon)),
  );

export const getCPProductString = (groups: unknown): string =>
  newestFirst('getCartItemProductString', () =>
    asRecords(given(groups, 'groups'))
      .flatMap(groupItems)
      .map((item) => idEntry(item, item.addOn)),
  );

// Delivery groups of the checkout

/** An add-on on its way, in the checkout and in a finished order. */
export const shippedAddOnEntry = (addOn: LooseRecord, price: unknown): string =>
  entry(
    idOf(addOn),
    addOn.quantity,
    price,
    { eVar99: 'addon', eVar101: companionFlag(addOn) },
    shippingEvents(),
  );

const checkoutAddOnEntry = (product: LooseRecord): string => shippedAddOnEntry(product, product.productPrice);

const checkoutEntries = (group: LooseRecord): string[] => {
  const delivery = asRecord(group.deliveryDetails);
  return asRecords(group.products).map((product) =>
    product.isAddOns === 'Y'
      ? checkoutAddOnEntry(product)
      : entry(
          idOf(product),
          product.quantity,
          product.productPrice,
          {
            eVar30: product.supplierPartyId,
            eVar21: asRecord(group.addressInfo).pinCode,
            eVar12: delivery.timeSlot,
            eVar27: delivery.shippingMethodName,
            eVar99: product.productId,
            eVar101: 'No',
          },
          shippingEvents(delivery.shippingPrice),
        ),
  );
};

export const getDAPProductString = (groups: unknown): string =>
  newestFirst('getDeliveryPageProductString', () =>
    asRecords(given(groups, 'groups')).flatMap(checkoutEntries),
  );

/** What leaves the checkout with the deleted product: the first one of a group takes the whole group with it. */
export const getDDAIProductString = (groups: unknown, groupIndex: number, itemIndex: number): string =>
  newestFirst('getCartItemProductString', () => {
    const group = given(asRecords(given(groups, 'groups'))[groupIndex], 'group');
    if (itemIndex === 0) return checkoutEntries(group);
    return asRecords(group.products)
      .slice(itemIndex, itemIndex + 1)
      .map(checkoutAddOnEntry);
  });
