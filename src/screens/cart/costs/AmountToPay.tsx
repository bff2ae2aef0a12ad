import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { TotalAmount } from './TotalAmount';

interface AmountToPayProps extends ComponentProps<typeof TotalAmount> {
  onShowPrices: () => void;
}

/** In the bar below a page: what is to be paid, and the way to what it is made of. */
export const AmountToPay = ({ onShowPrices, ...total }: AmountToPayProps) => (
  <Pressable role="button" onPress={onShowPrices} style={styles.whole}>
    <TotalAmount {...total} />
    <View style={row}>
      <Text style={textStyle.sPrimaryGreenMedium}>{String.View_price_details}</Text>
      <MaterialIcons name="chevron-right" size={16} color={Color.PRIMARY_GREEN} />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({ whole: { flex: 1, justifyContent: 'center', minHeight: 44 } });
