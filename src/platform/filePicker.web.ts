/*
 * Picks files in a browser through a file input that is made for each call and never added to the
 * page. `choose` opens it, and `read` turns each chosen file into a `PickedFile`, with pixel sizes
 * for photos.
 */
import type { FileKind, PickedFile } from './filePicker';

const accepted: Record<FileKind, string> = { photo: 'image/*', video: 'video/*', audio: 'audio/*' };

const measure = async (file: File): Promise<{ width?: number; height?: number }> => {
  try {
    const picture = await createImageBitmap(file);
    const { width, height } = picture;
    // Frees the decoded picture; the sizes are read before, since a closed bitmap reports 0 for
    // both.
    picture.close();
    return { width, height };
  } catch {
    // Not every file is the picture that its name promises.
    return {};
  }
};

/**
 * The object URL keeps the file reachable until it is revoked or the page goes away.
 */
const read = async (file: File, kind: FileKind): Promise<PickedFile> => ({
  uri: URL.createObjectURL(file),
  fileName: file.name,
  mimeType: file.type,
  size: file.size,
  ...(kind === 'photo' && (await measure(file))),
});

const choose = (kind: FileKind, most: number, capture = ''): Promise<PickedFile[]> =>
  new Promise((resolve) => {
    const input = document.createElement('input');
    Object.assign(input, { type: 'file', accept: accepted[kind], multiple: most > 1, capture });
    input.onchange = () => resolve(Promise.all(Array.from(input.files ?? [], (file) => read(file, kind))));
    // Without this the promise would stay pending when the dialog is dismissed.
    input.oncancel = () => resolve([]);
    input.click();
  });

export const pickFiles = (kind: FileKind, most = 1) => choose(kind, most);

/** Browsers of phones open the camera, others their files. */
export const takePhoto = () => choose('photo', 1, 'environment');

export const askForPhotos = async () => true;
