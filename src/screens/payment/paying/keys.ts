import { asRecord, asText, type LooseRecord } from '@/base/records';
import { settings } from '@/config/settings';
import { getPaymentGatewaysAndKey } from '@/network/operations/payment';
import { Services } from '@/network/services';

const MOST_TRIES = 3;

/** The keys of the payment companies. While the server has named none, those of the build hold. */
export const razorpayKey = (): string => Services.RAY_MID || settings.razorpayKey;
export const payuKey = (): string => Services.PAYU_MID || settings.payuKey;

/** Takes the keys over, and asks for them again when one is missing; nobody waits for that. */
export const toGetRpayEnableDetails = async (keys: LooseRecord, tries = 0): Promise<void> => {
  if (asText(keys.payuKey) && asText(keys.rpayKey)) Services.setMIDValues(keys);
  else if (tries < MOST_TRIES)
    await toGetRpayEnableDetails(asRecord((await getPaymentGatewaysAndKey()).data), tries + 1);
};
