import { StyleSheet } from 'react-native';
import { appWindow } from '@/platform/window';
import { Color } from './color';
import { aboveBottomBar, centred, outline, row, rowApart, square } from './layout';
import { scaled } from './scaling';
import { topCorners } from './shapes';
import { unreadAddressStyle } from './unread/addressStyle';

/** The address book, the choice of an address in the checkout, and the address forms. */
export const addressStyle = StyleSheet.create({
  ...unreadAddressStyle,

  // Address book and its sheets
  addressRootContainer: { ...aboveBottomBar, flex: 1, backgroundColor: Color.WHITE },
  addressItemWrapper: {
    ...outline(Color.GREY_2),
    marginHorizontal: 16,
    marginTop: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: Color.WHITE,
  },
  buttonContainer: { ...row, columnGap: 12, marginTop: 16 },
  nameContainer: { ...rowApart, columnGap: 8 },
  addNewAddress: { height: 80, margin: 16 },
  deleteAddressContainer: { ...topCorners(scaled(16)), backgroundColor: Color.WHITE },
  deleteView: {
    ...outline(Color.GREY_2),
    marginHorizontal: 16,
    marginVertical: 12,
    padding: 12,
    borderRadius: 8,
  },

  // The choice of an address for a cart item
  addressItemCartWrapper: { marginHorizontal: 16, backgroundColor: Color.WHITE },
  addressSubCartWrapper: { flex: 1 },
  DaNewAddressContainer: { height: 48, margin: 16, borderRadius: 8 },
  subView: { ...outline(Color.GREEN_BORDER), ...row, paddingHorizontal: 12, borderRadius: 8 },
  editButtonStyle: {
    ...outline(Color.GREEN_BORDER),
    ...centred,
    minWidth: 56,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 4,
  },
  addressTypeStyle: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: scaled(4),
    backgroundColor: Color.VLR_Light_BG,
  },

  // Address forms and their sheets
  productInfoContainer: {
    ...row,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Color.GREY_1,
    backgroundColor: Color.WHITE,
  },
  productImageDimen: { ...square(60), borderRadius: 4 },
  productInfoStyle: { flex: 1, marginLeft: 10 },
  doorbellPopUp: { minHeight: 50, maxHeight: appWindow.height * 0.3 },
  addressPinCodeView: {
    ...outline(Color.GREY_2),
    flex: 1,
    justifyContent: 'center',
    height: 38,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: Color.LL_GRAY,
  },
  placeSuggestList: {
    ...outline(Color.GREY_2),
    paddingLeft: 12,
    paddingRight: scaled(30),
    borderTopWidth: 0,
    borderRadius: 20,
  },
  placeListSeparator: { height: 1, backgroundColor: Color.GREY_2 },
});
