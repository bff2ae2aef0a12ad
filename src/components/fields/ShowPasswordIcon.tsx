/*
 * Draws a button with an eye and a word that asks the caller to show or hide a password. The
 * caller keeps the state: `visibility` comes in, and a press only calls `changePwdType`. Picture,
 * word and spoken label all follow from that one value, so they cannot disagree.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, TouchableOpacity } from 'react-native';
import { icons } from '@/assets/icons';
import { AppConstant } from '@/config/constants';
import { Image } from '@/platform/image';
import { loginStyles } from '@/theme/loginStyles';
import { textStyle } from '@/theme/textStyle';

interface ShowPasswordIconProps {
  password?: string;
  /**
   * Tells how the password stands now, not what a press will do.
   */
  visibility: typeof AppConstant.Visibility | typeof AppConstant.Visibility_Off;
  changePwdType: () => void;
  iconSize?: number;
  textSize?: StyleProp<TextStyle>;
}

/** Shows and hides the password that stands beside it; nothing while there is none. */
export const ShowPasswordIcon = ({
  password,
  visibility,
  changePwdType,
  iconSize = 18,
  textSize = textStyle.mBlack,
}: ShowPasswordIconProps) => {
  if (!password) return null;
  // The button names the next step: with `Visibility` the password can be read, so it offers
  // "Hide" and the crossed-out eye.
  const isReadable = visibility === AppConstant.Visibility;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={isReadable ? 'Hide password' : 'Show password'}
      hitSlop={12}
      onPress={changePwdType}
      style={[loginStyles.passwordShowIcon, styles.gap]}
    >
      <Image source={isReadable ? icons.eyeOff : icons.eye} style={{ width: iconSize, height: iconSize }} />
      <Text style={textSize}>{isReadable ? 'Hide' : 'Show'}</Text>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({ gap: { columnGap: 4 } });
