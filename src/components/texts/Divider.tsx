/*
 * Draws a full-width line of height 1; `style` comes last, so a caller can override its look.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color } from '@/theme/color';

export const Divider = ({ style }: { style?: StyleProp<ViewStyle> }) => <View style={[styles.rule, style]} />;

const styles = StyleSheet.create({
  rule: { width: '100%', height: 1, backgroundColor: Color.SIMILAR_DIVIDER_D5 },
});
