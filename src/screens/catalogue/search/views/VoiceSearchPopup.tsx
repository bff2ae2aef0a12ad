/*
 * Draws the voice search sheet from its props alone; it neither listens nor keeps a state. An
 * error of "error" shows the page for another try, anything else the listening page, whose words
 * and picture change once isDone is set. The understood text stands below either page when there
 * is one. Starting again and closing are left to the caller through start and cancel.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import BottomPopUp from '@/components/sheets/BottomPopUp';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { centred, square } from '@/theme/layout';
import { topCorners } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import { CircleWave } from './CircleWave';

/**
 * The area around the ring is 90 * 1.5 = 135 wide and high. The factor is the largest scale in
 * CircleWave; if one changes, the other has to follow, or the ring grows over the texts.
 */
const RING = 90;

interface VoiceSearchPopupProps {
  isVisible: boolean;
  /** "error" when nothing was understood. */
  error: string;
  /** What was understood. */
  value?: string;
  /**
   * Turns the listening page into the one that confirms what was heard; it has no effect while the
   * error page is on show.
   */
  isDone: boolean;
  start: () => void;
  cancel: () => void;
}

const TryAgain = ({ start }: Pick<VoiceSearchPopupProps, 'start'>) => (
  <>
    <Text role="heading" style={textStyle.lPrimaryBlackBold}>
      Sorry! Didn’t get you
    </Text>
    <Pressable role="button" onPress={start} style={styles.tryAgain}>
      <View style={styles.ringArea}>
        <MaterialIcons aria-hidden name="mic" size={50} color={Color.ALERT_RED} />
      </View>
      <Text style={[textStyle.mPrimaryBlackMedium, styles.alert]}>Tap the microphone to try again</Text>
    </Pressable>
  </>
);

/**
 * The picture is positioned absolutely, so it lies in the middle of the ring and takes no room
 * beside it. The ring goes on pulsing after isDone.
 */
const Listening = ({ isDone }: Pick<VoiceSearchPopupProps, 'isDone'>) => (
  <>
    <Text role="heading" style={textStyle.lPrimaryBlackBold}>
      {isDone ? 'We got it' : 'What are you looking for?'}
    </Text>
    <View style={styles.ringArea}>
      <CircleWave size={RING} />
      <Image source={isDone ? icons.success : icons.microphone} style={styles.picture} />
    </View>
    <Text role="status" style={textStyle.mGrey5}>
      {isDone ? 'Showing result for...' : 'Listening...'}
    </Text>
  </>
);

/** Listens to the shopper, and shows what it has understood. */
export const VoiceSearchPopup = ({
  isVisible,
  error,
  value = '',
  isDone,
  start,
  cancel,
}: VoiceSearchPopupProps) => (
  <BottomPopUp isVisible={isVisible} label="Voice search" onClosing={cancel} closeModal={() => undefined}>
    <View style={styles.sheet}>
      {error === 'error' ? <TryAgain start={start} /> : <Listening isDone={isDone} />}
      {value !== '' && <Text style={[textStyle.lPrimaryBlackBold, styles.value]}>{value}</Text>}
    </View>
  </BottomPopUp>
);

const styles = StyleSheet.create({
  sheet: { ...topCorners(16), alignItems: 'center', gap: 16, padding: 24, backgroundColor: Color.WHITE },
  // As large as the ring grows.
  ringArea: { ...centred, ...square(RING * 1.5) },
  picture: { ...square(50), position: 'absolute' },
  tryAgain: { alignItems: 'center', gap: 16 },
  alert: { color: Color.ALERT_RED, textAlign: 'center' },
  value: { textAlign: 'center' },
});
