import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { DeliveryGroup } from '@/base/deliveryGroups';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { outline, rowApart, tapRoom } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { WarningComponent } from '../../sender/WarningComponent';

interface AddressBoxProps {
  item: DeliveryGroup;
  /** Leads to the address form, or to the saved addresses. */
  onChange: () => void;
}

const filled = (...parts: (string | undefined)[]): string => parts.filter(Boolean).join(', ');

/** Who receives a gift, and where. */
export const AddressBox = ({ item: { addressDetails: address, addressInfo }, onChange }: AddressBoxProps) => {
  const hasAddress = Boolean(address.contactMechId);
  const place = hasAddress
    ? filled(address.address1, address.address2, address.city, address.postalCode)
    : filled(addressInfo.pinCode, addressInfo.city);
  return (
    <>
      <View style={[styles.box, address.noAddress && styles.missing]}>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={textStyle.mGrey6}>
            {'Delivery To: '}
            <Text style={textStyle.mPrimaryBlackBold}>{address.toName}</Text>
          </Text>
          {place !== '' && (
            <Text numberOfLines={1} style={textStyle.sGrey5}>
              {place}
            </Text>
          )}
        </View>
        <Pressable role="button" onPress={onChange} style={tapRoom}>
          <Text style={textStyle.sPrimaryGreenMedium}>{hasAddress ? String.change : String.Add_Address}</Text>
        </Pressable>
      </View>
      {address.noAddress && <WarningComponent containerStyle={styles.warning} />}
    </>
  );
};

const styles = StyleSheet.create({
  box: {
    ...outline(Color.VLR_LIGHT_GREEN),
    ...rowApart,
    columnGap: 12,
    margin: 12,
    marginBottom: 0,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Color.VLR_LIGHT_GREEN,
  },
  missing: { borderColor: Color.ERROR_RED },
  texts: { flex: 1, rowGap: 4 },
  warning: { marginHorizontal: 12, marginTop: 8 },
});
