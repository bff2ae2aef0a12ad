/** @jest-environment jsdom */
import { act, type ReactNode, useState } from 'react';
import { TextBox } from './textBox.web';

// Jest lifts this above the imports, so the box under test draws a real input by react-native-web.
jest.mock('react-native', () => jest.requireActual('react-native-web'));
const { createRoot } = jest.requireActual('react-dom/client');
// Without this flag React warns at updates inside `act`.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const digitsOnly = (text: string) => text.replace(/\D/g, '');
/**
 * A text without digits has no match, hence the empty text at the end.
 */
const inFours = (text: string) =>
  digitsOnly(text)
    .match(/.{1,4}/g)
    ?.join(' ') ?? '';

interface FieldProps {
  start: string;
  selectTextOnFocus?: boolean;
  tidy: (text: string) => string;
}

/** A field whose caller tidies each text. */
const Field = ({ start, selectTextOnFocus, tidy }: FieldProps) => {
  const [text, setText] = useState(start);
  const change = (typed: string) => setText(tidy(typed));
  return <TextBox selectTextOnFocus={selectTextOnFocus} value={text} onChangeText={change} />;
};

const draw = async (field: ReactNode): Promise<HTMLInputElement> => {
  // It has to hang in the document: only there can a box take the focus, which the caret's code
  // asks for.
  const page = document.body.appendChild(document.createElement('div'));
  await act(async () => createRoot(page).render(field));
  return page.querySelector('input') as HTMLInputElement;
};

/** Types the letters where "|" stands in the text, and writes the caret in the same way. */
const type = async (start: string, letters: string, tidy: FieldProps['tidy']) => {
  const box = await draw(<Field start={start.replace('|', '')} tidy={tidy} />);
  box.focus();
  box.setSelectionRange(start.indexOf('|'), start.indexOf('|'));

  for (const letter of letters) {
    // One `act` for each letter: the tidied text is drawn and the caret put back before the next
    // letter reads its place.
    await act(async () => {
      const { value, selectionStart } = box;
      const place = selectionStart ?? 0;
      // React takes a plain change of the value for its own.
      const write = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')?.set;
      write?.call(box, value.slice(0, place) + letter + value.slice(place));
      // A browser has the caret behind the new letter by the time of the event, and the box counts
      // the letters behind from there.
      box.setSelectionRange(place + 1, place + 1);
      box.dispatchEvent(new Event('input', { bubbles: true }));
    });
  }
  const place = box.selectionStart ?? 0;
  return `${box.value.slice(0, place)}|${box.value.slice(place)}`;
};

// "|" marks the caret. In the third row six digits stand behind it after both zeros; counted from
// the end of "1200 3456 78", they put it before the 3, behind the blank.
test.each([
  ['plain text', 'Dear |ha', 'As', (text: string) => text, 'Dear As|ha'],
  ['a sign that is taken out', '987|43210', '-65', digitsOnly, '98765|43210'],
  ['digits that are grouped anew', '12|34 5678', '00', inFours, '1200 |3456 78'],
  ['the end of the text', '1234|', '5', inFours, '1234 5|'],
])('the caret stays behind what was typed: %s', async (_, start, letters, tidy, end) => {
  expect(await type(start, letters, tidy)).toBe(end);
});

test('a field that is entered has its text selected, unless something is typed by then', async () => {
  const box = await draw(<Field selectTextOnFocus start="560003" tidy={digitsOnly} />);
  // The wait lets the timer that selects a second time run first.
  const selected = async () => {
    await new Promise((resolve) => setTimeout(resolve, 5));
    return box.value.slice(box.selectionStart ?? 0, box.selectionEnd ?? 0);
  };
  box.focus();
  // Stands for the browser, which places the caret after a tap and so undoes the first selection.
  box.setSelectionRange(2, 2);
  expect(await selected()).toBe('560003');
  box.blur();
  box.focus();
  // The text is no longer the one found on entering, so the timer must leave it unselected.
  box.value = '1';
  expect(await selected()).toBe('');
});
