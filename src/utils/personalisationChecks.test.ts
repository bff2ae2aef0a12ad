/*
 * Checks when a gift still lacks a required photo or text. Small builders make the options a gift
 * offers and the entries a shopper has filled in, and each table row pairs the two with the
 * expected verdict, where true means something is missing.
 */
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
/**
 * Entries count as files unless told otherwise; the last row of the text table relies on this.
 */
const entry = (
  fieldName: string,
  value: PersonalizedEntry['value'],
  contentType: PersonalizedEntry['contentType'] = 'IMAGE',
): PersonalizedEntry => ({ fieldName, contentType, value });
const giftWith = (...personalizedOptions: PersonalizedOption[]) => ({
  personalizedInfo: { personalizedOptions },
});

/**
 * Two files are enough here: the minimum decides, not the maximum of four.
 */
const several = { ...photo('a'), minInputRequired: 2, maxInputRequired: 4 };

// An empty string is a removed file, so `['1', '']` holds one photo, not two. Two entries for "a"
// do not make up for a missing "b", so comparing totals alone would not do.
test.each<[string, PersonalizedOption[], PersonalizedEntry[], boolean]>([
  ['its photo is there', [photo('a')], [entry('a', ['1'])], false],
  ['its photo is missing', [photo('a')], [], true],
  ['its photo was removed again', [photo('a'), text('t')], [entry('a', [''])], true],
  ['its photo may be left out', [photo('a', 'N')], [], false],
  ['one field was filled twice', [photo('a'), photo('b')], [entry('a', ['1']), entry('a', ['2'])], true],
  ['only an optional one is missing', [photo('a', 'N'), photo('b')], [entry('b', ['2'])], false],
  ['one of two photos is there', [several], [entry('a', ['1', ''])], true],
  ['two of four photos are there', [several], [entry('a', ['1', '2'])], false],
  ['texts are missing on a gift of many fields', [photo('a', 'N'), text('t'), text('u')], [], false],
])('files of a gift: %s', (_what, options, entries, isMissing) => {
  expect(isPersonalizedImageError(giftWith(...options), entries)).toBe(isMissing);
});

test.each<[string, PersonalizedEntry[], boolean]>([
  ['written', [entry('name', ['Asha'], 'TEXT')], false],
  ['blank', [entry('name', ['  '], 'TEXT')], true],
  ['written elsewhere', [entry('wish', ['Hello'], 'TEXT')], true],
  ['a file', [entry('name', ['1.jpg'])], true],
])('a required text that is %s', (_what, entries, isMissing) => {
  // Only "name" can fail: "wish" is optional, and the missing photo "a" does not concern the text
  // check.
  const gift = giftWith(text('wish', 'N'), photo('a'), text('name'));
  expect(isPersonalizedTextError(gift, entries)).toBe(isMissing);
});
