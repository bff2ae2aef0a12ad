/*
 * Checks both parsers of the delivery page against small server replies written out in place. The
 * first test reads one gift rich in fields and one nearly bare, so that filled fields and
 * fallbacks are both seen. The second mixes empty entries into the coupons and then repeats the
 * reply with a status of another type. toMatchObject compares only the fields it names, so what an
 * expectation leaves out is not checked.
 */
import { DeliveryDetailsParser } from './deliveryDetailsParser';

const { parseDeliveryDetails, parseCouponDetails } = DeliveryDetailsParser;

const gift = {
  cartItemIndex: 0,
  productId: 'CAKE01',
  itemSubTotal: 1199.5,
  productPrimaryCategoryId: 'CAKE',
  supplierPartyId: 'V1',
};
test('a gift with what the server says of it, and one of which it says little', () => {
  const [full, plain] = parseDeliveryDetails([
    {
      ...gift,
      productAddonList: [{ itemIndex: 1, productId: 'CANDLE', price: 49 }],
      freqBoughtAddons: [{ productId: 'CANDLE', price: 49, imageUrl: 'candle.jpg' }],
      // Half past midnight in India.
      deliveryDate: Date.parse('2027-03-05T00:30:00+05:30'),
      startTimeSlot: '09:00:00',
      endTimeSlot: '13:00:00',
      selectedPostalContactMechId: 12,
      relevantPostalAddressList: [
        { contactMechId: '11', toName: 'Ravi' },
        { contactMechId: '12', toName: 'Asha', doorBell: 'Rao' },
      ],
      selectedTelecomNumber: { countryCode: '91' },
      messageOnCake: { itemMessage: 'For Asha' },
      expiredStartTimeSlot: '',
      timeSlotChangeMsg: 'moved',
    },
    { ...gift, cartItemIndex: 2, startTimeSlot: '09:00:00', primaryKeywordId: 'balloons', cakeMsg: 'Hi' },
  ]);
  // The add-on brings no quantity or supplier: the first becomes 0, the second comes from its
  // gift. The chosen address id is the number 12 and the saved one the text '12', so they must be
  // compared as text.
  expect(full).toMatchObject({
    products: [
      { isAddOns: 'N', productPrice: 1199.5 },
      { isAddOns: 'Y', cartItemIndex: 1, quantity: 0, supplierPartyId: 'V1', variantType: '' },
    ],
    deliveryDetails: {
      isDateAvailable: true,
      deliveryDate: '05 Mar',
      deliveryDateId: '05-03-2027',
      timeSlot: '09:00 - 13:00 Hrs',
    },
    addressDetails: { contactMechId: '12', toName: 'Asha', doorbell: 'Rao', contactNumber: '' },
    messageDetails: { cakeMsg: 'For Asha', showMsgCardBox: true },
    addons: [{ productQty: 0, productImage: 'candle.jpg' }],
    selectedFilter: 'All',
  });
  expect(full?.filteredAddons).toBe(full?.addons);
  // An empty expiredStartTimeSlot counts as not moved, so the message 'moved' must not reach the
  // product.
  expect(full?.products[0]?.timeSlotChangeMsg).toBeUndefined();
  // Without a date, the start slot that this gift does have is not read.
  expect(plain?.deliveryDetails).toEqual({
    isDateAvailable: false,
    isDateNotAdded: false,
    expiredTime: false,
  });
  expect(plain?.addressDetails.contactMechId).toBeUndefined();
  expect(plain?.messageDetails).toMatchObject({ cakeMsg: 'Hi', showMsgCardBox: false });
});

test('coupons on offer: presents first, and no empty lists', () => {
  const reply = {
    status: 200,
    data: {
      giftCoupon: [
        { promoCode: 'A', valueType: 'PERCENT', amount: 10, expiryDate: '1 May' },
        {},
        { promoCode: 'B', valueType: 'AMOUNT', amount: 150 },
        { promoCode: 'C', valueType: 'OTHER', amount: 1 },
      ],
      contentList: {
        listData: [
          { title: 'None', couponList: [{}] },
          { title: 'Offers', couponList: [{ couponCode: 'D' }] },
        ],
      },
    },
  };
  const lists = parseCouponDetails(reply);
  // The empty record among the four gift coupons is dropped, which leaves 3; 'None' held nothing
  // else and goes altogether.
  expect(lists.map(({ couponTitle, couponList }) => [couponTitle, couponList.length])).toEqual([
    ['Gift Coupons', 3],
    ['Offers', 1],
  ]);
  expect(lists[0]?.couponList.map(({ couponDetails }) => couponDetails)).toEqual([
    'You have 10% to avail discount.',
    'You have ₹150 to avail discount.',
    '',
  ]);
  expect(lists[0]?.couponList[0]).toMatchObject({
    couponTerms: '  Your coupon will expire on 1 May',
    amount: 0,
    expiryDate: '',
  });
  // The status is compared strictly, so the text '200' yields no coupons.
  expect(parseCouponDetails({ ...reply, status: '200' })).toEqual([]);
});
