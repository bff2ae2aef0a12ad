/*
 * Draws pressable rows with an icon and a text, and the frame that holds them. The rows grow with
 * a text of several lines, as only their minimum height is set. SearchRow is meant to stand inside
 * SearchRows, which adds the line above the first row.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Color } from '@/theme/color';
import { row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface SearchRowProps {
  glyph: 'search' | 'history';
  text: string;
  onPress: () => void;
}

/** Something to search for: a suggestion or a popular search. */
export const SearchRow = ({ glyph, text, onPress }: SearchRowProps) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
    <MaterialIcons aria-hidden name={glyph} size={20} color={Color.GREY_5} />
    <Text style={[textStyle.mPrimaryBlack, styles.text]}>{text}</Text>
  </Pressable>
);

/** The rows with a thin rule around each. */
export const SearchRows = ({ children }: { children: ReactNode }) => (
  <View style={styles.rows}>{children}</View>
);

/**
 * The frame draws the top line and each row its bottom line, so three rows show four lines and
 * none is doubled.
 */
const rule = { borderColor: Color.GREY_2 };

const styles = StyleSheet.create({
  rows: { ...rule, borderTopWidth: 1 },
  row: { ...row, ...rule, columnGap: 12, minHeight: 48, paddingHorizontal: 16, borderBottomWidth: 1 },
  pressed: { backgroundColor: Color.VLR_LIGHT_GREEN },
  text: { flexShrink: 1, paddingVertical: 12 },
});
