/*
 * Follows a single picked file until it is kept for its gift or refused. The cases are uploads
 * that overlap or outlast their page, photos of a wrong kind or size, and films with limits from
 * their field. The picker and the upload are replaced, the test shop can hold an upload back, and
 * refusals are read from a spy on Alert. A pick has to be queued before the call that uses it.
 */
import { waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import type { PersonalizedOption } from '@/base/product';
import { AppConstant } from '@/config/constants';
import { type PickedFile, pickFiles } from '@/platform/filePicker';
import store from '@/store/store';
import { filledValues } from '@/utils/pickedFiles';
import { testShop } from '../../../../scripts/testShop';
import { known } from '../../../../shop/catalogue/known';
import { ownEntries } from '../missing';
import { openPage, request, sendTo, shown } from '../testPage';
import { giveFile } from './picking';
import { isUploading, keep } from './uploading';

jest.mock('@/platform/fileUpload', () => jest.requireActual('../../../../scripts/testFileUpload'));
// The photo is stored as it is.
jest.mock('@/platform/resizePhoto', () => ({ resizePhoto: () => Promise.reject(new Error('no picture')) }));
jest.mock('@/platform/filePicker', () => ({ pickFiles: jest.fn() }));

const shop = testShop('2027-05-12T10:30:00+05:30');
const alert = jest.spyOn(Alert, 'alert').mockImplementation();
// The tests share one spy and read its first call, so the calls of the test before have to go.
beforeEach(() => alert.mockClear());

/**
 * Queues one answer for the picker; others replaces single values, so a case can differ in just
 * its size or type.
 */
const picks = (fileName: string, others: Partial<PickedFile> = {}) =>
  jest
    .mocked(pickFiles)
    .mockResolvedValueOnce([{ uri: `data:,${fileName}`, fileName, size: 200_000, ...others }]);

const openMug = async () => {
  const opened = await openPage(request(known.mugWithOnePhoto));
  await sendTo('560038');
  const [field = {}] = shown().productDetails?.personalizedInfo?.personalizedOptions ?? [];
  return { ...opened, field };
};
/**
 * Keeps the last part of an address, so that tests compare file names and not the path before
 * them.
 */
const photos = () =>
  ownEntries(shown()).map((entry) => filledValues(entry).map((address) => address.split('/').at(-1)));
/**
 * One entry with one address. The name may stand anywhere in it, since a stored name can hold more
 * than the picked one.
 */
const named = (name: string) => [[expect.stringMatching(name)]];

test('the photo that was picked last is printed, however late the first one arrives', async () => {
  const { page, field, leave } = await openMug();
  // Holds the first upload back by 400 ms, so that the second, though started later, overtakes it.
  shop.faults.add({ operation: 'upload', kind: 'late', ms: 400 });
  picks('wrong.jpg');
  // Not awaited, because the second pick has to start while this one is under way.
  const slow = page.files.pick(field, 'library');
  // The first upload must have been sent before the second starts, or the delay could fall on the
  // wrong one.
  await waitFor(() => expect(shop.sent.some(({ text }) => text.includes('storage'))).toBe(true));

  // A gift does not go out while its photo is on its way.
  await page.ordering.addToCart(AppConstant.ADDTOCART);
  expect(shop.sent.some(({ operation }) => operation === 'addToCart')).toBe(false);

  picks('right.jpg');
  await page.files.pick(field, 'library');
  // Waiting for the slow upload is the point: the check below would prove little if wrong.jpg had
  // not arrived yet.
  await slow;
  expect(photos()).toEqual(named('right'));
  // The overtaken upload must not be left behind as a running one, or the gift could not go out.
  expect(isUploading()).toBe(false);
  leave();
});

test('a photo that arrives when another gift is on the page goes to its own gift', async () => {
  const mug = await openMug();
  keep(known.mugWithOnePhoto, mug.field, '');
  shop.faults.add({ operation: 'upload', kind: 'late', ms: 600 });
  picks('asha.jpg');
  // Not awaited, so that the cake's page opens within the 600 ms of delay.
  const arriving = mug.page.files.pick(mug.field, 'library');

  const cake = await openPage(request(known.cakeOfThreeChoices));
  keep(known.cakeOfThreeChoices, { fieldName: 'msgOnCake', contentType: 'TEXT' }, 'For Ravi');
  await arriving;
  // The cake holds just its own text, so the photo was not kept for the gift that happened to be
  // on the page.
  expect(photos()).toEqual([['For Ravi']]);
  cake.leave();
  // Opening the mug again shows what was kept under its own id in the meantime.
  const again = await openPage(request(known.mugWithOnePhoto));
  expect(photos()).toEqual(named('asha'));
  again.leave();
  mug.leave();
});

// The first two files have the usual 200,000 bytes and so fail by their kind alone. The last two
// have a good ending and fail by size: 50,000 bytes are below 100 KB, and 12,000,000 are above 10
// MB.
test.each<[string, Partial<PickedFile>, string]>([
  ['flat.gif', {}, 'Please upload image files only.'],
  ['IMG_1.HEIC', { mimeType: 'image/heic' }, 'Please upload image files only.'],
  ['small.jpg', { size: 50_000 }, 'File size should be greater than 100 KB'],
  ['large.png', { size: 12_000_000 }, expect.stringContaining('between 100 KB - 10 MB')],
])('%s is refused, and the photo that is there stays', async (name, others, reason) => {
  const { page, field, leave } = await openMug();
  // A photo is put there first, so that a refusal which cleared or replaced it would be noticed.
  keep(known.mugWithOnePhoto, field, 'https://example.com/there.jpg');
  picks(name, others);
  await page.files.pick(field, 'library');
  expect(alert.mock.calls[0]?.slice(0, 2)).toEqual(['Message', reason]);
  expect(photos()).toEqual([['there.jpg']]);
  leave();
});

// A reason of undefined means that the film is stored. 6,000,000 bytes fit the usual 50 MB but not
// the 5 MB of the first case; that file is a .mov too, so the message about size is expected ahead
// of the one about kind. trip.MP4 has no mimeType and passes by its ending, capitals or not.
test.each<[string, Partial<PersonalizedOption>, Partial<PickedFile>, string | undefined]>([
  ['too large', { maxSize: 5 }, { size: 6_000_000 }, 'Please check file size before uploading'],
  ['of another kind', {}, { mimeType: 'video/quicktime' }, 'Please choose a file of this kind: mp4'],
  ['allowed by its ending', {}, { fileName: 'trip.MP4' }, undefined],
  ['of any kind where none is named', { allowedMediaType: undefined }, {}, undefined],
])('a film %s', async (_what, limits, file, reason) => {
  const { leave } = await openMug();
  const field: PersonalizedOption = {
    fieldName: 'film',
    contentType: 'VIDEO',
    allowedMediaType: 'video/mp4',
    minSize: 10,
    minUnit: 'KB',
    maxSize: 50,
    maxUnit: 'MB',
    ...limits,
  };
  picks('trip.mov', file);
  // The film field is made up in this test, so giveFile is called directly and not through the
  // page; the gift's id is that of the mug.
  const isStored = await giveFile(store.getState().pdp.productDetailsMain?.productId ?? '', field);
  // Result and message are compared together, so a film that is stored must also come without an
  // alert.
  expect([isStored, alert.mock.calls[0]?.[1]]).toEqual([reason === undefined, reason]);
  leave();
});
