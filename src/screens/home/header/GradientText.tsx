import { Text, type TextProps } from 'react-native';
import { Color } from '@/theme/color';

const channels = (color: string) =>
  [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16));
const FIRST = channels(Color.RED_GRADIENT);
const LAST = channels(Color.RED_GRADIENT2);

/** The colour at a part of the way from the gradient's start to its end. */
const colorAt = (part: number) =>
  `rgb(${FIRST.map((start, index) => Math.round(start + part * ((LAST[index] ?? start) - start))).join(', ')})`;

/** One line in the theme's red gradient. Each letter has a colour of its own: nobody sees the steps. */
export const GradientText = ({ text, style }: { text: string; style?: TextProps['style'] }) => (
  <Text numberOfLines={1} style={style}>
    {[...text].map((letter, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: A letter is known by its place only.
      <Text key={index} style={{ color: colorAt(index / text.length) }}>
        {letter}
      </Text>
    ))}
  </Text>
);
