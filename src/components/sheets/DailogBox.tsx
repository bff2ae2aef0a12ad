/*
 * Shows a message in the middle of the page with two answers and passes each tap to the caller. It
 * does not close itself: the dialog leaves once visible turns false.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Color } from '@/theme/color';
import { centred } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { Layer } from './Layer';

interface DailogBoxProps {
  visible: boolean;
  /** The message. */
  status: string;
  /**
   * Called by "NO" alone; a tap beside the box goes to onTouchOutside.
   */
  handleonCancel: () => void;
  handleonOk: () => void;
  /**
   * Left out, back key and backdrop are ignored, and the dialog stays up even while another page
   * is in front.
   */
  onTouchOutside?: () => void;
}

const Answer = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.answer, pressed && styles.pressed]}
  >
    <Text style={textStyle.mLightBlackMedium}>{text}</Text>
  </Pressable>
);

/** A question with the answers "NO" and "YES". */
const DailogBox = ({ visible, status, handleonCancel, handleonOk, onTouchOutside }: DailogBoxProps) => (
  <Layer isVisible={visible} onClose={onTouchOutside} position="centre" label={status}>
    <View style={styles.box}>
      <Text style={textStyle.lBlack}>{status}</Text>
      <View style={styles.answers}>
        <Answer text="NO" onPress={handleonCancel} />
        <Answer text="YES" onPress={handleonOk} />
      </View>
    </View>
  </Layer>
);

export default DailogBox;

/**
 * The answers are 44 high for an easy tap, so the negative margin takes back 8 of the box's bottom
 * padding of 20.
 */
const styles = StyleSheet.create({
  box: { margin: 20, padding: 20, borderRadius: 4, backgroundColor: Color.WHITE },
  answers: { flexDirection: 'row', justifyContent: 'center', gap: 24, marginTop: 16, marginBottom: -8 },
  answer: { ...centred, minWidth: 72, minHeight: 44 },
  pressed: { opacity: 0.4 },
});
