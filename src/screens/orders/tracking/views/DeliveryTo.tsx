/*
 * Shows who receives the gift and where, and offers the ways into the two edit sheets. A digital
 * gift shows an e-mail address in place of the street address. Feature switches decide on each
 * edit button separately, and the buttons only call `edits`, which does the rest.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { Image } from '@/platform/image';
import { centred, rowApart, square } from '@/theme/layout';
import { myAccountStyle } from '@/theme/myAccountStyle';
import { textStyle } from '@/theme/textStyle';
import type { SubOrderDetails } from '../trackingRecord';
import { useTrackOrder } from '../trackOrderContext';

type Recipient = SubOrderDetails['recipientDetails'];

/**
 * An icon has no text of its own, so `label` is what a screen reader says.
 */
const EditButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={({ pressed }) => [styles.edit, pressed && styles.pressed]}
  >
    <Image source={icons.edit} style={myAccountStyle.editIconImage} />
  </Pressable>
);

const Address = ({ recipient }: { recipient: Recipient }) => {
  // With the switch off, the house number and the locality are left out and the street line stands
  // alone.
  const hasParts = useFeature(({ enableHouseNumberLocality }) => enableHouseNumberLocality);
  const { recipientAddress1, recipientFlatHouseNo, recipientAreaLocality } = recipient;
  // Parts that are switched off or empty are filtered out before joining, so no stray comma is
  // left: "12", "MG Road" and "" give "12, MG Road".
  const lines = [hasParts && recipientFlatHouseNo, recipientAddress1, hasParts && recipientAreaLocality];
  // A gift abroad has no postal code.
  const town = [recipient.recipientCity, recipient.recipientPostalCode];
  return (
    <>
      <Text style={textStyle.mGrey5}>{lines.filter(Boolean).join(', ')}</Text>
      <Text style={textStyle.mGrey5}>{town.filter(Boolean).join(', ')}</Text>
    </>
  );
};

/** Who gets the gift, and where. */
export const DeliveryTo = ({ recipient }: { recipient: Recipient }) => {
  const { edits } = useTrackOrder();
  // This switch alone is not enough: a digital gift offers no button for its receiver. The
  // sender's button depends on its own switch only, whatever the kind of gift.
  const mayEdit = useFeature(({ editRecipientInfo }) => editRecipientInfo);
  const mayEditSender = useFeature(({ editSenderInfo }) => editSenderInfo);
  const { recipientName, recipientEmail, recipientContactNumber, isDigital } = recipient;
  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <Text role="heading" style={textStyle.lPrimaryBlackBold}>
          Delivery to
        </Text>
        {mayEdit && !isDigital && <EditButton label="Edit the receiver" onPress={edits.handlePressEdit} />}
      </View>
      <Text style={textStyle.mPrimaryBlackMedium}>{recipientName}</Text>
      {isDigital ? (
        <Text style={textStyle.mGrey5}>{` ${recipientEmail}`}</Text>
      ) : (
        <Address recipient={recipient} />
      )}
      <Text style={textStyle.mGrey5}>{`Mobile : ${recipientContactNumber}`}</Text>
      {mayEditSender && (
        <View style={styles.heading}>
          <Text role="heading" style={textStyle.mPrimaryBlackBold}>
            {String.Sender_Details}
          </Text>
          <EditButton label="Edit the sender" onPress={edits.showSenderDetail} />
        </View>
      )}
    </View>
  );
};

/**
 * The button is 44 high for the finger, but its margins of -6 above and below make it take up 44 -
 * 12 = 32, just the least height of the heading. The row therefore does not grow when the button
 * appears.
 */
const styles = StyleSheet.create({
  block: { gap: 4, padding: 16 },
  heading: { ...rowApart, minHeight: 32 },
  edit: { ...centred, ...square(44), marginVertical: -6, marginRight: -12 },
  pressed: { opacity: 0.6 },
});
