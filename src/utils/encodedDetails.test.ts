/*
 * Compares one encoded address with a fixed result, and counts how often the cipher is built
 * during two calls.
 */
import { Blowfish } from 'egoroof-blowfish';
import { getEncodedDetails } from './encodedDetails';

jest.mock('egoroof-blowfish', () => {
  const { Blowfish } = jest.requireActual('egoroof-blowfish');
  const made = jest.fn((...key) => new Blowfish(...key));
  // `makeCipher` reads the mode and the padding from the class itself, so the counting mock has to
  // carry both.
  return { Blowfish: Object.assign(made, { MODE: Blowfish.MODE, PADDING: Blowfish.PADDING }) };
});

test('the page-analytics service can read the details with OpenSSL, and one cipher does for all', () => {
  // openssl enc -bf-ecb -a, under the key's letters four times over
  for (const _ of [1, 2]) {
    expect(getEncodedDetails('asha.rao@example.com')).toBe('NuLHWRqmWPBni9MzgCxFewBFfLKZU+xx');
  }
  expect(Blowfish).toHaveBeenCalledTimes(1);
});
