import { Platform, StyleSheet } from 'react-native';
import { appWindow } from '@/platform/window';
import { Color } from './color';
import { centred, outline, row, rowApart, square } from './layout';
import { topCorners } from './shapes';

/** Bottom sheets and pop-ups: offers, combos, price details, the enlarged picture, the location prompt. */
export const pdpSheetEntries = StyleSheet.create({
  popup: { ...topCorners(10), padding: 10, backgroundColor: Color.WHITE },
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
  offersListMainView: { paddingVertical: 8, backgroundColor: Color.WHITE },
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
  comboProductTCView: {
    ...topCorners(4),
    maxHeight: appWindow.height * (Platform.OS === 'ios' ? 0.75 : 0.8),
    backgroundColor: Color.WHITE,
  },
  offersTCChildView: { ...rowApart, height: 50, paddingHorizontal: 16 },
  offersShadowChildView: {
    ...topCorners(10),
    justifyContent: 'center',
    minHeight: 52,
    paddingHorizontal: 16,
  },
  offersContainer: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
  offersTCDividerLine: { width: '100%', height: 1, backgroundColor: Color.LIGHT_BLACK },

  // Prompt for the delivery location
  pincodeFillPromptContainer: { ...topCorners(20), backgroundColor: Color.WHITE },
  pincodeFillImage: { ...square(120), alignSelf: 'center', marginTop: 24, resizeMode: 'contain' },
  pincodeFillPromptDesc: { marginTop: 8, marginHorizontal: 24, textAlign: 'center' },
  pincodeFillPromptTitle: { marginTop: 16, marginHorizontal: 24, textAlign: 'center' },
  pdpPromptInfo: { ...row, marginTop: 24, padding: 15, backgroundColor: Color.BLUE_BG },
  pdpPromptInfoIcon: { ...square(12), marginEnd: 8 },
  pdpPromptBottomButtonContainer: { padding: 16, borderTopWidth: 1, borderTopColor: Color.DIVIDER },

  // Message on the gift
  messageInputPOpUp: {
    ...outline(Color.GREY_6),
    justifyContent: 'center',
    height: 38,
    marginTop: 25,
    marginHorizontal: 16,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: Color.WHITE,
  },
  messageInputPopUpContainer: { ...topCorners(16), flex: 1, backgroundColor: Color.WHITE },
});
