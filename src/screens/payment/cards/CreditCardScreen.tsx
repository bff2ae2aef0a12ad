/*
 * Shows the form for paying with a new card, with a notice when the coupon belongs to another bank
 * and a box for saving the card. The typed values live in the form of the 'Credit/Debit Card' way,
 * and what is known about cards and the wish to save in that way's store. Leaving a field reports
 * its name to `leaveField`, and the brand worked out from the number picks both the image in the
 * field and the CVV help.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { FormField } from '@/components/form/FormField';
import { useFormState } from '@/components/form/useFormField';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import { usePayment, usePaymentState } from '../paymentContext';
import { CvvField } from './CvvField';
import { CardValidation } from './cardBrands';
import { brandOfNumber } from './cardForm';
import { factsOf, savesCard } from './newCard';
import { SaveCardInfoRow } from './SaveCardInfoRow';

/**
 * Says that the coupon is for another bank, as soon as the card's bank is known. A bank whose name only contains the
 * coupon's is given the benefit of the doubt; the payment asks for the very same name, in `losesOffer`.
 */
const OtherBank = () => {
  const { store, form } = usePayment().ways['Credit/Debit Card'];
  const cardNumber = useFormState(form, ({ values }) => values.cardNumber);
  const known = useStore(store, (state) => state.known);
  const offer = usePaymentState((state) => state.offer);
  // Both sides are put in lower case before they are compared. With a coupon for "hdfc", the bank
  // "hdfc bank" contains it and nothing shows, while "icici bank" brings up the message. An empty
  // bank name means that the bank is not known yet, so the notice stays away; an offer without a
  // banking code shows it for any bank that is known.
  const bank = factsOf({ known }, { cardNumber }).issuingBank.toLowerCase();
  const offering = offer?.BankCodeParams.payUBankingCode?.toLowerCase();
  if (!offer || !bank || (offering && bank.includes(offering))) return null;
  return (
    <Text role="alert" style={[textStyle.sPrimaryBlackMedium, styles.offer]}>
      {offer.couponCodeDetails.promoCodeMsg}
    </Text>
  );
};

const SaveBox = () => {
  const { ways, sheets } = usePayment();
  const { store, toggleSaving } = ways['Credit/Debit Card'];
  const saves = useStore(store, (state) => state.saves);
  const saveCardRBIGuidelines = usePaymentState((state) => state.saveCardRBIGuidelines);
  // The tick is worked out from the shopper's wish together with `saveCardRBIGuidelines`, so it
  // can differ from `saves` alone; `toggleSaving` is the way to change the wish.
  return (
    <SaveCardInfoRow
      checked={savesCard({ saves }, { saveCardRBIGuidelines })}
      handleImg={toggleSaving}
      handleOpenGuidelines={() => sheets.open('cardGuidelines')}
    />
  );
};

/** The form for a new card. */
export const CreditCardScreen = () => {
  const { ways, sheets } = usePayment();
  const { form, leaveField } = ways['Credit/Debit Card'];
  // `undefined` until the number reveals a brand. The image lookup takes that as it is, while the
  // help sheet is given an empty string instead.
  const brand = useFormState(form, ({ values }) => brandOfNumber(values.cardNumber)?.type);
  return (
    <View style={styles.fields}>
      <OtherBank />
      <FormField
        form={form}
        name="cardNumber"
        label="Card Number"
        onBlur={() => leaveField('cardNumber')}
        rightImage={CardValidation.getCardType(brand)}
        rightImageStyle={styles.brand}
      />
      <FormField form={form} name="nameOnCard" label="Name on card" onBlur={() => leaveField('nameOnCard')} />
      <View style={styles.pair}>
        <FormField
          form={form}
          name="expiryDate"
          label="Expiry Date (MM/YY)"
          onBlur={() => leaveField('expiryDate')}
          style={styles.half}
        />
        <CvvField
          form={form}
          onBlur={() => leaveField('cvv')}
          onPressHelp={() => sheets.open('cvvHelp', { brand: brand ?? '' })}
          style={styles.half}
        />
      </View>
      <SaveBox />
    </View>
  );
};

/**
 * `half` gives expiry date and CVV equal widths within `pair`, whatever their contents.
 */
const styles = StyleSheet.create({
  fields: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  offer: { padding: 12, borderRadius: 8, backgroundColor: Color.BLUE_BG },
  brand: { width: 36, height: 24, marginRight: 8 },
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
});
