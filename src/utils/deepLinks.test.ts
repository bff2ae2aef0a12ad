/*
 * Runs links through `parseDeepLink` and the smaller readers beside it, and compares each answer
 * with a target built by the short helpers below. The first table puts full addresses of the shop
 * in front of the readers; later ones take damaged links, menu links and bare queries. Information
 * pages are switched to the mobile site before each test, and only the last group turns the
 * content platform on. One test fills the shared list of catalogues and leaves it filled, so the
 * order of the tests matters.
 */
import { runValues } from '@/base/runValues';
import { FeatureControl } from '@/config/featureControl';
import { settings } from '@/config/settings';
import { testShop } from '../../scripts/testShop';
import {
  getCatalogId,
  getCategoryIdForRedirection,
  getInfo,
  isNotCategoryPage,
  parseDeepLink,
} from './deepLinks';
import { getInternalCampaign, getParameterFromUrl, getUrlParameters } from './queries';

// The switch is shared by all tests. A hook of the file runs before those of a `describe`, so the
// last group can still turn it on.
beforeEach(() => FeatureControl.change({ isInfoPageR2Enable: false }));

const ORDERS = { targetScreen: 'MyOrderPage' };
const NOWHERE = { targetScreen: '' };
/**
 * The name and the address differ only outside India: `gift('uae', 'red-roses', 'uae/red-roses')`
 * gives the identifier "uae/red-roses" and the url "/gift/uae/red-roses".
 */
const gift = (catalogId: string, name: string, url = name) => ({
  targetScreen: 'ProductDetailScreen',
  catalogId,
  urlIdentifier: `${catalogId}/${name}`,
  url: `/gift/${url}`,
});
/**
 * The host is expected without its port, and as "" for a link that has none.
 */
const list = (categoryId: string, hostname = 'shop.test') => ({
  targetScreen: 'GiftListScreen',
  categoryId,
  hostname,
});
const page = (urlEndPoint: string, categoryId = '') => ({
  targetScreen: 'WebViewScreen',
  urlEndPoint,
  isHtmlView: false,
  categoryId,
});
const payment = (urlIdentifier: string, urlIdentifierKey: string) => ({
  targetScreen: 'PaymentPage',
  urlIdentifier,
  urlIdentifierKey,
});
const NO_ORDER = { ...ORDERS, urlIdentifier: 'my-order', urlIdentifierKey: '' };

// The order of the families decides some rows: "/contactus?isChatOpen=true" fits the contact
// family before the chat marker is tried, while "/anything?isChatOpen=true" gets as far as the
// marker. The "efl" row takes the last parameter whatever its name, keeps its "+" and turns "%2F"
// into "/". "/offers/diwali" becomes "appinfo/diwali", and its section moves into `pageType`. For
// "/" the later spread empties the screen but leaves the category and the host.
test.each([
  ['/control/retrypayment?orderId=123#top', payment('123', 'orderId')],
  ['/control/app/retrypayment?a=1&orderId=123', payment('123', 'orderId')],
  ['/control/retrypayment', NO_ORDER],
  ['/control/retrypayment?orderId=', NO_ORDER],
  ['/control/efl?a=1&data=X+Y%2FZ==', payment('X+Y/Z==', 'encryptedData')],
  ['/control/loadCustomerAbandonedCart?cart=1', { targetScreen: 'DeliveryAddress' }],
  ['/control/customerorder-view?orderId=1', ORDERS],
  ['/account/trackvieworder?x=1', ORDERS],
  ['/account/my-order?x=1', { ...ORDERS, urlIdentifier: 'my-order?x=1' }],
  ['/account/myaddressbook', { targetScreen: 'MyAddressScreen', urlIdentifier: 'myaddressbook' }],
  ['/account/reminders', { targetScreen: 'MyReminder', urlIdentifier: 'reminders' }],
  ['/account/profile', { targetScreen: 'MyAccountPage', urlIdentifier: 'profile' }],
  ['/appinfo/faq', page('appinfo/faq?undefined')],
  ['/appinfo/faq?name=x', page('appinfo/faq?x')],
  ['/offers/diwali?categoryId=sweets', page('appinfo/diwali?pageType=offers', 'sweets')],
  [
    '/info/testimonials?pageType=category&categoryId=cakes',
    page('/appinfo/testimonials?pageType=category&categoryId=cakes', 'cakes'),
  ],
  ['/blogger-gifts', { targetScreen: 'WebViewScreen', urlIdentifier: 'blogger-gifts' }],
  ['/contact-us', NOWHERE],
  ['/contactus?isChatOpen=true', NOWHERE],
  ['/search?q=roses', NOWHERE],
  ['/gift/red-roses?promo=x', gift('india', 'red-roses')],
  ['/gift/red-roses/', gift('india', 'red-roses')],
  ['/gift/red-roses//?promo=x', gift('india', 'red-roses')],
  ['//gift//red-roses', gift('india', 'red-roses')],
  ['/uae/gift/red-roses', gift('uae', 'red-roses', 'uae/red-roses')],
  ['/anything?isChatOpen=true', { targetScreen: 'chatBotScreen' }],
  ['/uae/flowers?promo=hero_1', list('uae/flowers')],
  ['/', { ...list(''), ...NOWHERE }],
])('https://shop.test%s', async (path, target) => {
  expect(await parseDeepLink(`https://shop.test${path}`)).toEqual(target);
});

