import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';
import type { PersonalizedEntry, PersonalizedOption, PlacedPhotos } from '@/base/product';
import { showToast } from '@/components/toasts/toasts';
import { String } from '@/config/texts';
import { showAlert, showNotice } from '@/platform/alert';
import type { PickedFile } from '@/platform/filePicker';
import { PdpAction } from '@/store/pdp/pdpAction';
import { entriesFor, isOnPage } from '@/store/pdp/personalisation';
import store, { useAppSelector } from '@/store/store';
import { filledValues, setPersonalizedOption } from '@/utils/pickedFiles';
import { type UploadProgress, uploadPhotos, uploadVideo } from '@/utils/uploads';
import { isPhoto, mostOf } from './fields';

/** A photo, film or recording on its way to the shop. */
export interface Upload {
  id: number;
  /** The gift that it was picked for, whichever the shopper looks at by now. */
  giftId: string;
  fieldName?: string;
  /** From 0, where the field takes several photos. */
  place: number;
  file: PickedFile;
  /** 0 to 1 */
  sent: number;
  isOffline: boolean;
  /** The phone still brings the file into a form that the shop takes. */
  isPreparing?: boolean;
}

const uploads = createStore<{ underWay: readonly Upload[] }>(() => ({ underWay: [] }));

/** Also when the gift has been changed for its other form meanwhile. */
const isFor = (upload: Upload, giftId: string, fieldName: string | undefined): boolean => {
  const { pdp } = store.getState();
  const isSameGift = upload.giftId === giftId || (isOnPage(pdp, upload.giftId) && isOnPage(pdp, giftId));
  return isSameGift && upload.fieldName === fieldName;
};

let lastId = 0;
/** The files on this phone by the addresses that they are stored at: nobody waits for his own photo to come back. */
const copies = new Map<string, string>();

export const pictureAt = (address: string): string => copies.get(address) ?? address;

const entryFor = (giftId: string, { fieldName }: PersonalizedOption): PersonalizedEntry | undefined =>
  entriesFor(store.getState().pdp, giftId).find((entry) => entry.fieldName === fieldName);

/** What the shopper has given for a field, as addresses or texts. */
export const givenFor = (giftId: string, field: PersonalizedOption): string[] =>
  filledValues(entryFor(giftId, field));

/** All places of a field for photos, with what stands there. */
export const photosIn = (field: PersonalizedOption, entry?: PersonalizedEntry): PlacedPhotos => {
  const photos = (entry?.value ?? []).flat();
  return Array.from({ length: mostOf(field) }, (_, place) => photos[place] || null);
};

/** From the first on. */
export const freePlaces = (giftId: string, field: PersonalizedOption): number[] =>
  photosIn(field, entryFor(giftId, field)).flatMap((address, place) => (address ? [] : place));

export const keep = (
  giftId: string,
  field: PersonalizedOption,
  value: string | PlacedPhotos,
  fileName?: string,
): void => {
  store.dispatch(
    PdpAction.setPersonalizedDetails({
      productId: giftId,
      personalizedOptions: setPersonalizedOption(field, value, fileName),
      borderColorTOshow: true,
      personalizedText: '',
    }),
  );
};

/** Puts a photo in its place, or takes it away; the others keep theirs. */
export const placePhoto = (
  giftId: string,
  field: PersonalizedOption,
  place: number,
  address: string | null,
): void => {
  const photos = photosIn(field, entryFor(giftId, field));
  keep(
    giftId,
    field,
    photos.map((known, other) => (other === place ? address : known)),
  );
};

const change = (id: number, changes: Partial<Upload>) =>
  uploads.setState(({ underWay }) => ({
    underWay: underWay.map((upload) => (upload.id === id ? { ...upload, ...changes } : upload)),
  }));

/** Gives whether the upload was still wanted: a later pick may have taken its place. */
const end = (id: number): boolean => {
  const { underWay } = uploads.getState();
  uploads.setState({ underWay: underWay.filter((upload) => upload.id !== id) });
  return underWay.some((upload) => upload.id === id);
};

/** Shows the field as busy until the function that this gives is called. */
export const prepareFor = (giftId: string, { fieldName }: PersonalizedOption): (() => void) => {
  lastId += 1;
  const id = lastId;
  const file = { uri: '', size: 0 };
  const upload = { id, giftId, fieldName, place: 0, file, sent: 0, isOffline: false, isPreparing: true };
  uploads.setState(({ underWay }) => ({ underWay: [...underWay, upload] }));
  return () => void end(id);
};

type Outcome = { address: string; fileName?: string } | { reason: string };

const send = (field: PersonalizedOption, file: PickedFile, onProgress: UploadProgress): Promise<Outcome> =>
  new Promise((resolve) => {
    const upload = isPhoto(field) ? uploadPhotos : uploadVideo;
    upload(
      file,
      false,
      (_isUploading, _status, reply, fileName, address) => {
        if (reply?.responseCode === 200 && address) resolve({ address, fileName });
        // A file that was refused has been spoken of already.
        else resolve({ reason: reply ? '' : String.error_while_uploading_image });
      },
      (reason) => resolve({ reason }),
      onProgress,
    );
  });

const tellFailure = (field: PersonalizedOption, reason: string): void => {
  if (!reason) return;
  if (isPhoto(field)) showNotice(reason);
  else showAlert(String.uploadError, String.video_upload_error);
};

/**
 * Sends files for a field of a gift, one after the other. It goes on whatever the shopper does meanwhile, and each
 * stands with its gift as soon as it is stored: one of several photos in the place that it was picked for, any other in
 * place of the last file. Gives how many have arrived.
 */
export const uploadFor = async (
  giftId: string,
  field: PersonalizedOption,
  files: readonly Pick<Upload, 'file' | 'place'>[],
): Promise<number> => {
  const { fieldName } = field;
  const takesSeveral = mostOf(field) > 1;
  const own = files.map((file) => {
    lastId += 1;
    return { ...file, id: lastId, giftId, fieldName, sent: 0, isOffline: false };
  });
  uploads.setState(({ underWay }) => {
    const others = underWay.filter((upload) => takesSeveral || !isFor(upload, giftId, fieldName));
    return { underWay: [...others, ...own] };
  });

  let count = 0;
  for (const { id, file, place } of own) {
    const outcome = await send(field, file, (sent) =>
      change(id, sent === 'offline' ? { isOffline: true } : { sent, isOffline: false }),
    );
    if (!end(id)) continue;
    if ('reason' in outcome) {
      tellFailure(field, outcome.reason);
      continue;
    }
    const { address, fileName } = outcome;
    copies.set(address, file.uri);
    if (takesSeveral) {
      placePhoto(giftId, field, place, address);
      showToast({ type: 'sucessToast', text1: 'Successfully Uploaded' });
    } else keep(giftId, field, address, fileName);
    count += 1;
  }
  return count;
};

/** Whether something for the gift on the page is on its way; for one of its fields, or for any. */
export const isUploading = (fieldName?: string): boolean => {
  const { pdp } = store.getState();
  return uploads
    .getState()
    .underWay.some(
      (upload) => isOnPage(pdp, upload.giftId) && (fieldName === undefined || upload.fieldName === fieldName),
    );
};

/** What is on its way for the gift on the page. */
export const useUploads = (): Upload[] => {
  const underWay = useStore(uploads, (state) => state.underWay);
  const productDetailsMain = useAppSelector(({ pdp }) => pdp.productDetailsMain);
  return underWay.filter((upload) => isOnPage({ productDetailsMain }, upload.giftId));
};
