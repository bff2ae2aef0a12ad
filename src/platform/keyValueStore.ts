import AsyncStorage from '@react-native-async-storage/async-storage';
import { holdUnwritten } from './holdUnwritten';

/** Texts kept on the device between runs, readable by whoever can read the app's files. */
export const keyValueStore = holdUnwritten({
  get: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  getMany: (keys: string[]): Promise<readonly (readonly [string, string | null])[]> =>
    AsyncStorage.multiGet(keys),
  set: (key: string, text: string): Promise<void> => AsyncStorage.setItem(key, text),
  remove: (key: string): Promise<void> => AsyncStorage.removeItem(key),
});
