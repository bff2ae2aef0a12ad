import { asRecord, asText } from '@/base/records';
import type { ServerResponse } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { getPaymentGatewaysAndKey, paymentOption } from '@/network/operations/payment';
import type { Gateways } from '../paymentState';
import { toGetRpayEnableDetails } from './keys';

const { PAYU, RELAY } = AppConstant;

/** The gateway that serves each method by the shop's settings. Brings the gateways' keys too. */
export const loadGateways = async (): Promise<Gateways> => {
  const keys = asRecord((await getPaymentGatewaysAndKey()).data);
  if (keys.APP_PAYMENT_GATEWAY) toGetRpayEnableDetails(keys);
  const record = asRecord(keys.APP_PAYMENT_GATEWAY);
  const gatewayOf = (method: string) => asText(record[method]) || asText(record.defaultGateway) || PAYU;
  return {
    CC: gatewayOf('CC'),
    DC: gatewayOf('DC'),
    IC: gatewayOf('IC'),
    NB: gatewayOf('NB'),
    UPI: gatewayOf('UPI'),
    WLT: gatewayOf('WLT'),
  };
};

const findGateways = async (): Promise<Gateways> =>
  FeatureControl.enableRelayForPayment
    ? { NB: RELAY, CC: RELAY, DC: RELAY, UPI: RELAY, WLT: RELAY }
    : loadGateways();

/** Who serves the ways to pay, and which ones there are; the second question needs the first answer. */
interface AskedOptions {
  gateways: Promise<Gateways>;
  options: Promise<ServerResponse>;
}

export const askForOptions = (): AskedOptions => {
  const gateways = findGateways();
  const options = gateways.then(({ NB, WLT }) => paymentOption({ versioncode: 95, NB, WLT }));
  return { gateways, options };
};

let prepared: AskedOptions | undefined;

/** For the page before the payment: asks while the server still works on the order step. */
export const prepareOptions = (): void => {
  prepared = askForOptions();
};

/** What was asked ahead, for the one payment page that opens next. */
export const takePreparedOptions = (): AskedOptions | undefined => {
  const taken = prepared;
  prepared = undefined;
  return taken;
};
