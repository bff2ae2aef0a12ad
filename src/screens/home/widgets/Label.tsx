/*
 * A pressable row with `value` between two optional icons, the text cut to one line when it is too
 * long. The caller's `style` and `textStyle` come last in their arrays, so they win where both set
 * the same property and leave the rest as it is.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { Color } from '@/theme/color';
import { centred } from '@/theme/layout';
import { textStyle as texts } from '@/theme/textStyle';

/**
 * Adding 'none' to the icon set's own names makes a missing icon an ordinary value: both icons
 * default to it, and `Icon` then draws nothing.
 */
type IconName = ComponentProps<typeof MaterialIcons>['name'] | 'none';

interface LabelProps {
  value?: string;
  leftIcon?: IconName;
  rightIcon?: IconName;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

const Icon = ({ name }: { name: IconName }) =>
  name === 'none' ? null : <MaterialIcons name={name} size={18} color={Color.WHITE} />;

/** A button with one line of text, green unless its style says otherwise. */
export const Label = ({
  value = '',
  leftIcon = 'none',
  rightIcon = 'none',
  onPress,
  style,
  textStyle,
}: LabelProps) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={[styles.label, style]}>
    <Icon name={leftIcon} />
    <Text numberOfLines={1} style={[texts.mWhiteBold, textStyle]}>
      {value}
    </Text>
    <Icon name={rightIcon} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  label: {
    ...centred,
    flexDirection: 'row',
    minHeight: 44,
    paddingHorizontal: 10,
    backgroundColor: Color.PRIMARY_GREEN,
    borderWidth: 1,
    borderColor: Color.PRIMARY_GREEN,
    borderRadius: 8,
  },
});
