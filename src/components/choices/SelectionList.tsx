/*
 * Lists texts as buttons under a heading and hands the tapped one to selectItem. It keeps no
 * choice and closes nothing, so both are left to the caller.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Color } from '@/theme/color';
import { loginStyles } from '@/theme/loginStyles';
import { textStyle } from '@/theme/textStyle';

interface SelectionListProps {
  /**
   * Each text is also the key of its row, so no text may occur twice. An empty list leaves the
   * heading alone.
   */
  data: readonly string[];
  heading: string;
  selectItem: (text: string) => void;
}

/** Texts to choose from, inside the caller's sheet. */
export const SelectionList = ({ data, heading, selectItem }: SelectionListProps) => (
  <View style={[loginStyles.bottomPopUpWrapper, styles.box]}>
    <Text role="heading" style={[textStyle.xxlBlackBold, styles.heading]}>
      {heading}
    </Text>
    {data.map((text) => (
      <Pressable
        key={text}
        accessibilityRole="button"
        onPress={() => selectItem(text)}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <Text style={textStyle.lBlack}>{text}</Text>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  box: { padding: 16 },
  heading: { marginBottom: 8 },
  row: { justifyContent: 'center', minHeight: 44, paddingVertical: 10 },
  pressed: { backgroundColor: Color.GREY_1 },
});
