import { Image } from 'expo-image';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { icons } from '@/assets/icons';
import { commonStyle } from '@/theme/commonStyle';
import { textStyle } from '@/theme/textStyle';
import { TouchableOpacityAMC } from './TouchableOpacityAMC';

interface ButtonVLRProps {
  title?: string;
  onPress?: () => void;
  /** Presses are ignored; the caller colours the button. */
  disable?: boolean;
  style?: StyleProp<ViewStyle>;
  fontSize?: number;
  fontFamily?: string;
  color?: string;
  capitalize?: boolean;
  textStyles?: StyleProp<TextStyle>;
  /** A turning arrow before the title. */
  showIcon?: boolean;
}

/** The app's ordinary text button. */
export const ButtonVLR = ({
  title = '',
  onPress,
  disable = false,
  style,
  fontSize = 14,
  fontFamily = 'Roboto-Bold',
  color,
  capitalize = false,
  textStyles,
  showIcon = false,
}: ButtonVLRProps) => (
  <TouchableOpacityAMC onPress={onPress} disabled={disable} style={style}>
    <View style={styles.content}>
      {showIcon && <Image source={icons.rotateLeft} contentFit="contain" style={commonStyle.buttonIcon} />}
      <Text style={[textStyle.xlWhiteBold, styles.title, { fontFamily, fontSize, color }, textStyles]}>
        {capitalize ? title.toUpperCase() : title}
      </Text>
    </View>
  </TouchableOpacityAMC>
);

const styles = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1, textAlign: 'center' },
});
