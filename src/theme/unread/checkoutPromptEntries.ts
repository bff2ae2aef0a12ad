/*
 * Styles the rating prompt, the feedback form, and the dialogs, terms lines and outcome note of an
 * order. The header entries work as a set, because the title is centred by balancing margins
 * against the size of the button, while paired buttons take percentage widths and leave the rest
 * of the row as their gap.
 */
import { StyleSheet } from 'react-native';
import { Color } from '../color';
import { centred, outline, row, rowApart, square } from '../layout';

/**
 * The net width of feedbackLater is 44 - 19 = 25, equal to the start margin of
 * feedBackHeaderTitle; a new button size needs a new negative margin. Both use marginStart, so the
 * balance also holds in right-to-left layouts. askLaterBtn and submitFeedbackBtn take 45% each,
 * leaving 10% between or around them. The negative bottom margin of tncView pulls whatever follows
 * it up by 10.
 */
export const unreadCheckoutPromptEntries = StyleSheet.create({
  // Update and rating
  feedBackHeader: { ...row, padding: 16 },
  feedBackHeaderTitle: { ...centred, flex: 1, marginStart: 25 },
  feedBackHeaderIcon: square(50),
  showSubDetails: { alignItems: 'center', paddingHorizontal: 16, paddingBottom: 16 },
  feedbackLaterImage: { padding: 4 },

  // Reaches under the title's block by what it is wider than that block's start margin: the title stays centred.
  feedbackLater: { ...centred, ...square(44), marginStart: -19 },
  submitFeedBackText: { marginHorizontal: 20 },

  // Feedback form
  FloatingInputPadding: { paddingHorizontal: 16, paddingTop: 16 },
  submitBtnView: { ...centred, height: 45, backgroundColor: Color.VLR_GREEN_NEW },
  thankUContentStyle: { margin: 40, textAlign: 'center' },
  marginAlignment: { marginHorizontal: 16 },
  feedBackText: { marginVertical: 8 },
  feedBackHeadingStatusText: { marginTop: 8, textAlign: 'center' },
  inputStyleTextFeedback: { height: 80, paddingVertical: 0, textAlignVertical: 'top' },
  askLaterBtn: {
    ...outline(Color.VLR_GREEN_NEW),
    width: '45%',
    borderRadius: 8,
    backgroundColor: Color.WHITE,
  },
  submitFeedbackBtn: { width: '45%', height: 45, borderRadius: 8, backgroundColor: Color.VLR_GREEN_NEW },

  // Dialogs, terms lines and order outcome
  tncView: { alignItems: 'center', width: '100%', marginBottom: -10 },
  termsView: { ...row, flexWrap: 'wrap', justifyContent: 'center', width: '100%' },
  DialogHeaderstyle: { ...rowApart, width: '100%', backgroundColor: Color.DD_GRAY },
  headerTitleText: { flex: 1 },
  addPadding: { padding: 10 },
  styleForDialogContent: { width: '90%', height: '90%' },
  styleForPaytm: { width: '95%', paddingLeft: 15, paddingBottom: 15 },
  hrLineCheckout: { width: '100%', marginVertical: 4 },
  thankYounoteView: {
    marginHorizontal: 8,
    marginTop: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Color.BLUE_BG,
  },
});
