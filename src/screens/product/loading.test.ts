/*
 * Drives product pages against a test shop and the app's store, and checks which gift the store
 * holds, where the page leads and what a list beneath is told. openPage gives the page, its state
 * and, in went, the navigation calls it has made; sendTo changes the place. Since all pages share
 * the store's one gift, the tests close their pages with leave(), and where two pages overlap the
 * order of blur, focus and leave is part of what is tested.
 */
import { waitFor } from '@testing-library/react-native';
import { Share } from 'react-native';
import { previewOf } from '@/base/giftPreviews';
import type { ProductPageRequest } from '@/base/productPageRequest';
import { asRecord } from '@/base/records';
import type { PdpParams } from '@/base/routes/productAndCart';
import { runValues } from '@/base/runValues';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { LoginAction } from '@/store/login';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { parseDeepLink } from '@/utils/deepLinks';
import { findScreen } from '@/utils/linkScreens';
import { testShop } from '../../../scripts/testShop';
import { known } from '../../../shop/catalogue/known';
import { openPage, request, rest, sendTo, shown, takeDay } from './testPage';

const HOME = '560038';
const shop = testShop('2027-05-12T10:30:00+05:30');
/**
 * Undefined while the store holds no gift, as after the page in charge has left.
 */
const shownGift = () => shown().productDetailsMain?.productId;

// The store and runValues outlive a test, so both are put back before the next one.
beforeEach(() => {
  store.dispatch(PdpAction.resetPdpData());
  runValues.fromBack = '';
});

test('a shared link shows its gift, and what the page has learnt of it is there at once next time', async () => {
  FeatureControl.change({ removeLp: true });
  // With removeLp on, the category loses its ending before the gift is loaded: cakes-lp becomes
  // cakes.
  const byId = await openPage(request(known.cakeOfThreeChoices, { categoryId: 'cakes-lp' }));
  const { urlIdentifier = '' } = shown().productDetails ?? {};
  expect([shownGift(), byId.state().param.categoryId]).toEqual([known.cakeOfThreeChoices, 'cakes']);
  expect(previewOf(known.cakeOfThreeChoices)).toMatchObject({
    name: 'Cake Of Your Choice',
    picture: expect.stringContaining('/pictures/gift/'),
  });
  byId.leave();

  // This request has no productId, so load() can ask for the surge price only after the answer has
  // named the gift; hence the wait below.
  const byLink = await openPage({ urlIdentifier, currencyUomId: 'INR' });
  expect(shownGift()).toBe(known.cakeOfThreeChoices);
  await waitFor(() => expect(shown().surgePriceDetails).toBeDefined());
  byLink.leave();
});

test.each([
  ['of a country abroad', request(known.abroad, { catalogId: 'uk', url: 'gift/elsewhere' })],
  [
    'that came by a link',
    { urlIdentifier: 'india/cake-of-your-choice', url: '/gift/x', currencyUomId: 'INR' },
  ],
])('the shared address of a gift %s opens it', async (_, param) => {
  // Keeps the system's share sheet from opening; the address is then taken from the recorded call.
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'dismissedAction' });
  const { page, leave } = await openPage(param as ProductPageRequest);
  const gift = shownGift();
  await page.handOffs.share();
  leave();
  const address = asRecord(share.mock.lastCall?.[0]).message;
  const [name, params] = findScreen(`${address}`, await parseDeepLink(address)) ?? [];
  expect(name).toBe('Pdp');
  const again = await openPage((params as PdpParams).param);
  // expect.any(String) is needed because two undefined ids would otherwise pass as the same gift.
  expect([gift, shownGift()]).toEqual([expect.any(String), gift]);
  again.leave();
});

