/*
 * Draws the row of titles without keeping the choice: the caller passes in the chosen one, a tap
 * hands a title back, and the mark moves only when the caller renders again with the new value.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Color } from '@/theme/color';
import { centred, outline } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

/**
 * Each string is label, key and reported value in one, so the entries have to differ from one
 * another.
 */
const SALUTATIONS = ['Mr.', 'Mrs.', 'Miss.', 'Ms.'];

interface LoginSalutationProps {
  salutationValue: string;
  selectSalutation: (value: string) => void;
}

/** How a new shopper wants to be addressed: one of four buttons in a row. */
export const LoginSalutation = ({ salutationValue, selectSalutation }: LoginSalutationProps) => (
  <View role="radiogroup" aria-label="Title" style={styles.row}>
    {SALUTATIONS.map((salutation) => {
      // Compared to the letter: "Mr" without its dot marks no button.
      const isChosen = salutation === salutationValue;
      return (
        <Pressable
          key={salutation}
          role="radio"
          aria-checked={isChosen}
          onPress={() => selectSalutation(salutation)}
          style={({ pressed }) => [styles.button, (isChosen || pressed) && styles.chosen]}
        >
          <Text style={isChosen ? textStyle.mPrimaryGreenDarkMedium : textStyle.mGrey5}>{salutation}</Text>
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  button: { ...centred, ...outline(Color.GREY_2), flex: 1, minHeight: 44, borderRadius: 8 },
  chosen: { borderColor: Color.VLR_GREEN_NEW, backgroundColor: Color.VLR_LIGHT_GREEN },
});
