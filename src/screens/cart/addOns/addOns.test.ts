/*
 * Drives AddOnsModel without its screen, against a test shop and a navigation that records where
 * it went. The checks cover the offer, the request, the cart and the way onward. Most tests start
 * with open, which focuses the step and waits for the offer. The offer lives in the app's store,
 * so the tests read it from there and not from the step.
 */
import { waitFor } from '@testing-library/react-native';
import type { AddOnsScreenParams } from '@/base/routes/productAndCart';
import { hideToast, toastLayer } from '@/components/toasts/toasts';
import type { AddOnGroup } from '@/store/addOns';
import store from '@/store/store';
import { UserAction } from '@/store/user';
import { fillCart } from '../../../../scripts/fillCart';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { known } from '../../../../shop/catalogue/known';
import { AddOnsModel } from './addOnsModel';
import { addOnsIn, totalOf } from './chosen';

const shop = testShop('2027-05-12T10:30:00+05:30');
const [candles, scented, numbers] = ['ADDN101', 'ADDN102', 'ADDN103'];

/**
 * Product, pincode and date match the cake that beforeEach puts into the cart: the shop's clock
 * stands at 12 May 2027, and one day later is 13-05-2027.
 */
const params: AddOnsScreenParams = {
  productId: known.cakeOfThreeChoices,
  productName: 'Cake Of Your Choice',
  productType: 'CAKE',
  catalogId: 'india',
  pinCode: '560038',
  selectedDate: '13-05-2027',
  shippingMethod: 'STANDARD',
  timeSlotId: '',
  isBuyNow: 'N',
  productPrice: 499,
  shipping: 49.5,
  productDetails: {},
};

/**
 * Reads the store anew at each call, so a test sees the offer as it is after the last change.
 */
const offered = () => store.getState().addOns;
const findOffered = (id: string) => {
  const addOn = offered().addonsList.find(({ productId }) => productId === id);
  // Fails with the id in the message, which tells more than an undefined add-on passed on to the
  // step.
  if (!addOn) throw new Error(`${id} is not offered.`);
  return addOn;
};

/**
 * The step is handed back once the loader is off, because add and setQuantity need add-ons that
 * are found in the offer.
 */
const open = async (others: Partial<AddOnsScreenParams> = {}) => {
  const { navigation, went } = testNavigation();
  const step = new AddOnsModel({ ...params, ...others }, navigation);
  step.focus();
  await waitFor(() => expect(offered().showLoader).toBe(false));
  return { step, went };
};

beforeEach(async () => {
  hideToast();
  await shop.logInAsha();
  // Emptied first, so that gifts and add-ons of an earlier test do not count. The second gift then
  // shows that add-ons go to their own gift and not to the whole cart.
  shop.asha().cart = [];
  const where = { place: '560038', placeName: 'Indiranagar', inDays: 1 };
  fillCart(shop, shop.asha(), [
    { productId: known.cakeOfThreeChoices, ...where },
    { productId: known.plantByHand, ...where },
  ]);
});

test('what is chosen goes into the cart beside its gift, in one request, and the step leads to the cart', async () => {
  const { step, went } = await open({
    sAddons: { [`${scented}`]: 1 },
    freqAddons: [{ productId: numbers, quantity: 1 }],
  });
  // The scented candles are in the gift's sAddons already and are not offered again. The numbers
  // come from freqAddons and start out chosen, with a quantity of 1.
  expect(offered().addonsList.some(({ productId }) => productId === scented)).toBe(false);
  expect(findOffered(`${numbers}`)).toMatchObject({ isFBT: true, quantity: 1 });

  step.add(findOffered(`${candles}`));
  step.setQuantity(findOffered(`${candles}`), 3);
  // 499 for the gift, 49.5 for shipping, 3 times 49 for the candles and 79 for the numbers make
  // 774.5.
  expect(totalOf(params, offered().addonsList)).toBe(499 + 49.5 + 3 * 49 + 79);
  await step.onContinue();
  // Each add-on is written as its id, an underscore and its quantity, and addonProductId is
  // repeated for each. The whole text is compared, so the order of the parameters counts as well.
  expect(shop.sent.find(({ operation }) => operation === 'addAddonToCart')?.text).toBe(
    `addAddonToCart type=addtocart&pinCode=560038&timeSlotId=&masterProductId=${params.productId}&addonCategoryId=addons&shippingMethodId=STANDARD&itemDesiredDeliveryDate=13-05-2027&countryGeoId=IND&isBuyNow=N&addonProductId=${candles}_3&addonProductId=${numbers}_1`,
  );
  // One gift keeps an empty list: the add-ons belong to the product named by masterProductId.
  expect(
    shop.asha().cart.map(({ addons }) => addons.map(({ productId, quantity }) => [productId, quantity])),
  ).toEqual([
    [],
    [
      [candles, 3],
      [numbers, 1],
    ],
  ]);
  // The step replaces itself, so going back from the cart does not return to it.
  expect(went).toEqual([['replace', 'CartScreen']]);
  expect(toastLayer.getState().toast).toBeUndefined();
});

