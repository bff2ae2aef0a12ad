import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { holdUnwritten } from './holdUnwritten';
import type { SecureStore } from './secureStore';

/** The phone's own store for credentials: the keychain, or values wrapped by a key of the key store. */
export const secureStore: SecureStore = holdUnwritten({
  get: (key) => getItemAsync(key),
  set: (key, text) => setItemAsync(key, text),
  remove: (key) => deleteItemAsync(key),
});
