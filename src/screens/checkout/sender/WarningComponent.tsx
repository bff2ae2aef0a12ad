/*
 * Draws a coloured strip with an icon and a text beside it, announced as an alert. It holds no
 * state: without props it asks for an address, and a caller can replace text, icon and styles.
 * Styles handed in stand last in their arrays, so they win over the built-in ones.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { icons } from '@/assets/icons';
import { String as Texts } from '@/config/texts';
import { Image, type ImageStyle } from '@/platform/image';
import { Color } from '@/theme/color';
import { row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface WarningComponentProps {
  /**
   * The default steps in for undefined alone; an empty string is shown as it is.
   */
  text?: string;
  imagePath?: typeof icons.warning;
  containerStyle?: StyleProp<ViewStyle>;
  subView?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  textExtraStyle?: StyleProp<TextStyle>;
}

/** What is missing or wrong, in a strip of its own. */
export const WarningComponent = ({
  text = Texts.Please_add_address,
  imagePath = icons.warning,
  containerStyle,
  subView,
  imageStyle,
  textExtraStyle,
}: WarningComponentProps) => (
  <View role="alert" style={[styles.strip, containerStyle]}>
    <View style={[styles.row, subView]}>
      <Image source={imagePath} contentFit="contain" style={[square(16), imageStyle]} />
      <Text style={[textStyle.sPrimaryBlack, styles.text, textExtraStyle]}>{text}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  strip: { borderRadius: 4, backgroundColor: Color.WARNING_RED },
  row: { ...row, columnGap: 8, padding: 8 },
  text: { flex: 1 },
});
