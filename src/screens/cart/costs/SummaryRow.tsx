/*
 * Lays out one row of a price list, a label beside its amount. The amount comes as finished text,
 * sign and currency included; a long label gives way to it, and a saving is coloured green.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Color } from '@/theme/color';
import { rowApart } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface SummaryRowProps {
  label: string;
  value: string;
  /** It costs nothing, or less. */
  isSaving?: boolean;
}

export const SummaryRow = ({ label, value, isSaving = false }: SummaryRowProps) => (
  <View style={styles.row}>
    <Text style={[textStyle.mGrey6, styles.label]}>{label}</Text>
    <Text style={[textStyle.mPrimaryBlackMedium, isSaving && styles.saving]}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { ...rowApart, columnGap: 16, paddingVertical: 6 },
  label: { flexShrink: 1 },
  saving: { color: Color.GREEN_OFFER },
});
