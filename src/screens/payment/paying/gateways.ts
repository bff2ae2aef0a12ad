import { asRecord, asText } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { getPaymentGatewaysAndKey } from '@/network/operations/payment';
import type { Gateways } from '../paymentState';
import { toGetRpayEnableDetails } from './keys';

/** The gateway that serves each method by the shop's settings. Brings the gateways' keys too. */
export const loadGateways = async (): Promise<Gateways> => {
  const keys = asRecord((await getPaymentGatewaysAndKey()).data);
  if (keys.APP_PAYMENT_GATEWAY) toGetRpayEnableDetails(keys);
  const record = asRecord(keys.APP_PAYMENT_GATEWAY);
  const gatewayOf = (method: string) =>
    asText(record[method]) || asText(record.defaultGateway) || AppConstant.PAYU;
  return {
    CC: gatewayOf('CC'),
    DC: gatewayOf('DC'),
    IC: gatewayOf('IC'),
    NB: gatewayOf('NB'),
    UPI: gatewayOf('UPI'),
    WLT: gatewayOf('WLT'),
  };
};
