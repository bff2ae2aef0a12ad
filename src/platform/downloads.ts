import { Directory, File, Paths } from 'expo-file-system';
import { PermissionsAndroid, Platform } from 'react-native';

/** "never": the system will not ask again. */
export type StorageAnswer = 'granted' | 'denied' | 'never';

/** From this level on Android asks nobody whether an app may put files into the public folder. */
const FIRST_LEVEL_THAT_TRUSTS = 30;
const PUBLIC_FOLDER = 'file:///storage/emulated/0/Download/';

/** Files that the shopper keeps. */
export const downloads = {
  /** Asks for the right to store files, where the system wants that. */
  askPermission: async (): Promise<StorageAnswer> => {
    if (Platform.OS !== 'android' || Number(Platform.Version) >= FIRST_LEVEL_THAT_TRUSTS) return 'granted';
    const { WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;
    if (await PermissionsAndroid.check(WRITE_EXTERNAL_STORAGE)) return 'granted';
    const answer = await PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE);
    return answer === 'never_ask_again' ? 'never' : answer;
  },
  /** Where a file of this name goes. */
  pathFor: (name: string): string => `${Paths.document.uri}${name}`,
  /** Lays a copy where the shopper finds it, and gives whether it is there. An iPhone has no such place. */
  keep: async (uri: string, _name: string): Promise<boolean> => {
    if (Platform.OS !== 'android') return false;
    try {
      await new File(uri).copy(new Directory(PUBLIC_FOLDER), { overwrite: true });
      return true;
    } catch (error) {
      console.warn('downloads', error);
      return false;
    }
  },
};
