/*
 * Draws three fixed, centred lines, with no props, state or handlers. It places no order itself:
 * its last line sends the shopper to a button drawn elsewhere, whose title has to read the same as
 * here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { textStyle } from '@/theme/textStyle';

/** Stands in the place of the ways to pay when store credit pays everything. */
export const VlrWalletOption = () => (
  <View style={styles.whole}>
    <Text style={[textStyle.lPrimaryBlackBold, styles.text]}>Yay! No Additional Amount to Pay</Text>
    <Text style={[textStyle.mGrey5, styles.text]}>You have no outstanding amount to pay.</Text>
    <Text style={[textStyle.mGrey5, styles.text]}>
      {'Click "'}
      <Text style={textStyle.mPrimaryBlackBold}>Place Order</Text>
      {'" button to place this order.'}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  whole: { gap: 8, paddingHorizontal: 24, paddingVertical: 48 },
  text: { textAlign: 'center' },
});
