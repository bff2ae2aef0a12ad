/*
 * Draws a red strip with a retry button in the cart for as long as the cart state has hasFailed
 * set. StaleStrip holds no state and only calls onRetry; StaleCart reads the flag and hands it the
 * cart's own loading call. Nothing here clears the flag, so the strip goes only when the cart
 * state changes.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { rowApart } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { useCart, useCartState } from '../cartContext';

/** What is on show may lack what was added last. */
export const StaleStrip = ({ onRetry }: { onRetry: () => void }) => (
  <View role="alert" style={styles.strip}>
    <Text style={[textStyle.sGrey6, styles.text]}>Your cart could not be brought up to date.</Text>
    <ButtonVLR
      title={String.Try_Again}
      fontFamily="Inter-SemiBold"
      color={Color.VLR_GREEN_NEW}
      onPress={onRetry}
    />
  </View>
);

export const StaleCart = () => {
  // Taken off the cart object and called later by the button, so it has to work without its
  // receiver.
  const { makeApiCallGiftList } = useCart();
  const hasFailed = useCartState((state) => state.hasFailed);
  return hasFailed && <StaleStrip onRetry={makeApiCallGiftList} />;
};

const styles = StyleSheet.create({
  strip: {
    ...rowApart,
    columnGap: 12,
    marginHorizontal: 16,
    marginBottom: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Color.WARNING_RED,
  },
  text: { flex: 1 },
});
