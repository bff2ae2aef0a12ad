/*
 * Asks the shopper whether to pay without the coupon when it does not fit the chosen way to pay.
 * Everything shown comes in through LostOffer and nothing is kept here: NO calls answer(false),
 * Yes calls answer(true), and whoever holds that callback decides what follows. The text from
 * String and choice are joined with nothing between them, so a blank before choice has to come
 * from the text itself.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import type { LostOffer } from '../paying/offerQuestion';
import { amountText } from '../views/amountText';
import { TitledSheet } from './TitledSheet';

/** Says what the coupon is for, and asks whether to go on without it. */
export const PaymentOffersConfirmationDailogBox = ({ bill, choice, answer }: LostOffer) => {
  // The total is passed through Number before amountText formats it, and the Yes button names that
  // sum, the price without the discount.
  const { couponCodeDetails, BankCodeParams, withOutDiscountTotal } = bill;
  // Stays undefined when the bill has no BankCodeParams, and the sentence that names the bank is
  // then left out.
  const bank = BankCodeParams ? BankCodeParams.payUBankingCode : undefined;
  return (
    <TitledSheet title="Coupon not applicable">
      <View style={styles.coupon}>
        {couponCodeDetails && (
          <Text style={[textStyle.lBlackBold, styles.code]}>{couponCodeDetails.promoCode}</Text>
        )}
        {bank && <Text style={textStyle.mPrimaryBlack}>{`Coupon can only be used with ${bank} bank`}</Text>}
      </View>
      <Text style={textStyle.mPrimaryBlackBold}>
        {`${String.Are_you_sure_you_want_to_continue_with}${choice}`}
      </Text>
      <View style={styles.answers}>
        <View style={styles.answer}>
          <ButtonVLR look="second" title="NO" onPress={() => answer(false)} />
        </View>
        <View style={styles.answer}>
          <ButtonVLR
            look="main"
            title={`Yes, Pay ${amountText(Number(withOutDiscountTotal))}`}
            onPress={() => answer(true)}
          />
        </View>
      </View>
    </TitledSheet>
  );
};

/**
 * Both answers have flex 1, so the two buttons share the row equally however long the amount on
 * the second one is.
 */
const styles = StyleSheet.create({
  coupon: { gap: 4 },
  code: { color: Color.GREEN_OFFER },
  answers: { ...row, gap: 12, marginTop: 8 },
  answer: { flex: 1 },
});
