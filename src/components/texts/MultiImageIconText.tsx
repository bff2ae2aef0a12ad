/*
 * Draws a glyph and a text in one colour, either in a button or in a plain view. Whether
 * `multiImageNavigation` is given decides which, so a line that leads nowhere is not presented as
 * a button to screen readers.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { Dimen } from '@/theme/dimen';
import { textStyle } from '@/theme/textStyle';

interface MultiImageIconTextProps {
  stringToShow: string;
  iconName: ComponentProps<typeof MaterialIcons>['name'];
  /** Of the glyph and the text. */
  imageColor: string;
  /**
   * For the inner box, whether button or view; the top margin of the line around it stays.
   */
  styles?: StyleProp<ViewStyle>;
  /**
   * Reaches the glyph alone, not the text.
   */
  alignmentStyle?: StyleProp<TextStyle>;
  /** Shows no answer to a touch. */
  disable?: boolean;
  multiImageNavigation?: () => void;
}

/** A status line with its glyph, which may lead somewhere. */
export const MultiImageIconText = ({
  stringToShow,
  iconName,
  imageColor,
  styles,
  alignmentStyle,
  disable = false,
  multiImageNavigation,
}: MultiImageIconTextProps) => {
  // Shared by both wrappers, so the line has the same content either way. `imageColor` stands last
  // in the text's style to replace the colour of `lBlack`.
  const content = (
    <>
      <MaterialIcons
        aria-hidden
        name={iconName}
        size={Dimen.dimen_18}
        color={imageColor}
        style={alignmentStyle}
      />
      <Text style={[textStyle.lBlack, sheet.text, { color: imageColor }]}>{stringToShow}</Text>
    </>
  );
  return (
    <View style={sheet.line}>
      {multiImageNavigation ? (
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={disable ? 1 : 0.2}
          onPress={() => multiImageNavigation()}
          style={styles}
        >
          {content}
        </TouchableOpacity>
      ) : (
        <View style={styles}>{content}</View>
      )}
    </View>
  );
};

/**
 * Called `sheet` because the prop `styles` hides that name inside the component.
 */
const sheet = StyleSheet.create({
  line: { marginTop: 25 },
  text: { textAlign: 'center' },
});
