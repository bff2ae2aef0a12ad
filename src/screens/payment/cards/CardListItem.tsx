/*
 * Draws one saved card as a radio row and, while it is selected, the CVV field and the remove
 * button beneath. Which card is chosen and which are being removed lives in the store of the
 * 'Saved Cards' way, while the selected way and the bank offer come from the payment state. A
 * press on the row goes to `onPressSavedCard`, and help and removal open sheets through the shared
 * `sheets`.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { asText } from '@/base/records';
import { RadioMark } from '@/components/choices/RadioMark';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { centred, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { usePayment, usePaymentState } from '../paymentContext';
import { CvvField } from './CvvField';
import { CardValidation } from './cardBrands';
import { brandOf, isForCard, keyOf, kindOf, type SavedCard } from './savedCardList';

/** A saved card. The chosen one asks for its CVV, and can be removed. */
export const CardListItem = ({ item }: { item: SavedCard }) => {
  const { ways, sheets } = usePayment();
  const { store, cvvOf, onPressSavedCard } = ways['Saved Cards'];
  const isChosen = useStore(store, ({ chosen }) => chosen === keyOf(item));
  // `removing` is a list of keys, so several cards can be on their way out at once, each with its
  // own spinner and disabled button.
  const isRemoving = useStore(store, ({ removing }) => removing.includes(keyOf(item)));
  const isWay = usePaymentState(({ selectedOptionName }) => selectedOptionName === 'Saved Cards');
  const offer = usePaymentState((state) => state.offer);
  // The store may still name this card as chosen after the shopper has moved to another way to
  // pay. Both conditions together keep the row from looking selected, and its CVV field from
  // showing, beside the other way.
  const selected = isChosen && isWay;
  // A card whose brand is not recognised gives an empty string, which goes to both the brand image
  // and the help sheet.
  const brand = brandOf(item)?.type ?? '';
  // `trim` removes the joining space when one half is empty, as the name is also read out in the
  // remove button's label.
  const name = `${asText(item.card.issuer)} ${kindOf(item)}`.trim();
  return (
    <View>
      <Pressable
        role="radio"
        aria-checked={selected}
        onPress={() => onPressSavedCard(item)}
        style={styles.card}
      >
        <RadioMark isChosen={selected} />
        <View style={styles.texts}>
          <Text style={textStyle.mPrimaryBlackMedium}>{name}</Text>
          <Text style={textStyle.sGrey5}>{item.cardNumber}</Text>
          {offer && isForCard(item, offer.BankCodeParams) && (
            <Text style={[textStyle.sBlackMedium, styles.offer]}>
              {`${offer.couponCodeDetails.promoCode} applies`}
            </Text>
          )}
        </View>
        <Image source={CardValidation.getCardType(brand)} contentFit="contain" style={styles.brand} />
      </Pressable>
      {selected && (
        <View style={styles.code}>
          <CvvField
            form={cvvOf(item)}
            onPressHelp={() => sheets.open('cvvHelp', { brand })}
            style={styles.field}
          />
          {item.token && (
            <Pressable
              role="button"
              aria-label={`Remove ${name}`}
              aria-busy={isRemoving}
              disabled={isRemoving}
              onPress={() => sheets.open('removeCard', item)}
              style={styles.remove}
            >
              {isRemoving ? (
                <ActivityIndicator size={20} color={Color.COLOR_PRIMARY} />
              ) : (
                <Ionicons aria-hidden name="trash-outline" size={20} color={Color.GREY_5} />
              )}
            </Pressable>
          )}
        </View>
      )}
    </View>
  );
};

/**
 * The remove button is a 48-point square around a 20-point icon, which leaves 14 empty on either
 * side. The margin of −12 lets the square reach into the padding of 16, so the icon ends 18 from
 * the edge, nearly level with the brand image above.
 */
const styles = StyleSheet.create({
  card: { ...row, gap: 12, minHeight: 64, paddingVertical: 10, paddingHorizontal: 16 },
  texts: { flex: 1, gap: 2 },
  offer: { color: Color.GREEN_OFFER },
  brand: { width: 36, height: 24 },
  code: { flexDirection: 'row', gap: 4, paddingLeft: 48, paddingRight: 16, paddingBottom: 16 },
  field: { flex: 1 },
  remove: { ...centred, ...square(48), marginRight: -12 },
});
