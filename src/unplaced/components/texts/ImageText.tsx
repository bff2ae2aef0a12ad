/*
 * Stacks a picture over a one-line caption and makes the two a single touch target, which gives no
 * visual feedback when pressed.
 */
import {
  type StyleProp,
  Text,
  type TextStyle,
  TouchableWithoutFeedback,
  View,
  type ViewStyle,
} from 'react-native';
import { Image, type ImageProps } from '@/platform/image';

interface ImageTextProps {
  src: ImageProps['source'];
  imgStyle?: ImageProps['style'];
  text: string;
  textStyle?: StyleProp<TextStyle>;
  viewStyle?: StyleProp<ViewStyle>;
  /**
   * Its presence also gives the view the button role; without it a press does nothing and no role
   * is announced.
   */
  onPress?: () => void;
}

/** A picture with its caption. */
export const ImageText = ({ src, imgStyle, text, textStyle, viewStyle, onPress }: ImageTextProps) => (
  <TouchableWithoutFeedback onPress={() => onPress?.()}>
    <View role={onPress && 'button'} style={viewStyle}>
      <Image source={src} contentFit="contain" style={imgStyle} />
      <Text numberOfLines={1} style={textStyle}>
        {text}
      </Text>
    </View>
  </TouchableWithoutFeedback>
);
