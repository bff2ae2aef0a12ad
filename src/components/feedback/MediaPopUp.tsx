/*
 * Shows an address for media queries in a sheet and opens the mail app when it is tapped. The
 * sheet closes by itself only after the mail link has been opened.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { logError } from '@/base/errorLog';
import BottomPopUp from '@/components/sheets/BottomPopUp';
import { openOutside } from '@/platform/links';
import { commonComponentStyle } from '@/theme/commonComponentStyle';
import { textStyle } from '@/theme/textStyle';

interface MediaPopUpProps {
  /** 1 shows the sheet. */
  toValue: number;
  handleClose: () => void;
  /**
   * Put into the mailto link exactly as given, so it has to be a plain address without the prefix.
   */
  mediaQueryEmail: string;
}

/** Tells the press where to write. */
export const MediaPopUp = ({ toValue, handleClose, mediaQueryEmail }: MediaPopUpProps) => {
  const startMail = async () => {
    try {
      await openOutside(`mailto:${mediaQueryEmail}`);
      // Reached only if openOutside did not throw. After a failure the sheet stays open, and the
      // shopper can still read the address.
      handleClose();
    } catch (error) {
      logError('can not open mail', error);
    }
  };
  return (
    <BottomPopUp isVisible={toValue === 1} label="Media queries" closeModal={handleClose}>
      <View style={commonComponentStyle.feedBackContainter}>
        <Text style={textStyle.xlBlack}>Please mail To</Text>
        <View style={styles.line}>
          <Pressable accessibilityRole="link" onPress={startMail} style={styles.address}>
            <Text style={textStyle.xlBlue}>{`${mediaQueryEmail} `}</Text>
          </Pressable>
          <Text style={textStyle.xlBlack}>for media queries</Text>
        </View>
      </View>
    </BottomPopUp>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  address: { justifyContent: 'center', minHeight: 44 },
});
