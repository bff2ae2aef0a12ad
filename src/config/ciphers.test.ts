/*
 * Checks the ciphers against fixed texts and their own output: a session key and vector are opened
 * and then used to encipher, and pass phrase texts make a round trip.
 */
import { ProtectedConfigFile } from './ciphers';

jest.mock('expo-crypto', () => ({
  getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => crypto.getRandomValues(bytes),
}));

const { encryptToken, decryptToken, encryptAES256, decryptAES256 } = ProtectedConfigFile;

test('answers the session key of a silent re-login with what the server can open', () => {
  const key = decryptAES256('rgwCazTZ0lWOgCTJ4tLNhi4Rw/lKHpHkKlsnCg/OSuY=');
  const vector = decryptAES256('SxY1GTajfSBzj2XWZrdsXdH9i3o+iyOfpGDoPPHwd5I=');

  expect([key, vector]).toEqual(['MDEyMzQ1Njc4OWFiY2RlZg==', 'ZmVkY2JhOTg3NjU0MzIxMA==']);
  // The 20 characters become 40 hexadecimal digits, padded to 48 bytes, hence 64 characters of
  // Base64.
  expect(encryptAES256(key, vector, 'asha.rao@example.com')).toBe(
    'gEWgXwAGSaXu01CVf6VxrUxoekUbWR+luMw/yRfczuTvwCXu1dw7zpE7as2lNLeG',
  );
});

describe('under a pass phrase', () => {
  const text = 'Zoë, 12 Gift Lane 🎁';
  const passPhrase = 'KEYOFTHELINKEDWALLET';
  /** Made by `openssl enc -aes-256-cbc -md md5 -a`. */
  const byOpenSsl = 'U2FsdGVkX18uIqYmT4bkKCd3ocOiJtDxJsocPpvndbBIImwNNCCSEDmAQEWCrRJG';

  test('reads what OpenSSL wrote, and its own texts, which are new each time', () => {
    const written = [encryptToken(text, passPhrase), encryptToken(text, passPhrase)];

    expect(new Set(written).size).toBe(2);
    for (const cipherText of [byOpenSsl, ...written]) expect(decryptToken(cipherText, passPhrase)).toBe(text);
  });

  test('throws when the pass phrase is wrong or the text was never enciphered', () => {
    // The salt in this text is fixed, so the outcome is too; under a fresh salt a wrong key could
    // by chance leave valid padding.
    expect(() => decryptToken(byOpenSsl, 'ANOTHER')).toThrow();
    expect(() => decryptToken('plain text', passPhrase)).toThrow();
  });
});
