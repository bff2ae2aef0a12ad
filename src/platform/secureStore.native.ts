import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { SecureStore } from './secureStore';

/** The phone's own store for credentials: the keychain, or values wrapped by a key of the key store. */
export const secureStore: SecureStore = {
  get: (key) => getItemAsync(key),
  set: (key, text) => setItemAsync(key, text),
  remove: (key) => deleteItemAsync(key),
};
