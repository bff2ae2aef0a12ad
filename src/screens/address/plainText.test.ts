/*
 * Checks plainText with composed and decomposed umlauts, stroked letters, typographic marks, and
 * Devanagari, which has to come back unchanged.
 */
import { plainText } from './plainText';

test.each([
  ['Jürgen Müller', 'Juergen Mueller'],
  ['Ju\u0308rgen', 'Juergen'],
  ['Siobhán O’Neill – Straße 5', "Siobhan O'Neill - Strasse 5"],
  ['Łukasz Đorđević', 'Lukasz Dordevic'],
  ['Øystein Ærø', 'Oystein Aero'],
  ['माँ', 'माँ'],
])('%s is written %s', (text, written) => expect(plainText(text)).toBe(written));
