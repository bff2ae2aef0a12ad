import { cbc } from '@noble/ciphers/aes.js';
import { bytesToHex, concatBytes, utf8ToBytes } from '@noble/ciphers/utils.js';
import { md5 } from '@noble/hashes/legacy.js';
import { fromBase64, toBase64, utf8Text } from '@/base/bytes';
import { randomBytes } from '@/platform/random';
import { settings } from './settings';

const SALT_MARKER = 'Salted__';
const SALT_LENGTH = 8;
const SALT_START = SALT_MARKER.length;
const SALT_END = SALT_START + SALT_LENGTH;

/** AES-256 under the key and vector that OpenSSL derives from a pass phrase with MD5 and one iteration. */
const passPhraseCipher = (passPhrase: string, salt: Uint8Array) => {
  const seed = concatBytes(utf8ToBytes(passPhrase), salt);
  const first = md5(seed);
  const second = md5(concatBytes(first, seed));
  const vector = md5(concatBytes(second, seed));
  return cbc(concatBytes(first, second), vector);
};

/** The same format as `openssl enc -aes-256-cbc -md md5 -a`. */
const encryptToken = (text: string, passPhrase: string): string => {
  const salt = randomBytes(SALT_LENGTH);
  const enciphered = passPhraseCipher(passPhrase, salt).encrypt(utf8ToBytes(text));
  return toBase64(concatBytes(utf8ToBytes(SALT_MARKER), salt, enciphered));
};

const decryptToken = (cipherText: string, passPhrase: string): string => {
  const bytes = fromBase64(cipherText);
  if (utf8Text(bytes.subarray(0, SALT_START)) !== SALT_MARKER) throw new Error('not an enciphered text');
  const cipher = passPhraseCipher(passPhrase, bytes.slice(SALT_START, SALT_END));
  return utf8Text(cipher.decrypt(bytes.slice(SALT_END)));
};

/** Ciphers for values at rest and for the silent re-login. Each throws when a text cannot be deciphered. */
export const ProtectedConfigFile = {
  encryptToken,
  decryptToken,

  /** For stored preferences, under the app's own pass phrase. */
  encrypt: (text: string): string => encryptToken(text, settings.preferencesPassPhrase),
  decrypt: (cipherText: string): string => decryptToken(cipherText, settings.preferencesPassPhrase),

  /** Under a key and vector in Base64. The server expects the hexadecimal digits of the text inside. */
  encryptAES256: (key: string, vector: string, text: string): string =>
    toBase64(cbc(fromBase64(key), fromBase64(vector)).encrypt(utf8ToBytes(bytesToHex(utf8ToBytes(text))))),

  /** Opens a session key or vector that the server sent. */
  decryptAES256: (cipherText: string): string =>
    utf8Text(
      cbc(fromBase64(settings.unwrapKey), fromBase64(settings.unwrapVector)).decrypt(fromBase64(cipherText)),
    ),
};
