/*
 * Runs the operations of `ApiBuilder` against a test shop and checks them from both ends. The
 * first table calls operations by name and matches the reply, which shows that the server
 * understood the fields. The second looks at the request instead, for operations whose path or
 * body depends on their arguments. Both share one shop and one login made before the first test.
 */
import type { ServerResponse } from '@/base/serverResponse';
import { testShop } from '../../../scripts/testShop';
import { known } from '../../../shop/catalogue/known';
import { ApiBuilder } from './apiBuilder';

/**
 * The day matters to the tables below: `getDateAndShippingDetailsTomorrow` asks for 12/01/2027,
 * the day after this one, so the two dates have to move together.
 */
const shop = testShop('2027-01-11T00:00:00Z');
// The arrow returns what `logInAsha` gives, so Jest waits for a promise before it starts the first
// test.
beforeAll(() => shop.logInAsha());

/**
 * Products are named by what is special about them, and the ids come from the catalogue, so no id
 * is written out in the tables.
 */
const { cakeOfThreeChoices: cake, plantByHand, plantByCourier, dearerOnOneDay, abroad } = known;
/**
 * Spread into the delivery questions. `resolvePincode` and `getPinSelection` have to come back to
 * the same pincode, the latter from its first two digits, '56'.
 */
const home = { pinCode: '560038', countryGeoId: 'IND' };
/**
 * For replies whose `data` is itself a text, such as JSON not yet parsed. The double quotes inside
 * the part are deliberate: '"uk/gifts"' matches that whole JSON string, but not "uk/gifts-lp".
 */
const aText = (part: string) => expect.stringContaining(part);
/**
 * Passes when at least one entry has these fields, whatever its place and whatever else the list
 * holds. `aListWith({})` therefore asks only that the list is not empty. A list written out in the
 * table is stricter, since `toMatchObject` also compares its length: `[{ productId: cake }]`
 * stands for exactly one entry.
 */
const aListWith = (entry: object) => expect.arrayContaining([expect.objectContaining(entry)]);
/**
 * Matches whatever is neither null nor undefined, so an empty object or list passes too.
 */
const something = expect.anything();

/**
 * Ties each row to the signature of its operation, so a renamed operation or a wrong field fails
 * the type check. The keys are optional: an operation without a row is accepted and simply not
 * asked in the first table.
 */
type Builder = typeof ApiBuilder;
/** What an operation is asked, and what in the reply shows that the server has understood. */
type Answers = { [Name in keyof Builder]?: [fields: Parameters<Builder[Name]>, reply: object] };

/**
 * Some rows check more than the shape. `getTestimonialsR2` with `size: 1, page: 1` expects the
 * review ending in -2, so pages count from zero: page 0 holds the first review and page 1 the
 * second. `isProductStockAvailable` gets two ids in one text, parted by a comma, and expects one
 * entry for each, in the order asked.
 */
