import { logError } from '@/base/errorLog';
import type { PersonalizedOption } from '@/base/product';
import { Preferences } from '@/config/preferences';
import { String } from '@/config/texts';
import { showAlert, showNotice } from '@/platform/alert';
import { askForPhotos, type PickedFile, pickFiles, takePhoto } from '@/platform/filePicker';
import { system } from '@/platform/system';
import { isValidImgExtension } from '@/utils/pickedFiles';
import { nameOf, photoSizeError } from '@/utils/uploads';
import { getallowedMediaType, hasRightSize } from './fields';
import { isUploading, prepareFor, uploadFor } from './uploading';

const MESSAGE = 'Message';
const NO_PERMISSION =
  'Permission has been denied, please grant permission from mobile setting to access your storage.';

/** Why a photo cannot be printed; "" for one that can. */
export const photoError = (photo: PickedFile): string => {
  if (!photo.uri) return String.fileDidntCaptured;
  const isPicture = isValidImgExtension(nameOf(photo)) || /^image\/(jpeg|png)$/.test(photo.mimeType ?? '');
  return isPicture ? photoSizeError(photo.size) : String.imageExtSupported;
};

/** Why a film or a recording is not taken; "" for one that is. */
const fileError = (field: PersonalizedOption, file: PickedFile): string => {
  if (!hasRightSize(field, file.size)) return String.fileSizeError;
  const allowed = getallowedMediaType(field);
  const kind = file.mimeType?.split('/')[1] ?? '';
  const ending = nameOf(file).split('.').at(-1)?.toLowerCase() ?? '';
  if (allowed.length === 0 || allowed.includes(kind) || allowed.includes(ending)) return '';
  return `Please choose a file of this kind: ${allowed.join(', ')}`;
};

/** An iPhone asks for its photos. Why they stay closed is told later on, never right after the system's own question. */
export const mayReadPhotos = async (): Promise<boolean> => {
  if (system === 'android' || (await askForPhotos())) return true;
  const key = Preferences.FISRT_TIME_PHOTO_PERMISION;
  if (await Preferences.getItem(key)) showAlert(MESSAGE, NO_PERMISSION);
  else await Preferences.setItem(key, 'false');
  return false;
};

export type PhotoSource = 'camera' | 'library';

/** A failed pick changes nothing. */
const pickPhotos = async (source: PhotoSource, most: number): Promise<PickedFile[]> => {
  try {
    return await (source === 'camera' ? takePhoto() : pickFiles('photo', most));
  } catch (error) {
    logError(source === 'camera' ? 'asyncOpenCamera' : 'asyncShowImagePicker', error);
    return [];
  }
};

/** Lets the shopper choose the photo of a field, and stores it. */
export const givePhoto = async (
  giftId: string,
  field: PersonalizedOption,
  source: PhotoSource,
): Promise<boolean> => {
  const [photo] = await pickPhotos(source, 1);
  if (!photo) return false;
  const error = photoError(photo);
  if (error) {
    showAlert(MESSAGE, error);
    return false;
  }
  return (await uploadFor(giftId, field, [{ file: photo, place: 0 }])) > 0;
};

/** Lets the shopper choose photos for the free places of a field, in their order. */
export const choosePhotos = async (free: number): Promise<PickedFile[]> => {
  const picked = await pickPhotos('library', free);
  if (picked.length > free) showNotice(`Selecting first ${free} photos`);
  return picked.slice(0, free);
};

/** Lets the shopper choose a film or a recording for a field, and stores it. */
export const giveFile = async (giftId: string, field: PersonalizedOption): Promise<boolean> => {
  const kind = field.contentType === 'AUDIO' ? 'audio' : 'video';
  if (isUploading(field.fieldName)) {
    showNotice(`${kind === 'audio' ? 'Audio' : 'Video'} upload in progress`);
    return false;
  }
  // An iPhone converts a film once its picker has gone, which takes a while.
  const endPreparing = system === 'ios' ? prepareFor(giftId, field) : undefined;
  let file: PickedFile | undefined;
  try {
    [file] = await pickFiles(kind);
  } catch (error) {
    logError('videoPicker', error);
  } finally {
    endPreparing?.();
  }
  if (!file) return false;
  const error = fileError(field, file);
  if (error) {
    showAlert(String.uploadError, error);
    return false;
  }
  return (await uploadFor(giftId, field, [{ file, place: 0 }])) > 0;
};
