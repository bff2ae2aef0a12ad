/*
 * Shows a question with the amount at stake and two buttons. It keeps no state and neither
 * navigates nor closes anything itself: each button just calls the function handed in.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { CartAmountDetails } from '@/base/routes/payment';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { Divider } from '@/components/texts/Divider';
import { Color } from '@/theme/color';
import { row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { rupees } from '../costs/amounts';

interface BackHandleProps {
  goBack: () => void;
  /** The caller closes the sheet. */
  stayOnThis: () => void;
  /** Holds the saving; without it `orderSavedAmount` does. */
  cartAmountDetails?: Pick<CartAmountDetails, 'priceSummary'>;
  /**
   * Read only when `cartAmountDetails` is absent.
   */
  orderSavedAmount?: number;
  /**
   * An empty title gets the standard question as well.
   */
  title?: string;
}

/** Asks a shopper who is about to leave an order that saves something. */
export const BackHandle = ({
  goBack,
  stayOnThis,
  cartAmountDetails,
  orderSavedAmount,
  title,
}: BackHandleProps) => {
  // The presence of the details decides, not that of a saving. With 150 in the details and 90 in
  // orderSavedAmount, 150 is shown; with details that lack a priceSummary the 90 is still ignored,
  // and rupees receives undefined.
  const saved = cartAmountDetails ? cartAmountDetails.priceSummary?.orderSavedAmount : orderSavedAmount;
  return (
    <View style={styles.whole}>
      <Text role="heading" style={textStyle.lPrimaryBlackBold}>
        {title || 'Are you leaving this page?'}
      </Text>
      <Divider />
      <Text style={[textStyle.mGrey5, styles.question]}>
        {'You might miss out on savings of '}
        <Text style={styles.saving}>{`${rupees(saved)} `}</Text>
        {'if you leave this page'}
      </Text>
      <Divider />
      <View style={styles.answers}>
        <ButtonVLR look="second" title="Go back" onPress={goBack} style={styles.answer} />
        <ButtonVLR look="main" title="Stay on this page" onPress={stayOnThis} style={styles.answer} />
      </View>
    </View>
  );
};

/**
 * Equal flex gives both buttons the same width, whatever the length of their titles.
 */
const styles = StyleSheet.create({
  whole: { rowGap: 16, padding: 16, backgroundColor: Color.WHITE },
  question: { lineHeight: 24 },
  saving: { ...textStyle.xlBlackBold, color: Color.GREEN_OFFER },
  answers: { ...row, columnGap: 12 },
  answer: { flex: 1, paddingHorizontal: 8 },
});
