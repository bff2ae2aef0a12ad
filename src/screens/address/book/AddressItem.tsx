/*
 * One card of the address book: a radio row with the receiver's lines and, while the card is
 * highlighted, buttons to edit and delete. The card keeps no state; the screen tells it whether it
 * is highlighted, and each press goes back there through a callback. The buttons stand outside the
 * radio row, so pressing one does not also choose the card.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import type { SavedAddress } from '@/base/addresses';
import type { CommonObject } from '@/base/options';
import { RadioMark } from '@/components/choices/RadioMark';
import { String as Texts } from '@/config/texts';
import { Image } from '@/platform/image';
import { addressStyle } from '@/theme/addressStyle';
import { Color } from '@/theme/color';
import { square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { ReceiverLines } from '../ReceiverLines';

interface AddressItemProps {
  data: SavedAddress;
  titles: CommonObject[];
  /**
   * Drives the border, the radio mark and whether the buttons are there at all. The screen
   * compares the card's place in the list with the model's focus, so at most one card has it.
   */
  isHighlighted: boolean;
  handlePress: () => void;
  onClickEdit: () => void;
  onClickDelete: () => void;
}

/** An address of the book. The highlighted one can be edited and deleted. */
export const AddressItem = ({
  data,
  titles,
  isHighlighted,
  handlePress,
  onClickEdit,
  onClickDelete,
}: AddressItemProps) => (
  <View style={[addressStyle.addressItemWrapper, isHighlighted && styles.highlighted]}>
    <Pressable role="radio" aria-checked={isHighlighted} onPress={handlePress} style={styles.card}>
      <RadioMark isChosen={isHighlighted} />
      <View style={styles.lines}>
        <ReceiverLines address={data} titles={titles} />
      </View>
    </Pressable>
    {isHighlighted && (
      <View style={[addressStyle.buttonContainer, styles.buttons]}>
        <Pressable role="button" onPress={onClickEdit} style={addressStyle.editButtonStyle}>
          <Text style={textStyle.mPrimaryBlackMedium}>{Texts.edit}</Text>
        </Pressable>
        <Pressable role="button" aria-label={Texts.delete} onPress={onClickDelete} style={styles.delete}>
          <Image source={icons.trash} style={square(20)} />
        </Pressable>
      </View>
    )}
  </View>
);

/**
 * The lines take the width that the radio mark leaves, which makes long addresses wrap inside the
 * card. The delete button is 44 wide around an icon of 20, so there are 12 to press on either side
 * of it.
 */
const styles = StyleSheet.create({
  highlighted: { borderColor: Color.VLR_GREEN_NEW },
  card: { flexDirection: 'row', columnGap: 12 },
  lines: { flex: 1 },
  buttons: { marginLeft: 32, marginTop: 12 },
  delete: { ...square(44), alignItems: 'center', justifyContent: 'center' },
});
