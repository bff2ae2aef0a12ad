/*
 * Draws a rounded chip with one press area for the words and, if the caller can remove the entry,
 * a second one for the mark. The two lie side by side and not inside each other, so a tap on the
 * mark does not also run the search.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { centred, outline, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface SearchChipProps {
  icon?: number;
  text: string;
  onPress: () => void;
  /** Adds a mark that takes the chip away. */
  onRemove?: () => void;
}

/** A search that is one tap away. */
export const SearchChip = ({ icon, text, onPress, onRemove }: SearchChipProps) => (
  <View style={styles.chip}>
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.words, onRemove && styles.beforeMark, pressed && styles.pressed]}
    >
      {icon !== undefined && <Image source={icon} tintColor={Color.GREY_5} style={square(16)} />}
      <Text numberOfLines={1} style={[textStyle.mPrimaryBlack, styles.text]}>
        {text}
      </Text>
    </Pressable>
    {onRemove && (
      <Pressable
        role="button"
        aria-label={`Remove ${text}`}
        hitSlop={4}
        onPress={onRemove}
        style={styles.mark}
      >
        <Image source={icons.clearSearch} tintColor={Color.GREY_4} style={square(16)} />
      </Pressable>
    )}
  </View>
);

/**
 * The words may shrink, so a long text is cut to one line and the mark stays in view. With its
 * hitSlop of 4 on each side, the mark of 34 by 38 takes taps on 42 by 46.
 */
const styles = StyleSheet.create({
  chip: { ...row, ...outline(Color.DIVIDER), maxWidth: '100%', borderRadius: 20 },
  words: { ...row, flexShrink: 1, columnGap: 6, minHeight: 38, paddingHorizontal: 14, borderRadius: 20 },
  beforeMark: { paddingRight: 2 },
  pressed: { opacity: 0.5 },
  text: { flexShrink: 1 },
  mark: { ...centred, width: 34, height: 38 },
});
