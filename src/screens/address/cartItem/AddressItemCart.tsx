/*
 * One card of the list from which a gift's address is chosen: a radio row with the receiver's
 * lines and, on the chosen card, buttons to edit and delete. It keeps no state: the screen decides
 * which card is chosen and handles each press. The lines are those of the address book, with the
 * badge in camel case and a text that depends on the kind of product.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { CartAddressItem } from '@/base/addresses';
import type { CommonObject } from '@/base/options';
import { String as Texts } from '@/config/texts';
import { addressStyle } from '@/theme/addressStyle';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import { addressText } from '../addressText';
import { ReceiverLines } from '../ReceiverLines';

interface AddressItemCartProps {
  data: CartAddressItem;
  titles: CommonObject[];
  isSelected: boolean;
  /**
   * Chooses the text under the name: emailText for a digital product, otherwise the postal address
   * with a plain no-break space before the code instead of the usual hyphen.
   */
  isDigitalProduct: boolean;
  onSelect: () => void;
  onClickEdit: () => void;
  onClickDelete: () => void;
}

/**
 * For a digital product the record's attnName and city are shown in place of a street address. A
 * city that is empty, "_NA_" or "NA" is dropped along with its line break: "Rao" with "NA" gives
 * "Rao", with "Delhi" it gives two lines. The match is exact, so "na" would be shown.
 */
const emailText = ({ attnName, city }: CartAddressItem): string =>
  ['', '_NA_', 'NA'].includes(city) ? attnName : `${attnName}\n${city}`;

/** An address that the gift can go to. The chosen one can be edited and deleted. */
export const AddressItemCart = ({
  data,
  titles,
  isSelected,
  isDigitalProduct,
  onSelect,
  onClickEdit,
  onClickDelete,
}: AddressItemCartProps) => (
  <View style={[addressStyle.addressItemCartWrapper, styles.wrapper]}>
    <Pressable role="radio" aria-checked={isSelected} onPress={onSelect} style={styles.card}>
      <Ionicons
        aria-hidden
        name={isSelected ? 'radio-button-on' : 'radio-button-off'}
        size={20}
        color={isSelected ? Color.PRIMARY_GREEN : Color.GREY_8}
      />
      <View style={addressStyle.addressSubCartWrapper}>
        <ReceiverLines
          address={data}
          titles={titles}
          camelAddressType
          text={isDigitalProduct ? emailText(data) : addressText(data, '\u00A0')}
        />
      </View>
    </Pressable>
    {isSelected && (
      <View style={[addressStyle.buttonContainer, styles.buttons]}>
        <Pressable role="button" onPress={onClickEdit} style={addressStyle.editButtonStyle}>
          <Text style={textStyle.mPrimaryBlackMedium}>{Texts.edit}</Text>
        </Pressable>
        <Pressable role="button" onPress={onClickDelete} style={addressStyle.editButtonStyle}>
          <Text style={textStyle.mPrimaryBlackMedium}>{Texts.delete}</Text>
        </Pressable>
      </View>
    )}
  </View>
);

/**
 * The left margin of 32 is the radio icon's 20 plus the gap of 12, which lines the buttons up with
 * the text above; change the three together.
 */
const styles = StyleSheet.create({
  wrapper: { paddingVertical: 16 },
  card: { flexDirection: 'row', columnGap: 12 },
  buttons: { marginLeft: 32, marginTop: 12 },
});
