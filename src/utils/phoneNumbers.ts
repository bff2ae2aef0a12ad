const INDIA = '91';
const INDIAN_LENGTH = 10;
/** "0091" and the number. */
const LONGEST_TYPED = 14;

/**
 * Côte d'Ivoire, Benin, Gabon, Congo, San Marino and Italy: there a leading 0 belongs to the number. Elsewhere it is
 * only dialled at home.
 */
const KEEP_ZERO = ['225', '229', '241', '242', '378', '39'];

const codeOf = (countryCode: string): string => countryCode.replace(/\D/g, '').replace(/^0+/, '') || INDIA;

/**
 * The digits of a number as it follows its dialling code: "+91 98450-12345" is "9845012345". A "+" stays until the code
 * behind it is complete.
 */
export const phoneDigits = (text: string, countryCode: string): string => {
  const digits = text.replace(/\D/g, '');
  const code = codeOf(countryCode);
  const hasPlus = /^\s*\+/.test(text);
  // Without its "+" a number of another country would pass for one of this.
  if (hasPlus && !digits.startsWith(code)) return `+${digits}`;
  if (code === INDIA && !hasPlus) return digits.replace(/^(?:(?:00)?91|0(?!0))(?=\d{10}$)/, '');
  const prefix = [hasPlus ? code : `00${code}`].find((start) => digits.startsWith(start)) ?? '';
  const number = digits.slice(prefix.length);
  return KEEP_ZERO.includes(code) ? number : number.replace(/^0(?=[1-9])/, '');
};

/** +1 and +7, the codes of two digits, and all others, which have three: none of them begins with another one. */
const CALLING_CODE = /^\+(1|7|2[07]|3[0-469]|4[013-9]|5[1-8]|6[0-6]|8[1246]|9[0-58]|\d{3})/;

/** The dialling code that a number brings along: "44" of "+44 7700 900123"; "" without one. */
export const callingCodeOf = (text: string): string => CALLING_CODE.exec(text.replace(/\s/g, ''))?.[1] ?? '';

/** The digits for a field that takes no more of them than a number has; `before` is what it holds. */
export const typedPhone = (text: string, countryCode: string, before: string): string => {
  const digits = phoneDigits(text, countryCode);
  if (codeOf(countryCode) !== INDIA || digits.startsWith('+')) return digits;
  // One more key in a full field would push out its last digit.
  const isOneTooMany = before.length === INDIAN_LENGTH && digits.length === INDIAN_LENGTH + 1;
  if (isOneTooMany && !digits.startsWith('0')) return before;
  return digits.slice(0, digits.startsWith('0') ? LONGEST_TYPED : INDIAN_LENGTH);
};
