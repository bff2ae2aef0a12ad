/*
 * Draws the card of a toast as layers: a white or caller-given fill, a faint tint over it, a
 * coloured bar, then the icon and the texts. The host looks up icon and colours by the toast's
 * kind and hands the texts and `props` on from the store. The card keeps no state, so a newer
 * toast simply redraws it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Image, type ImageSource } from '@/platform/image';
import { Color } from '@/theme/color';
import { gateStyles } from '@/theme/gateStyles';
import { square } from '@/theme/layout';
import { lifted } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import type { ToastOptions } from './toasts';

interface ToastMsgViewProps extends Pick<ToastOptions, 'text1' | 'text2' | 'props'> {
  icon: ImageSource | number;
  /** Of the border and the left bar; the pictures have theirs. */
  color: string;
  /** A faint tint of the card. */
  backgroundColor?: string;
}

/** The card of one toast. */
const ToastMsgView = ({ icon, color, backgroundColor, text1, text2, props }: ToastMsgViewProps) => {
  // A kind with its own tint ignores the caller's fill and stays on white. Flattening is needed
  // because the style may be nested or an array.
  const ownFill = backgroundColor ? undefined : StyleSheet.flatten(props?.style)?.backgroundColor;
  const onFill = ownFill ? styles.onFill : undefined;
  // The last style entry follows the caller's, so `props.style` cannot change the border colour.
  return (
    <View
      role="alert"
      style={[
        gateStyles.customToastMainView,
        styles.card,
        props?.style,
        { borderColor: color, backgroundColor: ownFill ?? Color.WHITE },
      ]}
    >
      <View style={[StyleSheet.absoluteFill, { backgroundColor }]} />
      <View style={[gateStyles.customToastView, { backgroundColor: color }]} />
      <View style={gateStyles.toastIcon}>
        <Image source={icon} tintColor={ownFill ? Color.WHITE : undefined} style={styles.icon} />
      </View>
      <View style={gateStyles.textView}>
        <Text style={[textStyle.mPrimaryBlackBold, onFill]}>{text1}</Text>
        {Boolean(text2) && <Text style={[textStyle.sGrey5Regular, onFill]}>{text2}</Text>}
      </View>
    </View>
  );
};

export default ToastMsgView;

const styles = StyleSheet.create({
  card: { ...lifted(4), width: '95%' },
  icon: square(25),
  onFill: { color: Color.WHITE },
});
