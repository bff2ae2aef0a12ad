import { plainMarks } from '@/components/form/fieldKinds';

/** Letters that are written with others. */
const SPELT: Partial<Record<string, string>> = {
  ä: 'ae',
  ö: 'oe',
  ü: 'ue',
  Ä: 'Ae',
  Ö: 'Oe',
  Ü: 'Ue',
  ß: 'ss',
  æ: 'ae',
  Æ: 'Ae',
  œ: 'oe',
  Œ: 'Oe',
  ø: 'o',
  Ø: 'O',
  ł: 'l',
  Ł: 'L',
  đ: 'd',
  Đ: 'D',
  ð: 'd',
  Ð: 'D',
  þ: 'th',
  Þ: 'Th',
  ı: 'i',
};

const ACCENTS = /[\u0300-\u036F]/g;

/** The text in the letters that the servers know: "Jürgen Müller" is "Juergen Mueller". Others stay as they are. */
export const plainText = (text: string): string =>
  plainMarks(text)
    .normalize('NFC')
    .replace(/[^ -~]/g, (letter) => SPELT[letter] ?? letter.normalize('NFD').replace(ACCENTS, ''));
