import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { icons } from '@/assets/icons';
import { Image, type ImageProps } from '@/platform/image';
import { commonStyle } from '@/theme/commonStyle';
import { textStyle } from '@/theme/textStyle';
import { BusyMark } from './BusyMark';
import { type ButtonLook, dress, lookText } from './looks';
import { TouchableOpacityAMC } from './TouchableOpacityAMC';

interface ButtonVLRProps {
  title?: string;
  /** For screen readers, where the title does not say what it is about. */
  label?: string;
  onPress?: () => void;
  /** Box, colours and type; without it the caller brings them. */
  look?: ButtonLook;
  /** Presses are ignored; without a `look` the caller colours the button. */
  disable?: boolean;
  /** What the last press began still runs: the button shows it, and takes no press. */
  isBusy?: boolean;
  style?: StyleProp<ViewStyle>;
  fontSize?: number;
  fontFamily?: string;
  color?: string;
  capitalize?: boolean;
  textStyles?: StyleProp<TextStyle>;
  /** A turning arrow before the title. */
  showIcon?: boolean;
  /** A picture before the title, in its colour. */
  icon?: ImageProps['source'];
}

/** The app's ordinary text button. */
export const ButtonVLR = ({
  title = '',
  label,
  onPress,
  look,
  disable = false,
  isBusy = false,
  style,
  fontSize = look ? lookText.fontSize : 14,
  fontFamily = look ? lookText.fontFamily : 'Roboto-Bold',
  color: givenColor,
  capitalize = false,
  textStyles,
  showIcon = false,
  icon,
}: ButtonVLRProps) => {
  const { box, color = givenColor } = dress(look, disable);
  return (
    <TouchableOpacityAMC
      label={label}
      onPress={onPress}
      disabled={disable}
      isBusy={isBusy}
      style={[box, style]}
    >
      <View style={[styles.content, isBusy && styles.unseen]}>
        {showIcon && <Image source={icons.rotateLeft} contentFit="contain" style={commonStyle.buttonIcon} />}
        {icon && (
          <Image source={icon} tintColor={color} contentFit="contain" style={commonStyle.buttonIcon} />
        )}
        <Text style={[textStyle.xlWhiteBold, styles.title, { fontFamily, fontSize, color }, textStyles]}>
          {capitalize ? title.toUpperCase() : title}
        </Text>
      </View>
      {isBusy && <BusyMark color={color} />}
    </TouchableOpacityAMC>
  );
};

const styles = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  unseen: { opacity: 0 },
  title: { flexShrink: 1, textAlign: 'center' },
});