test('back from the page of another gift, the page has its own again, however it was opened', async () => {
  // Opened once just to learn the gift's urlIdentifier, which is read before leave() empties the
  // store.
  const { urlIdentifier = '' } = await openPage(request(known.plantByHand)).then(({ leave }) => {
    const { productDetails } = shown();
    leave();
    return productDetails ?? {};
  });
  const beneath = await openPage({ urlIdentifier, currencyUomId: 'INR' });
  await sendTo(HOME);
  beneath.page.blur();
  const above = await openPage(request(known.mugWithOnePhoto));
  expect([shownGift(), beneath.state().isInCharge]).toEqual([known.mugWithOnePhoto, false]);

  above.page.back();
  expect(above.went).toEqual([['goBack']]);
  // The lower page comes to the front before the upper one's leave(), which therefore must not
  // take away the gift that is being loaded again.
  beneath.page.focus();
  above.leave();
  await rest();
  expect([shownGift(), beneath.state().isInCharge]).toEqual([known.plantByHand, true]);

  // After a page that shows no gift nothing is loaded again.
  shop.sent.length = 0;
  // The page has kept its charge and its gift while blurred; in that case resume() looks only for
  // a new day and does not call load().
  beneath.page.blur();
  beneath.page.focus();
  await rest();
  expect(shop.sent.map(({ operation }) => operation)).not.toContain('getProductDetails');
  beneath.leave();
});

test('a late answer about a gift that was left does not come back over the next one', async () => {
  const { page, state, leave } = await openPage(request(known.plantByHand));
  shop.faults.add({ operation: 'getProductDetails', kind: 'late', ms: 150 });
  // Not awaited, so the next gift is asked for while this answer is still on its way. After its
  // wait, load() finds another param in the state and stops.
  const slow = page.loads.show(request(known.mugWithOnePhoto));
  await page.handOffs.openFromStrip({ productId: known.cakeFromTomorrow, url: 'gift/cake' }, 2);
  await Promise.all([slow, rest()]);
  expect(shownGift()).toBe(known.cakeFromTomorrow);
  expect(state().param).toMatchObject({ fromScreen: 'PDP_WOAV', catalogId: 'india', url: 'gift/cake' });
  leave();
});

const PLACE = { pinCode: '110001', isRefresh: true };
// The columns are the name, what the page is opened with, the place at the end, what backToPlp is
// told, the navigation call and what fromBack holds afterwards.
test.each<[string, Partial<ProductPageRequest>, string, object | undefined, string, string]>([
  ['a list', {}, '110001', { ...PLACE, fromPDP: true, intl: false }, 'goBack', 'pdp'],
  [
    'a list for today',
    { isSameDayDelivery: 'Y' },
    '110001',
    { ...PLACE, productCategoryId: 'same-day-delivery-gifts', intl: false },
    'goBack',
    '',
  ],
  ['a list, with the place as it was', {}, HOME, undefined, 'goBack', 'pdp'],
  ['a link', { isFromDeepLink: true }, HOME, undefined, 'reset', 'pdp'],
])('back to %s', async (_, how, place, told, way, fromBack) => {
  // The page notes this place at its opening, so a row that ends with HOME means no change.
  await sendTo(HOME);
  const backToPlp = jest.fn();
  const { page, went, leave } = await openPage(request(known.cakeOfThreeChoices, { ...how, backToPlp }));
  // The page keeps the way back also when it shows another gift by then.
  await page.handOffs.openFromStrip({ productId: known.cakeFromTomorrow }, 1);
  await rest();
  await sendTo(place);

  // Opening the strip's gift has set this to pdp, so it is cleared to show what going back sets.
  runValues.fromBack = '';
  // Somebody has looked at the login and turned back.
  store.dispatch(LoginAction.setToValue(1));
  page.sheets.open('price');
  // The first back closes the open sheet and goes nowhere; the second one leaves the page.
  page.back();
  expect([went, page.sheets.opened]).toEqual([[], undefined]);
  page.back();
  leave();
  // Exactly one call is expected, although leave() follows back(): the list must not be told
  // twice.
  expect(backToPlp.mock.calls).toEqual(told ? [[expect.objectContaining(told)]] : []);
  expect([went.map(([name]) => name), runValues.fromBack, shownGift()]).toEqual([[way], fromBack, undefined]);
});

