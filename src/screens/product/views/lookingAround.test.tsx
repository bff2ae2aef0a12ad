/*
 * Draws the parts of a gift's page side by side over the real store and a test shop, presses them
 * as a shopper would, and checks what is drawn, stored, reported or navigated to. The tests go
 * through `open`, which opens the page's model, waits for the data that come without a tap,
 * renders the views and lets pending updates through. The store is one for all tests, so the
 * gift's data are reset before each, and the page opened last is left after each. Helpers such as
 * `shown()` read the store at the moment of the call, so a value needed after the gift changes has
 * to be picked beforehand.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { pause } from '@/base/pause';
import type { PriceRecord } from '@/base/product';
import type { ProductPageRequest } from '@/base/productPageRequest';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { journal } from '@/platform/journal';
import { ActionTypes } from '@/store/actionTypes';
import { PdpAction } from '@/store/pdp/pdpAction';
import { pdpChange } from '@/store/pdp/reducer';
import store from '@/store/store';
import { FrequentlyBoughtAddons } from '@/unplaced/screens/product/views/FrequentlyBoughtAddons';
import { testShop } from '../../../../scripts/testShop';
import { known } from '../../../../shop/catalogue/known';
import { PdpProvider } from '../pdpContext';
import { openPage, request, rest, shown } from '../testPage';
import { FirstLevelVariant } from './FirstLevelVariant';
import { OffersModule } from './OffersModule';
import { PDPBottomPopUp } from './PDPBottomPopUp';
import { ProductContentInfo } from './ProductContentInfo';
import { ProductImageDetails } from './ProductImageDetails';
import { ProductInfo } from './ProductInfo';
import { RelatedGifts } from './RelatedGifts';

jest.mock('@/platform/videoPage', () => ({ VideoPage: () => null }));
// The views are rendered without a navigator, and the real `useIsFocused` needs one. The rest of
// the library stays real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

/**
 * The time carries its own offset, so it is the same moment (05:00 UTC) wherever the tests run.
 */
const shop = testShop('2027-05-12T10:30:00+05:30');

beforeEach(() => store.dispatch(PdpAction.resetPdpData()));

/**
 * Does nothing until a page is open, so that `afterEach` can call it even when the first `open`
 * fails early.
 */
let leave = () => {};
afterEach(() => leave());

/**
 * `productId` only serves to build the default request. A test that passes its own `param` may
 * give "" for it.
 */