test('the path under which the mobile site lies is no part of a page', async () => {
  const site = 'http://localhost:8080/site';
  // The links below are written for this setting; under another one they would not test the cut.
  expect(settings.mobileSiteDomain).toBe(site);
  expect(await parseDeepLink(`${site}/gift/red-roses`)).toEqual(gift('india', 'red-roses'));
  expect(await parseDeepLink(`${site}/cakes`)).toEqual(list('cakes', 'localhost'));
  // The site's path is cut only at a slash: "/sitewide-sale/" does not begin with "/site/", so the
  // name stays whole.
  expect(await parseDeepLink('http://localhost:8080/sitewide-sale')).toEqual(
    list('sitewide-sale', 'localhost'),
  );
});

// A family that needs something before its fixed part finds nothing in "/info/faq" or
// "/gift/red-roses", hence the empty end point and the empty target; "/uae/gift/red-roses" has its
// catalogue there. Broken escapes such as "%E0%A4%A" stay as they were written.
test.each([
  ['shop.test/uae/flowers', list('uae/flowers')],
  ['uae/flowers', list('uae/flowers', '')],
  ['/info/faq', page('')],
  ['/gift/red-roses', NOWHERE],
  ['/uae/gift/red-roses', gift('uae', 'red-roses', 'uae/red-roses')],
  ['https://shop.test/control/retrypayment?orderId=%E0%A4%A', payment('%E0%A4%A', 'orderId')],
  ['https://shop.test/%zz/flowers', list('%zz/flowers')],
  ['tel:+911234', NOWHERE],
  ['https://', NOWHERE],
  ['?', NOWHERE],
  ['', NOWHERE],
  [undefined, NOWHERE],
  [{ link: 'x' }, NOWHERE],
])('the damaged or incomplete link %j is read as far as it goes', async (link, target) => {
  expect(await parseDeepLink(link)).toEqual(target);
  // This holds for "/uae/gift/red-roses" too, as long as the list of catalogues does not name
  // "uae"; `parseDeepLink` takes the catalogue from the path without asking that list.
  expect(getCatalogId(link)).toBe('india');
  expect(getCategoryIdForRedirection(link)).toEqual(expect.any(String));
  expect(getUrlParameters(link)).toEqual(expect.any(Object));
});

test('menus open only lists by themselves', () => {
  const isPage = (path: string) => isNotCategoryPage(`https://shop.test/${path}`);
  expect(['gift/red-roses', 'offers/diwali', 'search?q=x', 'account/my-order'].map(isPage)).not.toContain(
    false,
  );
  // The chat marker is among the listed families, so a menu opens the second link as a list
  // although `parseDeepLink` would lead it to the chat.
  expect(['birthday', 'uae/flowers?isChatOpen=true'].map(isPage)).not.toContain(true);
});

test('the catalogue and the new category of a list are read from its address', () => {
  // The list is not put back afterwards, so a test that counts on "india" for a "uae" link has to
  // run before this one.
  runValues.countryCatalogIdArray = ['uae', 'usa'];
  expect(getCatalogId('https://shop.test/uae/gift/x')).toBe('uae');
  // Only the first piece of the path can name a catalogue, and here that is "gifts".
  expect(getCatalogId('https://shop.test/gifts/uae')).toBe('india');
  expect(getCategoryIdForRedirection('https://shop.test/uae/birthday?x=1')).toBe('uae/birthday');
  expect(getCategoryIdForRedirection('https://shop.test')).toBe('');
});

test('campaigns and parameters of a link', () => {
  const link = 'https://shop.test/cakes?promo=diwali?utm_source=push&x=%20';
  expect(getInternalCampaign('https://shop.test/cakes?promo=diwali')).toBe('diwali');
  // A link without a campaign gives undefined, a missing link gives "".
  expect(getInternalCampaign('https://shop.test/cakes')).toBeUndefined();
  expect(getInternalCampaign(undefined)).toBe('');
  // The second "?" ends the reading: what follows it is not among the parameters, nor does it
  // stick to the value of `promo`.
  expect(getUrlParameters(link)).toEqual({ promo: 'diwali' });
  expect(getUrlParameters('?utm_source=push&x=%20')).toEqual({ utm_source: 'push', x: ' ' });
  expect(getParameterFromUrl('https://shop.test/?a=1&utm_campaign=SAVE%2B10', 'utm_campaign')).toBe(
    'SAVE+10',
  );
  expect(getParameterFromUrl('https://shop.test/', 'utm_campaign')).toBe('');
});

describe('with information pages from the content platform', () => {
  const shop = testShop();
  beforeEach(() => FeatureControl.change({ isInfoPageR2Enable: true }));

  test('a link brings the page itself, and nothing when there is none', async () => {
    const html = await getInfo('/info/privacy-policy');
    // The styles have to come before the content, and `[\s\S]` lets the match run across line
    // breaks.
    expect(html).toMatch(/^<style>[\s\S]*Privacy/);
    // Only the path is used to fetch the page, so "?x=1" changes nothing in the HTML.
    expect(await parseDeepLink(`${shop.origin}/info/privacy-policy?x=1`)).toEqual({
      targetScreen: 'WebViewScreen',
      htmlString: html,
      isHtmlView: true,
    });
    expect(await parseDeepLink(`${shop.origin}/info/no-such-page`)).toEqual(NOWHERE);
    // Testimonials stay on the mobile site even with the switch on, and keep their query.
    expect(await parseDeepLink(`${shop.origin}/info/testimonials?a=1`)).toEqual(
      page('/appinfo/testimonials?a=1'),
    );
  });
});
