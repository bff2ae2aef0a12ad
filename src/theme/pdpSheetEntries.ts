import { StyleSheet } from 'react-native';
import { appWindow } from '@/platform/window';
import { Color } from './color';
import { centred, row, rowApart } from './layout';
import { topCorners } from './shapes';
import { unreadPdpSheetEntries } from './unread/pdpSheetEntries';

/** Bottom sheets and pop-ups: offers, combos, price details, the enlarged picture, the location prompt. */
export const pdpSheetEntries = StyleSheet.create({
  ...unreadPdpSheetEntries,

  popupCloseButton: { ...centred, alignSelf: 'flex-end', minWidth: 44, minHeight: 44 },
  imagePopup: {
    width: Math.round(appWindow.width) - 30,
    height: (Math.round(appWindow.height) * 3) / 4 + 20,
    borderWidth: 2,
    borderColor: Color.WHITE,
    borderRadius: 4,
  },

  // Offers and their terms
  offerInfoTextStyle: { flexShrink: 1 },
  OffersAvailableText: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 4 },
  offersListView: { paddingHorizontal: 11 },
  offersListItem: {
    ...row,
    width: appWindow.width * 0.8,
    margin: 5,
    padding: 5,
    borderWidth: 1,
    borderRadius: 8,
  },
  offersListDetails: { ...rowApart, flex: 1, marginStart: 8 },
  offersListItemLogo: { width: 80, height: 50, resizeMode: 'contain' },
  offersTCView: { ...topCorners(16), backgroundColor: Color.WHITE },
  offersShadowChildView: {
    ...topCorners(10),
    justifyContent: 'center',
    minHeight: 52,
    paddingHorizontal: 16,
  },
  offersContainer: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
});
