/*
 * Runs the tracker's reports through one table-driven test. Each case names an operation, calls it
 * with a set of records, and gives the hit name and keys expected for the full set. The same call
 * is then repeated with sparse and empty records, where a hit must still go out without broken
 * values or readable personal data. The stored shopper and the previous page name are set again
 * before every test, and the hits are read from the journal. A last test covers calls that must
 * stay silent.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { provideAppState } from '@/base/appState';
import type { ProductDetails } from '@/base/product';
import type { LooseRecord } from '@/base/records';
import { Preferences } from '@/config/preferences';
import { journal } from '@/platform/journal';
import type { AdobeDeliveryInfo } from './productPageStrings';
import type { ListRecord, SuggestionDetails } from './search';
import { AdobeAnalyticsTracker as Tracker } from './tracker';

/** What screens have in their hands when they report something. */
interface Records {
  product?: ProductDetails;
  delivery?: AdobeDeliveryInfo;
  params?: LooseRecord;
  items?: LooseRecord[];
  order?: LooseRecord;
  prices?: LooseRecord;
  reply?: LooseRecord;
  /**
   * Required, unlike the records above, because cases spread it or hand it on as a list that is
   * there even when it knows nothing.
   */
  list: ListRecord;
  suggestion: SuggestionDetails;
  /**
   * Stands in for whatever single text a report takes: a campaign, a coupon code, an order number
   * or a product string. Its capital shows whether the report lower-cases it.
   */
  text?: string;
}

/**
 * The same item serves as cart line, order line and reply item, so one matcher for its product id
 * works across the checkout and order cases.
 */
const gift = { addon: 'N', productId: 'ROSE', productName: 'Roses', price: 850, quantity: 1 };
/**
 * Every record is filled. Capitals as in "India" and "Save10" reveal where lower-casing happens,
 * the differing SKU1 and ROSE reveal which id a string uses, and stockAvailable false has to come
 * out as an out-of-stock mark. The email address and phone number in the reply must not reach a
 * hit in readable form.
 */
const full: Records = {
  product: {
    skuCode: 'SKU1',
    productId: 'ROSE',
    productName: 'Roses',
    catalogId: 'India',
    primaryCategoryId: 'EXPRESS',
    stockAvailable: false,
    productPrice: { price: 850 },
  },
  delivery: { pincode: '560038', categoryId: 'roses-lp', pos: 3 },
  params: { pinCode: '560038', categoryId: 'roses-lp', pos: 3 },
  items: [gift],
  order: { allSubOrders: [{ allOrderItems: [gift] }] },
  prices: { totalDiscount: 0, totalAmountForSubOrder: 899, shippingSharges: 49 },
  reply: {
    data: { customerId: 'C1', emailAddress: 'asha@example.com', phoneNum: '9845012345', items: [gift] },
  },
  list: {
    catalogId: 'india',
    categoryName: 'Roses',
    categoryId: 'roses-lp',
    totalResults: 25,
    searchString: 'Bouquet',
    giftList: [{ sku: 'SKU1', price: {} }],
    selectedCountry: { pincode: '560038' },
    selectedOccasion: 'Birthday',
  },
  suggestion: { clickedIndex: 0, suggestion: 'Roses', keyword: 'ro', clicked: 'Popular' },
  text: 'Save10',
};
/**
 * The containers are there but their fields are not: a price record without a price, an add-on
 * without an id, a suborder without items, a reply whose data is null. Text built from these is
 * where "undefined" or "[object Object]" would slip in.
 */
const sparse: Records = {
  product: { productPrice: {} },
  delivery: {},
  params: {},
  items: [{ addon: 'N' }, { addon: 'Y' }],
  order: { allSubOrders: [{ allOrderItems: [{ addons: [{}] }] }, {}] },
  prices: {},
  reply: { data: null },
  list: { giftList: [{}] },
  suggestion: { keyword: '' },
  text: '',
};
/**
 * Leaves out everything the type allows to be missing, so the reports receive undefined for the
 * product, items, order and reply themselves.
 */
const empty: Records = { list: {}, suggestion: {} };

