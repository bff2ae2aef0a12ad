/*
 * Styles the sheets that rise over a product page: offers with their terms, the prompt for a
 * delivery location and the gift message. Most sheet frames combine rounded top corners with a
 * white ground, and the inner entries set spacing for what lies in them.
 */
import { Platform, StyleSheet } from 'react-native';
import { appWindow } from '@/platform/window';
import { Color } from '../color';
import { outline, row, rowApart, square } from '../layout';
import { topCorners } from '../shapes';

/**
 * comboProductTCView caps its height instead of fixing it, so short terms keep a low sheet. For a
 * window 800 high the cap is 600 on iOS and 640 elsewhere, worked out once at load.
 * pincodeFillImage uses contain so that the whole picture fits its square of 120 without being
 * cropped.
 */
export const unreadPdpSheetEntries = StyleSheet.create({
  popup: { ...topCorners(10), padding: 10, backgroundColor: Color.WHITE },

  // Offers and their terms
  offersListMainView: { paddingVertical: 8, backgroundColor: Color.WHITE },
  comboProductTCView: {
    ...topCorners(4),
    maxHeight: appWindow.height * (Platform.OS === 'ios' ? 0.75 : 0.8),
    backgroundColor: Color.WHITE,
  },
  offersTCChildView: { ...rowApart, height: 50, paddingHorizontal: 16 },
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
