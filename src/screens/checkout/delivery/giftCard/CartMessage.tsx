/*
 * Draws up to two fields, one for the message on the cake and one for the card. Nothing is typed
 * here: a field shows the text from messageDetails, and a press calls back with the gift's place.
 */
import { StyleSheet } from 'react-native';
import { icons } from '@/assets/icons';
import type { DAMessageDetail } from '@/base/deliveryGroups';
import { CustomFloatingView } from '@/components/fields/CustomFloatingView';
import { String } from '@/config/texts';

export interface MessageChanges {
  /**
   * Gets the present text too, while changeMessageCard gets only the place.
   */
  changeCakeMessage: (cartIndex: number, message: string) => void;
  changeMessageCard: (cartIndex: number) => void;
}

interface CartMessageProps extends MessageChanges {
  messageDetails: DAMessageDetail;
  cartIndex: number;
  /** The gift takes a card. */
  messagelength: boolean;
  /** Letters that fit on the cake; 0 takes none. */
  cakeMsgMaxLength?: number;
}

/** Leads to the message on a cake and to the free message card, where the gift takes them. */
export const CartMessage = ({
  messageDetails,
  cartIndex,
  changeCakeMessage,
  changeMessageCard,
  messagelength,
  cakeMsgMaxLength = 0,
}: CartMessageProps) => {
  const { cakeMsg = '', cardMsg = '', productTypeId, showCakeMsgBox, showMsgCardBox } = messageDetails;
  // A field needs both its flag in messageDetails and room for letters: showCakeMsgBox with the
  // default length of 0 draws no cake field. A product of the type String.DIGITAL_GOOD gets no
  // card, even with the other two conditions met.
  return (
    <>
      {showCakeMsgBox && cakeMsgMaxLength > 0 && (
        <CustomFloatingView
          label="Message On cake"
          value={cakeMsg}
          imgSrc={icons.cake}
          rightIcon="chevron-right"
          viewstyle={styles.field}
          handlePress={() => changeCakeMessage(cartIndex, cakeMsg)}
        />
      )}
      {showMsgCardBox && messagelength && productTypeId !== String.DIGITAL_GOOD && (
        <CustomFloatingView
          label="Add Free Message Card"
          value={cardMsg}
          imgSrc={icons.card}
          rightIcon="chevron-right"
          viewstyle={styles.field}
          handlePress={() => changeMessageCard(cartIndex)}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({ field: { marginHorizontal: 0 } });
