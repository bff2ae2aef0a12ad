/*
 * Checks how country codes are brought to one spelling, matched against a list and read from the
 * server's two formats, and how titles load. Codes are compared only after their leading plus
 * signs are reduced to one.
 */
import { testShop } from '../../scripts/testShop';
import {
  getCountryCode,
  getCountryCodeName,
  getCountryCodeWithSymbol,
  setCityCodeAndName,
  setCountryCodeAndName,
} from './optionLists';
import { getSalutationIds } from './salutations';

test.each([
  ['', '+91 India'],
  [undefined, '+91 India'],
  ['91 India', '+91 India'],
  ['+1', '+1'],
  ['++44 UK', '+44 UK'],
])('the code %j reads %j', (code, text) => {
  expect(getCountryCodeWithSymbol(code)).toBe(text);
});

test('a country is found by its code or by the text shown for it', () => {
  // The key 971 has no plus, so its stored value has none either; the lookups below still find it
  // because both sides are normalised. The null record is dropped.
  const countries = setCountryCodeAndName([{ '+91': 'India' }, { 971: 'UAE' }, null, { '+1': 'USA' }]);
  expect(countries.map(({ value }) => value)).toEqual(['+91 India', '971 UAE', '+1 USA']);
  // "49" matches no country and falls back to India, just as an empty code does.
  expect(['1', '+971', '++971 UAE', '', '49'].map((code) => getCountryCodeName(countries, code))).toEqual([
    '+1 USA',
    '+971 UAE',
    '+971 UAE',
    '+91 India',
    '+91 India',
  ]);
  expect(getCountryCode(countries, '+971 UAE').map(({ isSelected }) => isSelected)).toEqual([
    false,
    true,
    false,
  ]);
});

test('the countries of the city choice are read from their document', () => {
  const document = { countrycode: [{ display: '+91 India', combined: '+91 IND' }, { display: 'Nowhere' }] };
  expect(setCityCodeAndName(JSON.stringify(document))).toEqual([
    { value: ' 91 India', code: 'IND', isSelected: false },
  ]);
  // Broken JSON, "null" and a missing document each give an empty list, not an exception.
  expect(['', '{"countrycode":', 'null', undefined].flatMap(setCityCodeAndName)).toEqual([]);
});

describe('titles', () => {
  const shop = testShop();

  test('come from the server, and a failure gives none', async () => {
    expect((await getSalutationIds())[0]).toEqual({ key: 'MR', value: 'Mr.', isSelected: false, logo: '' });
    // The fault must come after the first call, which needs a working reply.
    shop.faults.add({ operation: 'getSalutations', kind: 'fail', reply: { status: 404 } });
    expect(await getSalutationIds()).toEqual([]);
  });
});
