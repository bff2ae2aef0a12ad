import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

const countLetters = (text: string): number => text.replace(/\s/g, '').length;

/** Where so many letters stand behind; blanks do not count, since callers group digits with them. */
const placeBefore = (letters: number, text: string): number => {
  let place = text.length;
  for (let left = letters; left > 0 && place > 0; place -= 1) {
    if (text[place - 1]?.trim()) left -= 1;
  }
  return place;
};

/** A browser sends the caret to the end as soon as the text becomes another than the typed one. */
const keepCaret = (box: HTMLInputElement): void => {
  const typed = box.value;
  // Boxes for e-mail addresses do not tell.
  if (box.selectionEnd === null) return;
  const lettersBehind = countLetters(typed.slice(box.selectionEnd));
  // By then the box holds what the caller made of the text.
  queueMicrotask(() => {
    if (box.value === typed || document.activeElement !== box) return;
    const place = placeBefore(lettersBehind, box.value);
    box.setSelectionRange(place, place);
  });
};

/** The frame around a text box shows the focus; the browser's own ring would lie inside it. */
const WITHOUT_RING = { outlineStyle: 'none' } as object;

export const TextBox = ({ style, ...props }: TextInputProps & { ref?: Ref<TextInput> }) => (
  <TextInput
    {...props}
    style={[style, WITHOUT_RING]}
    onChange={({ target }) => keepCaret(target as unknown as HTMLInputElement)}
  />
);
