/*
 * Checks that a value is found only as a whole key between "|", and how empty keys differ.
 */
import { getSecondVariantButton, iskeyMatched } from './texts';

test('one key of several matches', () => {
  expect(['1 Kg|Egg', 'Egg', 'Eggless', ''].map((keys) => iskeyMatched(keys, 'Egg'))).toEqual([
    true,
    true,
    false,
    false,
  ]);
  expect([iskeyMatched('', ''), getSecondVariantButton('', '')]).toEqual([true, false]);
});
