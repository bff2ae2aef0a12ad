import { Blowfish } from 'egoroof-blowfish';
import { toBase64 } from '@/base/bytes';
import { logError } from '@/base/errorLog';
import { settings } from '@/config/settings';

/** Under four letters, which the page-analytics service knows too. Made once: a phone takes milliseconds for it. */
const makeCipher = (): Blowfish =>
  new Blowfish(settings.identityKey, Blowfish.MODE.ECB, Blowfish.PADDING.PKCS5);
let cipher: Blowfish | undefined;

/**
 * Hides a customer's id, mail address or phone number from everybody but the page-analytics service: the text under
 * Blowfish in ECB mode with PKCS#5 padding, as Base64.
 */
export const getEncodedDetails = (text: string): string => {
  try {
    cipher ??= makeCipher();
    return toBase64(cipher.encode(text));
  } catch (error) {
    logError('getEncodedDetails', error);
    return '';
  }
};
