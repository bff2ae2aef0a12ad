import type { DADeliveryDetail, DAProductDetail } from '@/base/deliveryGroups';

/** Where a gift goes: its city key or pincode, and its city. */
interface Place {
  postalcode: string;
  city: string;
}

interface AboutGift {
  productInfo?: DAProductDetail[];
  deliveryDetails?: Partial<DADeliveryDetail>;
}

const productEntry = (line: DAProductDetail, delivery: Partial<DADeliveryDetail>, place: Place): string => {
  const start = `;${line.baseProductId || line.productId};${line.quantity};${line.productPrice}`;
  if (line.isAddOns === 'Y') {
    const isBoughtTogether = line.productCategoryId === 'FBT_PRODUCT' ? 'Yes' : 'No';
    return `${start};event26=0|event25=0;eVar99=addon|eVar101=${isBoughtTogether}`;
  }
  const facts = [
    `eVar30=${line.supplierPartyId}`,
    `eVar21=${place.postalcode}`,
    `eVar12=${delivery.timeSlot ?? ''}`,
    `eVar27=${delivery.shippingMethodName ?? ''}`,
    `eVar99=${line.productId}`,
    `eVar49=${place.city}`,
    'eVar101=No',
  ];
  return `${start};event26=0|event25=${delivery.shippingPrice ?? '0'};${facts.join('|')}`;
};

/** The gift and its add-ons as the web analytics reads them, the last first. */
export const getProductString = (
  { productInfo = [], deliveryDetails = {} }: AboutGift,
  place: Place,
): string =>
  productInfo
    .map((line) => productEntry(line, deliveryDetails, place))
    .reverse()
    .join(',');
