import { Directory, File, Paths } from 'expo-file-system';
import {
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';

/** A file as a picker hands it over. */
export interface PickedFile {
  uri: string;
  fileName?: string;
  /** "image/jpeg" */
  mimeType?: string;
  /** Bytes */
  size: number;
  /** Pixels of a photo. */
  width?: number;
  height?: number;
}

export type FileKind = 'photo' | 'video' | 'audio';

const read = ({ uri, fileName, mimeType, fileSize, width, height }: ImagePickerAsset): PickedFile => ({
  uri,
  fileName: fileName ?? undefined,
  mimeType,
  // Some phones do not tell the size.
  size: fileSize ?? new File(uri).size,
  width,
  height,
});

/** Android hands over a reference such as "audio:33". Only a copy bears the file's name. */
const copyOf = async (file: File): Promise<File> => {
  const folder = new Directory(Paths.cache, `picked-${Date.now()}`);
  folder.create();
  await file.copy(folder);
  const [copy] = folder.list();
  return copy instanceof File ? copy : file;
};

const pickSound = async (): Promise<PickedFile[]> => {
  const { result } = await File.pickFileAsync({ mimeTypes: 'audio/*' });
  if (!result) return [];
  const { uri, name, size } = result.uri.startsWith('content:') ? await copyOf(result) : result;
  return [{ uri, fileName: name, mimeType: result.type, size }];
};

/** Files that the shopper picks on the phone; none when the shopper thinks better of it. */
export const pickFiles = async (kind: FileKind, most = 1): Promise<PickedFile[]> => {
  if (kind === 'audio') return pickSound();
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: kind === 'photo' ? 'images' : 'videos',
    allowsMultipleSelection: most > 1,
    selectionLimit: most,
    orderedSelection: true,
    quality: 0.9,
  });
  return (assets ?? []).map(read);
};

export const takePhoto = async (): Promise<PickedFile[]> => {
  await requestCameraPermissionsAsync();
  const { assets } = await launchCameraAsync({ mediaTypes: 'images', quality: 0.9 });
  return (assets ?? []).map(read);
};

/** Asks the shopper for the photo library, where that is still open. */
export const askForPhotos = async (): Promise<boolean> =>
  (await requestMediaLibraryPermissionsAsync()).granted;
