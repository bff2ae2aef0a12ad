/*
 * Puts a checkbox for saving the card and a link to the guidelines side by side. The row holds no
 * state: a press on either part only calls back, and the tick changes when the parent passes a new
 * value for checked.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ChoiceRow } from '@/components/choices/ChoiceRow';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { row, rowApart } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface SaveCardInfoRowProps {
  checked: boolean;
  /**
   * Called on a press of the checkbox without the new value, so the parent has to work out the
   * opposite of checked itself.
   */
  handleImg: () => void;
  handleOpenGuidelines: () => void;
}

/** Offers to keep the card, and leads to how it is kept. */
export const SaveCardInfoRow = ({ checked, handleImg, handleOpenGuidelines }: SaveCardInfoRowProps) => (
  <View style={styles.line}>
    <ChoiceRow
      kind="checkbox"
      text={String.Save_card_for_fast_Checkout}
      isChosen={checked}
      onPress={handleImg}
      style={styles.box}
    />
    <Pressable role="button" onPress={handleOpenGuidelines} style={styles.link}>
      <Text style={[textStyle.sBlackMedium, styles.linkText]}>{String.RBI_Guidelines}</Text>
      <Ionicons aria-hidden name="chevron-forward" size={14} color={Color.VLR_GREEN_NEW} />
    </Pressable>
  </View>
);

/**
 * Only the checkbox may shrink, so a long label gives way and the link keeps its width.
 */
const styles = StyleSheet.create({
  line: { ...rowApart, gap: 8 },
  box: { flexShrink: 1, columnGap: 8, paddingHorizontal: 0 },
  link: { ...row, minHeight: 44 },
  linkText: { color: Color.VLR_GREEN_NEW },
});
