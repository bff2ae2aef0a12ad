import { StyleSheet } from 'react-native';
import { Color } from './color';
import { outline, row } from './layout';
import { unreadCheckoutMessageEntries } from './unread/checkoutMessageEntries';

/** What a shopper adds to a gift (sender, message card, text on the cake, date), and the empty cart. */
export const checkoutMessageEntries = StyleSheet.create({
  ...unreadCheckoutMessageEntries,

  // Sender details and salutation
  salutationIdTitle: { padding: 16, borderBottomWidth: 1, borderBottomColor: Color.GREY_2 },
  salutationIdContainer: { paddingBottom: 16, backgroundColor: Color.WHITE },
  salutationIdItem: { ...row, minHeight: 48, paddingHorizontal: 16 },

  // Message card, its templates and the message on a cake
  accountListStyle: {
    ...outline(Color.LL_GRAY),
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: Color.LL_GRAY,
  },
  animatedText: {
    position: 'absolute',
    top: -8,
    left: 10,
    zIndex: 1,
    paddingHorizontal: 4,
    fontSize: 12,
    backgroundColor: Color.LL_GRAY,
  },
});
