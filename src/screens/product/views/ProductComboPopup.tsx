/*
 * Asks for a yes before a part of a combo is opened as a product page of its own. Both buttons
 * close the 'comboPart' sheet; YES then reports the step to analytics and gives the part to the
 * page's hand-offs, which do the opening. Nothing is kept here: the sheet's state belongs to the
 * page context.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { asRecord, asText, type LooseRecord } from '@/base/records';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { AppConstant } from '@/config/constants';
import { pdpStyles } from '@/theme/pdpStyles';
import { textStyle } from '@/theme/textStyle';
import { usePdp } from '../pdpContext';

const { PDP, CDP_PDP, Modify_Your_Order } = AppConstant;

interface ProductComboPopupProps {
  part: LooseRecord;
  /** Its place in the list, from 0. */
  index: number;
}

/** Asks before the page leaves a combo for one of its parts. */
export const ProductComboPopup = ({ part, index }: ProductComboPopupProps) => {
  const { sheets, handOffs } = usePdp();
  const close = () => sheets.close('comboPart');
  const open = () => {
    // The sheet is told to close before the hand-off moves on to another product.
    close();
    // The list counts from 0 and the report from 1, so the first part, with index 0, is sent as
    // position 1.
    CDPAnalyticsTracker.cdp_product(
      PDP,
      PDP,
      Modify_Your_Order,
      'products',
      Modify_Your_Order,
      1,
      asText(part.productId),
      asRecord(part.productPrice).price,
      index + 1,
      asText(part.productName),
      '',
      CDP_PDP,
    );
    // The whole record is handed on, not just the id.
    handOffs.openComboPart(part);
  };
  return (
    <View style={[pdpStyles.offersTCView, styles.box]}>
      <Text style={[textStyle.mPrimaryBlack, styles.text]}>
        You will be redirected to the selected product page.
      </Text>
      <Text style={[textStyle.lPrimaryBlackBold, styles.text]}>Are you sure you want to continue?</Text>
      <View style={styles.buttons}>
        <ButtonVLR look="second" title="CANCEL" onPress={close} style={styles.button} />
        <ButtonVLR look="main" title="YES" onPress={open} style={styles.button} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { gap: 8, paddingHorizontal: 16, paddingTop: 24, paddingBottom: 16 },
  text: { textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 16 },
  button: { flex: 1 },
});
