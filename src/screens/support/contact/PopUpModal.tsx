/*
 * Draws the dialog that confirms a sent question. The page's sheets decide whether it is open and
 * carry the question's number, which gets a line of its own only when there is one.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import DialogPopUp from '@/components/sheets/DialogPopUp';
import { useSheet } from '@/components/sheets/pageSheets';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { centred, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import type { ContactModel } from './contactModel';

/** Thanks for a question, and tells its number. */
export const PopUpModal = ({ page }: { page: ContactModel }) => {
  // `close` serves both the cross and a touch outside, so both ways end in the same state of the
  // sheets.
  const { isOpen, about, close } = useSheet(page.sheets, 'raised');
  return (
    <DialogPopUp visible={isOpen} onTouchOutside={close}>
      <View style={styles.box}>
        <Pressable role="button" aria-label="Close" onPress={close} style={styles.close}>
          <Image source={icons.crossIcon} tintColor={Color.GREY_9} style={square(20)} />
        </Pressable>
        <Text style={[textStyle.mPrimaryBlack, styles.text]}>
          Thank you for the feedback, we have registered your response and will address your concern shortly.
        </Text>
        {about?.seqId && (
          <Text selectable style={[textStyle.lPrimaryBlackBold, styles.number]}>
            {`Ticked ID: ${about.seqId}`}
          </Text>
        )}
      </View>
    </DialogPopUp>
  );
};

/**
 * The cross is 20 wide in a touch area of 44. The negative margins take back the surplus height:
 * 44 − 8 − 16 = 20, so the text starts as if only the icon stood above it.
 */
const styles = StyleSheet.create({
  box: { gap: 16, padding: 16, paddingBottom: 24 },
  close: { ...centred, ...square(44), alignSelf: 'flex-end', margin: -8, marginBottom: -16 },
  text: { lineHeight: 21, textAlign: 'center' },
  number: { textAlign: 'center', color: Color.P_GREEN },
});
