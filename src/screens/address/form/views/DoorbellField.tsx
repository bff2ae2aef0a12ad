/*
 * Asks for the name on the doorbell and explains it in a bottom sheet. The receiver state says
 * whether the question is asked and holds the text of the explanation. The icon in the field opens
 * the sheet "doorbell" among the page's sheets, and useSheet gives back whether it is open and how
 * to close it.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import BottomPopUp from '@/components/sheets/BottomPopUp';
import { useSheet } from '@/components/sheets/pageSheets';
import { Divider } from '@/components/texts/Divider';
import { HtmlText } from '@/components/texts/HtmlText';
import { addressStyle } from '@/theme/addressStyle';
import { Color } from '@/theme/color';
import { topCorners } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import { useReceiver, useReceiverState } from '../receiverContext';
import { AddressField } from './AddressField';

interface DoorbellModulePopUpProps {
  isVisible: boolean;
  handleClose: () => void;
  /** HTML text. */
  info: string;
}

/**
 * Heading and divider stand outside the ScrollView, so they stay in view while a long text
 * scrolls.
 */
const DoorbellModulePopUp = ({ isVisible, handleClose, info }: DoorbellModulePopUpProps) => (
  <BottomPopUp isVisible={isVisible} closeModal={handleClose} label="Doorbell Details">
    <View style={styles.sheet}>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.title]}>
        Doorbell Details
      </Text>
      <Divider />
      <ScrollView style={addressStyle.doorbellPopUp} contentContainerStyle={styles.info}>
        <HtmlText html={info} />
      </ScrollView>
    </View>
  </BottomPopUp>
);

/** The name on the doorbell, in countries whose couriers look for it. */
export const DoorbellField = () => {
  const isAsked = useReceiverState((state) => state.isDoorbell);
  const info = useReceiverState((state) => state.info_message);
  const { sheets } = useReceiver();
  const { isOpen, close } = useSheet(sheets, 'doorbell');
  // This return has to stay below the hooks: React needs the same hooks in the same order at each
  // render, also when isDoorbell changes.
  if (!isAsked) return null;
  return (
    <>
      <AddressField
        name="doorbell"
        label="* Doorbell Name"
        maxLength={20}
        rightIcon="info-outline"
        rightIconLabel="About the doorbell name"
        onPressRightIcon={() => sheets.open('doorbell')}
      />
      <DoorbellModulePopUp isVisible={isOpen} handleClose={close} info={info} />
    </>
  );
};

/**
 * The sheet hides its overflow, or the white parts inside would paint over the rounded corners.
 */
const styles = StyleSheet.create({
  sheet: { ...topCorners(16), overflow: 'hidden', backgroundColor: Color.WHITE },
  title: { padding: 16 },
  info: { padding: 16 },
});
