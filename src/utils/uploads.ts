import { logError } from '@/base/errorLog';
import { pause } from '@/base/pause';
import { asRecord, asText } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { getAWSPreSignedUrl } from '@/network/operations/product';
import { showAlert } from '@/platform/alert';
import type { PickedFile } from '@/platform/filePicker';
import { putFile } from '@/platform/fileUpload';
import { randomBytes } from '@/platform/random';
import { isConnected } from '@/platform/reachability';
import { resizePhoto } from '@/platform/resizePhoto';

/**
 * Hears the end of an upload. Only "COMPLETED" with a `responseCode` of 200 means that the file is stored, at
 * `serverPath`.
 */
type UploadReport = (
  isUploading: boolean,
  status: 'COMPLETED' | 'ERROR',
  response?: { responseCode: number },
  fileName?: string,
  serverPath?: string,
) => void;

/** Hears that a file was not even sent. Every upload ends in one call of either this or the report. */
type UploadRefusal = (message: string) => void;

/** Hears how much of the file has been sent, from 0 to 1, or that the upload waits for the network. */
export type UploadProgress = (sent: number | 'offline') => void;

/** The storage takes files of every kind under this name. */
const MEDIA_TYPE = 'image/jpeg';

/** Bytes of a photo; both bounds are out of range themselves. */
const SMALLEST_PHOTO = 100_000;
const LARGEST_PHOTO = 10_000_000;
const PHOTO_QUALITY = 0.8;

/** How often a file is sent while there is a network; without one the upload waits for it. */
const TRIES = 3;
/** Milliseconds between them. */
const PAUSE = 1000;
/** Milliseconds without progress after which a connection counts as lost. */
const PATIENCE = 30_000;

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

/** Random letters and digits. The stored files are open to whoever knows their names, so nobody must guess them. */
export const getFileSufixName = (length: number): string =>
  Array.from(randomBytes(length), (byte) => LETTERS[byte % LETTERS.length]).join('');

const lastPart = (uri: string): string => uri.slice(uri.lastIndexOf('/') + 1);

export const nameOf = ({ fileName, uri }: PickedFile): string => fileName || lastPart(uri);

/** Where the file can be put; "" when the shop has no place for it. */
const findAddress = async (fileName: string, isForTicket: boolean): Promise<string> => {
  const reply = await getAWSPreSignedUrl({
    fileName: fileName.replaceAll('.', `_${getFileSufixName(10)}.`),
    isBeacon: isForTicket ? 'Y' : 'N',
    includeDirectoryPath: 'Y',
  });
  if (reply.status === undefined) throw new Error('the shop did not answer');
  return isSuccess(reply) ? asText(asRecord(reply.data).presignedUrl) : '';
};

const put = async (uri: string, address: string, onProgress?: UploadProgress): Promise<number> => {
  const connection = new AbortController();
  const hangUp = () => connection.abort();
  let timer = setTimeout(hangUp, PATIENCE);
  const hearProgress = (share: number) => {
    clearTimeout(timer);
    timer = setTimeout(hangUp, PATIENCE);
    onProgress?.(share);
  };
  try {
    return await putFile(uri, address, MEDIA_TYPE, {
      onProgress: hearProgress,
      signal: connection.signal,
    });
  } finally {
    clearTimeout(timer);
  }
};

/** Runs while there is a network, and anew when it has failed: a few times with a network, else when that returns. */
const persist = async (run: () => Promise<void>, onProgress?: UploadProgress): Promise<void> => {
  let failures = 0;
  for (;;) {
    while (!(await isConnected())) {
      onProgress?.('offline');
      await pause(PAUSE);
    }
    try {
      await run();
      return;
    } catch (error) {
      logError('VLRUtils', error);
      if (await isConnected()) failures += 1;
      if (failures === TRIES) throw error;
      await pause(PAUSE);
    }
  }
};

/** Stores a file as it is, under its name with a random ending. */
export const uploadFile = async (
  uri: string,
  isForTicket: boolean,
  fileName: string,
  updateState: UploadReport,
  onError: UploadRefusal,
  onProgress?: UploadProgress,
): Promise<void> => {
  let address = '';
  let status = 0;
  try {
    await persist(async () => {
      address = await findAddress(fileName, isForTicket);
      if (address) status = await put(uri, address, onProgress);
    }, onProgress);
  } catch {
    if (address) updateState(false, AppConstant.ERROR);
    else onError(String.error_while_uploading_image);
    return;
  }
  if (!address) {
    onError(String.error_while_uploading_image);
    return;
  }
  const isStored = status >= 200 && status < 300;
  if (!isStored) showAlert('Failed to upload file');
  const responseCode = isStored ? 200 : status;
  updateState(true, AppConstant.COMPLETED, { responseCode }, fileName, address.split('?', 1)[0]);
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

/** Why a photo of this size is refused; "" for one that can be printed. */
export const photoSizeError = (size: number): string => {
  if (size <= SMALLEST_PHOTO) return String.file_size_should_greater_than_100kb;
  return size < LARGEST_PHOTO ? '' : String.file_size_should_be_between_100kb_10_MB;
};

/** Stores a photo, scaled down when it is very large. */
export const uploadPhotos = async (
  photo: PickedFile,
  isForTicket: boolean,
  updateState: UploadReport,
  onError: UploadRefusal,
  onProgress?: UploadProgress,
): Promise<void> => {
  const sizeError = photoSizeError(photo.size);
  if (sizeError) {
    onError(sizeError);
    return;
  }
  const compressed = await compressPhoto(photo);
  // A browser's files have names without an ending.
  const name = compressed ? `IMG_${lastPart(compressed).replace(/\.jpe?g$/, '')}.jpg` : nameOf(photo);
  await uploadFile(compressed ?? photo.uri, isForTicket, name, updateState, onError, onProgress);
};

/** Stores a video or a sound as it is. */
export const uploadVideo = (
  video: PickedFile,
  isForTicket: boolean,
  updateState: UploadReport,
  onError: UploadRefusal,
  onProgress?: UploadProgress,
): Promise<void> => uploadFile(video.uri, isForTicket, nameOf(video), updateState, onError, onProgress);
