import { getRandomValues } from 'expo-crypto';

/** Random bytes fit for salts and keys, also in development, where `getRandomBytes` makes do with less. */
export const randomBytes = (length: number): Uint8Array => getRandomValues(new Uint8Array(length));

/** An id that nobody else has. Browsers have `randomUUID` only for pages that came by https or from this machine. */
export const randomId = (): string =>
  Array.from(randomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('');
