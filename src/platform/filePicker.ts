import { Directory, File, Paths } from 'expo-file-system';
import {
  getCameraPermissionsAsync,
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
  VideoExportPreset,
} from 'expo-image-picker';
import { askPermission } from './askPermission';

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

/** Android writes a picture anew, perhaps as another kind, and still reports name, kind and size of the original. */
const asWritten = ({ uri, fileName }: ImagePickerAsset): Partial<PickedFile> => {
  const ending = uri.slice(uri.lastIndexOf('.') + 1).toLowerCase();
  return {
    fileName: fileName?.replace(/(\.\w+)?$/, `.${ending}`),
    mimeType: `image/${ending === 'jpg' ? 'jpeg' : ending}`,
    size: new File(uri).size,
  };
};

const read = (asset: ImagePickerAsset): PickedFile => {
  const { uri, fileName, mimeType, fileSize, width, height, type } = asset;
  return {
    uri,
    fileName: fileName ?? undefined,
    mimeType,
    // Some phones do not tell the size.
    size: fileSize ?? new File(uri).size,
    width,
    height,
    ...(type === 'image' && asWritten(asset)),
  };
};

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
    // An iPhone's own forms are HEIC and .mov, which no gift takes: it hands over JPEG and .mp4.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    videoExportPreset: VideoExportPreset.H264_1920x1080,
  });
  return (assets ?? []).map(read);
};

export const takePhoto = async (): Promise<PickedFile[]> => {
  if (!(await askPermission('camera', getCameraPermissionsAsync, requestCameraPermissionsAsync))) return [];
  const { assets } = await launchCameraAsync({ mediaTypes: 'images', quality: 0.9 });
  return (assets ?? []).map(read);
};

/** Asks the shopper for the photo library, where that is still open. */
export const askForPhotos = async (): Promise<boolean> =>
  (await requestMediaLibraryPermissionsAsync()).granted;
