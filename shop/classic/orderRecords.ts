/*
 * Turns placed orders into the records that the app's pages show: the orders list, the tracking
 * page and the page after the payment. State is not read from a stored field but worked out from
 * the history of a sub-order at the given time, so the same order gives other records later. Names
 * and pictures come from today's catalogue, while prices and quantities come from the order
 * itself. The tracking record builds on the list entry and relies on the order of its products.
 */
import { addons, findGift, orderedName } from '../catalogue';
import type { Gift } from '../catalogue/gift';
import { countries } from '../content/countries';
import { inRupees } from '../money';
import { costsOf } from '../orderCosts';
import { historyOf, promisedTime } from '../orders';
import type { AddonLine, CartLine, PlacedOrder, SubOrder } from '../orderTypes';
import type { SavedAddress } from '../people';
import { adjustments, orderedPicture, pictureOf } from './cartRecords';

/**
 * The line may name a variant, so the gift found can have another id than the line. It may also be
 * undefined, which is why the records below carry fallbacks.
 */
const giftOf = ({ line }: SubOrder) => findGift(line.productId);

/** State and times of a sub-order. */
const progress = (order: PlacedOrder, subOrder: SubOrder, now: number) => {
  // History is a map from state to the time it was reached.
  const history = historyOf(order, subOrder, now);
  // The last entry put into the map is the current state, so the map must be filled in order of
  // time. If it ends with "Shipped", the state is "Shipped" and since is the time of that. An
  // empty map means "Confirmed" since the order was placed.
  const [state = 'Confirmed', since = order.placedAt] = [...history].at(-1) ?? [];
  return { history, state, since };
};

const addonEntry = ({ productId, price, quantity }: AddonLine, origin: string) => {
  // An add-on that has left the catalogue keeps its price and quantity from the order, but has an
  // empty name and no picture of its own.
  const addon = addons.find(({ id }) => id === productId);
  return {
    productId,
    productName: addon?.name ?? '',
    quantity,
    price: inRupees(price),
    picture: pictureOf(origin, addon?.picture ?? ''),
  };
};

/** An entry of the orders list: the gift first, then its add-ons. */
export const subOrderSummary = (order: PlacedOrder, subOrder: SubOrder, now: number, origin: string) => {
  const { history, state, since } = progress(order, subOrder, now);
  // Looked up once for the picture, the link and the catalogue. When the gift is gone from the
  // catalogue, "india" stands in, and the add-ons take the same value.
  const gift = giftOf(subOrder);
  const catalogId = gift?.catalogId ?? 'india';
  return {
    orderId: order.orderId,
    subOrderId: subOrder.subOrderId,
    subOrderStatus: state,
    refundStatus: null,
    orderDate: order.placedAt,
    lastUpdatedStamp: since,
    deliveredDate: history.get('Delivered') ?? null,
    estimatedDeliveryDate: promisedTime(subOrder),
    recipientName: subOrder.receiver.name,
    isGSTGeneratedForSubOrder: history.has('Delivered'),
    productList: [
      {
        productId: subOrder.line.productId,
        productName: orderedName(subOrder.line.productId),
        productImageURL: orderedPicture(origin, gift, subOrder.line),
        catalogId,
        productUrl: `/gift/${gift?.slug}`,
      },
      ...subOrder.line.addons.map((addon) => {
        // Price and quantity are dropped here, as the list does not show them; trackingRecord puts
        // them back by position.
        const { productId, productName, picture } = addonEntry(addon, origin);
        return { productId, productName, productImageURL: picture, catalogId, productUrl: '' };
      }),
    ],
  };
};

