/*
 * Checks coupons on the delivery page from the code to the order, with a real page model talking
 * to the test shop. Each test starts with one cake in the cart, no coupon and store credit
 * switched off. Faults laid on single operations stand for lost replies and ended logins. Results
 * are read from the page's state, from its open sheet and from the requests and records of the
 * shop, so that page and shop are seen to agree.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { toastLayer } from '@/components/toasts/toasts';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { String } from '@/config/texts';
import { CampaignAction } from '@/store/deliveryAddress';
import store from '@/store/store';
import { fillCart } from '../../../../../scripts/fillCart';
import { testNavigation } from '../../../../../scripts/testNavigation';
import { testShop } from '../../../../../scripts/testShop';
import { known } from '../../../../../shop/catalogue/known';
import { DeliveryProvider } from '../deliveryContext';
import { DeliveryDetailsModel } from '../deliveryDetailsModel';
import { PromotionalCodePopUp } from './PromotionalCodePopUp';

// Icon fonts count as loaded at once, so rendering does not wait for them.
jest.mock('expo-font', () => ({ isLoaded: () => true }));

const shop = testShop('2027-03-01T10:00:00+05:30');
let page: DeliveryDetailsModel;
/**
 * Read afresh at each call, since a state kept from before an await would be out of date.
 */
const state = () => page.store.getState();
const inForce = () => state().cart?.cartAmountDetails.promoCode;

beforeEach(async () => {
  const asha = Object.assign(shop.asha(), { cart: [], couponCode: '' });
  fillCart(shop, asha, [
    { productId: known.cakeOfThreeChoices, place: '560038', placeName: 'Indiranagar, Bengaluru', inDays: 1 },
  ]);
  await shop.logInAsha();
  page = new DeliveryDetailsModel({ VLRCashView: false }, testNavigation().navigation);
  await page.getCartItem();
});
afterEach(() => page.close());

test('a code that does not suit stays, with the reason beside it, until the shopper goes on typing', async () => {
  const unknown = String.Coupon_does_not_exist_Please_enter_a_valid_Coupon_Code;
  // Code, message and whether the message is a hint. Only GIFT150 gives a hint, as more gifts
  // would make it valid; the sum depends on the price of the cake, so just its form is checked.
  for (const [code, errorMessage, couponCheckFlag] of [
    ['MONSOON50', 'This coupon has expired.', false],
    ['STAFF50', unknown, false],
    ['ABROAD20', AppConstant.couponErrr, false],
    ['GIFT150', expect.stringMatching(/^Add gifts for ₹\d+ more/), true],
  ]) {
    await page.coupons.onCouponApply(`${code}`);
    expect(state()).toMatchObject({ couponCode: code, errorMessage, couponCheckFlag });
  }
  // Nobody has looked at this one.
  shop.faults.add({ operation: 'applyCouponCode', kind: 'fail', times: 9 });
  // The shop gave no verdict here, so the message asks for another try later and the code stays in
  // the field.
  await page.coupons.onCouponApply('SAVE10');
  expect(state()).toMatchObject({ couponCode: 'SAVE10', errorMessage: AppConstant.TryAfterSomeTime });
  expect(inForce()).toBe('');

  page.coupons.enterCouponCode('SAVE');
  expect(state().errorMessage).toBe('');
});

test('a login that has run out is asked for, and the sheet comes back afterwards with the code', async () => {
  // The sheet has to be open before the login runs out, or there would be nothing to bring back.
  page.coupons.applyAndRemoveCoupon(true, '');
  // Reading the cart is refused as well, so no request that follows can hide the ended login.
  for (const operation of ['applyCouponCode', 'getCartItems'])
    shop.faults.add({ operation, kind: 'fail', reply: { status: 401 }, times: 9 });
  await page.coupons.onCouponApply('SAVE10');
  expect(state()).toMatchObject({ showLogin: true, errorMessage: '' });
  expect(page.sheets.opened).toBeUndefined();
  shop.faults.clear();
  // Reading the cart succeeds again, as after a new login; that brings back the sheet and the
  // code.
  await page.getCartDetails();
  expect([page.sheets.opened?.name, state().couponCode]).toEqual(['coupon', 'SAVE10']);
});

test('the entry takes the coupon in force off by its code, and is free for another one', async () => {
  await page.coupons.onCouponApply('SAVE10');
  page.coupons.applyAndRemoveCoupon(true, 'SAVE10');
  render(
    <DeliveryProvider value={page}>
      <PromotionalCodePopUp />
    </DeliveryProvider>,
  );
  expect(screen.getByLabelText('Coupon Code').props).toMatchObject({ value: 'SAVE10', editable: false });
  fireEvent.press(screen.getByRole('button', { name: 'Remove SAVE10' }));
  // The press returns no promise, so the test waits until the field is unlocked.
  await waitFor(() => expect(screen.getByLabelText('Coupon Code').props.editable).toBe(true));
  expect(screen.getByLabelText('Coupon Code').props.value).toBe('');
  // An empty field alone would prove little: the request must name the coupon, and the shop must
  // have dropped it.
  expect(shop.sent.map(({ text }) => text)).toContain('removeCouponCode?promoCode=SAVE10');
  expect(shop.asha().couponCode).toBe('');
});