test('a list hears of a new place also when the shopper goes on to the search', async () => {
  await sendTo(HOME);
  const backToPlp = jest.fn();
  const { page, went, leave } = await openPage(request(known.cakeOfThreeChoices, { backToPlp }));
  await sendTo('110001');
  page.handOffs.openSearch();
  leave();
  expect(backToPlp.mock.calls).toEqual([[expect.objectContaining(PLACE)]]);
  expect(went).toEqual([['replace', 'SearchScreen', { fromScreen: 'PdpPage', catalogId: 'india' }]]);
});

test('opened again, the page takes the new gift; for the one it shows it only points at the place', async () => {
  const { page, state, scrolled, leave } = await openPage(request(known.cakeOfThreeChoices));
  await sendTo(HOME);
  await takeDay(1);
  const { selectedDeliveryDate } = shown();
  const open = async (param: ProductPageRequest) => {
    // Puts productParams into the store, which take() has to clear whether or not the gift is the
    // one shown.
    store.dispatch(PdpAction.saveProductInfoAtAddress({ ...param }));
    page.onReopened({ param });
    await rest();
    expect(shown().productParams).toBeUndefined();
  };
  // The pincode has to equal the store's. Without it take() would compare an empty string with
  // 560038 and load the gift anew instead of scrolling to the place.
  await open(request(known.cakeOfThreeChoices, { pincode: HOME }));
  expect([scrolled, shown().selectedDeliveryDate]).toEqual([['place'], selectedDeliveryDate]);

  await open(request(known.plantByHand, { isGiftAgain: true }));
  expect([shownGift(), state().param.isGiftAgain]).toEqual([known.plantByHand, true]);

  // A gift tapped in a list that was searched from here.
  await Preferences.setItem(Preferences.IS_SEARCHED, 'true');
  await Preferences.setItem(Preferences.PRODUCT_ID, known.mugWithOnePhoto);
  // Resolves before the new gift has arrived, since show() is not awaited inside. The flag goes
  // back to false so that a second call does nothing.
  await page.loads.takeFromSearch();
  await waitFor(() => expect(shownGift()).toBe(known.mugWithOnePhoto));
  expect(await Preferences.getItem(Preferences.IS_SEARCHED)).toBe('false');
  leave();
});

test.each([
  ['the list beneath', { previousScreen: 'plp' } as const, [['goBack']], 1],
  ['a new list', {}, [['replace', 'GiftListScreen', expect.objectContaining({ pageType: 'search' })]], 0],
  [
    'all gifts, after a link',
    { isFromDeepLink: true },
    [['replace', 'GiftListScreen', expect.objectContaining({ productCategoryId: 'all-gifts-lp' })]],
    0,
  ],
])('a gift that does not reach the place leads to others: %s', async (_, how, ways, told) => {
  const [getDatafromPDP, backToPlp] = [jest.fn(), jest.fn()];
  const { page, went, scrolled, leave } = await openPage(
    request(known.notEverywhere, { ...how, getDatafromPDP, backToPlp }),
  );
  await sendTo(known.closedPincode);
  expect([shown().isNoDateAvailable, shown().delivery_location_error, scrolled]).toEqual([
    true,
    true,
    ['place'],
  ]);
  page.handOffs.showOtherGifts();
  leave();
  expect(went).toEqual(ways);
  // showOtherGifts() sets hasLeft, so backToPlp stays silent in all three cases, while
  // getDatafromPDP is called just for the list beneath.
  expect([getDatafromPDP.mock.calls.length, backToPlp.mock.calls.length]).toEqual([told, 0]);
});

test('a gift that did not arrive can be asked for again, with the offers; one that is gone is said to be', async () => {
  // With every operation failing, the page must speak of a failed load and not of a gift that is
  // gone.
  shop.faults.add({ operation: '*', kind: 'fail', times: 99 });
  const { page, state, leave } = await openPage(request(known.plantByHand));
  expect([shown().failedLoads.product, shown().showProductNoLongerAvailableView]).toEqual([true, false]);
  shop.faults.clear();
  page.load();
  await waitFor(() =>
    expect([shownGift(), state().offersAvailable]).toEqual([known.plantByHand, expect.any(Array)]),
  );
  await page.loads.show(request('NOSUCHGIFT'));
  expect(shown().showProductNoLongerAvailableView).toBe(true);
  leave();
});