const user = { previousPageName: '' };
// The dispatch drops the page name that a page view reports, so the previous page stays as set
// below however many reports a case makes. The state has no appConfig either, which means the
// reports must cope without a session id.
provideAppState({ getState: () => ({ userReducer: user }), dispatch: () => undefined });

/**
 * Reports that include the shopper read the device's store first, so their hits appear in the
 * journal only after pending promises have run.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 0));

// Email, phone and session token are stored so that the check for leaks has something to find. No
// login flag is stored, which is why the cases expect "guest". The journal is not cleared here;
// the tests do that themselves.
beforeEach(async () => {
  await AsyncStorage.clear();
  await Preferences.setItem(Preferences.EMAIL, 'asha@example.com');
  await Preferences.setItem(Preferences.PHONE_NUMBER, '9845012345');
  await Preferences.setItem(Preferences.SESSION_TOKEN, 'S3SSION');
  await Preferences.setItem(Preferences.LOGIN_TYPE, 'otp_Login');
  // The capital in "Home" separates two forms: taps send the name as it was built, page views send
  // it lower-cased as app.prevpagename.
  user.previousPageName = 'ia:vlr ind:Home:india';
});

/**
 * Makes a copy, because the record sets are shared by all cases and a changed list would carry
 * over into the next one.
 */
const from = (kind: string, { list }: Records): ListRecord => ({ ...list, from: kind });
/**
 * The name is given without the prefix and must already be lower-case, since app.name is sent that
 * way whatever the caller passed.
 */
const page = (name: string, channel: string, category: string) => ({
  'app.name': `ia:vlr ind:${name}`,
  'app.channel': channel,
  'app.pagecategory': category,
});
const onPreviousPage = { 'app.linkpagename': 'ia:vlr ind:Home:india' };
/**
 * Matches capitals only, so it also proves that the product string was not lower-cased on its way.
 */
const roses = expect.stringContaining('ROSE');
/**
 * Looks for "sku1" in small letters, because baseAddToCard lower-cases the whole product string,
 * unlike the strings matched by the constant above.
 */
const inCart = {
  ...onPreviousPage,
  'app.event.addtocart': '1',
  '&&products': expect.stringContaining('sku1'),
};

/**
 * Wants at least 16 characters of the Base64 alphabet. A readable phone number fails with its 10
 * digits, and a readable email address fails on the "@".
 */
const ENCODED = expect.stringMatching(/^[\w+/]{16,}=*$/);

/**
 * The keys are those expected for the full records and may be a part of what is sent. The report
 * must take its data from its argument, not from the full set directly, or the sparse and empty
 * rounds would test nothing new.
 */
type Case = [operation: string, report: (given: Records) => void, hit: string, keys: object];

const visits: Case[] = [
  ['skip', () => Tracker.skip('login popup:close'), 'login popup:close', { 'app.event.skiplogin': '1' }],
  [
    'onRegister',
    ({ reply }) => Tracker.onRegister(reply),
    'signup:continue',
    { 'app.linkpagename': 'ia:vlr ind:signup:continue', 'app.custmob': ENCODED },
  ],
];

/**
 * The categoryPage cases differ mainly in how the list was reached: the from value leads to a
 * typed, popular, suggested or gift finder result, and a list without one is reported as a
 * category. The popular case passes an empty term and expects "bouquet", the list's search string,
 * not its category name. In the two gate popup actions the same argument is sent as a pincode for
 * India and as a city abroad, and the other key stays empty.
 */
