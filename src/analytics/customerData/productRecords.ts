import type { ProductDetails } from '@/base/product';
import { asList, asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { getDateFormatHyphenToSlash } from '@/utils/days';
import { shownPrice } from '@/utils/prices';
import { listMethods } from '@/utils/shippingMethods';

/** The value as the server sent it; "" in the place of a missing one. */
export const orEmpty = (value: unknown): unknown => value ?? '';

/** Lists are drawn two gifts to a row: position 3 is "2X1". */
export const gridPlace = (position: number): string => `${Math.ceil(position / 2)}X${position % 2 || 2}`;

const PAGE_SIZE = 20;

/** The newest page of a list that shows so many gifts by now. */
export const setProductList = (page: unknown, shown: number): LooseRecord[] => {
  const gifts = asRecords(page);
  const before = shown > PAGE_SIZE ? shown - gifts.length : 0;
  return gifts.map((gift, index) => {
    const pos = before + index + 1;
    return {
      id: orEmpty(gift.productId),
      price: orEmpty(shownPrice(gift)),
      pos,
      label: orEmpty(gift.productName),
      grid: gridPlace(pos),
      freeflow: '',
    };
  });
};

/** Name of the chosen shipping method, and its slot as "09:00:00-13:00:00"; both "" while none is chosen. */
export const getShippingNameAndSlot = (
  page: unknown,
): { selectedShippingName: string; selectedTimeSlot: string } => {
  const { shippingDetails, currentShippingData, sShipMethodId, sTimeSlotId } = asRecord(page);
  // The second list is that of the chosen day, which may have other slots than the day proposed at first.
  const methods = listMethods([...asList(shippingDetails), ...asList(currentShippingData)]).filter(
    ({ id }) => id === sShipMethodId,
  );
  const slot = methods
    .flatMap(({ slots }) => slots)
    .filter(({ timeSlotId }) => asText(timeSlotId) === asText(sTimeSlotId))
    .at(-1);
  return {
    selectedShippingName: methods.at(-1)?.name ?? '',
    selectedTimeSlot: slot ? `${asText(slot.startTime)}-${asText(slot.endTime)}` : '',
  };
};

/** From the form that was sent and the product page's state. The message itself is nobody's business. */
export const addToCart = (form: unknown, page: unknown): LooseRecord => {
  const { add_product_id, price, itemMessage, itemDesiredDeliveryDate } = asRecord(form);
  const { selectedShippingName, selectedTimeSlot } = getShippingNameAndSlot(page);
  return {
    product: { Id: orEmpty(add_product_id), price: orEmpty(price), currency: 'INR', freeflow: '' },
    shipDetails: {
      message: asText(itemMessage) !== '',
      date: getDateFormatHyphenToSlash(asText(itemDesiredDeliveryDate)),
      shipping: selectedShippingName,
      time: selectedTimeSlot,
    },
  };
};

/** A gift that the shopper looks at. */
export interface ProductView {
  from?: string;
  next?: string;
  productId?: string;
  price?: string | number;
  currency?: string;
  freeflow?: string;
}

export const setProductDetailPDP = (from: string, product: ProductDetails | undefined): ProductView => ({
  from,
  next: AppConstant.PDP,
  productId: product?.productId ?? '',
  price: product?.productPrice?.price ?? '',
  currency: AppConstant.currency,
  freeflow: '',
});

const BANNERS: Record<number, string | undefined> = { 2: 'doublebanner', 3: 'herobanner' };

export const getWidgetName = (widget: unknown): string => {
  const { type, list, category_Name } = asRecord(widget);
  if (type === 'banner') return BANNERS[asList(list).length] ?? 'singlebanner';
  return type === 'offer' ? 'offer' : asText(category_Name);
};

export const getSearchList = (suggestions: unknown): LooseRecord[] =>
  asRecords(suggestions).map(({ label, keyword, category, targetUrl }, index) => ({
    label: label || keyword || '',
    value: category || targetUrl || '',
    categoryType: 'productType',
    index: index + 1,
  }));
