import { getRandomValues } from 'expo-crypto';

/** Random bytes fit for salts and keys, also in development, where `getRandomBytes` makes do with less. */
export const randomBytes = (length: number): Uint8Array => getRandomValues(new Uint8Array(length));