/** A sub-order as the tracking page follows it. */
export const trackingRecord = (order: PlacedOrder, subOrder: SubOrder, now: number, origin: string) => {
  // The same time must go to this call and to subOrderSummary below, or the state and the dates of
  // one record could differ.
  const { history, state } = progress(order, subOrder, now);
  const { line } = subOrder;
  const costs = costsOf(order, subOrder);
  const receiver: SavedAddress = subOrder.receiver;
  const gift = giftOf(subOrder);
  // Only the products are taken from the list entry, so that both pages show the same names and
  // pictures in the same order.
  const { productList } = subOrderSummary(order, subOrder, now, origin);
  // Asks whether the state was ever reached, not whether it is the current one, so the tracking
  // number need not vanish on delivery. Sub-order 77 gets VC77, and an empty string before it is
  // shipped.
  const isSent = history.has('Shipped');
  return {
    subOrderId: subOrder.subOrderId,
    orderId: order.orderId,
    subOrderStatus: state,
    trackingIdNumber: isSent ? `VC${subOrder.subOrderId}` : '',
    orderStatusDateStr: '',
    orderDate: order.placedAt,
    GiftingPartnerAssignedDate: history.get('Gifting Partner Assigned') ?? null,
    processingStatusDate: history.get('Processing') ?? null,
    OutForDeliveryStatusDate: history.get('Out For Delivery') ?? null,
    deliveredDate: history.get('Delivered') ?? null,
    deliveryDetails: {
      estimatedDeliveryDate: promisedTime(subOrder),
      deliveryStartTime: line.booking?.start ?? '',
      deliveryEndTime: line.booking?.end ?? '',
    },
    recipientDetails: {
      recipientName: receiver.name,
      recipientContactNumber: receiver.phone,
      addressPurposeTypeId: gift?.isDigital ? 'DIGITAL_LOCATION' : '',
      recipientEmail: receiver.email ?? '',
      doorBellName: receiver.doorBell ?? '',
      houseNo: receiver.houseNo ?? '',
      recipientAddress1: [receiver.address, receiver.address2].filter(Boolean).join(', '),
      landmark: receiver.landmark ?? '',
      recipientFlatHouseNo: receiver.flatHouseNo ?? '',
      recipientAreaLocality: receiver.locality ?? '',
      recipientCity: receiver.city,
      recipientPostalCode: receiver.pincode,
    },
    productDetails: productList.map((product, index) => {
      // The list has the gift at 0 and the add-ons after it, hence the shift by one. Index 0 looks
      // up addons[-1], which is undefined, and falls back to the line of the gift; index 1 gives
      // the first add-on. Another order in subOrderSummary would put prices on the wrong products.
      const { price, quantity } = line.addons[index - 1] ?? line;
      const addressInfo = { city: receiver.city, countryGeoId: receiver.countryGeoId };
      // Index 0 is falsy, so the address goes with the gift alone and not with its add-ons.
      return { ...product, price: inRupees(price), quantity, ...(index ? {} : { addressInfo }) };
    }),
    priceDetails: {
      totalAmount: inRupees(costs.goods),
      totalDiscount: inRupees(costs.saving),
      shippingSharges: inRupees(costs.shipping),
      additionalPromoAdjustment: costs.extras.map(({ name, price }) => ({
        promoText: name,
        additionalAmount: inRupees(price),
      })),
      totalAmountForSubOrder: inRupees(costs.total),
    },
  };
};

/** What the shopper has written or uploaded for a gift, with the texts that are still empty. */
const personalOptions = ({ personalOptions: given, cakeMessage }: CartLine, gift: Gift | undefined) =>
  (gift?.personalFields ?? []).flatMap(({ name, label, type, required, most }) => {
    // Goes by the fields the gift has now, matched by name; an option whose field is gone from the
    // catalogue is not shown.
    const option = given.find(({ fieldName }) => fieldName === name);
    // An upload that was not made is left out, whereas an unwritten text stays with an empty value
    // so that the shopper can still fill it in.
    if (!option && type !== 'TEXT') return [];
    // The text for a cake is kept on the line, not among the options. The filter turns an empty
    // message into an empty list, not a list with an empty text, so both kinds of field look alike
    // when unwritten.
    const value = name === 'msgOnCake' ? [cakeMessage].filter(Boolean) : (option?.value ?? []);
    return {
      fieldName: name,
      label,
      contentType: type,
      required: required ? 'Y' : 'N',
      maxSize: most,
      value,
    };
  });