describe('a coupon that cannot go together with store credit', () => {
  beforeEach(async () => {
    // Credit goes on first and the coupon second, which is what makes the coupon the new one in
    // the sheet.
    page.updateVLRCash(true);
    await page.coupons.onCouponApply('BANK15');
    expect(page.sheets.opened).toMatchObject({ name: 'creditOrCoupon', about: { isCouponNew: true } });
  });

  test('is taken back when the shopper does not choose', async () => {
    // True says that the coupon is new, so closing takes it back and leaves the credit on.
    await page.coupons.handleCloseWallet(true);
    expect([inForce(), state().VLRCashView]).toEqual(['', true]);
  });

  test('pays alone when it is chosen, and stays when the shopper then only looks at store credit', async () => {
    page.coupons.withCoupon();
    expect([inForce(), state().VLRCashView]).toEqual(['BANK15', false]);

    page.handleVLRWallets(true);
    // False when the sheet is open as it should be, which means the coupon is not new and stays.
    // Had the sheet not opened, true would be passed, the coupon would go and the next check would
    // fail.
    await page.coupons.handleCloseWallet(page.sheets.opened?.name !== 'creditOrCoupon');
    expect([inForce(), state().VLRCashView]).toEqual(['BANK15', false]);

    page.handleVLRWallets(true);
    await page.coupons.withCredit();
    expect([inForce(), state().VLRCashView]).toEqual(['', true]);
    expect(page.sheets.opened).toBeUndefined();
  });

  test('makes store credit give way when the cart is read with both', async () => {
    // Even where the shop lets the two go together, BANK15 does not, so the credit has to be
    // switched off by the read.
    FeatureControl.change({ vlrcashwithgiftcoupon: true });
    await page.coupons.getPromoCodeDetails();
    expect(state().VLRCashView).toBe(false);
  });
});

test('a coupon from another phone takes store credit off before anything is ordered', async () => {
  FeatureControl.change({ vlrcashwithgiftcoupon: false });
  const [line] = shop.asha().cart;
  if (line) line.addressId = shop.asha().addresses[0]?.id ?? '';
  await page.getCartDetails();
  page.updateVLRCash(true);
  // Credit must really be in use first, or the 0 expected further down would show nothing.
  await waitFor(() => expect(page.credit().usedAmount).toBeGreaterThan(0));
  // Written straight into the shop's record, so the page has not heard of it yet.
  shop.asha().couponCode = 'SAVE10';
  const ordered = () => shop.sent.filter(({ operation }) => operation === 'updateCartAndGetNext').length;

  // Nobody knows whether the two go together.
  shop.faults.add({ operation: 'getPromoApplicableBankDetails', kind: 'fail', reply: { status: 400 } });
  // With the question unanswered, nothing is ordered and the credit is left as it was.
  await page.order.proceedToPay();
  expect([ordered(), state().VLRCashView]).toEqual([0, true]);

  // Now the answer comes: the credit goes off and the shopper is told, but there is still no
  // order, since the amount to pay has changed. Only the next press sends one.
  await page.order.proceedToPay();
  expect([ordered(), state().VLRCashView, page.credit().usedAmount]).toEqual([0, false, 0]);
  expect(toastLayer.getState().toast?.text1).toMatch(/can not be used along with promo code$/);
  await page.order.proceedToPay();
  expect(ordered()).toBe(1);
});

test('where the shop allows both, store credit simply switches beside a coupon, except beside that of a bank', async () => {
  // Whether the shop allows both, the coupon, and whether the shopper has to choose. BANK15 asks
  // in spite of the permission.
  for (const [mayCombine, code, isAsked] of [
    [true, 'SAVE10', false],
    [true, 'BANK15', true],
    [false, 'SAVE10', true],
  ] as const) {
    FeatureControl.change({ vlrcashwithgiftcoupon: mayCombine });
    // The first round leaves credit on, so each round has to start by switching it off.
    page.updateVLRCash(false);
    await page.coupons.onCouponApply(code);
    page.handleVLRWallets(true);
    // The code stands on both sides only to name the failing row.
    expect([code, state().VLRCashView, page.sheets.opened?.name]).toEqual([
      code,
      !isAsked,
      isAsked ? 'creditOrCoupon' : undefined,
    ]);
    // A sheet left open by the second round would let the third pass without having opened one.
    page.sheets.close('creditOrCoupon');
  }
});

test('the coupon of a campaign is applied once in a run', async () => {
  store.dispatch(CampaignAction.setCampaignCode('utm_campaign=festive'));
  await page.coupons.checkForAutoAppliedCoupon();
  expect(inForce()).toBe('FESTIVE75');

  // Once the shopper has removed it, a second check must not bring it back, although the campaign
  // is still set.
  await page.coupons.removeCoupon('FESTIVE75');
  await page.coupons.checkForAutoAppliedCoupon();
  expect(inForce()).toBe('');
  // The store is shared by the tests here, so the campaign is cleared again.
  store.dispatch(CampaignAction.setCampaignCode(''));
});