const browsing: Case[] = [
  [
    'onSelectCategory',
    ({ text }) => Tracker.onSelectCategory('app_Cakes', text),
    'home:selectcategory',
    {
      'app.linkpagename': 'ia:vlr ind:home:india',
      'app.linkname': 'app_cakes',
      'app.internalcampaign': 'save10',
      'app.loginstatus': 'guest',
    },
  ],
  [
    'onClickViewAvailableGifts',
    () => Tracker.onClickViewAvailableGifts('vag_pdp_560038', 'pdp', 'Roses'),
    'view all gifts',
    {
      'app.linkpagename': 'ia:vlr ind:pdp:india:Roses',
      'app.pagecategory': 'product',
      'app.event.pdpClicks': '1',
    },
  ],
  [
    'categoryPage of a typed search',
    (given) => Tracker.categoryPage(from('QUERY', given), 'Roses'),
    'ia:vlr ind::search results:india',
    { 'app.searchresults': '25', 'app.searchterm': 'roses', 'app.event.search': '1' },
  ],
  [
    'categoryPage of a popular search',
    (given) => Tracker.categoryPage({ ...from('popular', given), noResultsFound: true }, ''),
    'ia:vlr ind::search results:india',
    { 'app.autosuggestterm': 'bouquet', 'app.event.nullSearch': '1' },
  ],
  [
    'categoryPage of a suggestion',
    (given) =>
      Tracker.categoryPage({ ...from('SUGGESTION', given), categoryName: 'Products Matched Cakes ' }, ''),
    'ia:vlr ind:search results:india',
    { 'app.autosuggestterm': 'cakes', 'app.event.autosearch': '1' },
  ],
  [
    'categoryPage of the gift finder',
    (given) => Tracker.categoryPage(from('QuickSearch', given), ''),
    'ia:vlr ind::search results:india',
    { 'app.giftfinderdetail': '0-birthday', 'app.event.giftfinder': '1' },
  ],
  [
    'categoryPage of a category',
    ({ list }) => Tracker.categoryPage(list, ''),
    'ia:vlr ind:plp:india:roses',
    {
      ...page('plp:india:roses', 'plp', 'category'),
      '&&products': expect.stringMatching(/^;SKU1;1;/),
      'app.delpincode': '560038',
      'app.pincodestatus': 'pincode retained',
    },
  ],
  ['trackMicrosite', () => Tracker.trackMicrosite(), 'ia:vlr ind:microsite', { 'app.event.microsite': '1' }],
  [
    'onMicrosite',
    () => Tracker.onMicrosite('micorsite'),
    'ia:vlr ind:micorsite',
    page('micorsite', 'plp', 'homepage'),
  ],
  [
    'productFilter',
    () => Tracker.productFilter('Price-1-Low', 'filterby:apply'),
    'filterby:apply',
    { ...onPreviousPage, 'app.filterused': 'price-1-low' },
  ],
  [
    'productSort',
    () => Tracker.productSort('Price Low to High', 'plp:sort'),
    'sortby :price low to high',
    { ...onPreviousPage, 'app.event.sort': '1' },
  ],
  [
    'onApplyFilter',
    () => Tracker.onApplyFilter('Price:Low', 'Cakes'),
    'filterby:apply',
    { 'app.linkpagename': 'ia:vlr ind:plp:india:Cakes', 'app.filterused': 'Price:Low' },
  ],
  [
    'baseTaggingForSearchSuggestions',
    ({ suggestion }) =>
      Tracker.baseTaggingForSearchSuggestions('home:gate', suggestion, 'Searchsuggestion Clicked', 'Home'),
    'searchsuggestion clicked',
    {
      'app.linkname': 'Searchsuggestion Clicked',
      'app.platform': 'iosRN',
      'app.loginmethod': 'otp_login',
      'app.event.searchPosition': '0',
    },
  ],
  [
    'plpGatePopUp',
    () => Tracker.plpGatePopUp('plp:india', 'Cakes'),
    'ia:vlr ind:plp:india:cakes',
    { 'app.gatepopup': 'auto gate popup viewed' },
  ],
  [
    'plpGatePopUpUserAction in India',
    () => Tracker.plpGatePopUpUserAction('pdp:india', 'INDIA', 'Deliver to', '560038', true, true, 'pdp'),
    'ia:vlr ind:pdp:india',
    {
      'app.pagecategory': 'product',
      'app.delpincode': '560038',
      'app.city': '',
      'app.pincodestatus': 'pincode updated',
    },
  ],
  [
    'plpGatePopUpUserAction abroad',
    () => Tracker.plpGatePopUpUserAction('home:usa', 'usa', 'Deliver to', 'New York', true, false, 'home'),
    'ia:vlr ind:home:usa',
    { 'app.pagecategory': 'home', 'app.delpincode': '', 'app.city': 'New York' },
  ],
];

