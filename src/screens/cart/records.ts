import type { Amount } from '@/base/product';
import type { LooseRecord } from '@/base/records';
import type { PriceAdjustment } from '@/utils/prices';

/** A gift of the cart or one of its add-ons. What is not named here stands as the server sent it. */
export interface MyCartList extends LooseRecord {
  /** Place among all lines of the cart, from 0: the number by which the server knows the line. */
  index: number;
  /** "N" for a gift, "Y" for an add-on. */
  addOn: string;
  productId: string;
  productName: string;
  /** Of one piece. */
  price: Amount;
  quantity: number;
  /** Address of the picture; "" without one. */
  imagePath: string;
  /** The gift's page on the site. */
  productUrl: string;
  /** "EXPRESS", "CAKE", "COURIER", "PERSONALIZED" or "INTERNATIONAL"; "" for an add-on. */
  primaryProductCategoryId: string;
  productCatalogId: string;
  /** "18 Dec 2026" */
  dateForReport?: string;
  /** The gift comes on several days. */
  isMultiOrderProduct: boolean;
  multiOrderProductDetails: { noOfDays?: number };
}

/** What goes to one place at one time: a gift, then its add-ons. Add-ons without a gift have no delivery. */
export interface MyCartData {
  items: MyCartList[];
  pincode?: string;
  /** City or area. */
  deliveryLocation?: string;
  productTypeId?: string;
  /** Whole rupees. */
  shippingPrice: number;
  /** The server had to replace the slot, and says so. */
  timeSlotChangeMsg?: string;

  isDateAvailable: boolean;
  /** "Fri, Dec 18" */
  deliveryDate?: string;
  deliveryDateToShow?: string;
  estimatedDateEnabled?: string;
  /** "09:00:00-13:00:00" */
  deliveryTime?: string;
  deliveryTimeSlotId?: string;
  shippingMethodId?: string;
  shippingMethodName?: string;
  shippingDetails?: {
    selectedDatesList?: string[];
    deliveryDatesList?: Partial<
      Record<'deliveryStartDate' | 'deliveryEndDate', { fullDeliveryDate?: string }>
    >;
  };
}

/** What the cart costs, in rupees, as the last reply said it. Empty for an empty cart. */
export interface CartPrice {
  subTotal?: Amount;
  /** Negative while a coupon saves something. */
  discount?: Amount;
  totalShipping?: Amount;
  additionalPromoAdjustment?: PriceAdjustment[];
  /** Before store credit. */
  total?: Amount;
  donationAmount?: Amount;
  carryBagAmount?: Amount;
  discountOnMRP?: Amount;
  orderSavedAmount?: Amount;
  orderTotalMRP?: Amount;
  totalPromoDiscountAmount?: Amount;
}

/** One reply of the server. It is replaced as a whole, so groups and prices always belong together. */
export interface Cart {
  cartItems: MyCartData[];
  cartPrice: CartPrice;
  /** As received, for analytics. */
  data: LooseRecord;
}

/** A gift or an add-on of an order that still waits for its payment. */
export interface SubOrderItem {
  orderId: string;
  subOrderId: string;
  /** "Waiting" */
  subOrderStatus: string;
  refundStatus: string;
  recipientName: string;
  estimatedDeliveryDate?: unknown;
  /** Milliseconds since 1970. */
  orderDateTimeStamp?: unknown;
  /** "Fri, 05<sup>th</sup> Mar 27" */
  orderDate: string;
  lastUpdatedStamp: string;
  productImageURL: string;
  productId: string;
  catalogId: string;
  productName: string;
  isInvoiceAvailable?: unknown;
  /** "N" for the first product of the order's part, "Y" for those that go with it. */
  isAddon: 'N' | 'Y';
}
