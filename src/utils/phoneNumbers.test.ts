/*
 * Checks how a phone number is cut down to the digits behind its dialling code, first for a whole
 * text, then while it grows in a field. Each row is plain input and output.
 */
import { callingCodeOf, phoneDigits, typedPhone } from './phoneNumbers';

// A code without digits counts as 91. "9198450123" keeps its 91, since the Indian rule cuts only
// where ten digits remain.
test.each([
  ['+91 98450-12345', '91', '9845012345'],
  ['0091 9845012345', '+91', '9845012345'],
  ['098450 12345', '', '9845012345'],
  ['9198450123', '91 India', '9198450123'],
  ['+44 7700 900123', '44', '7700900123'],
  ['0044 7700 900123', '44', '7700900123'],
  ['07700 900123', '44', '7700900123'],
  ['+44 (0)7700 900123', '44', '7700900123'],
  ['0044 07700 900123', '44', '7700900123'],
  ['+39 06 1234 5678', '39', '0612345678'],
  ['06 1234 5678', '39', '0612345678'],
  // A number of London that begins like the code
  ['4477 009 001', '44', '4477009001'],
  ['(212) 555-0147', '1', '2125550147'],
  ['+44 7700 900123', '91', '+447700900123'],
  ['+91 98450 12345', '44', '+919845012345'],
])('%s after the code %j is %s', (text, code, digits) => expect(phoneDigits(text, code)).toBe(digits));

test.each([
  ['+1 212 555 0147', '1'],
  ['+44 7700 900123', '44'],
  ['+971 50 123 4567', '971'],
  ['+97', ''],
  ['98450 12345', ''],
])('%s brings the dialling code %j', (text, code) => expect(callingCodeOf(text)).toBe(code));

/**
 * Feeds each result back as what the field holds, so a wrong cut halfway, such as the first 0 of
 * "00919845012", would spoil the end.
 */
const typeKeys = (text: string, code: string): string =>
  [...text].reduce((held, key) => typedPhone(held + key, code, held), '');

test.each([
  ['+971 50 123 4567', '971', '501234567'],
  ['+91 98450 12345', '91', '9845012345'],
  ['0091 98450 12345', '91', '9845012345'],
  ['098450 12345', '91', '9845012345'],
  ['91234 56780 12', '91', '9123456780'],
  ['0151 23456789', '49', '15123456789'],
  ['0049 151 23456789', '49', '15123456789'],
  ['+97', '971', '+97'],
])('%s, typed key by key after the code %s, is %s', (text, code, held) =>
  expect(typeKeys(text, code)).toBe(held),
);

// Without the check for a full field, the extra 7 would push out the last 0 and leave
// "9123475678".
test.each([
  ['91234 56780', '', '9123456780'],
  ['81234 56780 and more 12', '', '8123456780'],
  // A key in the middle
  ['91234756780', '9123456780', '9123456780'],
])('%s in a field that holds %j becomes %s', (text, before, held) =>
  expect(typedPhone(text, '91', before)).toBe(held),
);
