import { logError } from '@/base/errorLog';
import { asRecord, asText } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { getAWSPreSignedUrl } from '@/network/operations/product';
import { showAlert } from '@/platform/alert';
import { putFile } from '@/platform/fileUpload';
import { randomBytes } from '@/platform/random';
import { resizePhoto } from '@/platform/resizePhoto';

/** A file as a picker hands it over. */
export interface PickedFile {
  uri: string;
  fileName?: string;
  /** Bytes */
  size: number;
  /** Pixels of a photo. */
  width?: number;
  height?: number;
}

/**
 * Hears the end of an upload. Only "COMPLETED" with a `responseCode` of 200 means that the file is stored, at
 * `serverPath`.
 */
export type UploadReport = (
  isUploading: boolean,
  status: 'COMPLETED' | 'ERROR',
  response?: { responseCode: number },
  fileName?: string,
  serverPath?: string,
) => void;

/** Hears that a file was not even sent. Every upload ends in one call of either this or the report. */
export type UploadRefusal = (message: string) => void;

/** The storage takes files of every kind under this name. */
const MEDIA_TYPE = 'image/jpeg';

/** Bytes of a photo; both bounds are out of range themselves. */
const SMALLEST_PHOTO = 100_000;
const LARGEST_PHOTO = 10_000_000;
const PHOTO_QUALITY = 0.8;

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

/** Random letters and digits. The stored files are open to whoever knows their names, so nobody must guess them. */
export const getFileSufixName = (length: number): string =>
  Array.from(randomBytes(length), (byte) => LETTERS[byte % LETTERS.length]).join('');

const lastPart = (uri: string): string => uri.slice(uri.lastIndexOf('/') + 1);
const nameOf = ({ fileName, uri }: PickedFile): string => fileName || lastPart(uri);

const send = async (
  uri: string,
  address: string,
  fileName: string,
  updateState: UploadReport,
): Promise<void> => {
  let status: number;
  try {
    status = await putFile(uri, address, MEDIA_TYPE);
  } catch (error) {
    logError('VLRUtils', error);
    updateState(false, AppConstant.ERROR);
    return;
  }
  const isStored = status >= 200 && status < 300;
  if (!isStored) showAlert('Failed to upload file');
  const responseCode = isStored ? 200 : status;
  updateState(true, AppConstant.COMPLETED, { responseCode }, fileName, address.split('?', 1)[0]);
};

/** Stores a file as it is, under its name with a random ending. */
export const uploadFile = async (
  uri: string,
  isForTicket: boolean,
  fileName: string,
  updateState: UploadReport,
  onError: UploadRefusal,
): Promise<void> => {
  const reply = await getAWSPreSignedUrl({
    fileName: fileName.replaceAll('.', `_${getFileSufixName(10)}.`),
    isBeacon: isForTicket ? 'Y' : 'N',
    includeDirectoryPath: 'Y',
  });
  const address = isSuccess(reply) ? asText(asRecord(reply.data).presignedUrl) : '';
  if (address) await send(uri, address, fileName, updateState);
  else onError(String.error_while_uploading_image);
};

/** Nothing when the photo cannot be read. */
const compressPhoto = async ({ uri, width = 0, height = 0 }: PickedFile): Promise<string | undefined> => {
  const longerSide = Math.max(width, height);
  const divisor = longerSide >= 8192 ? 4 : longerSide >= 4096 ? 2 : 1;
  const size = { width: Math.round(width / divisor), height: Math.round(height / divisor) };
  try {
    return await resizePhoto(uri, size, PHOTO_QUALITY);
  } catch (error) {
    logError('VLRUtils', error);
    return undefined;
  }
};

/** Stores a photo, scaled down when it is very large. */
export const uploadPhotos = async (
  photo: PickedFile,
  isForTicket: boolean,
  updateState: UploadReport,
  onError: UploadRefusal,
): Promise<void> => {
  if (photo.size <= SMALLEST_PHOTO || photo.size >= LARGEST_PHOTO) {
    onError(String.file_size_should_greater_than_100kb);
    return;
  }
  const compressed = await compressPhoto(photo);
  // A browser's files have names without an ending.
  const name = compressed ? `IMG_${lastPart(compressed).replace(/\.jpe?g$/, '')}.jpg` : nameOf(photo);
  await uploadFile(compressed ?? photo.uri, isForTicket, name, updateState, onError);
};

/** Stores a video or a sound as it is. */
export const uploadVideo = (
  video: PickedFile,
  isForTicket: boolean,
  updateState: UploadReport,
  onError: UploadRefusal,
): Promise<void> => uploadFile(video.uri, isForTicket, nameOf(video), updateState, onError);