/**
 * The product strings are checked by pattern where order counts. For productView the pincode,
 * category and position come from the params, and the "$" after eVar40=3 demands that the position
 * is the last variable. For a selected add-on the entry with the SKU comes first and the gift
 * follows after the comma, all in small letters. A position of 0 is expected as a number here,
 * which the value check below accepts.
 */
const productPage: Case[] = [
  [
    'productView',
    ({ product, params }) => Tracker.productView('pdp:Roses', product, 0, params),
    'ia:vlr ind:pdp:roses',
    {
      ...page('pdp:roses', 'pdp', 'product'),
      'app.productposition': 0,
      'app.productoos': '1',
      '&&products': expect.stringMatching(/eVar21=560038.*eVar22=roses-lp\|eVar40=3$/),
    },
  ],
  [
    'productDeliveryDate',
    ({ product }) =>
      Tracker.productDeliveryDate('delivery date:roses', product, '560038', '12', 'Air:90', ''),
    'ia:vlr ind:delivery date:roses',
    { 'app.noofdd': '12', 'app.delshipmethod': 'air:90', 'app.event.deliverydate': '1', '&&products': roses },
  ],
  [
    'pincodeNotServiceable',
    ({ product }) => Tracker.pincodeNotServiceable('delivery detail:india:ROSE', product, '560038'),
    'select delivery location',
    { 'app.linkpagename': 'delivery detail:india:ROSE', 'app.event.pincodens': '1', '&&products': roses },
  ],
  [
    'pdpTracking',
    ({ product }) => Tracker.pdpTracking('pdp:pincode', 'Dont know? dont', { productDetails: product }),
    'pdp:pincode',
    { 'app.linkname': 'dont know? dont', 'app.linkpagename': 'pdp:pincode', 'app.delpincode': 'na' },
  ],
  [
    'productImage',
    ({ product }) => Tracker.productImage('', product),
    'pdp:product image',
    { 'app.linkpagename': 'ia:vlr ind:pdp:product image', '&&products': roses },
  ],
  [
    'productInfo',
    ({ product }) => Tracker.productInfo('Description', 'Description', product),
    'pdp:description',
    { ...onPreviousPage, 'app.productinfo': 'description', '&&products': roses },
  ],
  [
    'productBuyNow',
    ({ product, delivery }) => Tracker.productBuyNow(product, 'pdp:buynow', delivery),
    'pdp:buynow',
    { ...inCart, 'app.event.buynow': '1', 'app.productsku': 'SKU1' },
  ],
  [
    'productAddToCart',
    ({ product, delivery }) => Tracker.productAddToCart(product, 'pdp:addtocart', delivery),
    'pdp:addtocart',
    { ...inCart, 'app.event.addcart': '1', 'app.productsku': 'SKU1' },
  ],
  [
    'productFbtAddToCart',
    ({ product, delivery, items }) =>
      Tracker.productFbtAddToCart(product, items, 'pdp:fbt:addtocart', delivery),
    'pdp:fbt:addtocart',
    { ...inCart, 'app.event.addcart': '1', 'app.event.fbtproduct': '1' },
  ],
  [
    'productAddOnView',
    ({ product, delivery }) => Tracker.productAddOnView('addons', product, delivery),
    'ia:vlr ind:addons',
    { ...page('addons', 'addons', 'product'), 'app.event.addonshown': '1', '&&products': roses },
  ],
  [
    'productAddOnSelected',
    ({ product, delivery, items }) =>
      Tracker.productAddOnSelected(product, 'TEDDY_2', 'addons:india:Teddy', delivery, items),
    'addons:india:teddy',
    {
      ...inCart,
      'app.addonid': 'teddy_2',
      '&&products': expect.stringMatching(/^;sku1;.*,;rose;.*evar52=y/),
    },
  ],
  [
    'pdpBaseTracking',
    ({ product }) => Tracker.pdpBaseTracking('pdp:Roses', {}, 'Share', { productDetails: product }),
    'ia:vlr ind:pdp:roses',
    { catalogId: 'india', heirarchy: 'roses', productOOS: 'y', 'app.linkName': 'share' },
  ],
];

