import { StyleSheet, Text, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { topCorners } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import type { LostOffer } from '../paying/offerQuestion';

/** Says what the coupon is for, and asks whether to go on without it. */
export const PaymentOffersConfirmationDailogBox = ({ bill, choice, answer }: LostOffer) => (
  <View style={styles.box}>
    <Text role="heading" style={textStyle.lPrimaryBlackBold}>
      Coupon not applicable
    </Text>
    <Text style={textStyle.mPrimaryBlackMedium}>
      {`${String.Are_you_sure_you_want_to_continue_with}${choice}`}
    </Text>
    <ButtonVLR look="second" title="NO" onPress={() => answer(false)} />
    <ButtonVLR
      look="main"
      title={`Yes, Pay ${String.rupee_sign}${bill.withOutDiscountTotal}`}
      onPress={() => answer(true)}
    />
  </View>
);

const styles = StyleSheet.create({
  box: { ...topCorners(16), gap: 16, padding: 16, backgroundColor: Color.WHITE },
});
