/*
 * Explains where to find the CVV, with a picture and a text that are chosen together by the brand.
 * It keeps no state, and TitledSheet gives it the heading and the spacing.
 */
import { StyleSheet, Text } from 'react-native';
import { icons } from '@/assets/icons';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { textStyle } from '@/theme/textStyle';
import { CardType } from './cardBrands';
import { TitledSheet } from './TitledSheet';

interface SavedCardsPopUpProps {
  /** Of the card that is asked about: "AMEX" has its CVV on the front. */
  brand: string;
}

/** Shows where the CVV stands. */
export const SavedCardsPopUp = ({ brand }: SavedCardsPopUpProps) => {
  // Compared letter for letter: "AMEX" gets its own picture and text, while any other value,
  // "amex" or an empty one included, gets those of the common card.
  const isAmex = brand === CardType.ISSUER_AMEX;
  return (
    <TitledSheet title="What is CVV Number?">
      <Image
        source={isAmex ? icons.amexCardCvv : icons.cardCvv}
        contentFit="contain"
        style={styles.picture}
      />
      <Text style={[textStyle.mGrey5, styles.text]}>
        {isAmex ? String.cvv_message_amex : String.cvv_message_card}
      </Text>
    </TitledSheet>
  );
};

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 220, height: 140 },
  text: { textAlign: 'center' },
});
