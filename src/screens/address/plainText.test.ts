import { phoneDigits, plainText } from './plainText';

test.each([
  ['Jürgen Müller', 'Juergen Mueller'],
  ['Ju\u0308rgen', 'Juergen'],
  ['Siobhán O’Neill – Straße 5', "Siobhan O'Neill - Strasse 5"],
  ['माँ', 'माँ'],
])('%s is written %s', (text, written) => expect(plainText(text)).toBe(written));

test.each([
  ['+91 98450-12345', '91', '9845012345'],
  ['0091 9845012345', '91', '9845012345'],
  ['098450 12345', '', '9845012345'],
  ['9198450123', '91', '9198450123'],
  ['+44 7700 900123', '44', '7700900123'],
  ['0044 7700 900123', '44', '7700900123'],
  // A number of London that begins like the code
  ['4477 009 001', '44', '4477009001'],
  ['(212) 555-0147', '1', '2125550147'],
])('%s after the code %j is %s', (text, code, digits) => expect(phoneDigits(text, code)).toBe(digits));
