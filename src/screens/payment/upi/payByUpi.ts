/*
 * Turns a UPI choice into a Payment: an order form, a collect step that takes the money, and the
 * names for reports. The gateway that the page holds for UPI decides the road, and a missing one
 * counts as PayU. RELAY gets a form of its own and then a link into the app or the gateway's page;
 * any other gateway goes to makePayment with options for both Razorpay and PayU.
 */
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { asRecord, asText, type LooseRecord } from '@/base/records';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { makePayment } from '../paying/checkout';
import { createOrderParams } from '../paying/forms';
import { payOnGatewayPage, payOnPage } from '../paying/gatewayPage';
import type { Attempt, Collect, Payment } from '../paying/way';
import type { PaymentPage } from '../paymentPage';
import { getIntentUrl, type UpiApp } from './upiApps';

const { RELAY, PAYU } = AppConstant;

/** How the shopper pays by UPI: in an app on this phone, or by a request to a UPI id, typed or saved. */
type UpiChoice =
  | { by: 'app'; app: UpiApp }
  | { by: 'id'; upiId: string; isToSave: boolean }
  | { by: 'saved'; upiId: string; token: string };

/**
 * Names for payment_mode in reports. A saved id has its own here, though onRelay sends it as a
 * collect request like a typed one.
 */
const MODES = { app: String.UPI_INTENT, id: String.UPI_COLLECT, saved: String.SAVED_UPI };

/**
 * A typed id goes as vpa with save 1 or 0, a saved one as its token without the id, and an app as
 * its package, in both the notes and upi_app_package_name.
 */
const forRazorpay = (choice: UpiChoice): LooseRecord => {
  switch (choice.by) {
    case 'app':
      return {
        '_[flow]': 'intent',
        'notes[flow]': 'intent',
        'notes[bank]': choice.app.id,
        upi_app_package_name: choice.app.id,
      };
    case 'id':
      return { vpa: choice.upiId, save: choice.isToSave ? 1 : 0, 'notes[flow]': 'collect' };
    case 'saved':
      return { token: choice.token, 'notes[flow]': 'collect' };
  }
};

/** For an order of the orchestrated road, whose reply has the parameters of a link into the app. */
const payInApp =
  (navigation: ScreenNavigation, { id }: UpiApp): Collect =>
  ({ orderId, reply }) => {
    const redirectUrl = asText(asRecord(reply.payment).redirectURL);
    return payOnPage(navigation, undefined, (end) =>
      navigation.navigate('PaymentWV', {
        isUPIIntentPayment: true,
        orderId,
        intentUrl: getIntentUrl(id, redirectUrl),
        redirectUrl,
        packageName: id,
        handleCallback: () => end(undefined),
      }),
    );
  };

const onRelay = (choice: UpiChoice, attempt: Attempt, navigation: ScreenNavigation) => {
  // A const, so that TypeScript narrows choice by it below: app exists on one kind of choice,
  // upiId on the two others.
  const isApp = choice.by === 'app';
  const way = isApp ? String.UPI_INTENT : String.UPI_COLLECT;
  return {
    form: createOrderParams(RELAY, attempt, {
      bankCode: way,
      pg: way,
      ...(!isApp && { upiId: choice.upiId, upiPayment: 'on' }),
    }),
    collect: isApp ? payInApp(navigation, choice.app) : payOnGatewayPage(navigation),
  };
};

/**
 * While rPayCustomerId is empty, customer_id is left out altogether, so Razorpay is not handed a
 * blank one.
 */
const onClassicRoad = (gateway: string, choice: UpiChoice, attempt: Attempt, rPayCustomerId: string) => ({
  form: createOrderParams(gateway, attempt, { bankCode: 'UPI', pg: 'UPI' }),
  collect: makePayment({
    razorpay: {
      method: 'upi',
      ...forRazorpay(choice),
      ...(rPayCustomerId && { customer_id: rPayCustomerId }),
    },
    payu: { mode: 'upi', vpa: choice.by === 'app' ? '' : choice.upiId },
  }),
});

/** The classic road knows one name for all choices; a request to an id on the other one has none of its own. */
const nameFailure = (gateway: string, { by }: UpiChoice): string | undefined => {
  if (gateway !== RELAY) return String.UPI_COLLECT;
  return by === 'app' ? String.UPI_INTENT : undefined;
};

export const payByUpi = (
  { read, navigation, reports }: PaymentPage,
  choice: UpiChoice,
  attempt: Attempt,
): Payment => {
  const { PG, rPayCustomerId, cartResponse } = read();
  const gateway = PG?.UPI ?? PAYU;
  return {
    gateway,
    ...(gateway === RELAY
      ? onRelay(choice, attempt, navigation)
      : onClassicRoad(gateway, choice, attempt, rPayCustomerId)),
    payType: String.payType_UPI,
    reports: {
      failedOn: 'UPI',
      failure: nameFailure(gateway, choice),
      mode: { payment_mode: MODES[choice.by], payment_mode_option: 'UPI' },
      isRefusalClicked: gateway === RELAY && choice.by === 'app',
      labels: ['UPI', 'UPI'],
      begin: () => {
        AdobeAnalyticsTracker.paymentMethodSelected('UPI', 'checkout:Pay now', cartResponse);
        reports.checkoutPaymentSelectedTrack('UPI');
      },
    },
  };
};
