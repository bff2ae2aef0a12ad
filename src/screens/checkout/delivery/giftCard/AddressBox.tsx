/*
 * Draws the strip that says who receives a gift and where, with one button for changing or adding
 * the address. The place comes from the address once there is one, and until then from the pincode
 * and city in addressInfo. An address marked with noAddress gets a red border and a warning below
 * the box.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { DAAddressDetail, DeliveryGroup } from '@/base/deliveryGroups';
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

/**
 * Empty and undefined parts go before joining, so no stray comma is left: '110001' and 'New Delhi'
 * give '110001, New Delhi', and '' with 'London' gives 'London'. With no part filled the result is
 * '', which hides the line of the place.
 */
const filled = (...parts: (string | undefined)[]): string => parts.filter(Boolean).join(', ');

const isByEmail = (address: DAAddressDetail): boolean => address.addressPurposeType === 'DIGITAL_LOCATION';

/** Abroad such a code is the key of the city. */
const pincodeOf = (code?: string, countryGeoId?: string): string => (countryGeoId === 'IND' && code) || '';

/** Abroad the real one stands in the second line. */
const linesOf = (address: DAAddressDetail): string => {
  const { address1, address2, attnName, city, postalCode, countryGeoId } = address;
  // For an e-mail attnName carries the address, and whatever stands in address1 and address2 is
  // passed over.
  if (isByEmail(address)) return filled(attnName, city);
  return filled(address1, address2, city, pincodeOf(postalCode, countryGeoId));
};

/** Who receives a gift, and where. */
export const AddressBox = ({ item, onChange }: AddressBoxProps) => {
  const { addressDetails: address, addressInfo, products } = item;
  // Decides both the source of the place and the words on the button, so the two can't disagree.
  const hasAddress = Boolean(address.contactMechId);
  // Completes the spoken label, as several gifts on a page would otherwise have buttons that sound
  // the same.
  const about = filled(address.toName, products[0]?.productName);
  const { pinCode, city, countryGeoId } = addressInfo;
  // An e-mail is booked for some place, too, which means nothing to the shopper.
  const asked = isByEmail(address) ? '' : filled(pincodeOf(pinCode, countryGeoId), city);
  const place = hasAddress ? linesOf(address) : asked;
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
        <Pressable
          role="button"
          aria-label={`${hasAddress ? 'Change address' : 'Add address'}: ${about}`}
          onPress={onChange}
          style={tapRoom}
        >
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