const answers: Answers = {
  getJsonFromContentId: [[{ ctId: 'know_more' }], { data: aText('"courier"') }],
  fetchHomeData: [[], { status: 200, data: something }],
  getSystemProperty: [[{ resource: 'vlr', name: 'enable.donation' }], { data: { value: 'Y' } }],
  fetchHomePageData: [[], { mainContent: something, quickSearchContent: something }],
  fetchInfoPage: [['/info/faq'], { mainContent: something }],
  fetchR2StaticDate: [['/cities/country/GBR', 'harbor'], { data: aListWith({ cityId: 'LON' }) }],
  occasionListR2: [[], aListWith({ value: 'BIRTHDAY' })],
  relationListR2: [[], aListWith({ value: 'MOTHER' })],
  occasionTextR2: [[], { prefilledRelation: something }],
  getVlrWalletsTncData: [[], { data: aText('<li>') }],
  fetchOccasionList: [[], { data: { occasionList: aText('"anniversary"') } }],
  fetchGiftTypeList: [[], { data: { giftTypeList: aText('"cakes"') } }],
  occasion: [[{ catalogId: 'india' }], { data: { occasionList: aText('"anniversary"') } }],
  getSalutationId: [[], { data: aText('"MR"') }],

  fetchCategories: [[{ catalogId: 'uk' }], { data: { CATEGORY_LIST: aText('"uk/gifts"') } }],
  fetchMenuDataR2: [['uk', 'uk/gifts-lp-hm'], { menu: aText('"uk/gifts"') }],
  fetchProductList: [['size=1&qs=cake%20of%20your%20choice'], { data: [{ productId: cake }] }],
  fetchPLPTopBanner: [['/category/cakes-lp'], { categoryBanner: something }],
  fetchProductAttributes: [['/global/static/product_attr_tag'], { bestseller: something }],
  fetchGiftItemInfo: [[{ productIds: cake }], { data: { productSummaryDetails: { [cake]: something } } }],
  fetchGiftItemInfoForR2: [[`productIds=${cake}`], { productSummaryDetails: { [cake]: something } }],
  fetchAutoSuggestions: [[{ geoId: 'uk', keyword: 'cakes' }], aListWith({ targetUrl: aText('/uk/cakes') })],
  getAutoSuggestions: [
    [{ catalogId: 'uk', qs: 'cakes' }],
    { data: { categories: { productType: [{ category: 'uk/cakes' }] } } },
  ],
  fetchPopularSearchesData: [[{ catalogId: 'uk' }], { data: { popularSearch: aText('"uk/cakes"') } }],
  fetchRecentlyViewed: [[{ productId: cake }], { data: { productResults: [{ productId: cake }] } }],
  youMayAlsoLike: [[{ viewSize: 1, productId: cake }], { data: { productResults: [something] } }],
  productOthersLooking: [[{ productId: cake, lastViewIndex: 0 }], { totalSize: expect.any(Number) }],
  fetchCategoryReviews: [[{ categoryId: 'cakes' }], { status: 200, data: aListWith({}) }],
  fetchCategoryReviewsR2: [[{ categoryId: 'cakes', size: 1 }], { data: [{ reviewText: something }] }],
  fetchProductReviews: [[{ productId: cake }], { data: aListWith({ identifier: `${cake}-1` }) }],
  fetchProductReviewsR2: [[{ productId: cake, size: 1 }], { data: [{ identifier: `${cake}-1` }] }],
  fetchProductRatingsR2: [[{ productId: cake }], { ratingValue: expect.any(Number) }],
  fetchCategoryRatingsR2: [[{ categoryId: 'cakes' }], { ratingValue: expect.any(Number) }],
  getTestimonials: [
    [{ pageType: 'product', productId: cake }],
    { data: { reviews: { testimonialReviews: aListWith({ id: `${cake}-1` }) } } },
  ],
  getTestimonialsR2: [
    [{ pageType: 'product', productId: cake, size: 1, page: 1 }],
    { data: [{ id: `${cake}-2` }] },
  ],

  getProductDetailsV2: [[{ productId: cake }], { data: { productId: cake } }],
  isProductAddedToCart: [[{ baseProductId: cake, productId: cake }], { data: { itemExist: false } }],
  isProductStockAvailable: [
    [{ productId: `${cake},X` }],
    { data: [{ productId: cake }, { productId: 'X' }] },
  ],
  getFrequentlyProducts: [[{ productId: cake }], { isFBTAddonAvialable: true }],
  fetchAddOns: [[{ productId: cake }], { data: { addonDetails: { isAddonsAvailable: 'Y' } } }],
  getPriceSurge: [[{ productId: dearerOnOneDay }], { data: { eventDates: [something] } }],
  getAWSPreSignedUrl: [[{ fileName: 'me.jpg', isBeacon: 'N' }], { data: { presignedUrl: aText('me.jpg') } }],
  getDateAndShippingDetails: [[{ productId: cake, ...home }], { data: { shippingDetails: something } }],
  getDateAndShippingDetailsTomorrow: [
    [{ productId: cake, ...home, deliveryDate: '12/01/2027' }],
    { selectedShippingMethod: 'STANDARD' },
  ],
  getDeliveryDatesAndGeoPrice: [[{ productId: cake }], { data: { currencyUsed: 'INR' } }],
  getDeliveryDates: [[{ productId: cake, ...home }], { data: { isDatesAvailable: true } }],
  getBlockedDates: [[{ productId: cake, pincode: known.closedPincode }], { displayCatalogContent: true }],
  fetchEarliestDeliveries: [
    [{ productIds: `${plantByHand},${plantByCourier}` }],
    { deliveryDates: { [plantByHand]: something, [plantByCourier]: something } },
  ],
  getShippingDetailsForIntl: [[{ productId: abroad, city: 'LON' }], { data: aText('"shippingDetails"') }],
  getInternationalTimeSlot: [
    [{ productId: abroad, city: 'LON', shipmentType: 'INTL_STANDARD' }],
    { data: aText('"deliveryDates":["') },
  ],
  productDeliveryTimeLeft: [[], { data: { isDeliveryTimeAvailable: true } }],
  fetchRemainingTimeForTodayDelivery: [[], { data: { isDeliveryTimeAvailable: true } }],

  resolvePincode: [[{ latitude: 12.97, longitude: 77.64 }], { data: { pincode: home.pinCode } }],
  getPinSelection: [['56'], aListWith({ [home.pinCode]: something })],
  getCityOnPincode: [[{ pincode: home.pinCode }], { data: ['Bengaluru'] }],
  getCitySelection: [[{ productId: abroad }], { data: aText('"London"') }],
  getCitySelectionForDigital: [[{ countryGeoId: 'GBR' }], { data: aListWith({ cityName: 'London' }) }],
  getSuggestedCities: [[{ cityHint: 'jaip' }], { data: [{ geoName: 'Jaipur' }] }],
  countryCodes: [[], { data: { allCountryCodes: aListWith({ 91: 'India' }) } }],

  getUserType: [[{ partyId: '1' }], { data: expect.any(String) }],
  myOrderCheck: [[{ viewIndex: 0, viewSize: 1 }], { data: { subOrdersList: [something] } }],
  getRecentOrderDetails: [[], { data: { subOrdersList: something } }],
};

