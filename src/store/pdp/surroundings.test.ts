/*
 * Runs the store's product page actions against a simulated shop and checks what ends up in the
 * state, in the spies on the trackers and in the preferences. The tests share one store, so `open`
 * resets the page before it loads a gift. Replies can be delayed or made to fail through
 * `shop.faults`, and what loads in the background is awaited with `soon`.
 */
import { waitFor } from '@testing-library/react-native';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { HashMap } from '@/base/hashMap';
import { newLocationDetails } from '@/base/location';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { String } from '@/config/texts';
import { addToCart } from '@/network/operations/cart';
import { testShop } from '../../../scripts/testShop';
import { known } from '../../../shop/catalogue/known';
import store from '../store';
import { PdpAction } from './pdpAction';

/**
 * The days expected below hang on this date: 12-05-2027 is the earliest day by hand, 15-05-2027 by
 * courier.
 */
const shop = testShop('2027-05-12T10:30:00+05:30');
const page = () => store.getState().pdp;
const soon = (check: () => void) => waitFor(check, { timeout: 10_000 });

const home = { ...newLocationDetails(), pincode: '560038', cityName: 'Bengaluru', catalogID: 'india' };
const open = (productId: string, fromScreen = '') => {
  store.dispatch(PdpAction.resetPdpData());
  const param = { productId, currencyUomId: 'INR', catalogId: 'india', fromScreen } as const;
  return store.dispatch(PdpAction.getProductDetails(param));
};

test('around a gift stand its reviews, its stock and other gifts, and nothing of the gift before', async () => {
  const report = jest.spyOn(CDPAnalyticsTracker, 'cdp_widget');
  await open(known.plantByHand, 'home');
  // These loads may still run when `open` is done, and may end in any order, hence the repeated
  // check and the sorting.
  await soon(() => {
    const reported = report.mock.calls.map(([from, _page, _clicked, _type, name]) => `${name} from ${from}`);
    expect(reported.sort()).toEqual([
      'Customer Reviews from home',
      `${String.recently_viewed_by_you} from home`,
      'You May Also Like from home',
    ]);
    expect(page().reviewsAndRating?.at(-1)).toEqual({ type: 'viewAllReviews' });
    expect(page().productStock).toEqual({ [known.plantByHand]: 'Y', [known.plantByCourier]: 'Y' });
    expect(page().productYouMayAlsoLike).toHaveLength(10);
    expect(page().whatOthersAreViewing?.length).toBeGreaterThan(5);
    expect(page()).toMatchObject({ expressEarliestDate: '12-05-2027', courierEarliestDate: '15-05-2027' });
  });

  await store.dispatch(PdpAction.getPriceSurgeDetails(known.dearerOnOneDay));
  expect(page().surgePriceDetails?.eventDates).toBe('15-05-2027');

  // Reviews of the plant come while the next gift is awaited, which has none.
  shop.faults.add({ operation: 'getProductReviews', kind: 'late', ms: 50 });
  await open(known.plantByHand);
  // 100 ms against the 50 ms above: the plant's late reviews arrive before this gift's details,
  // when the page has already been reset.
  shop.faults.add({ operation: 'getProductDetails', kind: 'late', ms: 100 });
  shop.faults.add({ operation: 'getProductReviews', kind: 'fail', reply: { status: 404 } });
  await open(known.outOfStock);
  // Stock of this gift alone shows that its own loads have begun to answer; right after the reset,
  // missing reviews would prove nothing.
  await soon(() => expect(page().productStock).toEqual({ [known.outOfStock]: 'N' }));
  expect(page().reviewsAndRating).toBeUndefined();

  await open('NONE');
  expect(page().showProductNoLongerAvailableView).toBe(true);
  expect(page().productDetails).toBeUndefined();
});

test('add-ons stay chosen, and the cart is asked about the chosen day', async () => {
  FeatureControl.change({ showFbtAddonsPDP: true });
  await open(known.plantByHand);
  await store.dispatch(PdpAction.getDateAndShippingDetails(home));
  await soon(() => expect(page().blockedDates.deliveryBlockDates).toContain('18-05-2027'));
  // The choice below goes by position, so the add-ons have to be there first.
  await soon(() => expect(page().freqAddons.length).toBeGreaterThan(2));
  store.dispatch(PdpAction.updateFreqProducts(1));

  const day = '14-05-2027';
  // This goes to the server past the store, so the page learns of it only by asking about the day.
  await addToCart({
    product_id: known.plantByHand,
    add_product_id: known.plantByHand,
    pinCode: home.pincode,
    itemDesiredDeliveryDate: day,
    shippingMethodId: 'STANDARD',
    timeSlotId: '11',
  });
  await store.dispatch(PdpAction.getShippingAndDateSlotTomorrow(day));
  await soon(() => expect(page().isProductAddedToCart).toBe(true));
  // No slot was tapped: the first one of the proposed method counts.
  const asked = shop.sent.findLast(({ operation }) => operation === 'getFBTAddons');
  // The closing & matters: without it a slot id such as 110 would match too.
  expect(asked?.text).toContain('shippingMethod=STANDARD&timeSlotId=11&');
  await store.dispatch(PdpAction.getShippingAndDateSlotTomorrow('13-05-2027'));
  await soon(() => expect(page().isProductAddedToCart).toBe(false));
  // Two changes of day lie behind, and the add-on at position 1 is still the chosen one among the
  // first three.
  expect(
    page()
      .freqAddons.slice(0, 3)
      .map(({ quantity }) => quantity),
  ).toEqual([0, 1, 0]);
});

