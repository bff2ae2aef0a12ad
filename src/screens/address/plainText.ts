/** Letters and marks that are written with several others. */
const SPELT: Partial<Record<string, string>> = {
  ä: 'ae',
  ö: 'oe',
  ü: 'ue',
  Ä: 'Ae',
  Ö: 'Oe',
  Ü: 'Ue',
  ß: 'ss',
  æ: 'ae',
  ø: 'o',
  ł: 'l',
  '‘': "'",
  '’': "'",
  '“': '"',
  '”': '"',
  '–': '-',
  '—': '-',
};

const ACCENTS = /[\u0300-\u036F]/g;

/** The text in the letters that the servers know: "Jürgen Müller" is "Juergen Mueller". Others stay as they are. */
export const plainText = (text: string): string =>
  text
    .normalize('NFC')
    .replace(/[^ -~]/g, (letter) => SPELT[letter] ?? letter.normalize('NFD').replace(ACCENTS, ''));

const CODES_OF_INDIA = ['', '91'];

/** The digits of a number as it follows its dialling code: "+91 98450-12345" is "9845012345". */
export const phoneDigits = (text: string, countryCode: string): string => {
  const digits = text.replace(/\D/g, '');
  const code = countryCode.replace(/\D/g, '');
  if (CODES_OF_INDIA.includes(code)) return digits.replace(/^(?:(?:00)?91|0)(?=\d{10}$)/, '');
  const dialled = /^\s*\+/.test(text) ? digits : digits.startsWith('00') ? digits.slice(2) : '';
  return dialled.startsWith(code) ? dialled.slice(code.length) : digits;
};
