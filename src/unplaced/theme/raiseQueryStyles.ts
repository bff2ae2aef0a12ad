import { StyleSheet } from 'react-native';
import { Color } from '@/theme/color';
import { aboveBottomBar, centred, outline, row, rowApart, square } from '@/theme/layout';

/** Contact us, the history of tickets and a ticket's details. */
export const raiseQueryStyles = StyleSheet.create({
  ticketHistoryParent: { ...aboveBottomBar, flex: 1, backgroundColor: Color.LIGHT_GREY },

  userDetailView: {
    ...outline(Color.LIGHT_BLACK),
    padding: 12,
    borderStyle: 'dashed',
    borderRadius: 1,
  },
  userDetailCellView: { ...rowApart, columnGap: 16, paddingVertical: 6 },

  // Query forms
  raiseQuerySelectionContactUs: {
    ...row,
    justifyContent: 'center',
    minHeight: 48,
    borderBottomWidth: 1,
    borderBottomColor: Color.LIGHT_BLACK,
  },
  raiseQuerySelectionText: { flexGrow: 1, flexShrink: 1 },
  TextInputView: {
    minHeight: 48,
    marginTop: 8,
    paddingHorizontal: 0,
    borderWidth: 0,
    borderBottomWidth: 1,
    borderBottomColor: Color.LIGHT_BLACK,
  },
  raiseQueryButtons: {
    ...row,
    justifyContent: 'center',
    minHeight: 44,
    marginRight: 8,
    marginTop: 8,
    paddingHorizontal: 12,
    borderRadius: 4,
  },
  raiseQueryButtonText: { textAlign: 'center' },
  raiseQueryTextInputView: { paddingHorizontal: 16, paddingVertical: 8 },
  textInputButtonView: { flexDirection: 'row', flexWrap: 'wrap' },

  cardView: {
    elevation: 2,
    marginHorizontal: 16,
    marginTop: 16,
    padding: 16,
    borderRadius: 4,
    backgroundColor: Color.WHITE,
    shadowColor: Color.LIGHT_BLACK,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.3,
    shadowRadius: 4,
  },

  // Comment and attachments
  RemoveButtonStyles: { paddingVertical: 8, color: Color.PDP_BLUE, textDecorationLine: 'underline' },
  updateTicketInputStyle: {
    ...outline(Color.LIGHT_BLACK),
    minHeight: 120,
    padding: 12,
    borderRadius: 4,
    textAlignVertical: 'top',
  },
  updateTicketChooseFileView: { ...row, columnGap: 12, marginTop: 16 },
  updateTicketChooseFileButton: {
    ...outline(Color.LIGHT_BLACK),
    paddingHorizontal: 12,
    paddingVertical: 12,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: Color.DD_GRAY,
  },
  updateTicketSubmitButton: {
    marginTop: 16,
    paddingVertical: 14,
    borderRadius: 4,
    overflow: 'hidden',
    textAlign: 'center',
    backgroundColor: Color.ORANGE,
  },

  // Ticket history
  updateTicketImageView: square(40),
  raiseQueryCellView: { flexGrow: 1, flexShrink: 1, marginLeft: 12 },
  raiseQueryDateView: { flex: 1 },
  raiseQueryStatusView: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: Color.P_GREEN,
  },

  // Links and customer care
  clickLinkView: { textDecorationLine: 'underline', textDecorationStyle: 'solid' },
  raiseQueryBottomInfoView: { padding: 16 },
  CustCareInfoTextMargin: { marginLeft: 44 },
  CustCareInfoView: { ...row, minHeight: 44 },

  // Timeline
  addDot: {
    ...square(10),
    alignSelf: 'center',
    marginTop: 8,
    borderRadius: 4,
    backgroundColor: Color.MED_GRAY,
  },
  addLine: { flexGrow: 1, alignSelf: 'center', width: 2, backgroundColor: Color.MED_GRAY },

  // Pop-up
  popUpModalView: { height: 200, borderRadius: 4, backgroundColor: 'white' },
  popUpModalSubView: { ...centred, height: '92%', paddingHorizontal: 16 },
  popUpModalCrossIcon: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 1,
    alignSelf: 'flex-end',
    padding: 12,
  },
});
