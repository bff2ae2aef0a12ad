/*
 * Checks how the cart's event properties are worked out: money, gift counts, days, country and way
 * of delivery. The functions are called directly with small carts, and only the clock is faked.
 * The tests of days stand inside describeInZones, because a day from the report and a day from a
 * delivery are read by different clocks.
 */
import { describeInZones } from '@/base/testInZones';
import {
  cartAddonAdded,
  cartAddonRemove,
  cartProductData,
  deliveryDatePopUp,
  deliveryDateView,
  deliveryShippingPopUpViewed,
  deliverySlotsViewed,
  productRemoved,
} from './cartProperties';

test.each([
  ['store credit in use', 1499.5, 150, 200, [1299, 350, -150, -200]],
  ['no store credit', 1499.5, 150, undefined, [1499, 0, -150, 0]],
  ['store credit of nothing', '1499', '150', 0, [1499, 150, -150, 0]],
  ['no coupon', 1499, undefined, 200, [1299, 0, 0, -200]],
  ['no prices yet', undefined, undefined, undefined, [0, 0, 0, 0]],
])('the money of a cart with %s', (_case, total, totalPromoDiscountAmount, credit, money) => {
  // Fractions are cut off: 1499.5 - 200 = 1299.5 gives 1299. total_discount is a sum only when
  // discount and credit are both given, so 150 and 200 give 350, 150 and 0 give 150, but a missing
  // one gives 0.
  const properties = cartProductData({}, { total, totalPromoDiscountAmount }, credit);
  const keys = ['cart_value', 'total_discount', 'coupon_discount', 'vlr_cash_discount'];
  expect(keys.map((key) => properties?.[key])).toEqual(money);
});

test('a cart counts its gifts without their add-ons', () => {
  const items = [{ addon: 'N' }, { addon: 'Y' }, { addon: 'Y' }, { addon: 'N' }];
  expect(cartProductData({ items, additionalPromoAdjustment: [{ additionalAmount: 49 }] })).toMatchObject({
    total_product_count: 2,
    is_addon_added: true,
    convenience_fee: 49,
  });
  expect(cartProductData({ items: [{ addon: 'N' }] })).toMatchObject({ is_addon_added: false });
});

const mug = { productId: 'MUG', primaryProductCategoryId: 'personalized', dateForReport: '14 Mar 2027' };
/**
 * price is 2 x 199 = 398, so the tests can tell that a removed add-on reports its unitPrice and an
 * added one its price.
 */
const bear = { productName: 'Bear', price: 398, unitPrice: 199, quantity: 2 };
const group = { items: [mug, bear], shippingMethodId: 'STD', deliveryLocation: 'Indiranagar' };

describeInZones(() => {
  // Ten minutes before midnight on 13 March, as months count from 0. In zones well behind
  // Greenwich it is already the 14th there, so a mix-up of the two clocks would make tomorrow look
  // like today.
  beforeAll(() => jest.useFakeTimers({ now: new Date(2027, 2, 13, 23, 50) }));
  afterAll(() => jest.useRealTimers());

  test('days from the report are told as in Greenwich', () => {
    const tomorrow = {
      date_of_delivery: new Date('2027-03-14T00:00:00Z'),
      is_date_today: false,
      is_date_tomorrow: true,
    };
    expect(cartAddonRemove(group, [bear])).toMatchObject({
      ...tomorrow,
      delivery_type: 'COURIER',
      addon_price: 199,
    });
    expect(cartAddonAdded(mug, bear)).toMatchObject({ ...tomorrow, pid: 'MUG', addon_price: 398 });
    expect(productRemoved(group, [{ isIntlCatalog: true }])).toMatchObject({
      ...tomorrow,
      delivery_type: 'STD',
      is_international: true,
      is_addon_added: true,
    });
    expect(cartAddonAdded({ productId: 'MUG' }, bear)).toMatchObject({
      date_of_delivery: '',
      is_date_today: false,
      is_date_tomorrow: false,
    });
  });

  // deliveryDate decides when it can be read as a day. A text such as 'Sun, 14 Mar' falls back to
  // dateForReport, but with no deliveryDate at all there is no day.
  test.each([
    ['the day itself', { deliveryDate: '13-03-2027', dateForReport: '14 Mar 2027' }, 13],
    ['a text for the shopper', { deliveryDate: 'Sun, 14 Mar', dateForReport: '14 Mar 2027' }, 14],
    ['nothing', { dateForReport: '14 Mar 2027' }, undefined],
  ])('days from a delivery that holds %s are told as on the phone', (_case, delivery, day) => {
    const told = {
      date_of_delivery: day ? new Date(2027, 2, day) : '',
      is_date_today: day === 13,
      is_date_tomorrow: day === 14,
    };
    expect(deliverySlotsViewed({ deliveryDetails: delivery })).toMatchObject(told);
    expect(deliveryDatePopUp({ ...group, ...delivery })).toMatchObject(told);
  });
});

test('a gift abroad names its country, and the way of delivery only in the list of methods', () => {
  const abroad = { items: [{ ...mug, isIntlCatalog: true, productCatalogId: 'uae' }], total: '2499.75' };
  expect(deliveryDatePopUp(abroad, { nextAvailableDateDiff: 3 })).toMatchObject({
    country: 'uae',
    delivery_type: '',
    next_available_date_difference: 3,
    cart_value: 2499,
    is_addon_added: false,
  });
  expect(deliveryShippingPopUpViewed(abroad)).toMatchObject({ country: 'uae', delivery_type: 'COURIER' });
  expect(deliveryShippingPopUpViewed(group)).toMatchObject({ country: 'India' });
  // The category leads to the way of delivery: CAKE gives EXPRESS here, where personalized gave
  // COURIER above.
  expect(deliveryDateView({ productPrimaryCategoryId: 'CAKE', cartPrice: { total: 899 } })).toMatchObject({
    country: 'India',
    delivery_type: 'EXPRESS',
    cart_value: 899,
  });
});
