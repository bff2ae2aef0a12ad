/*
 * Draws a card whose head opens and closes the sender's details, with a button that leads to the
 * form. Whether it is open is the card's own state; the details come from the caller, and a
 * setting decides about the button on most pages.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { Color } from '@/theme/color';
import { outline, rowApart } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface CartSenderProps {
  /**
   * Each part may be missing, as long as the shop has not told it or the sender has not given it.
   */
  senderDetails: {
    senderName?: string;
    primaryContactNumber?: string;
    emailAddress?: string;
    senderCity?: string;
  };
  /** The title before the name: "Mr." */
  senderInfo: { salutationValue?: string };
  /** Leads to the form. */
  showSenderPopUp: () => void;
  /** "Delivery Detail" always offers the form, other pages while the settings allow it. */
  isFromScreen: string;
}

/** Who the gifts are from; a tap on the head opens it. */
export const CartSender = ({ senderDetails, senderInfo, showSenderPopUp, isFromScreen }: CartSenderProps) => {
  // Closed at first, and closed again whenever the card is mounted anew.
  const [isOpen, setOpen] = useState(false);
  // Read on each page, since a hook may not depend on a condition, though "Delivery Detail" shows
  // the button whatever it says.
  const mayEdit = useFeature(({ editSenderInfo }) => editSenderInfo);
  // Without the empty default a missing number would be printed as "undefined" in the line with
  // the name.
  const { senderName, primaryContactNumber = '', emailAddress, senderCity } = senderDetails;
  // Leaves out what is missing together with its space: "Mr." and "Asha" give "Mr. Asha", and
  // "Asha" without a title stays "Asha".
  const name = [senderInfo.salutationValue, senderName].filter(Boolean).join(' ');
  return (
    <View style={styles.card}>
      <Pressable role="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.head}>
        <Text style={textStyle.mPrimaryBlackBold}>{String.Senders_Details}</Text>
        <MaterialIcons
          name={isOpen ? 'keyboard-arrow-up' : 'keyboard-arrow-down'}
          size={24}
          color={Color.PRIMARY_GREEN}
        />
      </Pressable>
      {isOpen && (
        <View style={styles.details}>
          <Text style={[textStyle.sGrey6, styles.note]}>{String.sendersInfoText}</Text>
          <Text style={textStyle.mPrimaryBlackBold}>{`${name}, ${primaryContactNumber}`}</Text>
          <Text style={textStyle.mPrimaryBlackBold}>{emailAddress}</Text>
          <Text style={textStyle.mPrimaryBlackBold}>{senderCity}</Text>
          {(isFromScreen === 'Delivery Detail' || mayEdit) && (
            <ButtonVLR look="second" title="Edit Details" onPress={showSenderPopUp} />
          )}
        </View>
      )}
    </View>
  );
};

/**
 * The hidden overflow cuts the contents off at the rounded corners. The details need no padding at
 * the top, because the head above them brings its own height.
 */
const styles = StyleSheet.create({
  card: { ...outline(Color.DIVIDER), borderRadius: 12, overflow: 'hidden', backgroundColor: Color.WHITE },
  head: { ...rowApart, minHeight: 48, paddingHorizontal: 12 },
  details: { rowGap: 8, padding: 12, paddingTop: 0 },
  note: { padding: 8, borderRadius: 4, backgroundColor: Color.INFO_BLUE },
});
