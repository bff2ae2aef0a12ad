import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { asText, type LooseRecord } from '@/base/records';
import { Color } from '@/theme/color';
import { homeStyles } from '@/theme/homeStyles';
import { textStyle } from '@/theme/textStyle';

interface SpeechBubbleProps {
  /** `text`, `textColor` and `bgColor` as the shop has set them; each may be missing. */
  message: LooseRecord;
  /** Said when the message has no text. */
  fallback: string;
  /** The end at which the pointer stands. */
  pointer: 'left' | 'right';
  onPress: () => void;
}

/** A bubble that points up to what it speaks of. */
export const SpeechBubble = ({ message, fallback, pointer, onPress }: SpeechBubbleProps) => {
  const color = asText(message.textColor) || Color.WHITE;
  const background = asText(message.bgColor) || Color.BLACK;
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.8} onPress={onPress}>
      <View
        style={[
          homeStyles.locationWidgetArrow,
          pointer === 'right' && styles.atRight,
          { borderBottomColor: background },
        ]}
      />
      <View style={[homeStyles.locationWidgetContent, { backgroundColor: background }]}>
        <Text style={[textStyle.mWhiteMedium, { color }]}>{asText(message.text) || fallback}</Text>
      </View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  atRight: { left: -14, alignSelf: 'flex-end' },
});
