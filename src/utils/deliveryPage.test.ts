/*
 * Checks through `DaUtils` how gifts are sorted by category, when a day chosen for one gift is
 * offered to another, and how occasions and message templates are read. Bad input has to give an
 * empty or negative answer and leave a tag in the journal, so several tests look at both. The
 * journal is emptied before each test, which keeps the tags of one from showing up in the next.
 */
import { journal } from '@/platform/journal';
import { DaUtils } from '@/unplaced/utils/daUtils';
import { occasions } from '../../shop/content/occasions';

const loggedTags = () => journal.of('firebase', 'log').map(({ details }) => details[0]);
beforeEach(() => journal.clear());

test('gifts are told apart by their category', () => {
  const ids = ['COURIER', 'PERSONALIZED', 'EXPRESS', 'CAKE', 'INTERNATIONAL', 'courier', undefined];
  expect(ids.filter(DaUtils.isCourierProduct)).toEqual(['COURIER', 'PERSONALIZED']);
  expect(ids.filter(DaUtils.isExpressProduct)).toEqual(['EXPRESS', 'CAKE']);
  expect(ids.filter(DaUtils.isInternationalProduct)).toEqual(['INTERNATIONAL']);
  // The delivery type takes "courier" in small letters as well, while `isCourierProduct` above
  // leaves it out.
  const byCourier = ids.filter((id) => DaUtils.getProductDeliveryType(id) === 'COURIER');
  expect(byCourier).toEqual(['COURIER', 'PERSONALIZED', 'courier']);
});

test.each([
  ['CAKE', 'COURIER', true],
  ['EXPRESS', 'CAKE', true],
  ['PERSONALIZED', 'COURIER', true],
  ['COURIER', 'CAKE', false],
  ['CAKE', 'INTERNATIONAL', false],
  ['INTERNATIONAL', 'INTERNATIONAL', false],
])('the day of %s offered to %s: %s', (source, target, isOffered) => {
  // Only the first product decides how a group is delivered; the "ADDON" behind it must not change
  // the answer.
  const group = (isDateAvailable: boolean) => ({
    products: [{ productPrimaryCategoryId: target }, { productPrimaryCategoryId: 'ADDON' }],
    deliveryDetails: { isDateAvailable },
  });
  // Group 0 is the source itself, group 1 still lacks a day and group 2 has one, so only the
  // middle answer can depend on the categories.
  const groups = [group(false), group(false), group(true)];
  const offered = groups.map((_, index) => DaUtils.isAplicableForDateChange(source, 0, index, groups));
  expect(offered).toEqual([false, isOffered, false]);
  // Refusing a day is an ordinary answer and logs nothing, unlike a group without a gift.
  expect(loggedTags()).toEqual([]);
});

test.each([
  [1, [{}]],
  [0, [{ products: [], deliveryDetails: {} }]],
  [0, undefined],
])('without a gift at %d no day is offered', (index, groups) => {
  // The source index 5 equals none of the indexes, so the refusal comes from the missing gift.
  expect(DaUtils.isAplicableForDateChange('CAKE', 5, index, groups)).toBe(false);
  expect(loggedTags()).toEqual(['isAplicableForDateChange']);
});

// An occasion is found by its key or its value, and the selection comes back as the value; a text
// that fits none is returned unchanged and marks nothing.
test.each([
  ['BIRTHDAY', 'Birthday', ['Birthday']],
  ['Birthday', 'Birthday', ['Birthday']],
  ['Select Occasion', 'Select Occasion', []],
])('the selection %s marks its occasion', (asked, selection, marked) => {
  const choice = DaUtils.getDAOccasionsList(occasions, asked);
  expect(choice.selection).toBe(selection);
  expect(choice.occasions).toHaveLength(occasions.length);
  expect(choice.occasions?.[0]).toMatchObject({ key: 'BIRTHDAY', value: 'Birthday', logo: '' });
  expect(choice.occasions?.filter(({ isSelected }) => isSelected).map(({ value }) => value)).toEqual(marked);
});

test('a missing or damaged list of occasions gives no choice', () => {
  expect(DaUtils.getDAOccasionsList(undefined, 'x')).toEqual({});
  expect(loggedTags()).toEqual([]);
  // One damaged entry spoils the whole list here, whereas a missing list is no error.
  expect(DaUtils.getDAOccasionsList([{ value: 'A', label: 'a' }, null], 'x')).toEqual({});
  expect(loggedTags()).toEqual(['getDAOccasionsList']);
});

const template = { occassionType: 'BIRTHDAY', message: 'Many more!' };
const row = { key: 'BIRTHDAY', value: 'Many more!', isSelected: false, logo: '' };

// Repeated templates are kept. A damaged entry is dropped alone under its own tag, text that is no
// JSON gives no rows under another, and an empty text logs nothing.
test.each([
  [JSON.stringify([template, template]), [row, row], []],
  [JSON.stringify([template, 'x', template]), [row], ['Message_Card_Data_Parse']],
  ['<html>', [], ['VLRUtils-getOccasionsList']],
  ['', [], []],
])('the message templates %s', (text, rows, tags) => {
  expect(DaUtils.getOccasionsList(text)).toEqual(rows);
  expect(loggedTags()).toEqual(tags);
});
