/*
 * Lists the saved cards as radio rows and opens each selected one to a CVV field, a pay button
 * and, where it is needed, a consent box. Nothing is stored here: selection, CVV, its validity and
 * consent all come in through the props, and presses and typing go out through callbacks.
 * `SavedCards` hands its whole props on to `ChosenCard`, which hands them on to `Consent`. A typed
 * digit therefore shows only after the caller has put it into `card.cvv` and rendered again.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { asText } from '@/base/records';
import { ButtonPage } from '@/components/buttons/ButtonPage';
import { ChoiceRow } from '@/components/choices/ChoiceRow';
import { RadioMark } from '@/components/choices/RadioMark';
import { CustomFloatingInput } from '@/components/fields/CustomFloatingInput';
import { FieldButton } from '@/components/fields/FieldButton';
import { FieldGlyph } from '@/components/fields/FieldGlyph';
import { fieldKinds } from '@/components/form/fieldKinds';
import { Divider } from '@/components/texts/Divider';
import { AppConstant } from '@/config/constants';
import { useFeature } from '@/config/useFeature';
import { keyOf, type SavedCard } from '@/screens/payment/cards/savedCardList';
import { amountText } from '@/screens/payment/views/amountText';
import { Color } from '@/theme/color';
import { centred, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

/** A card as the list shows it. The CVV typed for it stands in `card.cvv`. */
export interface ListedCard extends SavedCard {
  /**
   * The list opens every row that has it set, so keeping it to one card is up to the caller.
   */
  selected: boolean;
  /** The CVV is as long as the card has it. */
  isValidCvv?: boolean;
  /** `false`: the shopper has to agree before the card is kept by today's rules. */
  compliant_with_tokenisation_guidelines?: boolean;
}

interface SavedCardsProps {
  userCards: ListedCard[];
  /** To pay, in rupees. */
  total: number;
  /** Longest CVV that the field takes. */
  maxlength: number;
  onPressSavedCard: (index: number, card: ListedCard) => void;
  /**
   * `index` is the place in `userCards`, so the caller has to look it up in the same array, in the
   * same order.
   */
  onCvvChange: (index: number, text: string) => void;
  handleCvvImage: () => void;
  payWithSavedCard: (card: ListedCard) => void;
  /**
   * Goes by token and gateway rather than by place; the token may be missing.
   */
  deleteSavedCard: (token: string | undefined, gateway: string) => void;
  /** The shopper has agreed. */
  checked: boolean;
  handleCheckBox: () => void;
  /** Cards that need it ask for it. */
  showCheckBox: boolean;
  saveCardText: string;
  /** Opens a sheet by its name. */
  handleOpen: (sheet: string) => void;
}

type ConsentProps = Pick<SavedCardsProps, 'checked' | 'handleCheckBox' | 'saveCardText' | 'handleOpen'>;

/**
 * Its `checked` is one flag for the whole list, not one for each card.
 */
const Consent = ({ checked, handleCheckBox, saveCardText, handleOpen }: ConsentProps) => (
  <View style={styles.consent}>
    <ChoiceRow
      kind="checkbox"
      text={saveCardText}
      isChosen={checked}
      onPress={handleCheckBox}
      style={styles.box}
    />
    <Pressable
      role="button"
      onPress={() => handleOpen(AppConstant.SAVED_CARD_details_show)}
      style={styles.more}
    >
      <Text style={textStyle.mPrimaryGreenBold}>Know more</Text>
    </Pressable>
  </View>
);

/**
 * `list` keeps everything but the card and its place, so that `Consent` can take its props from it
 * by a plain spread. The pay button waits for `isValidCvv` alone and does not look at `checked`; a
 * caller that insists on consent has to look at it in `payWithSavedCard`. The consent box needs an
 * explicit `false`: a card without that field shows none.
 */
const ChosenCard = ({ item, index, ...list }: SavedCardsProps & { item: ListedCard; index: number }) => {
  // Joined to the amount without a space, so any gap has to come with the text.
  const more = useFeature(({ textOnPayButton }) => textOnPayButton);
  return (
    <View style={styles.chosen}>
      <CustomFloatingInput
        {...fieldKinds.cardCode}
        name="cvv"
        label="CVV"
        value={asText(item.card.cvv)}
        maxLength={list.maxlength}
        handleChangeText={(_, text) => list.onCvvChange(index, text)}
        viewstyle={styles.box}
        style={styles.cvv}
        end={
          <FieldButton label="What’s CVV?" onPress={list.handleCvvImage}>
            <FieldGlyph name="help-outline" />
          </FieldButton>
        }
      />
      <ButtonPage
        look="main"
        status={`PAY ${amountText(list.total)}${more}`}
        disableButton={!item.isValidCvv}
        handlePress={() => list.payWithSavedCard(item)}
      />
      {item.compliant_with_tokenisation_guidelines === false && list.showCheckBox && <Consent {...list} />}
    </View>
  );
};

/** All saved cards, each with what pays with it and what removes it. */
export const SavedCards = (list: SavedCardsProps) => (
  <View>
    <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.heading]}>
      Saved Card
    </Text>
    <View role="radiogroup" aria-label="Saved Card">
      {list.userCards.map((item, index) => (
        <View key={keyOf(item)}>
          <View style={row}>
            <Pressable
              role="radio"
              aria-checked={item.selected}
              onPress={() => list.onPressSavedCard(index, item)}
              style={styles.card}
            >
              <RadioMark isChosen={item.selected} />
              <Text style={textStyle.mPrimaryBlackMedium}>{item.cardNumber}</Text>
            </Pressable>
            <Pressable
              role="button"
              aria-label={`Remove ${item.cardNumber}`}
              onPress={() => list.deleteSavedCard(item.token, item.PG)}
              style={styles.remove}
            >
              <Ionicons aria-hidden name="trash-outline" size={20} color={Color.GREY_5} />
            </Pressable>
          </View>
          {item.selected && <ChosenCard {...list} item={item} index={index} />}
        </View>
      ))}
    </View>
    <Divider />
  </View>
);

/**
 * `box` drops its side padding, as both the field and the consent already stand inside the 16
 * points of `chosen`.
 */
const styles = StyleSheet.create({
  heading: { padding: 16, paddingBottom: 4 },
  card: { ...row, flex: 1, gap: 12, minHeight: 52, paddingLeft: 16 },
  remove: { ...centred, ...square(48) },
  chosen: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  cvv: { textAlign: 'center' },
  consent: { ...row, gap: 8 },
  box: { flex: 1, paddingHorizontal: 0 },
  more: { justifyContent: 'center', minHeight: 44 },
});