/**
 * Hit names are expected in small letters even where the caller writes "checkout:Pay now", while a
 * link page keeps its capitals. The tap count of 0 must arrive as "0", not as an empty text.
 * onClickPay is a tap named like a page, so it carries both the link page as built and the
 * lower-cased previous page.
 */
const checkout: Case[] = [
  [
    'cartView',
    ({ reply }) => Tracker.cartView('checkout:cartsummary', reply?.data, '14-03-2027'),
    'ia:vlr ind:checkout:cartsummary',
    { ...page('checkout:cartsummary', 'cartsummary', 'cart'), '&&products': roses },
  ],
  [
    'removeFromCart',
    ({ items }) => Tracker.removeFromCart('checkout:deletecart', '', 'checkout:delivery_address', items),
    'checkout:deletecart',
    { 'app.linkpagename': 'checkout:delivery_address', 'app.event.cartremove': '1', '&&products': roses },
  ],
  [
    'cartUseGermanyaddress',
    ({ text }) => Tracker.cartUseGermanyaddress('checkout:usethisaddress', text, 'checkout:x', 0, 'Yes', 7),
    'checkout:usethisaddress',
    {
      '&&products': 'save10',
      'app.numOfTaps': '0',
      'app.verifiedAddress': 'yes',
      'app.linkpagename': 'checkout:x',
    },
  ],
  [
    'checkoutPageLoginPopUp',
    ({ items }) => Tracker.checkoutPageLoginPopUp('checkout:cartsummary', items),
    'ia:vlr ind:checkout:cartsummary',
    { ...page('checkout:cartsummary', 'cart', 'checkout'), 'app.event.checkout1': '1' },
  ],
  [
    'pdpAddonLoginPopUp',
    ({ items }) => Tracker.pdpAddonLoginPopUp('checkout:login', items),
    'ia:vlr ind:checkout:login',
    { ...page('checkout:login', 'checkout', 'checkout'), 'app.event.checkout1': '1' },
  ],
  [
    'deliveryPage',
    ({ reply }) => Tracker.deliveryPage('checkout:delivery_address', reply, '14-03-2027'),
    'ia:vlr ind:checkout:delivery_address',
    { 'app.event.checkout2': '1', '&&products': expect.stringContaining('eVar26=14-03-2027') },
  ],
  [
    'enterCouponCode',
    ({ items, text }) => Tracker.enterCouponCode('checkout:coupon success', items, '', text),
    'checkout:coupon success',
    { ...onPreviousPage, 'app.couponcode': 'save10', 'app.event.couponusage': '1' },
  ],
  [
    'couponCodeError',
    ({ items, text }) => Tracker.couponCodeError(text, 'checkout:error coupon', items),
    'checkout:error coupon',
    { ...onPreviousPage, 'app.couponcode': 'save10', 'app.event.couponerror': '1' },
  ],
  [
    'paymentPage',
    ({ items }) => Tracker.paymentPage('checkout:paymentoption', '', true, items),
    'ia:vlr ind:checkout:paymentoption',
    { 'app.event.paymentretry': '1', '&&products': roses },
  ],
  [
    'paymentMethodSelected',
    ({ items }) => Tracker.paymentMethodSelected('UPI', 'checkout:Pay now', items),
    'checkout:pay now',
    { ...onPreviousPage, 'app.paymethod': 'upi', 'app.custemail': ENCODED },
  ],
  [
    'onClickPay',
    ({ items }) => Tracker.onClickPay('SavedCard', items),
    'ia:vlr ind:paymentoption',
    { ...onPreviousPage, 'app.prevpagename': 'ia:vlr ind:home:india', 'app.linkname': 'Pay now' },
  ],
];

/**
 * A discount of 0 has to be sent as "0", both when it comes as text and when trackOrderDetails
 * takes the number from the prices. The order number is lower-cased in a confirmation but keeps
 * its capitals in trackOrderDetails, so "Save10" appears in both forms. A failed payment reports
 * the amount as lost revenue and passes the shipping cost on as the number 49.
 */
