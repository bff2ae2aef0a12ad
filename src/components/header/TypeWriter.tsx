import { useEffect, useEffectEvent, useState } from 'react';
import { Text } from 'react-native';
import { textStyle } from '@/theme/textStyle';

interface TypeWriterProps {
  words: string[];
  /** Milliseconds for which a whole word stands. */
  wait: number;
  /** The screen has lost the focus; the typing ends for good. */
  didBlurredHome?: boolean;
}

const LETTER_TYPED = 100;
const LETTER_DELETED = 50;
const WORD_DELETED = 200;

/** What is shown, and for how many milliseconds: each word typed and deleted, the last one only typed. */
const framesOf = (words: string[], wait: number) =>
  words.flatMap((word, index) => {
    // An emoji takes two places of a text, but is one letter.
    const letters = [...word];
    const starts = letters.map((_, end) => letters.slice(0, end + 1).join(''));
    const typed = starts.map((text) => ({ text, time: text === word ? LETTER_TYPED + wait : LETTER_TYPED }));
    if (index === words.length - 1) return typed;
    const deleted = starts.slice(0, -1).reverse();
    return [
      ...typed,
      ...deleted.map((text) => ({ text, time: LETTER_DELETED })),
      { text: '', time: LETTER_DELETED + WORD_DELETED },
    ];
  });

/** Types suggestions into a search box, once through the list, and ends with a fixed invitation. */
export const TypeWriter = ({ words, wait, didBlurredHome = false }: TypeWriterProps) => {
  const [frames] = useState(() => framesOf(words, wait));
  const [position, setPosition] = useState(didBlurredHome ? frames.length : 0);
  const goOn = useEffectEvent(() => setPosition(didBlurredHome ? frames.length : position + 1));

  const frame = frames[position];
  useEffect(() => {
    if (!frame) return;
    const timer = setTimeout(goOn, frame.time);
    return () => clearTimeout(timer);
  }, [frame]);

  return <Text style={textStyle.sGrey5}>{frame?.text ?? ' What are you looking for?'}</Text>;
};
