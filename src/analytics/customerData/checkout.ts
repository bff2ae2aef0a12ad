/*
 * Tells the customer-data platform how a shopper gets from the cart to a paid order. The functions
 * fill in the page names that are fixed for their step and pass a place and details to report, or
 * to reportPage for the move to checkout. Each place goes through other first, so callers never
 * choose a page group.
 */
import type { LooseRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { guarded } from '../guarded';
import type { Known } from '../known';
import { OTHER, type Place } from './envelope';
import { CDP_EVENTS } from './eventTypes';
import { report, reportPage } from './sending';

const { CART, CheckOut, CARDMESSAGE, PROMOCODE, ADDRESS, PAYMENT } = AppConstant;

/**
 * The group is written after the spread, so it replaces a pageName already in the place; the
 * caller's object is left unchanged.
 */
const other = (place: Place): Place => ({ ...place, pageName: OTHER });

/**
 * A missing cart value is sent as "", but a value of 0 stays 0.
 */
export const cdp_cartDetail = guarded('cdp_cartDetail', (from: Known, to: Known, cartValue: Known) =>
  report(CDP_EVENTS.CARTVALUE, other({ from, to }), { cartValue: cartValue ?? '' }),
);

export const cdp_removePro = guarded(
  'cdp_removePro',
  (from: Known, to: Known, cartid: Known, proids: Known) =>
    report(CDP_EVENTS.REMOVECART, other({ from, to, clicked: 'delete' }), { cartid, proids }),
);

export const cdp_proceedToCheckout = guarded('cdp_proceedToCheckout', () =>
  reportPage(other({ from: CART, to: CheckOut, clicked: 'Proceed to Checkout' }), {}),
);

/** How often the add-ons beside the gifts were tapped until the order was placed. */
export const cdp_addonslide = guarded('cdp_addonslide', (from: Known, addOnInteraction: unknown) =>
  report(CDP_EVENTS.ADDONINTERACTION, other({ from, to: CheckOut, clicked: 'Place Order' }), {
    addOnInteraction,
  }),
);

/**
 * Here from belongs to the card, next to dear, and is not a page: the place is always CheckOut to
 * CARDMESSAGE. The details nest card within card.
 */
export const cdp_cardMess = guarded(
  'cdp_cardMess',
  (occat: Known, temsg: Known, dear: Known, custmsg: Known, from: Known) =>
    report(CDP_EVENTS.CARDMESSAGE, other({ from: CheckOut, to: CARDMESSAGE }), {
      card: { card: { occat, temsg, dear, from, custmsg } },
    }),
);

export const cdp_promoCode = guarded('cdp_promoCode', (code: Known) =>
  report(CDP_EVENTS.PROMOCODE, other({ from: CheckOut, to: PROMOCODE, clicked: 'apply' }), { code }),
);

/** A field of an address form was left. */
export const cdp_focusOut = guarded('cdp_focusOut', (from: Known, inputval: Known = '') =>
  report(CDP_EVENTS.ADDRESSVALUES, other({ from, to: ADDRESS }), { inputval }),
);

export const cdp_addAddress = guarded(
  'cdp_addAddress',
  (from: Known, clicked: Known, address: LooseRecord | undefined) =>
    report(CDP_EVENTS.FULLADDRESS, other({ from, to: ADDRESS, clicked }), { address }),
);

export const cdp_payList = guarded('cdp_payList', (from: Known, paylist: unknown) =>
  report(CDP_EVENTS.PAYMENTOPT, other({ from, to: PAYMENT }), { payOption: { paylist } }),
);

/**
 * The chosen way to pay is sent as clicked, and no target page is given.
 */
export const cdp_payment = guarded('cdp_payment', (payWay: Known, paynow: LooseRecord | undefined) =>
  report(CDP_EVENTS.PAYNOW, other({ from: PAYMENT, clicked: payWay }), { paynow }),
);

/** Whether the order was paid. */
export const cdp_paystatus = guarded('cdp_paystatus', (status: boolean) =>
  report(CDP_EVENTS.PAYMENTSTATUS, other({ from: CheckOut, to: PAYMENT }), { status }),
);
