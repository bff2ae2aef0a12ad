import { Paths } from 'expo-file-system';
import { PermissionsAndroid, Platform } from 'react-native';

/** "never": the system will not ask again. */
export type StorageAnswer = 'granted' | 'denied' | 'never';

/** From this level on Android's apps have folders of their own, and may not write into others. */
const OWN_FOLDERS = 29;
const PUBLIC_FOLDER = 'file:///storage/emulated/0/Download/';

const hasOwnFolder = (): boolean => Platform.OS !== 'android' || Number(Platform.Version) >= OWN_FOLDERS;

/** Files that the shopper keeps. */
export const downloads = {
  /** Asks for the right to store files, where the system wants that. */
  askPermission: async (): Promise<StorageAnswer> => {
    if (hasOwnFolder()) return 'granted';
    const { WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;
    if (await PermissionsAndroid.check(WRITE_EXTERNAL_STORAGE)) return 'granted';
    const answer = await PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE);
    return answer === 'never_ask_again' ? 'never' : answer;
  },
  /** Where a file of this name goes. */
  pathFor: (name: string): string => `${hasOwnFolder() ? Paths.document.uri : PUBLIC_FOLDER}${name}`,
  /** The file lies there already. */
  keep: (_uri: string, _name: string): void => undefined,
};
