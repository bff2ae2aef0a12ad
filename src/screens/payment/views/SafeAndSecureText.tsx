/*
 * Draws one line, the secure icon beside its grey text, with no state of its own.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { icons } from '@/assets/icons';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { row, square } from '@/theme/layout';
import { scaled } from '@/theme/scaling';
import { textStyle } from '@/theme/textStyle';

/**
 * `extraStyle` comes last in the array, so it wins over `line` where both set the same property,
 * such as the gap of 10.
 */
export const SafeAndSecureText = ({ extraStyle }: { extraStyle?: StyleProp<ViewStyle> }) => (
  <View style={[styles.line, extraStyle]}>
    <Image source={icons.secure} contentFit="contain" style={square(scaled(24))} />
    <Text style={textStyle.sGrey5Medium}>{String.safe_and_secure_payment}</Text>
  </View>
);

const styles = StyleSheet.create({ line: { ...row, gap: 10 } });
