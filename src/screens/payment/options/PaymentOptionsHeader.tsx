import { StyleSheet, Text, View } from 'react-native';
import { Divider } from '@/components/texts/Divider';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import { CardListItem } from '../cards/CardListItem';
import { keyOf, listSavedCards } from '../cards/savedCardList';
import { usePaymentState } from '../paymentContext';
import { SavedUpiOptions } from '../upi/SavedUpiOptions';

/** Saved cards and UPI ids, above the list. */
export const PaymentOptionsHeader = () => {
  const PG = usePaymentState((state) => state.PG);
  const payUCards = usePaymentState((state) => state.payUCards);
  const rPayCards = usePaymentState((state) => state.rPayCards);
  const relayCards = usePaymentState((state) => state.relayCards);
  const cards = listSavedCards({ PG, payUCards, rPayCards, relayCards });
  const hasUpiIds = rPayCards.some(({ vpa }) => vpa);
  if (!cards.length && !hasUpiIds) return null;
  return (
    <>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.heading]}>
        {String.Recommended_for_you}
      </Text>
      <View role="radiogroup" aria-label={String.Recommended_for_you}>
        {cards.map((card, index) => (
          <View key={keyOf(card)}>
            {index > 0 && <Divider style={styles.rule} />}
            <CardListItem item={card} />
          </View>
        ))}
        {cards.length > 0 && hasUpiIds && <Divider style={styles.rule} />}
        <SavedUpiOptions />
      </View>
      <View style={styles.end} />
    </>
  );
};

const styles = StyleSheet.create({
  heading: { padding: 16, paddingBottom: 4 },
  rule: { alignSelf: 'center', width: '92%', backgroundColor: Color.GREY_2 },
  end: { height: 8, backgroundColor: Color.GREY_1 },
});
