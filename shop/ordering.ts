/** One gift or add-on in a cart. Money is in paise. */
export interface CartLine {
  /** Position that the app names the line by; it stays while lines before it go. */
  index: number;
  itemSeqId: string;
  productId: string;
  /** For an add-on, the line it goes with. */
  addonOf?: number;
  quantity: number;
  price: number;
  shippingPrice: number;
  pincode: string;
  countryGeoId: string;
  catalogId: string;
  deliveryDate: string;
  shippingMethodId: string;
  timeSlotId: string;
  deliveryLocation: string;
  /** All else that the app sent with the gift, by field name. */
  fields: Record<string, string>;
}

export interface PlacedOrder {
  orderId: string;
  lines: CartLine[];
  total: number;
  placedAt: number;
  isPaid: boolean;
}