// The type argument widens the pairs, because the fields differ from row to row and have no common
// type. '%s' puts the operation's name in the title of its test.
test.each(Object.entries<[unknown[], object]>(answers))('%s', async (name, [fields, reply]) => {
  // The name is a plain string here, hence `Reflect.get`. The operation is called detached from
  // `ApiBuilder`, so one that relied on `this` would fail. Extra fields in the reply are ignored.
  expect(await Reflect.get(ApiBuilder, name)(...fields)).toMatchObject(reply);
});

/**
 * The space in `note` is there to show the encoding: it must be sent as %20, not as a plus sign.
 */
const order = { isWallet: 'EXT_RPAY', note: 'a b' };
/**
 * `isWallet` travels under the name `checkOutPaymentId`. With an order id of '71' the same form
 * goes to `retryPayment`, with `&orderId=71` at its end.
 */
const orderForm = 'checkOutPaymentId=EXT_RPAY&note=a%20b';
/**
 * Sent in two ways: as the form `id=a%20b`, or as JSON when the third argument is true. A bare
 * text such as O71 goes out unchanged in the first case and in quotes in the second.
 */
const answer = { id: 'a b' };

// Each row pairs the expected request with the call that makes it. Several rows pass an empty text
// to pin down what replaces a missing value: `fetchInfoPage` falls back to about-us,
// `getVlrWalletPrice` drops its query, and `creteOrderId` creates an order instead of retrying
// one.
test.each<[request: string, ask: () => Promise<ServerResponse>]>([
  ['lantern/v1/menus-alt/default-menu-hm', () => ApiBuilder.fetchMenuDataR2('india', 'uk/gifts-lp-hm')],
  ['lantern/v1/menus-alt', () => ApiBuilder.fetchMenuDataR2('uk', '')],
  ['lantern/v1/info/about-us', () => ApiBuilder.fetchInfoPage('')],
  ['gwb', () => ApiBuilder.getVlrWalletPrice('')],
  ['gwb?orderId=71', () => ApiBuilder.getVlrWalletPrice('71')],
  [`createOrder ${orderForm}`, () => ApiBuilder.creteOrderId(order, '')],
  [`retryPayment ${orderForm}&orderId=71`, () => ApiBuilder.creteOrderId(order, '71')],
  [
    'storePaymentGatewayResponse?checkOutPaymentId=EXT_RPAY id=a%20b',
    () => ApiBuilder.storePaymentGatewayResponse(answer, 'EXT_RPAY'),
  ],
  [
    'storePaymentGatewayResponse?checkOutPaymentId=EXT_PAYU {"id":"a b"}',
    () => ApiBuilder.storePaymentGatewayResponse(answer, 'EXT_PAYU', true),
  ],
  [
    'storePaymentGatewayResponse?checkOutPaymentId=EXT_PAYTM O71',
    () => ApiBuilder.storePaymentGatewayResponse('O71', 'EXT_PAYTM'),
  ],
  [
    'storePaymentGatewayResponse?checkOutPaymentId=EXT_RPAY "O71"',
    () => ApiBuilder.storePaymentGatewayResponse('O71', 'EXT_RPAY', true),
  ],
  ['createTicketFromContactUs', () => ApiBuilder.submitUsersRaisedQuery(true, {})],
  ['createticket', () => ApiBuilder.submitUsersRaisedQuery(false, {})],
])('sends %s', async (request, ask) => {
  // The reply is dropped, as only the request counts in this table.
  await ask();
  // Compares the whole text, path and body together, so a changed order of fields fails as well.
  // If nothing was sent, `?.` yields undefined and the comparison fails with a readable message.
  expect(shop.sent[0]?.text).toBe(request);
});
