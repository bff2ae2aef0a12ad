/*
 * Runs the validators of one object over tables of values, some to be accepted and some to be
 * refused. Small adapters first bring the checks to one shape, a function of a single value that
 * returns true when the value is good, so one test body serves the whole table. Two further tests
 * cover spellings of India's code and the wording chosen per country.
 */
import { ValidationUtils } from '@/unplaced/utils/validationUtils';

const { isInValidPostalCode, isValidAddress, isValidEmail, isValidPhoneNumber, isValidUpi } = ValidationUtils;
/**
 * Negated because the wrapped check answers true for a bad code. A country without a pattern, even
 * one named like an object's built-in property, must accept anything.
 */
const postalCode = (country: string) => (code: unknown) => !isInValidPostalCode(country, code);
const phone = (code?: string | number) => (number: unknown) => isValidPhoneNumber(code, number);

const TEN = '9876543210';

test.each([
  [
    'pincodes',
    postalCode('IND'),
    ['110001', 560034],
    ['011000', '11000', '1100011', '110 001', '', undefined],
  ],
  ['American codes', postalCode('USA'), ['10001', '10001-1234'], ['10001-12', '1000', '10001 1234']],
  [
    'British codes',
    postalCode('GBR'),
    ['SW1A 1AA', 'sw1a1aa', 'EC1A 1BB', 'M1 1AE', 'GIR 0AA'],
    ['SI1 1AA', 'SW 1AA', 'XSW1A 1AA', 'GIR 0AAX'],
  ],
  ['Canadian codes', postalCode('CAN'), ['K1A 0B1', 'K1A0B1'], ['k1a 0b1', 'W1A 0B1', 'D1A 0B1', 'K1A 0O1']],
  ['codes of other countries', postalCode('constructor'), ['', undefined, '?'], []],
  [
    'e-mail addresses',
    isValidEmail,
    ['asha@shop.test', 'Asha.Rao+gifts@Mail.shop.co.in'],
    [
      'asha@shop',
      'asha rao@shop.test',
      'asha@shop.test ',
      'asha@shop.test\n',
      '@shop.test',
      '',
      undefined,
      {},
    ],
  ],
  [
    'UPI ids',
    isValidUpi,
    ['asha.rao-98@okbank', 'A_1@UPI'],
    ['asha@ok.bank', 'asha', '@upi', 'a b@upi', null],
  ],
  ['Indian numbers', phone('+91'), [TEN, 9876543210], ['98765 43210', `+${TEN}`, '987654321', `${TEN}1`]],
  ['numbers without a code', phone(), [TEN], ['987654321', '', undefined]],
  ['British numbers', phone('+44'), [TEN, '1234567'], ['123456', '1'.repeat(26), '(20)1234567']],
  [
    'address lines',
    isValidAddress,
    ['12-B, Park Street #4 (rear)\n', ''],
    ['a=b', 'Königsallee 3', 'पार्क', 'Rue 1 €'],
  ],
])('%s', (_, isValid: (value: unknown) => boolean, right, wrong) => {
  // Comparing the filtered list with [] makes a failure show the very values that were judged
  // wrongly.
  expect(right.filter((value) => !isValid(value))).toEqual([]);
  expect(wrong.filter(isValid)).toEqual([]);
});

test('every way to write the code of India asks for ten digits', () => {
  const codes = ['+91', '91', 91, '091', '0091', '91 India', ''];
  // Seven digits tell the two rules apart: they suffice for a number abroad, so a spelling not
  // recognised as India's would turn up in this list.
  expect(codes.filter((code) => isValidPhoneNumber(code, '1234567'))).toEqual([]);
});

test('the address forms ask for zip codes in three countries', () => {
  const { getPincodeHint, getPincodeError } = ValidationUtils;
  expect(['USA', 'GBR', 'CAN', 'IND', 'DEU'].map(getPincodeError)).toEqual([
    ...Array(3).fill('zipcode'),
    ...Array(2).fill('pincode'),
  ]);
  // The country is decided before the screen, so 'myaccount' changes the hint only for pincode
  // countries.
  expect(getPincodeHint('USA', 'myaccount')).toBe('* Zip Code');
  expect(getPincodeHint('IND', 'myaccount')).toBe('* Select Pincode');
  expect(getPincodeHint('IND')).toBe('* Pincode');
});
