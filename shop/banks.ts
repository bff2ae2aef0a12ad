/** The banks that can be paid with, by code and name; most people have one of the first four. */
const NAMES = [
  ['HDFC', 'HDFC Bank'],
  ['ICIC', 'ICICI Bank'],
  ['SBIN', 'State Bank of India'],
  ['UTIB', 'Axis Bank'],
  ['BARB', 'Bank of Baroda'],
  ['CNRB', 'Canara Bank'],
  ['FDRL', 'Federal Bank'],
  ['IDFB', 'IDFC FIRST Bank'],
  ['IDIB', 'Indian Bank'],
  ['INDB', 'IndusInd Bank'],
  ['KKBK', 'Kotak Mahindra Bank'],
  ['PUNB', 'Punjab National Bank'],
  ['SIBL', 'South Indian Bank'],
  ['UBIN', 'Union Bank of India'],
  ['YESB', 'Yes Bank'],
] as const;

/** This one never works. */
const DOWN = 'IDIB';

export const BANKS = NAMES.map(([code, name]) => ({ code, name, isDown: code === DOWN }));
export const POPULAR_BANKS = BANKS.slice(0, 4);
export const isBankDown = (code = ''): boolean => code === DOWN;
