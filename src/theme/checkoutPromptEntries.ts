import { StyleSheet } from 'react-native';
import { Color } from './color';
import { centred, outline, row, rowApart, square } from './layout';
import { scaled } from './scaling';

/** Prompts for an update, a rating or feedback, small dialogs, and notes around an order. */
export const checkoutPromptEntries = StyleSheet.create({
  // Update and rating
  feedBackHeader: { ...row, padding: 16 },
  feedBackHeaderTitle: { ...centred, flex: 1, marginStart: 25 },
  feedBackHeaderIcon: square(50),
  showSubDetails: { alignItems: 'center', paddingHorizontal: 16, paddingBottom: 16 },
  showsubDetailOption: { ...rowApart, width: '100%', marginTop: 24 },
  feedbackLaterImage: { padding: 4 },
  // Reaches under the title's block by what it is wider than that block's start margin: the title stays centred.
  feedbackLater: { ...centred, ...square(44), marginStart: -19 },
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
  submitFeedBackText: { marginHorizontal: 20 },
  feedBackDialog: { flexDirection: 'column', width: '100%' },

  // Feedback form
  textInputFloating: { ...row, height: 45, borderBottomWidth: 1, borderBottomColor: Color.LIGHT_BLACK },
  FloatingInputPadding: { paddingHorizontal: 16, paddingTop: 16 },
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
  submitBtnView: { ...centred, height: 45, backgroundColor: Color.VLR_GREEN_NEW },
  thankUContentStyle: { margin: 40, textAlign: 'center' },
  marginAlignment: { marginHorizontal: 16 },
  feedBackText: { marginVertical: 8 },
  feedBackHeadingStatusText: { marginTop: 8, textAlign: 'center' },
  inputStyleTextFeedback: { height: 80, paddingVertical: 0, textAlignVertical: 'top' },
  commentBoxView: {
    ...outline(Color.GREY_3),
    height: scaled(100),
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
  },
  limitRequiredView: { ...rowApart, marginTop: 4 },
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
