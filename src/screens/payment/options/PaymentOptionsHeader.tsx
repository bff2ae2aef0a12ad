/*
 * Draws the saved cards and UPI ids as one group of radio buttons, or nothing at all. It is meant
 * to be mounted twice with the same state: lateKeepers sorts each saved item into one of the two
 * copies, so none is drawn in both.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Divider } from '@/components/texts/Divider';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import { CardListItem } from '../cards/CardListItem';
import { keyOf, listSavedCards } from '../cards/savedCardList';
import { usePaymentState } from '../paymentContext';
import { SavedUpiOptions } from '../upi/SavedUpiOptions';

/** Saved cards and UPI ids: above the list, or below it when they come late, so that it stays in its place. */
export const PaymentOptionsHeader = ({ isLate = false }: { isLate?: boolean }) => {
  const PG = usePaymentState((state) => state.PG);
  const payUCards = usePaymentState((state) => state.payUCards);
  const rPayCards = usePaymentState((state) => state.rPayCards);
  const relayCards = usePaymentState((state) => state.relayCards);
  const lateKeepers = usePaymentState((state) => state.lateKeepers);
  // A keeper named in lateKeepers gives true === isLate and shows in the late copy; any other
  // gives false === isLate and shows in the upper one.
  const isHere = (keeper: string) => lateKeepers.includes(keeper) === isLate;
  const cards = listSavedCards({ PG, payUCards, rPayCards, relayCards }).filter((card) => isHere(card.PG));
  // UPI ids are the entries of rPayCards with a vpa, so they move between the copies together with
  // that keeper's cards.
  const hasUpiIds = isHere(AppConstant.RPAY) && rPayCards.some(({ vpa }) => vpa);
  // An empty copy must vanish whole, else its heading and grey band would stand over nothing.
  if (!cards.length && !hasUpiIds) return null;
  return (
    <>
      {isLate && <View style={styles.end} />}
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
        {hasUpiIds && <SavedUpiOptions />}
      </View>
      {!isLate && <View style={styles.end} />}
    </>
  );
};

const styles = StyleSheet.create({
  heading: { padding: 16, paddingBottom: 4 },
  rule: { alignSelf: 'center', width: '92%', backgroundColor: Color.GREY_2 },
  end: { height: 8, backgroundColor: Color.GREY_1 },
});