test('add-ons that the shop refuses do not vanish without a word', async () => {
  const { step, went } = await open();
  step.add(findOffered(`${candles}`));
  // The offer still loads and just the adding fails. The shopper is led to the cart all the same,
  // and the toast is what tells of the refusal.
  shop.faults.add({ operation: 'addAddonToCart', kind: 'fail', reply: { status: 400 } });
  await step.onContinue();
  expect(toastLayer.getState().toast?.text2).toBe('Please try after sometime');
  expect(went).toEqual([['replace', 'CartScreen']]);
});

// The last column is the one move expected. Without buy now it is the cart; with it, the delivery
// address for those logged in and the login for the others.
test.each<['Y' | 'N', boolean, unknown[]]>([
  ['N', true, ['replace', 'CartScreen']],
  ['Y', true, ['replace', 'DeliveryAddress', { isFrom: 'AddonScreen', VLRCashView: expect.any(Boolean) }]],
  ['Y', false, ['replace', 'LoginScreen', { onLoginClose: expect.any(Function) }]],
])(
  'without add-ons the step leads on by itself (buy now: %s, logged in: %s)',
  async (isBuyNow, isLoggedIn, way) => {
    // beforeEach has logged Asha in, so the status is set here, before the step is opened.
    store.dispatch(UserAction.setLoginStatus(isLoggedIn));
    // A failing offer stands for having no add-ons, which makes the step go on without a call to
    // onContinue.
    shop.faults.add({ operation: 'productAddons', kind: 'fail', reply: { status: 404 } });
    const { went } = await open({ isBuyNow });
    await waitFor(() => expect(went).toEqual([way]));
  },
);

test('who does not wait for the offer is led on once', async () => {
  // The step is made by hand, since open would wait for the offer. Here onContinue is called
  // without that wait, and the failed offer, which leads on by itself, must not add a second move.
  const { navigation, went } = testNavigation();
  const step = new AddOnsModel(params, navigation);
  shop.faults.add({ operation: 'productAddons', kind: 'fail', reply: { status: 404 } });
  step.focus();
  await step.onContinue();
  // Only when the failed offer has reached the store is it certain that a second move would have
  // been recorded.
  await waitFor(() => expect(offered().isAddonsAvailable).toBe('N'));
  expect(went).toEqual([['replace', 'CartScreen']]);
});

test('a category shows its add-ons, and one without any shows them all', () => {
  const addOns = [
    { productId: 'A', quantity: 0 },
    { productId: 'B', quantity: 0 },
  ];
  const groups: AddOnGroup[] = [
    { All: { categoryName: 'All' } },
    { cards: { categoryName: 'Cards', addOnProductIds: ['B', 'C'] } },
    { toys: { categoryName: 'Toys', addOnProductIds: ['D'] } },
  ];
  // "All" has no list of ids and shows A and B. "Cards" names B and C, but C is not offered, so B
  // is left. "Toys" names just D, which leaves nothing, and so shows A and B again.
  const shown = (name: string) => addOnsIn(name, groups, addOns).map(({ productId }) => productId);
  expect(['All', 'Cards', 'Toys'].map(shown)).toEqual([['A', 'B'], ['B'], ['A', 'B']]);
});
