/*
 * Asks the shopper to choose between store credit and coupon, and reports the choice through one
 * of two callbacks. It neither closes the sheet nor changes the payment itself; that is up to the
 * caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { LooseRecord } from '@/base/records';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { Divider } from '@/components/texts/Divider';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { topCorners } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import { walletLabels } from '../../../cart/costs/walletLabels';

interface BinconfirmationPopUpProps {
  walletInfo: LooseRecord;
  /** The shopper keeps the store credit. */
  removeCoupon: () => void;
  /** The shopper keeps the coupon. */
  onDismiss: () => void;
}

/** Store credit or coupon: one of them pays, inside the caller's sheet. */
export const BinconfirmationPopUp = ({ walletInfo, removeCoupon, onDismiss }: BinconfirmationPopUpProps) => {
  // The heading, the explanation and the first button all take the name of the credit from here,
  // so they can't differ.
  const { vlrcash } = walletLabels(walletInfo);
  // Each button is wired to what it gives up or keeps: the first calls removeCoupon because going
  // on with credit costs the coupon, the second calls onDismiss and keeps it.
  return (
    <View style={styles.whole}>
      <Text role="heading" style={textStyle.lPrimaryBlackBold}>{`Choose ${vlrcash} or Coupon Code? `}</Text>
      <Divider />
      <Text style={textStyle.mGrey6}>{`Coupon code cannot be used with ${vlrcash}.`}</Text>
      <Divider />
      <ButtonVLR look="main" title={`Continue With ${vlrcash}`} onPress={removeCoupon} />
      <ButtonVLR look="second" title={String.coupon_Code} onPress={onDismiss} />
    </View>
  );
};

const styles = StyleSheet.create({
  whole: { ...topCorners(16), rowGap: 16, padding: 16, backgroundColor: Color.WHITE },
});
