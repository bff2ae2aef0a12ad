/*
 * Draws a titled white box with HTML text that scrolls beneath the title. It opens no layer of its
 * own, so the sheet around it must handle the backdrop and the back key.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HtmlText } from '@/components/texts/HtmlText';
import { addressStyle } from '@/theme/addressStyle';
import { Color } from '@/theme/color';
import { Dimen } from '@/theme/dimen';
import { topCorners } from '@/theme/shapes';
import { DialogTitle } from './DialogTitle';

interface InfoModulePopUpProps {
  /** HTML text. */
  info: string;
  /**
   * Called by the cross only.
   */
  handleClose: () => void;
}

/** What an add-on is, inside the caller's sheet. */
const InfoModulePopUp = ({ info, handleClose }: InfoModulePopUpProps) => (
  <View style={styles.box}>
    <DialogTitle
      title="Add-ons Details"
      onClose={handleClose}
      cross={<MaterialIcons aria-hidden name="clear" size={Dimen.dimen_30} color={Color.LIGHT_BLACK} />}
    />
    <ScrollView style={addressStyle.doorbellPopUp} contentContainerStyle={styles.text}>
      <HtmlText html={info} />
    </ScrollView>
  </View>
);

export default InfoModulePopUp;

/**
 * Hiding the overflow cuts the content off at the rounded top corners.
 */
const styles = StyleSheet.create({
  box: { ...topCorners(16), overflow: 'hidden', backgroundColor: Color.WHITE },
  text: { padding: 16 },
});
