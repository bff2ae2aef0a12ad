/*
 * Feeds small hand-made carts, gifts and addresses to the property builders of the delivery page
 * and checks what they return. Most checks use toMatchObject, which ignores further properties, so
 * a new key breaks few of them. Tests about days run with a fixed clock, and the last table checks
 * through the journal that unusable input is logged and yields undefined.
 */
import { describeInZones } from '@/base/testInZones';
import { journal } from '@/platform/journal';
import {
  couponClicked,
  DaProductRemovedCT,
  deliveryAddonsCT,
  deliveryDateView,
  deliverySavedAddress,
  deliveryScreenProducts,
  deliveryScreenViewCT,
  deliveryShippingView,
  deliverySlotsViewed,
  freeMessageCard,
  freeMessageCardAdded,
} from './deliveryEvents';

/**
 * Its report date is the day after the faked clock of the day tests. The single empty record in
 * productAddonList is enough to count as an add-on.
 */
const gift = {
  addon: 'N',
  productId: 'CAKE1',
  productName: 'Truffle Cake',
  productPrimaryCategoryId: 'CAKE',
  productPrice: { price: 1199 },
  dateForReport: '20 Dec 2026',
  startTimeSlot: '09:00:00',
  endTimeSlot: '13:00:00',
  productUrl: '/gift/truffle-cake',
  productAddonList: [{}],
  relevantPostalAddressList: [{ toName: 'Asha' }],
};
/**
 * The label "20 Dec" has no hyphen, so the day must be taken from deliveryDateId. The empty second
 * product stands for an add-on and makes is_addon_added true.
 */
const delivery = {
  products: [{ productId: 'MUG1', productPrimaryCategoryId: 'PERSONALIZED', productPrice: 499 }, {}],
  deliveryDetails: { deliveryDate: '20 Dec', deliveryDateId: '20-12-2026', timeSlot: '09:00 - 13:00 Hrs' },
  addressInfo: { pinCode: '110001', city: 'New Delhi' },
};

test('store credit and coupons lower the value of a cart', () => {
  // Two gifts and one add-on, so the product count must be 2.
  const cart = {
    data: { items: [gift, { addon: 'Y' }, gift] },
    orderGrandTotal: 1000,
    totalDiscountAmount: -150,
    vlrUsedAmount: 12.5,
  };
  // The value is 1000 - 12.5 = 987.5. The discount is 150 plus the credit cut to 12, hence 162.
  expect(deliveryScreenViewCT({ ...cart, vlrCashApplied: true, promoCode: 'SAVE' })).toMatchObject({
    cart_value: 987.5,
    total_discount: 162,
    coupon_discount: -150,
    coupon_code: 'SAVE',
    vlr_cash_discount: -12.5,
    total_product_count: 2,
    convenience_fee: 0,
    login_status: true,
  });
  // Without the flag the credit is not subtracted, and without a promo code the coupon discount is
  // 0 although the cart carries -150.
  const withoutCredit = deliveryScreenViewCT(cart);
  expect(withoutCredit).toMatchObject({ cart_value: 1000, vlr_cash_discount: 0, coupon_discount: 0 });
  expect(withoutCredit).not.toHaveProperty('coupon_code');
  // This event keeps the fraction of the credit, 150 + 12.5 = 162.5, and tells the credit even
  // while its flag is missing.
  const clicked = { cart_value: 1000, total_discount: 162.5, vlr_cash_discount: -12.5 };
  expect(couponClicked(cart)).toMatchObject(clicked);
  expect(couponClicked({ ...cart, VLRCashView: true })).toMatchObject({ cart_value: 987.5 });
});

test('the first five gifts are reported by their numbers', () => {
  // Seven gifts, each followed by an add-on, show that add-ons are dropped before the first five
  // are taken; otherwise pid_5 would not be 5.
  const items = [1, 2, 3, 4, 5, 6, 7].flatMap((id) => [{ ...gift, productId: id }, { addon: 'Y' }]);
  const products = deliveryScreenProducts({ data: { items } }) ?? {};
  // Five gifts with eight keys each; a key whose value is undefined counts too.
  expect(Object.keys(products)).toHaveLength(40);
  expect(products).toMatchObject({
    pid_1: 1,
    pid_5: 5,
    recipient_name_1: 'Asha',
    product_price_5: 1199,
    product_url_1: 'https://localhost/gift/truffle-cake',
  });
});

