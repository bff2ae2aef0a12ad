/*
 * Checks which name, kind and size `pickFiles` reports for photos and films, with the library's
 * picker and the file system mocked.
 */
import { type ImagePickerAsset, launchImageLibraryAsync } from 'expo-image-picker';
import { pickFiles } from './filePicker';

// Every file on disk measures 900,000 bytes, so a result of that size was read from the file and
// not from the picker's `fileSize`.
jest.mock('expo-file-system', () => ({ File: jest.fn(() => ({ size: 900_000 })) }));
jest.mock('expo-image-picker', () => ({
  ...jest.requireActual('expo-image-picker'),
  launchImageLibraryAsync: jest.fn(),
}));

const heic = { fileName: 'IMG_1.HEIC', mimeType: 'image/heic', fileSize: 400_000 };

// The photo's ending comes from its `uri`, and only the last one is replaced: `a.b.jpg` keeps its
// `a.b`. The film keeps all that the picker said.
test.each<[string, Partial<ImagePickerAsset>, string, string, number]>([
  [
    'a photo that Android has written anew',
    { ...heic, uri: 'file:///c/7.jpeg' },
    'IMG_1.jpeg',
    'image/jpeg',
    900_000,
  ],
  ['a photo of an iPhone', { fileName: 'a.b.jpg', uri: 'file:///7.jpg' }, 'a.b.jpg', 'image/jpeg', 900_000],
  [
    'a film, which Android only copies',
    { type: 'video', fileName: 'trip.3gp', mimeType: 'video/3gpp', fileSize: 5, uri: 'file:///7.mp4' },
    'trip.3gp',
    'video/3gpp',
    5,
  ],
])('%s', async (_what, asset, fileName, mimeType, size) => {
  // `asset` is spread last so that the film's row can override the type `image`.
  const assets = [{ type: 'image', width: 1, height: 1, ...asset } as ImagePickerAsset];
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets });
  expect(await pickFiles('photo')).toEqual([expect.objectContaining({ fileName, mimeType, size })]);
});
