import { StyleSheet } from 'react-native';
import { Color } from '@/theme/color';
import { row, rowApart, square } from '@/theme/layout';
import { scaled } from '@/theme/scaling';

/** Installed payment apps, pay-later providers and the divider between ways to pay. */
export const netBankPaymentStyle = StyleSheet.create({
  intentMasterViewStyle: { ...row, flex: 1, padding: 10 },
  UPIOptionCell: {
    ...row,
    marginHorizontal: scaled(10),
    padding: scaled(15),
    borderTopWidth: 1,
    borderTopColor: Color.SIMILAR_DIVIDER_D5,
    backgroundColor: Color.GREY_ACCORDION_BG,
  },
  bnplcell: { ...square(30), padding: 10, borderRadius: 15 },
  intentSubView: { ...rowApart, flex: 1, marginLeft: 12 },
  upiIntentMessageDivStyle: { height: 1, marginHorizontal: 10, marginTop: 10, backgroundColor: Color.WHITE },
  intentFlatlistStyle: { backgroundColor: Color.GREY_ACCORDION_BG },
  saveVpaCheck: { paddingVertical: 7, paddingRight: 8 },
  oRseparationLine: { ...row, justifyContent: 'center', marginVertical: 16 },
  orSeparationLineView: { flex: 0.5, height: 1, marginHorizontal: scaled(5), backgroundColor: Color.GREY_3 },
});