test('a removed gift is reported with its slot, where it has one', () => {
  expect(DaProductRemovedCT(gift)).toMatchObject({
    product_category: 'CAKE',
    delivery_type: 'EXPRESS',
    delivery_slot: '09:00 - 13:00 Hrs',
    is_addon_added: true,
    is_address_selected: true,
    is_variant_available: false,
  });
  // An empty record is still a gift to tell about: the event is built, with empty texts for slot
  // and day.
  expect(DaProductRemovedCT({})).toMatchObject({ delivery_slot: '', date_of_delivery: '' });
});

/**
 * The postcode and country are read from item, the phone from selectedSavedAdd.
 */
const savedAddress = {
  item: { postalcode: '10001', countryName: 'Here' },
  selectedSavedAdd: { phone: '1', city: 'Old Town' },
};
/**
 * The value of isFrom marks an address from the form, whose fields lie directly on the choice.
 */
const typedAddress = { isFrom: 'UpdateAddressScreen', pincode: '10001', phone: '1', countryGeoName: 'Here' };

// The postcode is 10001 in every row, so the key can depend only on the country code.
test.each([
  ['zipcode', 'USA', savedAddress],
  ['zipcode', 'GBR', typedAddress],
  ['pincode', 'IND', savedAddress],
])('an address is reported with its %s in %s', (key, countryGeoId, address) => {
  // Without a product the builder would throw, and the event would come back undefined.
  const choice = { ...address, countryGeoId, productInfo: delivery.products };
  const event = deliverySavedAddress(choice) ?? {};
  expect(event).toMatchObject({ system_pincode: '10001', recipient_mobile: '1', country: 'Here' });
  // Both keys are compared, so the postcode must not appear under the other one as well.
  expect([event.zipcode, event.pincode]).toEqual(
    key === 'zipcode' ? ['10001', undefined] : [undefined, '10001'],
  );
});

describeInZones(() => {
  // Months count from 0, so this is 19 December, one minute before local midnight: the latest
  // moment at which the 20th is still tomorrow.
  beforeAll(() => jest.useFakeTimers({ now: new Date(2026, 11, 19, 23, 59) }));
  afterAll(() => jest.useRealTimers());

  test('the day of delivery is told as a date and as tomorrow', () => {
    const flags = { is_date_today: false, is_date_tomorrow: true };
    // The same day as two instants: they differ wherever the local zone is not at UTC, which shows
    // which start of day a builder uses.
    const utc = { date_of_delivery: new Date('2026-12-20T00:00:00Z'), ...flags };
    const local = { date_of_delivery: new Date(2026, 11, 20), ...flags, delivery_type: 'COURIER' };
    expect(deliveryAddonsCT(gift, {})).toMatchObject(utc);
    expect(deliverySavedAddress({ ...delivery, productInfo: [{}] })).toMatchObject(utc);
    expect(deliveryDateView(delivery)).toMatchObject({ ...local, is_addon_added: true });
    expect(deliverySlotsViewed(delivery)).toMatchObject(local);
    const undated = { ...delivery, deliveryDetails: {} };
    expect(deliveryShippingView(undated)).toMatchObject({
      date_of_delivery: '',
      is_date_today: false,
      is_date_tomorrow: false,
    });
  });
});

// Three ways to fail: a cart without a list of items, a subject that is not a record, and a
// delivery without a first product.
test.each([
  ['deliveryScreenViewCT', { data: {} }, deliveryScreenViewCT],
  ['couponClicked', {}, couponClicked],
  ['deliveryScreenProducts', undefined, deliveryScreenProducts],
  ['freeMessageCard', undefined, freeMessageCard],
  ['freeMessageCardAdded', null, freeMessageCardAdded],
  ['deliveryAddonsCT', 'gift', deliveryAddonsCT],
  ['deliveryDateView', { products: [] }, deliveryDateView],
  ['deliverySavedAddress', { productInfo: null }, deliverySavedAddress],
])('%s of %j is logged and tells nothing', (name, subject, tell) => {
  // Each row expects exactly one log entry, so those of earlier rows must go first.
  journal.clear();
  expect(tell(subject)).toBeUndefined();
  expect(journal.of('firebase', 'log').map(({ details }) => details[0])).toEqual([name]);
});
