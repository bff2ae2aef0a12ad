/*
 * Draws a phone glyph and a dialling code in a grey box; a plus sign already in the code is taken
 * out first, so '91' and '+91' both show as '+91'.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, Text, View } from 'react-native';
import { Color } from '@/theme/color';
import { commonStyle } from '@/theme/commonStyle';
import { row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

/** Stands before the field for a number whose country is settled. */
export const CallingCode = ({ code }: { code: string }) => (
  <View style={styles.box}>
    <MaterialIcons aria-hidden name="phone" size={18} color={Color.LIGHT_BLACK} />
    <Text style={textStyle.lPrimaryBlack}>{`+${code.replace('+', '')}`}</Text>
  </View>
);

/**
 * The settings after the two spreads override them, so they must stay last.
 */
const styles = StyleSheet.create({
  box: {
    ...commonStyle.customtextinput,
    ...row,
    margin: 0,
    paddingHorizontal: 8,
    columnGap: 4,
    backgroundColor: Color.LL_GRAY,
  },
});