test('a place counts as out of reach only when the server says so', async () => {
  const report = jest.spyOn(AdobeAnalyticsTracker, 'pincodeNotServiceable');
  await open(known.cakeOfThreeChoices);
  // A 502 leaves open whether the gift reaches the place, so nothing may be reported.
  shop.faults.add({ operation: 'getPriceAndEarliestShipDetails', kind: 'fail', reply: { status: 502 } });
  await store.dispatch(PdpAction.getDateAndShippingDetails(home));
  expect(report).not.toHaveBeenCalled();
  await store.dispatch(PdpAction.getDateAndShippingDetails({ ...home, pincode: known.closedPincode }));
  expect(report).toHaveBeenCalledTimes(1);
  shop.faults.add({ operation: 'getPriceAndEarliestShipDetails', kind: 'fail', reply: { status: 404 } });
  await store.dispatch(PdpAction.getDateAndShippingDetails({ ...home, pincode: '110001' }));
  // A 404 counts as an answer: the second report comes, the place is out of reach, and the load is
  // not marked as failed.
  expect([report.mock.calls.length, page().isNoDateAvailable, page().failedLoads.dates]).toEqual([
    2,
    true,
    false,
  ]);
});

test('the trackers hear of a place once, and of another day only', async () => {
  // `spyOn` hands back an existing spy together with its old calls, so these are cleared before
  // counting.
  const places = jest.spyOn(AnalyticsTracker, 'onLocationSelection').mockClear();
  const days = jest.spyOn(AnalyticsTracker, 'deliveryDate').mockClear();
  const heard = () => [places.mock.calls.map(([, place]) => place), days.mock.calls.map(([, , day]) => day)];
  await open(known.cakeOfThreeChoices);
  await store.dispatch(PdpAction.getDateAndShippingDetails(home));
  await store.dispatch(PdpAction.getShippingAndDateSlotTomorrow('14-05-2027'));
  // A change of variant must not bring another report: the place and the day have been heard
  // already.
  await store.dispatch(PdpAction.updateVariantInfo('1 Kg|Eggless|Vanilla'));
  expect(heard()).toEqual([[home.pincode], ['12-05-2027', '14-05-2027']]);

  await open(known.plantByHand);
  await store.dispatch(PdpAction.getDateAndShippingDetails(home));
  const param = { productId: known.plantByHand, currencyUomId: 'INR' } as const;
  // Each switch is awaited before the next. All three together add one day, 15-05-2027, to what
  // was heard.
  for (let tap = 0; tap < 3; tap += 1) await store.dispatch(PdpAction.refreshDataForSku(param));
  expect(heard()).toEqual([
    [home.pincode, home.pincode],
    ['12-05-2027', '14-05-2027', '12-05-2027', '15-05-2027'],
  ]);
});

test('the number of other buyers stays the same for a day', async () => {
  FeatureControl.change({ socialProof: true });
  // 7 lies below 20, the least that is drawn here, so a 7 on the page can only come from the
  // stored entry.
  const drawn = (productId: string, hoursAgo: number) => ({
    productId,
    number: 7,
    date: new Date(Date.now() - hoursAgo * 3_600_000).toISOString(),
  });
  const kept = async () => {
    const draws: { productId: string }[] = JSON.parse(
      (await Preferences.getItem(Preferences.SOCIAL_PROOF)) ?? '',
    );
    return draws.map(({ productId }) => productId);
  };
  const others = Array.from({ length: 48 }, (_, index) => drawn(`GIFT${index}`, 1));
  // These are 50 draws: 23 hours is still within the day, 25 hours is past it. The first visit
  // thus drops the last one and moves the plant from the front to the end, leaving 49.
  const draws = [drawn(known.plantByHand, 23), ...others, drawn(known.cakeOfThreeChoices, 25)];
  await Preferences.setItem(Preferences.SOCIAL_PROOF, JSON.stringify(draws));

  await open(known.plantByHand);
  await soon(() => expect(page().socialStripNumber).toBe(7));
  // The space in front is left over from the removed X; the 7 here is the number of days from the
  // config, not the draw.
  expect(page().socialStripMessage).toBe(' people bought this in the last 7 days');
  // The other one is drawn anew, from 20 on, and takes the place of the oldest.
  await open(known.cakeOfThreeChoices);
  await soon(() => expect(page().socialStripNumber).toBeGreaterThanOrEqual(20));
  // 49 fresh draws plus the new one exceed the limit by one, so GIFT0 goes.
  const left = others.slice(1).map(({ productId }) => productId);
  expect(await kept()).toEqual([...left, known.plantByHand, known.cakeOfThreeChoices]);
});

test('a place that the shopper chose is kept on the device, without the receiver', async () => {
  const fromBook = { ...home, name: 'Meera', contactMechId: '71', address: '12 Temple Road' };
  await store.dispatch(PdpAction.setLocationAndPinCode(fromBook, new HashMap([['india', fromBook]])));
  expect(page()).toMatchObject({ pinCode: home.pincode, delivery_location: '560038, Bengaluru' });
  // In memory the place keeps its address and contact; only the stored copies checked below lose
  // them.
  expect(page().locationDetailsList?.get('india')).toEqual(fromBook);
  expect(await Preferences.getItem(Preferences.SELECTED_PINCODE)).toBe(home.pincode);
  const kept = await Preferences.getItem(Preferences.SELECTED_LOCATION_DETAILS);
  const list = await Preferences.getItem(Preferences.SELECTED_LOCATION_DETAILS_LIST);
  for (const place of [JSON.parse(kept ?? ''), HashMap.fromText(list ?? '').get('india')])
    expect(place).toEqual({ ...home, toName: '', address: '', address2: '' });

  // The saved addresses belong to an account, so a login comes first.
  await shop.logInAsha();
  await store.dispatch(PdpAction.getSavedAddress(0));
  expect(page().savedAddress[0]?.contactMechId).toBe(shop.asha().addresses[0]?.id);
});
