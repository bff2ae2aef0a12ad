/*
 * Writes the product strings of the product page and of product lists. The builders choose a set
 * of variables, short without delivery or full with it, adjust a few of them and let entry lay out
 * the text. Most run inside productString, where a required value that given finds missing ends
 * the whole string as an empty one. Variables are written in the order of their keys, so moving a
 * key changes the output.
 */
import type { ProductDetails } from '@/base/product';
import { asList, asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import { entry, given, pairs, productString, type Variables, yesOrNo } from './productStrings';

/** How the product on the page is to be delivered, and from which list it was opened. */
export interface AdobeDeliveryInfo {
  selectedDeliveryDate?: string;
  pincode?: string;
  /**
   * Written twice, as eVar95 and eVar102.
   */
  timeSlotId?: string;
  shippingMethodId?: string;
  /** In India the city, elsewhere the pincode. */
  deliveryLocation?: string;
  /**
   * Becomes eVar22, except in getFBTPDPProductString, which puts the product's urlIdentifier
   * there.
   */
  categoryId?: string;
  /**
   * Place in the list; a missing, empty or zero value is written as 0.
   */
  pos?: number | string;
}

type MaybeProduct = ProductDetails | null | undefined;

/**
 * Only an explicit true counts as in stock, so a product whose stock is unknown gives Y.
 */
const outOfStock = ({ stockAvailable }: ProductDetails) => yesOrNo(stockAvailable !== true);

/**
 * FLOWERS and Red Rose Bouquet give FLOWERS_Red_Rose_Bouquet. A missing part is dropped before
 * joining, so no underscore is left at either end.
 */
const categoryWord = ({ productCategoryId, productName }: ProductDetails): string =>
  [productCategoryId, productName].filter(Boolean).join('_').replaceAll(' ', '_');

const onePiece = (product: ProductDetails, variables: Variables): string =>
  entry(product.skuCode, 1, product.productPrice?.price, variables);

/**
 * eVar22 and eVar40 are defaults that callers replace by spreading over them; a replaced key keeps
 * its position in the text.
 */
const shortVariables = (product: ProductDetails): Variables => ({
  eVar41: product.catalogId,
  eVar117: outOfStock(product),
  eVar120: product.skuCode,
  eVar99: product.productId,
  eVar22: categoryWord(product),
  eVar40: 0,
});

/**
 * The add-on id decides only between Y and N in eVar52 and is not itself written.
 */
const fullVariables = (product: ProductDetails, delivery: AdobeDeliveryInfo, addOnId = ''): Variables => ({
  eVar26: delivery.selectedDeliveryDate,
  eVar27: delivery.shippingMethodId,
  eVar21: delivery.pincode,
  eVar52: addOnId ? 'Y' : 'N',
  eVar41: product.catalogId,
  eVar117: outOfStock(product),
  eVar120: product.skuCode,
  eVar49: delivery.deliveryLocation,
  eVar95: delivery.timeSlotId,
  eVar102: delivery.timeSlotId,
  eVar99: product.productId,
  eVar22: delivery.categoryId,
  eVar40: delivery.pos || 0,
});

export const getPDPProductString = (
  product: MaybeProduct,
  kind?: 'buynow' | 'addtocart' | 'addonselected',
  delivery?: AdobeDeliveryInfo,
  addOnId?: string,
): string =>
  productString('getPDPProductString', () => {
    const gift = given(product, 'product');
    // Without a kind the delivery is not looked at; with one it is required, and its absence
    // empties the string.
    if (!kind) return [onePiece(gift, shortVariables(gift))];
    // An id passed with another kind is ignored, so the gift is not marked as having an add-on.
    const chosenAddOn = kind === 'addonselected' ? addOnId : '';
    return [onePiece(gift, fullVariables(gift, given(delivery, 'delivery'), chosenAddOn))];
  });

/** For a product with its place among its own fields: `pincode`, `categoryId` and `pos`. */
export const getSpecificPDPProductString = (
  product: MaybeProduct,
  kind?: 'pincodenotservicable' | 'deliverydate',
): string =>
  productString('getSpecificPDPProductString', () => {
    const gift = given(product, 'product');
    const { pincode, categoryId, pos } = gift;
    // eVar41 and eVar117 are taken out so that the pincode can be placed after them for the
    // delivery dates and before them otherwise.
    const { eVar41, eVar117, ...others } = shortVariables(gift);
    if (kind === 'deliverydate') return [onePiece(gift, { eVar41, eVar117, eVar21: pincode, ...others })];
    // For a listed product the two last variables are replaced even when categoryId is undefined;
    // the word made from category and name does not come back as a fallback.
    const isListed = kind !== 'pincodenotservicable';
    return [
      onePiece(gift, {
        eVar21: pincode,
        eVar41,
        eVar117,
        ...others,
        ...(isListed ? { eVar22: categoryId, eVar40: pos || 0 } : {}),
      }),
    ];
  });

export const getPDPImageString = (product: MaybeProduct): string =>
  productString('getPDPImageString', () => {
    const gift = given(product, 'product');
    // Only eVar22 differs from the short form, and it stays in its place before eVar40.
    return [onePiece(gift, { ...shortVariables(gift), eVar22: gift.urlIdentifier })];
  });

/** An add-on bought together with its gift, on the product page and in an order. */
export const companionEntry = ({ productId, productName, quantity }: LooseRecord, price: unknown): string =>
  entry(productId, quantity, price, {
    eVar135: price,
    eVar91: productName,
    eVar52: 'Y',
    eVar22: 'addon',
    eVar99: ' normal product',
  });

export const getFBTPDPProductString = (
  product: MaybeProduct,
  addOns: unknown,
  delivery?: AdobeDeliveryInfo,
): string =>
  productString('getFBTPDPProductString', () => {
    const gift = given(product, 'product');
    const variables = fullVariables(gift, given(delivery, 'delivery'));
    // The gift's place is fixed at 0 even if the delivery holds a pos of 3. Add-ons take their
    // price from priceDetails, while order strings pass the add-on's own price to companionEntry.
    return [
      onePiece(gift, { ...variables, eVar22: gift.urlIdentifier, eVar40: 0 }),
      ...asRecords(given(addOns, 'add-ons')).map((addOn) =>
        companionEntry(addOn, asRecord(addOn.priceDetails).price),
      ),
    ];
  });

/** Of a list only the tiles that are seen first. */
const REPORTED_TILES = 4;

export const getPLPProductstring = (tiles: unknown, catalogId: string, categoryId?: string): string =>
  productString('getPLPProductstring', () =>
    asRecords(given(tiles, 'tiles'))
      .slice(0, REPORTED_TILES)
      .map((tile, index) => {
        // The list price fills both the price slot and eVar135. Places count from 0, so the fourth
        // and last reported tile has eVar40=3.
        const { listPrice } = asRecord(tile.price);
        return entry(tile.sku, 1, listPrice, {
          eVar41: catalogId,
          eVar129: categoryId,
          eVar132: asList(tile.productAttributes)[0] || 'NA',
          eVar40: index,
          eVar135: listPrice,
          eVar51: 'variant:n',
          eVar99: tile.productId,
        });
      }),
  );

/** What the product page knows about its product and the chosen delivery. */
export interface ProductPageRecord extends LooseRecord {
  productDetails?: ProductDetails;
}

/** One entry in a form of its own. */
export const getPDPDetails = (page: ProductPageRecord | undefined): string => {
  // There is no productString around this builder, so a missing page is answered here, and a page
  // without a product still yields an entry.
  if (!page) return '';
  const product = page.productDetails ?? {};
  // Spaces and quotes inside keys and values are part of the text that is sent. A price of 850
  // becomes 850*1, for the one piece.
  const fields = pairs({
    sku: product.skuCode,
    eVar91: product.productName,
    'quantity ': ' 1',
    price: `${asText(product.productPrice?.price)}*1`,
    event25: ` ${asText(page.shippingPrice)}`,
    eVar21: page.pincode,
    'eVar31 ': page.timeslot,
    eVar27: page.shipmethod,
    eVar77: page.caketype,
    eVar78: page.message,
    eVar81: page.isIntlCatalog,
    eVar82: "'No'",
    eVar83: page.isPersonalizationSaved,
    eVar84: page.isProductPersonalizable,
    eVar85: page.isVariant,
    eVar87: page.pincode,
    eVar88: product.primaryCategoryId,
    eVar89: product.catalogId,
    eVar90: `${asText(product.catalogId)}:${asText(product.productName)}`,
    eVar92: product.productTypeId,
    eVar95: page.timeslot,
    eVar102: page.timeslot,
    eVar103: "'yes'",
    eVar104: page.shippingMethodId,
    eVar107: page.shippingPrice,
    eVar51: page.variantType,
    eVar34: page.baseProductId,
    eVar26: page.deliveryDate,
    eVar49: page.deliveryLocation,
    eVar68: page.shipmethod,
    eVar22: product.productCategoryId,
  });
  // A single semicolon leads the pairs; sku, quantity and price are named pairs here, not the
  // positional slots that entry writes.
  return `;${fields}`;
};
