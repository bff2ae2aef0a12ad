/*
 * Checks the line above the order buttons against a test shop, with the real store and a real page
 * object behind the footer. `open` loads a gift, settles place, day and slot, and only then
 * renders the footer; the tests order, change the cart or come back, and read the text. Store and
 * cart are shared by the tests, so both are emptied before each one.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { AppConstant } from '@/config/constants';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { testShop } from '../../../../scripts/testShop';
import { known } from '../../../../shop/catalogue/known';
import { PdpProvider } from '../pdpContext';
import { openPage, request, rest, sendTo, shown, takeDay, takeSlot } from '../testPage';
import { PdpFooter } from './PdpFooter';

const shop = testShop('2027-05-12T10:30:00+05:30');

/**
 * `open` puts the page's own clean-up here, and `afterEach` runs whatever it holds at that time.
 * The empty function covers a test that fails before a page is open.
 */
let leave = () => {};
beforeEach(async () => {
  store.dispatch(PdpAction.resetPdpData());
  await shop.logInAsha();
  shop.asha().cart = [];
});
afterEach(() => act(leave));

/**
 * The order matters: the place comes first, then the day, and the slot is taken from that day.
 */
const choose = async (pincode: string, day: number) => {
  await sendTo(pincode);
  await takeDay(day);
  takeSlot(0);
};

/**
 * By default the gift goes to a place with a day and the first slot chosen. A gift without arrival
 * passes another `chooseArrival`.
 */
const open = async (productId: string, chooseArrival = () => choose('560038', 1)) => {
  const { page, scrolled, ...opened } = await openPage(request(productId));
  leave = opened.leave;
  await chooseArrival();
  render(
    <Provider store={store}>
      <PdpProvider value={page}>
        <PdpFooter />
      </PdpProvider>
    </Provider>,
  );
  const order = () => act(() => page.ordering.addToCart(AppConstant.BUYNOW));
  // Leaving and returning is played by blur and focus on the page object; `rest` gives the
  // requests that follow time to end.
  const comeBack = () =>
    act(async () => {
      page.blur();
      page.focus();
      await rest();
    });
  return { page, scrolled, order, comeBack };
};

const reads = (text: RegExp) => waitFor(() => expect(screen.getByText(text)).toBeOnTheScreen());
/**
 * The closing am or pm makes sure that hours are shown, so a line such as "In your cart. Another:
 * add your photo" does not match.
 */
const IN_CART = /^In your cart. Another: .* [ap]m$/;
const NOT_THERE = /^Arrives /;

test('whoever comes back to correct a gift reads that it is in the cart, as long as it is', async () => {
  const { page, order, comeBack } = await open(known.cakeOfThreeChoices);
  await reads(NOT_THERE);
  await order();
  // The second variant and, below, another pincode show that a changed choice still reads as in
  // the cart.
  const [, heavier] = shown().productVariants;
  await act(() => page.variants.onVariantSelect(heavier?.variantKey ?? '', 1));
  await act(() => choose('110001', 2));
  await reads(IN_CART);
  await comeBack();
  await reads(IN_CART);

  // Another phone takes it out.
  const { cart } = shop.asha();
  // The footer learns of the change only on coming back, so `comeBack` must follow each change to
  // the cart.
  shop.asha().cart = [];
  await comeBack();
  await reads(NOT_THERE);

  shop.asha().cart = cart;
  await comeBack();
  await reads(IN_CART);
  // The cart still holds the first gift here, yet another gift on the page must not be said to be
  // in it.
  await act(() => page.loads.show(request(known.cakeFromTomorrow)));
  await act(() => choose('560038', 1));
  await reads(NOT_THERE);
});

test('after a lost answer the cart tells whether the gift is there', async () => {
  const { order, comeBack } = await open(known.cakeOfThreeChoices);
  // The answers are cut off, not the order itself: the footer first reads as if nothing was
  // ordered, and the cart read on return shows the gift.
  shop.faults.add({ operation: 'addToCart', kind: 'cut', ms: 0, times: 4 });
  await order();
  await reads(NOT_THERE);
  await comeBack();
  await reads(IN_CART);
});

const fillIn = (productId: string, fieldName: string, contentType: 'IMAGE' | 'TEXT') =>
  act(
    async () =>
      void store.dispatch(
        PdpAction.setPersonalizedDetails({
          personalizedOptions: { fieldName, contentType, value: ['asha'] },
          productId,
          personalizedText: '',
        }),
      ),
  );

test('another gift of the same kind needs a photo of its own', async () => {
  const { order, scrolled } = await open(known.mugWithOnePhoto);
  await fillIn(known.mugWithOnePhoto, 'PersonalizedImage', 'IMAGE');
  await order();
  // The photo already sent with the first mug does not count for the second, so the line asks
  // again, and pressing it scrolls to the 'personal' block.
  fireEvent.press(await screen.findByRole('button', { name: 'In your cart. Another: add your photo' }));
  expect(scrolled).toEqual(['personal']);
});

test('a gift by e-mail, which has no day, is said to be in the cart, too', async () => {
  // `rest` takes the place of `choose`, so no pincode, day or slot is set.
  const { order } = await open(known.digitalGreeting, rest);
  const fillAllIn = async () => {
    await fillIn(known.digitalGreeting, 'PersonalizedImage', 'IMAGE');
    await fillIn(known.digitalGreeting, 'PersonalizedText', 'TEXT');
  };
  await fillAllIn();
  // With all filled in and nothing ordered there is neither a step to name nor an arrival to tell.
  expect(screen.queryByText(/^(Next|In your cart)/)).toBeNull();
  await order();
  // The fields are filled in anew because the order has used up the first entries; otherwise a
  // missing step would be shown.
  await fillAllIn();
  await reads(/^In your cart$/);
});
