/*
 * Lays out a tappable row of an optional glyph, one line of text and another optional glyph inside
 * the usual field frame, with an error line below. It keeps no state; the press goes straight to
 * the caller's `onPress`.
 */
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { commonStyle } from '@/theme/commonStyle';
import { row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { FieldError } from './FieldError';
import { FieldGlyph, type GlyphName } from './FieldGlyph';

interface CustomTextProps {
  label?: string;
  onPress?: () => void;
  leftIcon?: GlyphName;
  leftIconColor?: string;
  leftIconSize?: number;
  rightIcon?: GlyphName;
  rightIconColor?: string;
  rightIconSize?: number;
  /**
   * Left out or empty, it takes no room, because FieldError then draws nothing.
   */
  error?: string;
  style?: StyleProp<TextStyle>;
  viewstyle?: StyleProp<ViewStyle>;
  /**
   * The outermost of the three styles: it covers frame and error line together, while `viewstyle`
   * reaches the frame and `style` the text.
   */
  flexStyle?: StyleProp<ViewStyle>;
}

/** A row that looks like a field and leads somewhere else. */
export const CustomText = ({
  label,
  onPress,
  leftIcon,
  leftIconColor,
  leftIconSize,
  rightIcon,
  rightIconColor,
  rightIconSize,
  error,
  style,
  viewstyle,
  flexStyle,
}: CustomTextProps) => (
  <View style={flexStyle}>
    <View style={[commonStyle.customtextinput, viewstyle]}>
      <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.row}>
        <FieldGlyph name={leftIcon} color={leftIconColor} size={leftIconSize} />
        <Text numberOfLines={1} style={[textStyle.lBlack, styles.label, style]}>
          {label}
        </Text>
        <FieldGlyph name={rightIcon} color={rightIconColor} size={rightIconSize} />
      </TouchableOpacity>
    </View>
    <FieldError style={commonStyle.customerror}>{error}</FieldError>
  </View>
);

/**
 * The label takes the spare width, which pushes the right glyph to the end and cuts a long text
 * before it reaches that glyph.
 */
const styles = StyleSheet.create({
  row: { ...row, flex: 1, alignSelf: 'stretch', columnGap: 8, paddingHorizontal: 8 },
  label: { flex: 1 },
});
