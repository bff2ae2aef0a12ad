import EvilIcons from '@expo/vector-icons/EvilIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentType } from 'react';
import { type StyleProp, Text, type TextStyle, TouchableOpacity, type ViewStyle } from 'react-native';
import { logError } from '@/base/errorLog';
import { row } from '@/theme/layout';
import { lateComponent } from '../lateComponent';

interface GlyphProps {
  'aria-hidden': true;
  name?: string;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

/** Thousands of names come with this font, and hardly a page needs one: it loads when it is first drawn. */
const MaterialCommunityIcons = lateComponent<GlyphProps>(async () => {
  try {
    const font = await import('@expo/vector-icons/MaterialCommunityIcons');
    return font.default as ComponentType<GlyphProps>;
  } catch (error) {
    logError('MaterialCommunityIcons', error);
    return () => null;
  }
});

const FONTS: Record<string, ComponentType<GlyphProps> | undefined> = {
  MaterialIcons: MaterialIcons as ComponentType<GlyphProps>,
  EvilIcons: EvilIcons as ComponentType<GlyphProps>,
  MaterialCommunityIcons,
};

interface TextIconProps {
  /** Stands before the glyph. */
  FirstText?: string;
  /** "MaterialIcons", "EvilIcons" or "MaterialCommunityIcons"; any other draws no glyph. */
  materialIconName?: string;
  iconName?: string;
  iconSize?: number;
  color?: string;
  iconStyle?: StyleProp<TextStyle>;
  /** Stands behind the glyph. */
  status?: string;
  textStyle?: StyleProp<TextStyle>;
  viewStyle?: StyleProp<ViewStyle>;
  handlePress?: () => void;
  disabled?: boolean;
  /** For screen readers, where the texts do not say what it is about. */
  label?: string;
}

/** A button made of a glyph between two texts, each of which may be missing. */
export const TextIcon = ({
  FirstText = '',
  materialIconName = '',
  iconName,
  iconSize,
  color,
  iconStyle,
  status = '',
  textStyle,
  viewStyle,
  handlePress,
  disabled,
  label = FirstText || status ? undefined : iconName,
}: TextIconProps) => {
  const Glyph = FONTS[materialIconName];
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={label}
      disabled={disabled}
      onPress={() => handlePress?.()}
      style={[row, viewStyle]}
    >
      {FirstText !== '' && <Text style={textStyle}>{FirstText}</Text>}
      {Glyph && <Glyph aria-hidden name={iconName} size={iconSize} color={color} style={iconStyle} />}
      {status !== '' && <Text style={textStyle}>{status}</Text>}
    </TouchableOpacity>
  );
};
