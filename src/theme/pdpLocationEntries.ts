import { StyleSheet } from 'react-native';
import { Color } from './color';
import { row, rowApart, square } from './layout';
import { scaled } from './scaling';
import { unreadPdpLocationEntries } from './unread/pdpLocationEntries';

/** Where a gift goes: the location on the product page, its warnings, and the choosers of place and country. */
export const pdpLocationEntries = StyleSheet.create({
  ...unreadPdpLocationEntries,

  // Delivery location on the product page
  pinMappingStyle: { alignSelf: 'flex-end', marginTop: 4, color: Color.GREEN, fontWeight: '500' },
  pincodeValueContainer: {
    ...rowApart,
    minHeight: 44,
    padding: 10,
    paddingEnd: scaled(5),
    borderWidth: 1,
    borderRadius: 8,
  },
  locationIcon: { ...square(scaled(18)), marginEnd: 8 },

  // Delivery strip of the product list
  deliveryHeaderContainer: { paddingHorizontal: 16, backgroundColor: Color.WHITE },
  deliveryHeader: { ...rowApart, paddingVertical: 8 },
  deliveryHeaderLogoView: { ...row, flexShrink: 1 },
  deliveryToTextStyles: { flexShrink: 1, marginStart: 8 },
  disableDeliveryHeader: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: Color.TRANS_BLACK,
  },
});
