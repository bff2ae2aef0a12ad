import { Pressable, StyleSheet, Text, View } from 'react-native';
import { centred } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import DialogPopUp from './DialogPopUp';
import { PhotoSourceButtons, type PhotoSourceProps } from './PhotoSourceButtons';

interface ImageSelectionOptionPopUpProps extends PhotoSourceProps {
  visible: boolean;
  /** "CANCEL", or a tap beside the dialog. */
  onTouchOutside: () => void;
  /** Called when the dialog has left the screen. */
  onDismiss?: () => void;
}

/** Asks where a photo comes from, in the middle of the page. */
export const ImageSelectionOptionPopUp = ({
  visible,
  onTouchOutside,
  onDismiss,
  ...sources
}: ImageSelectionOptionPopUpProps) => (
  <DialogPopUp visible={visible} onTouchOutside={onTouchOutside} onDismiss={onDismiss}>
    <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.title]}>
      Add Photo!
    </Text>
    <PhotoSourceButtons {...sources} />
    <View style={styles.end}>
      <Pressable role="button" onPress={onTouchOutside} style={styles.cancel}>
        <Text style={textStyle.mPrimaryGreenBold}>CANCEL</Text>
      </Pressable>
    </View>
  </DialogPopUp>
);

const styles = StyleSheet.create({
  title: { paddingTop: 16, paddingHorizontal: 16 },
  end: { alignItems: 'flex-end', paddingHorizontal: 16, paddingBottom: 8 },
  cancel: { ...centred, minWidth: 72, minHeight: 44 },
});
