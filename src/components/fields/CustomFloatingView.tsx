/*
 * Draws a framed row that shows a value under a floating label and calls `handlePress` when
 * tapped. The row and the right glyph are separate touch targets side by side, so the glyph can
 * have an action of its own; without `onPressRightIcon` it falls back to the row's. Nothing is
 * kept here: the label's place follows from `value` and `isFocused`, and the caller changes both.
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
import { Image, type ImageSource, type ImageStyle } from '@/platform/image';
import { Color } from '@/theme/color';
import { commonStyle } from '@/theme/commonStyle';
import { Dimen } from '@/theme/dimen';
import { outline, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { FieldGlyph, type GlyphName } from './FieldGlyph';
import { FloatingLabel } from './FloatingLabel';

interface CustomFloatingViewProps {
  label: string;
  /**
   * Left out or empty, it lets the label rest in the middle of the field and drops out of the
   * spoken name: label 'City' with 'Pune' is read as 'City, Pune', without a value as 'City'.
   */
  value?: string;
  /**
   * Raises the label even while the value is empty, for instance while the editor is open.
   */
  isFocused?: boolean;
  handlePress?: () => void;
  leftIcon?: GlyphName;
  leftIconColor?: string;
  leftIconSize?: number;
  /**
   * An empty text or null leaves out the whole touch target, not just the glyph.
   */
  rightIcon?: GlyphName | '' | null;
  rightIconColor?: string;
  rightIconSize?: number;
  /** For a glyph that does something else than the row. */
  onPressRightIcon?: () => void;
  imgSrc?: ImageSource | number;
  imgStyle?: StyleProp<ImageStyle>;
  /**
   * Applied before the field's own `box` style, so a height, vertical margin or corner radius
   * given here has no effect.
   */
  viewstyle?: StyleProp<ViewStyle>;
  labelTextStyle?: StyleProp<TextStyle>;
}

/** A field that opens an editor instead of being typed into. */
export const CustomFloatingView = ({
  label,
  value = '',
  isFocused = false,
  handlePress,
  leftIcon,
  leftIconColor,
  leftIconSize,
  rightIcon,
  rightIconColor,
  rightIconSize,
  onPressRightIcon = handlePress,
  imgSrc,
  imgStyle,
  viewstyle,
  labelTextStyle,
}: CustomFloatingViewProps) => (
  <View style={[commonStyle.customtextinput, viewstyle, styles.box]}>
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={[label, value].filter(Boolean).join(', ')}
      hitSlop={{ top: 4, bottom: 4 }}
      onPress={handlePress}
      style={styles.row}
    >
      <FieldGlyph name={leftIcon} color={leftIconColor} size={leftIconSize} />
      {imgSrc && <Image source={imgSrc} contentFit="contain" style={[styles.picture, imgStyle]} />}
      <View style={styles.room}>
        <Text numberOfLines={1} style={textStyle.mPrimaryBlackMedium}>
          {value}
        </Text>
        <FloatingLabel
          label={label}
          isRaised={isFocused || value !== ''}
          style={[styles.label, labelTextStyle]}
        />
      </View>
    </TouchableOpacity>
    {rightIcon && (
      // Screen readers have the row, which does the same.
      <TouchableOpacity
        aria-hidden
        testID="chevron"
        focusable={false}
        onPress={onPressRightIcon}
        style={styles.rightIcon}
      >
        <FieldGlyph name={rightIcon} color={rightIconColor} size={rightIconSize} />
      </TouchableOpacity>
    )}
  </View>
);

const styles = StyleSheet.create({
  box: { ...outline(Color.GREY_3), height: 38, marginVertical: 0, borderRadius: 8 },
  row: { ...row, flex: 1, alignSelf: 'stretch', columnGap: 8, paddingLeft: 8 },
  picture: square(20),
  room: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  label: { fontSize: Dimen.dimen_12 },
  rightIcon: { justifyContent: 'center', alignSelf: 'stretch', paddingHorizontal: 8 },
});
