import { getEncodedDetails } from './encodedDetails';

test('the page-analytics service can read the details with OpenSSL', () => {
  // openssl enc -bf-ecb -a, under the key's letters four times over
  expect(getEncodedDetails('asha.rao@example.com')).toBe('NuLHWRqmWPBni9MzgCxFewBFfLKZU+xx');
});