const open = async (productId: string, param: ProductPageRequest = request(productId)) => {
  const opened = await openPage(param);
  leave = opened.leave;
  // They come by themselves.
  await waitFor(() => expect(shown()).toMatchObject({ whatOthersAreViewing: {}, reviewsAndRating: {} }));
  // The offers live in the page's own state and not in the store, so they are waited for
  // separately. The offers' test reads them right after `open`.
  await waitFor(() => expect(opened.state().offersAvailable).toBeDefined());
  render(
    <Provider store={store}>
      <PdpProvider value={opened.page}>
        <ProductImageDetails />
        <ProductInfo />
        <FirstLevelVariant />
        <ProductContentInfo />
        <OffersModule />
        <RelatedGifts />
        <FrequentlyBoughtAddons />
        <PDPBottomPopUp />
      </PdpProvider>
    </Provider>,
  );
  // Lets effects and promises started by the first drawing finish within `act`, so that a test
  // presses what has settled.
  await act(pause);
  return opened;
};
/** Until the next gift has come and the sheets have left. */
const settle = () => act(() => pause(400).then(rest));
/**
 * Fails unless exactly one button fits, so a press also checks that the button is there. A string
 * has to be the whole name; a pattern may fit a part of it.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

test('the price follows the choice, and its sheet tells how it comes about', async () => {
  await open(known.dearerOnOneDay);
  press('Price inclusive of all taxes');
  // Puts a price into the store as a choice of variant would; without an argument it takes the
  // price away.
  const price = (productPrice?: PriceRecord) =>
    act(() => void store.dispatch(pdpChange(ActionTypes.UPDATE_PRICE, productPrice)));
  // 500 − 333 = 167 saved, and 167 / 500 = 33.4 %, which is shown as 33 %. The sheet opened above
  // has to follow the new price as well.
  await price({ price: 333, listPrice: 500 });
  expect(screen.getByText('33% OFF')).toBeOnTheScreen();
  expect(screen.getByText('You save ₹ 167 (33%) on this product')).toBeOnTheScreen();
  // A price equal to the list price saves nothing, so both notes go, and the amount stands exactly
  // twice. A list price drawn beside it would raise that count.
  await price({ price: 500, listPrice: 500 });
  expect(screen.queryByText(/^33% OFF|You save/)).toBeNull();
  expect(screen.getAllByText(/^₹\s+500$/)).toHaveLength(2);
  await price();
  expect(screen.queryByText(/500/)).toBeNull();
});

test('one section of the description is open at a time, and each opening is reported', async () => {
  const { scrolled } = await open(known.dearerOnOneDay);
  const isOpen = (name: string) => screen.getByRole('button', { name, expanded: true });
  // Forgets what opening the page has recorded, so that the counts below come from the presses
  // alone.
  journal.clear();
  press('Care Instructions');
  expect(isOpen('Care Instructions')).toBeOnTheScreen();
  press('Delivery Information');
  // Comparing the whole list proves that opening the second section has closed the first.
  expect(screen.getAllByRole('button', { expanded: true })).toEqual([isOpen('Delivery Information')]);
  press('Delivery Information');
  expect(screen.queryByRole('button', { expanded: true })).toBeNull();
  // Three presses scroll three times, the closing one included, but only the two openings are
  // reported. The reports may arrive later, hence the wait.
  expect(scrolled).toEqual(['details', 'details', 'details']);
  await waitFor(() => expect(journal.of('engagement', 'recordEvent')).toHaveLength(2));
  expect(journal.of('engagement')[0]?.details).toMatchObject([
    'Description Viewed',
    { description_type: 'Care Instructions', pid: known.dearerOnOneDay },
  ]);
});

test('the film is the second slide, and a tap opens the pictures at the same place', async () => {
  const { went } = await open(known.dearerOnOneDay);
  press('Picture 4 of 5');
  // The label counts from one and `selectedIndex` from zero: picture 4 becomes 3. Comparing the
  // whole of `went` also rules out a second navigation.
  expect(went).toEqual([
    [
      'navigate',
      'PdpImage',
      expect.objectContaining({
        selectedIndex: 3,
        imageDomain: `${shop.origin}/pictures/`,
        productVideoLink: expect.stringContaining('/film/'),
      }),
    ],
  ]);
});

test('a part of a combo is bought alone once the shopper has agreed', async () => {
  await open(known.comboOfTwoSizes);
  // The second component is kept here, before "YES" puts another gift with other components into
  // the store.
  const [, cake] = shown().productComboComponents;
  // Starts from the button each time, since an answer ends the choice. The name is a pattern
  // because the row's label may hold more than the product's name.
  const choose = () => {
    press('Edit combo');
    press(new RegExp(`${cake?.productName}`));
  };
  choose();
  press('CANCEL');
  expect(shown().productDetailsMain?.productId).toBe(known.comboOfTwoSizes);
  choose();
  press('YES');
  // The new gift has to be loaded first; "CANCEL" above needs no such wait, as it changes nothing.
  await settle();
  expect(shown().productDetailsMain?.productId).toBe(cake?.productId);
  expect(screen.queryByRole('button', { name: 'Edit combo' })).toBeNull();
});

test('a gift of a strip takes the place of the present one, and the next page knows where it was found', async () => {
  const { state } = await open(known.dearerOnOneDay);
  const [, , third] = shown().whatOthersAreViewing ?? [];
  // The same name may stand in several places, so the last one drawn is pressed.
  fireEvent.press(screen.getAllByText(`${third?.productName}`).at(-1));
  await settle();
  expect(state().param).toMatchObject({ productId: third?.productId, fromScreen: 'PDP_WOAV' });
  // The stored category is the strip's name and the place counted from one: index 2 gives `_P3`.
  expect(await Preferences.getItem(Preferences.MS_CATEGORY)).toBe('PDP_WOAV_P3');
});

test('a gift that a link has opened does not stand among those that were seen before', async () => {
  // The first visit leaves a gift in the list of those seen, without which the strip would have
  // nothing to show. That page is then left and unmounted, so that only the second one is on the
  // screen.
  await open(known.dearerOnOneDay);
  leave();
  screen.unmount();
  // The request names no product id, only the link's identifier, so the page learns which gift it
  // shows from the answer.
  await open('', { urlIdentifier: 'india/cake-of-your-choice', currencyUomId: 'INR' });
  const seen = () => store.getState().recentlyViewed.recentlyViewedList.map(({ productId }) => productId);
  // The gift has to be in the stored list first; otherwise its absence from the strip would prove
  // nothing. Its name then stands once, outside the strip.
  await waitFor(() => expect(seen()).toContain(known.cakeOfThreeChoices));
  expect(screen.getByText(/Recently viewed by you/)).toBeOnTheScreen();
  expect(screen.getAllByText('Cake Of Your Choice')).toHaveLength(1);
});

test('each offer has its own terms; without offers there is no strip', async () => {
  const { page, state } = await open(known.dearerOnOneDay);
  // Takes the second offer, so that showing the first one's terms for every offer would fail.
  const [, second] = state().offersAvailable ?? [];
  press(`Terms and conditions: ${second?.offerInfo}`);
  expect(page.sheets.opened).toMatchObject({ name: 'offerTerms', about: second?.termsConditions });
  // An empty list, a text in place of a list, and broken JSON, each arriving with status 200. All
  // three have to clear the offers instead of keeping the old ones, and the next load has to bring
  // them back.
  for (const data of ['{"Android":[]}', '{"iOS":[{}],"Android":"none"}', '{']) {
    shop.faults.add({ operation: 'getJsonFromContentId', kind: 'fail', reply: { status: 200, data } });
    await act(page.offers.load);
    expect(state().offersAvailable).toBeUndefined();
    await act(page.offers.load);
    expect(state().offersAvailable).toContainEqual(second);
  }
});

test('an add-on is ticked once however hasty the tap, and tells what it is', async () => {
  // Switched on before the page opens, so that the page finds it on from the start.
  FeatureControl.change({ showFbtAddonsPDP: true });
  const { page } = await open(known.dearerOnOneDay);
  // `open` does not wait for the add-ons, so this test does.
  await waitFor(() => expect(shown().freqAddons).not.toHaveLength(0));
  const [first, second] = shown().freqAddons;
  const box = () => screen.getByRole('checkbox', { name: new RegExp(`${second?.productName}`) });
  const quantities = () =>
    shown()
      .freqAddons.slice(0, 2)
      .map(({ quantity }) => quantity);
  await act(pause);
  // The clock stands still at 1000, so both presses fall into one moment and count once: the
  // second quantity is 1, not back at 0. At 1310, 310 ms later, a press counts again and unticks
  // it.
  const clock = jest.spyOn(performance, 'now').mockReturnValue(1000);
  fireEvent.press(box());
  fireEvent.press(box());
  expect(quantities()).toEqual([0, 1]);
  expect(box()).toBeChecked();
  clock.mockReturnValue(1310);
  fireEvent.press(box());
  clock.mockRestore();
  expect(quantities()).toEqual([0, 0]);
  // Asks about the first add-on after the second was pressed, so the sheet has to follow the
  // button and not the last tick.
  press(`About ${first?.productName}`);
  expect(page.sheets.opened).toMatchObject({ name: 'addOnInfo', about: first?.addonInfo });
});
