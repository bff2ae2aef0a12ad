import type { PersonalizedEntry, PersonalizedOption } from '@/base/product';
import { isPersonalizedImageError, isPersonalizedTextError } from './personalisationChecks';

const photo = (fieldName: string, required: 'Y' | 'N' = 'Y'): PersonalizedOption => ({
  fieldName,
  contentType: 'IMAGE',
  required,
});
const text = (fieldName: string, required: 'Y' | 'N' = 'Y'): PersonalizedOption => ({
  fieldName,
  contentType: 'TEXT',
  required,
});
const entry = (
  fieldName: string,
  value: PersonalizedEntry['value'],
  contentType: PersonalizedEntry['contentType'] = 'IMAGE',
): PersonalizedEntry => ({ fieldName, contentType, value });
const giftWith = (...personalizedOptions: PersonalizedOption[]) => ({
  personalizedInfo: { personalizedOptions },
});

test.each<[string, PersonalizedOption[], PersonalizedEntry[], boolean]>([
  ['both are there', [photo('a'), photo('b')], [entry('a', ['1']), entry('b', ['2'])], false],
  ['one field was filled twice', [photo('a'), photo('b')], [entry('a', ['1']), entry('a', ['2'])], true],
  ['an entry holds nothing', [photo('a'), text('t')], [entry('a', [])], true],
  ['a photo was removed again', [photo('a'), text('t')], [entry('a', [''])], true],
  ['only an optional one is missing', [photo('a', 'N'), photo('b')], [entry('b', ['2'])], false],
])('of two fields: %s', (_what, options, entries, isMissing) => {
  expect(isPersonalizedImageError(giftWith(...options), entries)).toBe(isMissing);
});

test('a single field needs its photo, and many fields need all their pages done', () => {
  const single = (value: unknown) => isPersonalizedImageError(giftWith(photo('a')), [], value);
  expect([['1.jpg'], '1.jpg', [''], [], '', undefined].map(single)).toEqual([
    false,
    false,
    true,
    true,
    true,
    true,
  ]);
  const several = giftWith({ ...photo('a'), maxInputRequired: 4 });
  expect(isPersonalizedImageError(several, [], ['1.jpg'], false, false)).toBe(true);
  expect(isPersonalizedImageError(several, [], '', false, true)).toBe(false);

  const many = giftWith(photo('a'), text('t'), text('u'));
  expect(isPersonalizedImageError(many, [], '', false, true)).toBe(true);
  expect(isPersonalizedImageError(many, [], '', true, true)).toBe(false);
  expect(isPersonalizedImageError({}, [])).toBe(false);
});

test.each<[string, PersonalizedEntry[], boolean]>([
  ['written', [entry('name', ['Asha'], 'TEXT')], false],
  ['blank', [entry('name', ['  '], 'TEXT')], true],
  ['written elsewhere', [entry('wish', ['Hello'], 'TEXT')], true],
  ['a file', [entry('name', ['1.jpg'])], true],
])('a required text that is %s', (_what, entries, isMissing) => {
  const gift = giftWith(text('wish', 'N'), photo('a'), text('name'));
  expect(isPersonalizedTextError(gift, entries)).toBe(isMissing);
});
