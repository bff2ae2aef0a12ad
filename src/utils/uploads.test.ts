/*
 * Runs uploads against a test shop that hands out addresses and serves the stored files. Faults
 * added to the shop, or a mocked network, make single steps fail. The tests then check that an
 * upload ends in one call, either of updateState or of onError, and with which arguments. Photos
 * also pass the size check and the scaling, which is mocked, before they take the same path as a
 * video.
 */
import NetInfo from '@react-native-community/netinfo';
import { waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { String } from '@/config/texts';
import type { PickedFile } from '@/platform/filePicker';
import { resizePhoto } from '@/platform/resizePhoto';
import { testShop } from '../../scripts/testShop';
import { uploadPhotos, uploadVideo } from './uploads';

// Jest lifts these mocks above the imports, so the factory has to load its replacement itself.
jest.mock('@/platform/fileUpload', () => jest.requireActual('../../scripts/testFileUpload'));
jest.mock('@/platform/resizePhoto', () => ({ resizePhoto: jest.fn() }));

const shop = testShop();

const alert = jest.spyOn(Alert, 'alert').mockImplementation();
const updateState = jest.fn();
const onError = jest.fn();
// This forgets the recorded calls but keeps the implementations, so the alert stays silent in
// every test.
beforeEach(() => jest.clearAllMocks());

const clip: PickedFile = { uri: 'data:video/mp4;base64,AAECgP8=', fileName: 'our.trip.mp4', size: 5 };
const upload = (file: Partial<PickedFile> = {}) =>
  uploadVideo({ ...clip, ...file }, false, updateState, onError);

// The random ending is made once per upload and put before each dot of the name, so the pattern
// expects the same ten characters twice. The reported address has lost its query.
test('a stored file is reported with the address that serves it', async () => {
  await upload();
  expect(updateState.mock.calls).toEqual([
    [
      true,
      'COMPLETED',
      { responseCode: 200 },
      'our.trip.mp4',
      expect.stringMatching(/\/our_(\w{10})\.trip_\1\.mp4$/),
    ],
  ]);
  const served = await fetch(updateState.mock.calls[0][4]);
  expect([...new Uint8Array(await served.arrayBuffer())]).toEqual([0, 1, 2, 128, 255]);
  expect(onError).not.toHaveBeenCalled();
});

/**
 * The shop's answer is fine, but sending to this address fails. Each try asks for a new address,
 * so the fault has to last for all 3 tries.
 */
const unreachable = { status: 200, data: { presignedUrl: 'http://127.0.0.1:9/clip.mp4?signature=x' } };

// What is known at the end decides the report. An answer from the storage, even 403, is COMPLETED
// with that code; an address without an answer is ERROR; no address at all goes to onError.
test.each([
  ['the storage refuses it', { operation: 'upload' }, {}, [true, 'COMPLETED', { responseCode: 403 }]],
  ['the storage stays out of reach', { reply: unreachable, times: 3 }, {}, [false, 'ERROR']],
  ['it cannot be read', undefined, { uri: 'blob:gone' }, [false, 'ERROR']],
  ['there is no place for it', { reply: { status: 404 } }, {}, undefined],
  ['its place has no address', { reply: { status: 200 } }, {}, undefined],
])('an upload ends in one report when %s', async (_what, fault, file, report) => {
  // The row's own fields come last, so the first row moves the fault from the address request to
  // the upload.
  if (fault) shop.faults.add({ operation: 'getAWSPreSignedUrl', kind: 'fail', ...fault });
  await upload(file);
  expect(updateState.mock.calls.map((call) => call.slice(0, 3))).toEqual(report ? [report] : []);
  expect(onError.mock.calls).toEqual(report ? [] : [[String.error_while_uploading_image]]);
  // The alert appears only when the storage answers with a refusal, and that row alone names an
  // operation.
  expect(alert).toHaveBeenCalledTimes(fault && 'operation' in fault ? 1 : 0);
});

test('an upload that loses the network goes on when it returns', async () => {
  let isOffline = true;
  // Kept before the spy takes its place; otherwise the mock would call itself.
  const { fetch } = globalThis;
  const request = jest.spyOn(globalThis, 'fetch');
  request.mockImplementation((...given) =>
    isOffline ? Promise.reject(new TypeError('no network')) : fetch(...given),
  );
  const network = jest.spyOn(NetInfo, 'fetch');
  network.mockImplementation(async () => ({ isConnected: !isOffline }) as never);
  const onProgress = jest.fn();
  const uploading = uploadVideo(clip, false, updateState, onError, onProgress);
  // The offline notice proves that the upload is waiting for the network. Only then may the
  // connection return, or the wait would go untested.
  await waitFor(() => expect(onProgress).toHaveBeenCalledWith('offline'));
  expect(updateState).not.toHaveBeenCalled();
  isOffline = false;
  await uploading;
  expect(updateState.mock.calls[0]?.slice(0, 3)).toEqual([true, 'COMPLETED', { responseCode: 200 }]);
  // Clearing the mocks between tests would leave these implementations in place, so they are
  // restored here.
  request.mockRestore();
  network.mockRestore();
});

const photo: PickedFile = { ...clip, fileName: 'rose.png', size: 2_000_000, width: 4000, height: 3000 };

// The longer side decides: from 4096 pixels both sides are halved, from 8192 quartered. So 9000
// gives 6000 / 4 = 1500 by 2250, while 4095 stays as it is.
test.each([
  [5000, 3000, 2500, 1500],
  [6000, 9000, 1500, 2250],
  [4095, 100, 4095, 100],
])('a photo of %d by %d pixels is stored as a picture of %d by %d', async (width, height, ...size) => {
  jest.mocked(resizePhoto).mockResolvedValue(`${shop.origin}/pictures/scaled.jpg`);
  await uploadPhotos({ ...photo, width, height }, false, updateState, onError);
  expect(resizePhoto).toHaveBeenCalledWith(photo.uri, { width: size[0], height: size[1] }, 0.8);
  expect(updateState.mock.calls).toEqual([
    [true, 'COMPLETED', { responseCode: 200 }, 'IMG_scaled.jpg', expect.stringContaining('/IMG_scaled_')],
  ]);
});

test('a photo that cannot be scaled is stored as it is; one of a wrong size is refused', async () => {
  // Failed scaling is not an error for the caller: the original file is sent under its own name.
  jest.mocked(resizePhoto).mockRejectedValue(new Error('no picture'));
  await uploadPhotos(photo, false, updateState, onError);
  expect(updateState.mock.calls[0]?.[3]).toBe('rose.png');

  // Both bounds are refused themselves, each with its own message, so the one report counted below
  // is that of the first upload.
  for (const size of [100_000, 10_000_000])
    await uploadPhotos({ ...photo, size }, false, updateState, onError);
  expect(onError.mock.calls).toEqual([
    [String.file_size_should_greater_than_100kb],
    [String.file_size_should_be_between_100kb_10_MB],
  ]);
  expect(updateState).toHaveBeenCalledTimes(1);
});