const orderItem = (subOrder: SubOrder, origin: string) => {
  const { line } = subOrder;
  const gift = giftOf(subOrder);
  // The line's id matches a variant only if one was chosen; for the plain gift there is none and
  // the feature set is empty. A key of "a|b" gives the features a and b.
  const variant = gift?.variants.find(({ id }) => id === line.productId);
  return {
    productId: line.productId,
    baseProductId: gift?.id ?? '',
    productName: orderedName(line.productId),
    quantity: line.quantity,
    price: inRupees(line.price),
    shippingPrice: inRupees(line.booking?.price ?? 0),
    skuId: line.productId,
    primaryProductCategoryId: gift?.kind ?? '',
    productCategoryId: gift?.type ?? '',
    absoluteLargeImageUrl: orderedPicture(origin, gift, line),
    featureSet: variant?.key.split('|') ?? [],
    orderItemSeqId: line.seqId,
    personalizedOptions: [personalOptions(line, gift)],
    addons: line.addons.map((addon) => {
      // Takes the picture out of the entry because this page reads it under another key.
      const { picture, ...entry } = addonEntry(addon, origin);
      return { ...entry, productCategoryId: 'addons', absoluteLargeImageUrl: picture };
    }),
  };
};

/** A whole order as the page after the payment shows it. */
export const orderRecord = (order: PlacedOrder, now: number, origin: string) => {
  // The totals are those stored with the order, not sums worked out again from its lines.
  const { amounts } = order;
  // One progress for each sub-order, at the same index, which the list below uses to pair them.
  // The state of the first one stands for the whole order, and an order without sub-orders gets an
  // empty state.
  const states = order.subOrders.map((subOrder) => progress(order, subOrder, now));
  return {
    isPaymentReceived: order.paidAt !== undefined,
    orderId: order.orderId,
    orderStatus: states[0]?.state ?? '',
    orderTotal: inRupees(amounts.total),
    orderSubTotal: inRupees(amounts.goodsTotal),
    orderDiscount: inRupees(amounts.couponSaving),
    orderShippingCharge: inRupees(amounts.shipping),
    donationAmount: inRupees(amounts.donation),
    additionalPromoAdjustment: adjustments(amounts),
    paymentMethod: order.gateway,
    appliedCouponCode: amounts.couponCode,
    allSubOrders: order.subOrders.map((subOrder, index) => {
      // Fields without a booking fall back to a shipping price of 0 and empty times, so the record
      // has the same keys for each sub-order.
      const { line } = subOrder;
      const receiver: SavedAddress = subOrder.receiver;
      return {
        orderId: order.orderId,
        subOrderId: subOrder.subOrderId,
        isDigital: giftOf(subOrder)?.isDigital ?? false,
        shippingTotal: inRupees(line.booking?.price ?? 0),
        isGSTGeneratedForSubOrder: states[index]?.history.has('Delivered') ?? false,
        supplierPartyId: 'SUP1',
        partyInfo: { partyPhone: '18001234567' },
        recipientInfo: {
          recipientName: receiver.name,
          recipientNumber: receiver.phone,
          recipientAttnName: receiver.email ?? '',
          doorBellName: receiver.doorBell ?? '',
          houseNo: receiver.houseNo ?? '',
          flatHouseNo: receiver.flatHouseNo ?? '',
          address1: receiver.address,
          address2: receiver.address2,
          areaLocality: receiver.locality ?? '',
          landmark: receiver.landmark ?? '',
          city: receiver.city || '_NA_',
          postalCode: receiver.pincode,
          countryGeoName: countries.find(({ id }) => id === receiver.countryGeoId)?.name ?? '',
          countryCode: receiver.countryCode,
        },
        shippingInfo: {
          orderDate: order.placedAt,
          estimatedDeliveryDate: promisedTime(subOrder),
          shipmentMethodType: line.booking?.methodId ?? '',
          timeSlot: { startTime: line.booking?.start ?? '', endTime: line.booking?.end ?? '' },
        },
        reminderInfo: line.fields.occasion ? [{ occasion: line.fields.occasion }] : [],
        allOrderItems: [orderItem(subOrder, origin)],
      };
    }),
  };
};
