/*
 * Takes an album gift through DigitalProductModel, from the first pick until the page is left,
 * with the picker and the uploads replaced. Its four photo places and its title are filled step by
 * step, while the photos in the store and the state of the model are compared along the way. The
 * steps build on one another, so their order matters.
 */
import type { PersonalizedOption } from '@/base/product';
import { toastLayer } from '@/components/toasts/toasts';
import { type PickedFile, pickFiles } from '@/platform/filePicker';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { known } from '../../../../shop/catalogue/known';
import { findMissing, ownEntries } from '../missing';
import { openPage, request, shown } from '../testPage';
import { DigitalProductModel } from './digitalProductModel';
import { keepText, onClickEnterOtherDetails } from './otherDetails';

// Jest lifts these calls above the imports, so the factories load or build what they need
// themselves.
jest.mock('@/platform/fileUpload', () => jest.requireActual('../../../../scripts/testFileUpload'));
jest.mock('@/platform/resizePhoto', () => ({ resizePhoto: () => Promise.reject(new Error('no picture')) }));
jest.mock('@/platform/filePicker', () => ({ pickFiles: jest.fn(), askForPhotos: async () => true }));

const shop = testShop('2027-05-12T10:30:00+05:30');

/**
 * Answers just the next call of pickFiles, so a pick has to be queued before each addPhotos. The
 * size of 200,000 bytes is one that passes, which leaves the kind of file as the reason for a
 * refusal.
 */
const pick = (...names: string[]) =>
  jest
    .mocked(pickFiles)
    .mockResolvedValueOnce(
      names.map((fileName): PickedFile => ({ uri: `data:,${fileName}`, fileName, size: 200_000 })),
    );

/** "a-c-" while the second place and the last are free. */
const photos = () =>
  ownEntries(shown())
    .filter(({ contentType }) => contentType === 'IMAGE')
    .flatMap(({ value }) => value.flat())
    .map((address) => address?.split('/').at(-1)?.split('_')[0] ?? '-')
    .join('');

test('an album is done when its photos and its title are there, in any order', async () => {
  const gift = await openPage(request(known.albumOfManyFields));
  const fields = shown().productDetails?.personalizedInfo?.personalizedOptions ?? [];
  const { navigation, went } = testNavigation();
  const page = new DigitalProductModel({ customizedProduct: true, personalizedDetails: fields }, navigation);
  const tab = () => page.store.getState().tab;
  const [album, title] = fields as [PersonalizedOption, PersonalizedOption];

  // The wrong one is refused with its reason, and its place stays free.
  pick('a.jpg', 'b.gif', 'c.png');
  // The three files are paired with places 0, 1 and 2 before the refused one is dropped, so c.png
  // goes to place 2 and place 1 stays free.
  await page.addPhotos(album);
  expect(photos()).toBe('a-c-');
  expect(page.store.getState().photoError).toBe('Please upload image files only.');

  // keepPhoto drops the question, so the removePhoto after it finds nothing to remove.
  page.askToRemove(album, 0);
  page.keepPhoto();
  page.removePhoto();
  expect(photos()).toBe('a-c-');
  page.askToRemove(album, 0);
  page.removePhoto();
  expect(photos()).toBe('--c-');

  page.onClickContinue();
  // One photo is too few for this album, so the tab stays and the shopper is asked for more.
  expect([tab(), page.store.getState().isAsked]).toEqual(['photos', true]);
  // One is lost on its way, and the last word is not that of those which have arrived.
  shop.faults.add({ operation: 'upload', kind: 'fail' });
  // Places 0, 1 and 3 are free, so g.jpg is one too many and is not taken. d.jpg meets the fault
  // and leaves place 0 free, while e.jpg and f.jpg go to places 1 and 3.
  pick('d.jpg', 'e.jpg', 'f.jpg', 'g.jpg');
  await page.addPhotos(album);
  expect(photos()).toBe('-ecf');
  expect(page.store.getState().photoError).toBe('One photo did not arrive. Please add it again.');
  expect(toastLayer.getState().toast?.text1).toBe('Upload failed');
  pick('d.jpg');
  await page.addPhotos(album);
  expect(photos()).toBe('decf');
  expect(page.store.getState().photoError).toBe('');

  page.onClickContinue();
  expect(tab()).toBe('details');
  // Blanks alone do not count as a title.
  keepText(title, '   ');
  expect(onClickEnterOtherDetails(page.otherFields)).toBe('missing');
  keepText(title, 'Our year');
  expect(onClickEnterOtherDetails(page.otherFields)).toBe('done');
  // Complete details do not leave the page by themselves; finishDetails does.
  expect(went).toEqual([]);
  page.finishDetails();
  expect(went).toEqual([['goBack']]);
  // Something else may still be missing from the gift, so this rules out just the two kinds that
  // were filled here.
  expect(['photo', 'text']).not.toContain(findMissing(shown()));
  gift.leave();
});
