/*
 * Checks where `findDestination` leads guests, people who are logged in, campaign links and cart
 * reminders. The tests share the real store and `runValues`: the login is reset before each one,
 * but a kept campaign is not, so the last test needs the earlier ones to leave none.
 */
import { runValues } from '@/base/runValues';
import store from '@/store/store';
import { UserAction } from '@/store/user';
import { type Destination, findDestination } from './linkRouter';

beforeAll(() => {
  // Any request is answered with a success that carries no data, so no test needs a network.
  globalThis.fetch = async () => new Response('{"status":200}');
  runValues.countryCatalogIdArray = ['uae'];
});
beforeEach(() => {
  store.dispatch(UserAction.setLoginStatus(false));
});

const SITE = 'https://shop.test';
/**
 * Compares just the fields that are named; others may be there.
 */
const some = expect.objectContaining;

test.each<[path: string, destination: Destination | undefined]>([
  ['/uae/cakes', ['GiftListScreen', some({ productCategoryId: 'uae/cakes', catalogId: 'uae' })]],
  ['/cakes?x=1', ['GiftListScreen', some({ productCategoryId: 'cakes', catalogId: 'india' })]],
  ['/gift/roses', ['Pdp', { param: some({ urlIdentifier: 'india/roses', url: '/gift/roses' }) }]],
  ['/offers/diwali', ['WebViewScreen', some({ urlEndPoint: 'appinfo/diwali?pageType=offers' })]],
  ['/blog', ['WebViewScreen', some({ urlEndPoint: 'blog' })]],
  ['/help?isChatOpen=true', ['MyAccountPage', { openChatbot: true }]],
  ['/search?q=cakes', undefined],
  ['/account/profile', undefined],
  ['/', undefined],
])('a guest may follow %s', async (path, destination) => {
  expect(await findDestination(SITE + path)).toEqual(destination);
});

// Each link is tried twice, first as a guest, then after logging in.
test.each<[path: string, destination: Destination]>([
  ['/account/my-order', ['MyOrderPage', some({ isFromDeepLink: true })]],
  ['/account/myaddressbook', ['MyAddressScreen']],
  ['/account/reminders', ['MyReminder', some({ fromScreen: `${SITE}/account/reminders` })]],
  ['/control/loadCustomerAbandonedCart?id=1', ['DeliveryAddress', some({ isFromNotification: true })]],
  ['/control/retrypayment?orderId=71', ['PaymentPage', some({ orderId: '71', urlIdentifierKey: 'orderId' })]],
])('%s is for people who are logged in', async (path, destination) => {
  expect(await findDestination(SITE + path)).toBeUndefined();
  store.dispatch(UserAction.setLoginStatus(true));
  expect(await findDestination(SITE + path)).toEqual(destination);
});

// The first link ends at the bare `&`, while its encoded characters come back. The second has a
// broken escape: decoding throws, and `innerLink` gives "".
test.each([
  [`af_web_dp=${encodeURIComponent(`${SITE}/gift/red-roses?a=b c`)}&x=1`, `${SITE}/gift/red-roses?a=b c`],
  ['af_web_dp=%E0%A4%A', undefined],
  ['pid=mail', undefined],
])('a campaign link with %s leads on by itself', async (query, link) => {
  const found = await findDestination(`https://velora.onelink.test/x?${query}`);
  expect(found).toEqual(link && ['Pdp', { param: some({ fromScreen: link }) }]);
});

// The reminder by mail leaves the code empty, the one by WhatsApp sets it. `keepCampaign` runs
// before guests are turned away.
test('the campaign of a cart reminder is kept for the checkout, also for a guest', async () => {
  const reminder = `${SITE}/control/loadCustomerAbandonedCart?utm_campaign=SAVE10&utm_source=`;
  await findDestination(`${reminder}mail`);
  expect(store.getState().deliveryAddress.campaignCode).toBe('');
  await findDestination(`${reminder}whatsapp`);
  expect(store.getState().deliveryAddress.campaignCode).toBe('utm_campaign=SAVE10');
});