const orders: Case[] = [
  [
    'orderConfirmation',
    ({ order, text }) =>
      Tracker.orderConfirmation(
        'ok',
        '',
        text,
        '1',
        '2',
        '0',
        'UPI',
        'RPAY',
        'orderconfirmation',
        899,
        '49',
        {},
        order,
      ),
    'ia:vlr ind:ok',
    {
      ...page('ok', 'orderconfirmation', 'checkout'),
      'app.purchaseid': 'save10',
      'app.totalrevenue': '899',
      'app.noofap': '2',
      'app.discount': '0',
      'app.paygateway': 'rpay',
      '&&products': roses,
    },
  ],
  [
    'orderPNCCardConfirmation',
    ({ order, text }) =>
      Tracker.orderPNCCardConfirmation('ok', '', text, '1', '2', '0', 'UPI', 'RPAY', {}, order),
    'ia:vlr ind:ok',
    {
      ...page('ok', 'orderconfirmation', 'checkout'),
      'app.event.pnccardpurchase': '1',
      'app.webrefno': 'save10',
    },
  ],
  [
    'transactionFailedPage',
    ({ order, text }) =>
      Tracker.transactionFailedPage(
        'no',
        '',
        text,
        '1',
        '2',
        '0',
        '899',
        'UPI',
        'RPAY',
        'not confirmed',
        49,
        {},
        order,
      ),
    'ia:vlr ind:no',
    {
      ...page('no', 'not confirmed', 'checkout'),
      'app.lostrevenue': '899',
      'app.shippingcost': 49,
      '&&products': roses,
    },
  ],
  [
    'trackOrderDetails',
    ({ prices, order, text }) => Tracker.trackOrderDetails('track Order', prices, text, order, 'UPI'),
    'ia:vlr ind:track order',
    {
      ...page('track order', 'my orders', 'my_account'),
      'app.discount': '0',
      'app.totalrevenue': '899',
      'app.purchaseid': 'Save10',
    },
  ],
  [
    'callUsEmailUs',
    () => Tracker.callUsEmailUs('my_account:my_orders:callus'),
    'my_account:my_orders:callus',
    { 'app.prevpagename': 'ia:vlr ind:home:india', 'app.loginStatus': 'guest', 'app.event.linkname': '1' },
  ],
];

test.each([...visits, ...browsing, ...productPage, ...checkout, ...orders])(
  '%s',
  async (_operation, report, hit, keys) => {
    // Removes what the previous case left, as the hits are counted from here.
    journal.clear();
    report(full);
    await settled();
    // Looks at the whole journal, so with full records a logged error fails the case just as a
    // second hit would. Extra keys in the hit are allowed.
    expect(journal.entries).toMatchObject([{ service: 'webAnalytics', details: [hit, keys] }]);

    report(sparse);
    report(empty);
    await settled();
    // Narrowed to the analytics service, because a product string that cannot be made from missing
    // records is logged while its event still goes out.
    const hits = journal.of('webAnalytics').map(({ details }) => details as [string, LooseRecord]);
    // One hit from each round: full, sparse and empty. A report that gives up on missing records
    // shows up here as a smaller number.
    expect(hits).toHaveLength(3);
    for (const [name, data] of hits) {
      for (const value of [name, ...Object.values(data)]) {
        // Catches a value that is itself undefined, null, a flag or an object; the pattern below
        // catches the same once it is joined into a text.
        expect(['string', 'number']).toContain(typeof value);
        // Ignores case, so the lower-cased session token is found too. It also matches inside
        // words: a fixture called "Banana" would fail on "nan". Keys are not checked, which is why
        // app.event.nullSearch may pass.
        expect(`${value}`).not.toMatch(/undefined|null|NaN|\[object|asha@|98450|s3ssion/i);
      }
    }
  },
);

test('what is not to be reported sends nothing', async () => {
  journal.clear();
  // With the result page as the previous one, the suggestion list that is reported in the cases
  // above must not be reported again.
  user.previousPageName = 'ia:vlr ind:search results:india';
  Tracker.categoryPage(from('SUGGESTION', full), '');
  Tracker.pdpTracking('pdp:Login page', 'Login page', undefined);
  Tracker.onFilterClick('Filter_Clicked', {});
  Tracker.userClicks('pdp:Roses:BuyNow');
  await settled();
  // The whole journal has to be empty, so these calls may not log an error either.
  expect(journal.entries).toEqual([]);
});
