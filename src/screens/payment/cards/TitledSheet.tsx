/*
 * Gives the card sheets one look: a heading, a divider and the content below. It only lays things
 * out; opening and closing are left to whoever renders it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Divider } from '@/components/texts/Divider';
import { Color } from '@/theme/color';
import { topCorners } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';

/** What stands in a sheet, under its title. */
export const TitledSheet = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.whole}>
    <Text role="heading" style={[textStyle.xlBlackBold, styles.title]}>
      {title}
    </Text>
    <Divider />
    <View style={styles.content}>{children}</View>
  </View>
);

/**
 * The gap spaces the children, so they need no margins of their own between them.
 */
const styles = StyleSheet.create({
  whole: { ...topCorners(16), backgroundColor: Color.WHITE },
  title: { padding: 16 },
  content: { gap: 16, padding: 16 },
});
