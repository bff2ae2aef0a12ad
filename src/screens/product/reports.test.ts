/*
 * Drives a whole product page against a test shop and checks what its reports leave in the
 * journal, where each entry names a service and holds the arguments it was given. The tests act as
 * a shopper does, choosing a gift, place, day and slot, and PdpReports turns the resulting store
 * changes into events. Since the store and the journal are shared by all three tests, both are
 * emptied before each one. Many steps report late, so the tests wait before they read the journal.
 */
import { waitFor } from '@testing-library/react-native';
import { AnalyticsTracker } from '@/analytics/facade';
import { HashMap } from '@/base/hashMap';
import { type LocationDetails, newLocationDetails } from '@/base/location';
import { pause } from '@/base/pause';
import { AppConstant } from '@/config/constants';
import { journal } from '@/platform/journal';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { testShop } from '../../../scripts/testShop';
import { known } from '../../../shop/catalogue/known';
import { productProperties, trackProductInfo } from './description';
import { openPage, request, rest, sendTo, takeDay, takeSlot } from './testPage';

const shop = testShop('2027-05-12T10:30:00+05:30');
// Without this, a gift left in the store or events of an earlier test would spoil the exact lists
// compared below.
beforeEach(() => {
  store.dispatch(PdpAction.resetPdpData());
  journal.clear();
});

/**
 * Reads the journal afresh at each call and keeps its order, so a whole list can be compared.
 * Entries whose first argument is not a text, or is empty, are dropped.
 */
const told = (service: string) =>
  journal
    .of(service)
    .map(({ details }) => details[0])
    .filter((name) => typeof name === 'string' && name !== '');

test('the page is told once, each gift on it once, and an order only when it can go', async () => {
  const { page, leave } = await openPage(request(known.plantByHand));
  // A second gift on the same page: it adds a second 'Content View' below, but no second 'PDP Page
  // Viewed', because the page is told once.
  await page.loads.show(request(known.cakeOfThreeChoices));
  // No place or day is chosen yet, so this press yields 'Validation Viewed' and no order event.
  await page.ordering.addToCart(AppConstant.BUYNOW);
  await sendTo('560038');
  // Must come before the day is taken: a changed day is reported only while this mark is set, and
  // reporting clears it.
  page.reports.dateChanged();
  await takeDay(1);
  takeSlot(0);
  await pause(500);
  await page.ordering.addToCart(AppConstant.BUYNOW);
  await rest();
  await waitFor(() => expect(told('engagement')).toContain('Buy Now Clicked'));
  // The exact list also fails on a repeated or reordered event. The day comes before its shipping
  // methods because both are told in that order from one store change.
  expect(told('engagement')).toEqual([
    'PDP Page Viewed',
    'Validation Viewed',
    'Delivery Date Selected',
    'Delivery Shipping Viewed',
    'Buy Now Clicked',
  ]);
  expect(told('facebook')).toEqual(['Content View', 'Content View', 'Add to Cart', 'Add to Cart']);
  const factsOf = (event: string) =>
    journal.of('engagement').find(({ details }) => details[0] === event)?.details[1];
  // On a new day no slot is chosen yet, so the fee has to come from the price of the method
  // itself.
  expect(factsOf('Delivery Date Selected')).toMatchObject({ delivery_shipping_fee: expect.anything() });
  expect(factsOf('PDP Page Viewed')).toMatchObject({
    page_type: 'PDP',
    pid: known.plantByHand,
    is_same_sku: true,
    country: 'india',
  });
  leave();
});

test('the first gift is seen once it is there, its place is told with the page before, another form with its own days', async () => {
  const placeTold = jest.spyOn(AnalyticsTracker, 'onLocationSelection');
  const views = () => journal.of('attribution').filter(({ details }) => details[0] === 'af_content_view');
  // With the gift's details failing, the page opens without a gift, so no content view may be told
  // until a later load succeeds.
  shop.faults.add({ operation: 'getProductDetails', kind: 'fail', times: 9 });
  const { page, leave } = await openPage(request(known.plantByHand, { fromScreen: 'home' }));
  expect(views()).toEqual([]);
  shop.faults.clear();
  await page.loads.load();
  expect(views()).toHaveLength(1);

  const place: LocationDetails = { ...newLocationDetails(), pincode: '560038', catalogID: 'india' };
  await store.dispatch(
    PdpAction.setLocationAndPinCode(place, new HashMap<LocationDetails>().set('india', place)),
  );
  // The last argument is the `fromScreen` with which the page was opened.
  expect(placeTold).toHaveBeenLastCalledWith(known.plantByHand, '560038', 'Y', 'home');

  // The other form has another category, which marks the form as changed. Its event waits until
  // the loader is idle, so that it carries the days of the new form and not those of the old one.
  page.twins.choose('courier');
  await rest();
  const forms = journal.of('engagement').filter(({ details }) => details[0] === 'Delivery Type Selected');
  expect(forms.map(({ details }) => details[1])).toEqual([
    expect.objectContaining({
      pid: known.plantByCourier,
      date_of_delivery: new Date('2027-05-15T00:00:00+05:30'),
      delivery_shipping: 'Courier Delivery',
    }),
  ]);
  leave();
});

test('no event about a text tells who lives where the gift goes', async () => {
  const { page, leave } = await openPage(request(known.cakeOfThreeChoices));
  // The place has a person's name as well, so that the check of the area below can show that it
  // holds pincode and city alone.
  const place = { ...newLocationDetails(), pincode: '560003', cityName: 'Bengaluru', name: 'Kamala Rao' };
  await store.dispatch(PdpAction.getDateAndShippingDetails(place));
  page.reports.validation('Please Select Delivery Date', 'Location Field');
  for (const section of productProperties) trackProductInfo(section);
  // `Object()` turns absent facts into an empty object, so such an event gives an undefined area
  // and fails the comparison instead of throwing.
  const areas = () =>
    journal
      .of('engagement')
      .filter(({ details }) => /^(Validation|Description) Viewed$/.test(String(details[0])))
      .map(({ details }) => Object(details[1]).area);
  await waitFor(() => expect(areas()).toEqual(new Array(4).fill('560003, Bengaluru')));
  leave();
});
