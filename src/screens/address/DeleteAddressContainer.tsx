/*
 * The body of a sheet that asks before an address is deleted: heading, question, the address
 * itself as ReceiverLines draws it, and one button. It keeps no state and deletes nothing; the
 * press goes straight to onPressOK. There is no button for "no", so leaving without deleting is up
 * to the sheet around it.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { CommonObject } from '@/base/options';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { Divider } from '@/components/texts/Divider';
import { addressStyle } from '@/theme/addressStyle';
import { textStyle } from '@/theme/textStyle';
import type { AnyAddress } from './addressText';
import { ReceiverLines } from './ReceiverLines';

interface DeleteAddressContainerProps {
  selectedItem: AnyAddress;
  titles: CommonObject[];
  /**
   * Goes on to ReceiverLines, where a missing value counts as false and gives the badge in
   * capitals.
   */
  camelAddressType?: boolean;
  onPressOK: () => void;
}

/** Asks whether an address may go, inside the caller's sheet. */
export const DeleteAddressContainer = ({
  selectedItem,
  titles,
  camelAddressType,
  onPressOK,
}: DeleteAddressContainerProps) => (
  <View style={addressStyle.deleteAddressContainer}>
    <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.line]}>
      Delete This Address
    </Text>
    <Divider />
    <Text style={[textStyle.mPrimaryBlack, styles.question]}>
      Are you sure you want to delete this address?
    </Text>
    <View style={addressStyle.deleteView}>
      <ReceiverLines address={selectedItem} titles={titles} camelAddressType={camelAddressType} />
    </View>
    <Divider />
    <ButtonVLR look="main" title="Yes, Delete" onPress={onPressOK} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  line: { padding: 16 },
  question: { padding: 16, paddingBottom: 0 },
  button: { margin: 16 },
});
