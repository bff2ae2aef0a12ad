import { StyleSheet } from 'react-native';
import { Color } from './color';
import { centred, outline, row, rowApart } from './layout';
import { scaled } from './scaling';
import { unreadCheckoutPromptEntries } from './unread/checkoutPromptEntries';

/** Prompts for an update, a rating or feedback, small dialogs, and notes around an order. */
export const checkoutPromptEntries = StyleSheet.create({
  ...unreadCheckoutPromptEntries,

  // Update and rating
  showsubDetailOption: { ...rowApart, width: '100%', marginTop: 24 },

  // Reaches under the title's block by what it is wider than that block's start margin: the title stays centred.
  appUpdateButton: {
    ...row,
    justifyContent: 'center',
    width: '45%',
    minHeight: 48,
    borderWidth: 0,
    borderRadius: 4,
    backgroundColor: Color.VLR_GREEN_NEW,
  },
  feedbackButton: {
    ...outline(Color.VLR_GRAY),
    ...centred,
    width: '45%',
    minHeight: 48,
    borderRadius: 4,
    backgroundColor: Color.SD_BLACK,
  },
  feedBackDialog: { flexDirection: 'column', width: '100%' },

  // Feedback form
  textInputFloating: { ...row, height: 45, borderBottomWidth: 1, borderBottomColor: Color.LIGHT_BLACK },
  alignmentTextInput: { borderBottomWidth: 2, borderBottomColor: Color.P_GREEN },
  alignmentTextInputErr: { borderBottomWidth: 2, borderBottomColor: Color.ERROR_RED },
  countryCodeView: {
    ...row,
    width: '30%',
    height: 45,
    borderWidth: 0,
    borderBottomWidth: 1,
    borderBottomColor: Color.LIGHT_BLACK,
  },
  commentBoxView: {
    ...outline(Color.GREY_3),
    height: scaled(100),
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
  },
  limitRequiredView: { ...rowApart, marginTop: 4 },
});
