import { Blowfish } from 'egoroof-blowfish';
import { toBase64 } from '@/base/bytes';
import { logError } from '@/base/errorLog';
import { settings } from '@/config/settings';

/** Four letters, which the page-analytics service knows too. */
const KEY = settings.identityKey;

/**
 * Hides a customer's id, mail address or phone number from everybody but the page-analytics service: the text under
 * Blowfish in ECB mode with PKCS#5 padding, as Base64.
 */
export const getEncodedDetails = (text: string): string => {
  try {
    return toBase64(new Blowfish(KEY, Blowfish.MODE.ECB, Blowfish.PADDING.PKCS5).encode(text));
  } catch (error) {
    logError('getEncodedDetails', error);
    return '';
  }
};
