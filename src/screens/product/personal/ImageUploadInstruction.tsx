/*
 * Draws a heading and, below it, a dotted line of text for each string it is given. A string is
 * also the React key of its line, so the strings of one list have to differ. The caller owns the
 * wording, and an empty list leaves just the heading.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, Text, View } from 'react-native';
import { Color } from '@/theme/color';
import { row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

/** What a photo has to be like. */
export const ImageUploadInstruction = ({ stringToShow }: { stringToShow: readonly string[] }) => (
  <View style={styles.box}>
    <View style={styles.line}>
      <Text role="heading" style={textStyle.mPrimaryBlackBold}>
        Instructions
      </Text>
      <MaterialIcons aria-hidden name="description" size={16} color={Color.GREY_5} />
    </View>
    {stringToShow.map((text) => (
      <View key={text} style={styles.line}>
        <View style={styles.dot} />
        <Text style={[textStyle.sGrey5, styles.text]}>{text}</Text>
      </View>
    ))}
  </View>
);

/**
 * The dot is 5 wide, so a radius of 3 rounds it fully; the text may shrink so that a long rule
 * wraps beside its dot.
 */
const styles = StyleSheet.create({
  box: { gap: 8 },
  line: { ...row, gap: 8 },
  dot: { ...square(5), borderRadius: 3, backgroundColor: Color.GREY_4 },
  text: { flexShrink: 1 },
});
