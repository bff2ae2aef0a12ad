import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { hasScreenKeyboard } from './screenKeyboard.web';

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

/** The old text gives way to what is typed. On a busy phone the first letters may come before it is selected: they stay. */
const selectAll = (box: HTMLInputElement): void => {
  box.select();
  const { value } = box;
  // After a tap the browser then places the caret.
  setTimeout(() => {
    if (document.activeElement === box && box.value === value) box.select();
  });
};

/** An iPhone's browser zooms into a field of smaller letters, and stays there. Only those of iPhones know the property. */
const LEAST_SIZE = window.CSS?.supports('-webkit-touch-callout', 'none') ? 16 : 0;

const withReadableSize = (style: TextInputProps['style']) => {
  const { fontSize = 0 } = StyleSheet.flatten(style) ?? {};
  return fontSize < LEAST_SIZE ? [style, { fontSize: LEAST_SIZE }] : style;
};

/** In a row it leaves room for what stands beside it. The frame around it shows the focus; the browser's own ring would lie inside. */
const BASE = { minWidth: 0, outlineStyle: 'none', textOverflow: 'ellipsis' } as object;

export const TextBox = ({
  style,
  submitBehavior,
  onSubmitEditing,
  selectTextOnFocus,
  onFocus,
  ...props
}: TextInputProps & { ref?: Ref<TextInput> }) => (
  <TextInput
    {...props}
    // That would be after the submission, which may lead to this box again. Whoever has keys goes on from here.
    blurOnSubmit={false}
    onSubmitEditing={(event) => {
      if (hasScreenKeyboard && submitBehavior !== 'submit') (event.target as unknown as HTMLElement).blur();
      onSubmitEditing?.(event);
    }}
    onFocus={(event) => {
      if (selectTextOnFocus) selectAll(event.target as unknown as HTMLInputElement);
      onFocus?.(event);
    }}
    style={[BASE, withReadableSize(style)]}
    onChange={({ target }) => keepCaret(target as unknown as HTMLInputElement)}
  />
);
