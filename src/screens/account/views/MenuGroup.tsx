/*
 * Sets rows on a white, rounded sheet under an optional heading, with a thin line before each
 * child after the first. A child that is false or null, such as a row whose feature is off, gets
 * no line.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';

/** Rows that belong together, on a sheet of their own. */
export const MenuGroup = ({ heading, children }: { heading?: string; children: ReactNode }) => (
  <View style={styles.group}>
    {heading && (
      <Text role="heading" style={textStyle.lPrimaryBlackBold}>
        {heading}
      </Text>
    )}
    <View style={styles.sheet}>
      {Children.map(children, (child, index) => (
        <>
          {index > 0 && child && <View style={styles.line} />}
          {child}
        </>
      ))}
    </View>
  </View>
);

/**
 * The line starts where the titles of a CardView do: 16 of padding, 24 of icon and 12 of gap make
 * 52. The hidden overflow keeps a pressed row's background inside the round corners.
 */
const styles = StyleSheet.create({
  group: { gap: 12 },
  sheet: { borderRadius: 16, overflow: 'hidden', backgroundColor: Color.WHITE },
  line: { height: 1, marginLeft: 52, backgroundColor: Color.GREY_2 },
});
