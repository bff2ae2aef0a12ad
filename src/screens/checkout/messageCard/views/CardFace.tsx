/*
 * Draws the card from four plain values, with the words in the right half of a picture that fills
 * the whole card. It keeps no state, so it shows whatever it is handed on each render. A ticked
 * `checked` leaves the sender's name out.
 */
import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { Image } from '@/platform/image';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';
import { lifted } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import type { Card } from '../cardModel';

export type CardFaceProps = Pick<Card, 'receipientsName' | 'messagecard' | 'sendersName' | 'checked'>;

/**
 * Lines beyond these are cut off without dots. At a line height of 16 the message takes up to 12 *
 * 16 = 192 in height.
 */
const MOST_LINES = 12;

/** The card as the receiver gets it. */
export const CardFace = ({ receipientsName, messagecard, sendersName, checked }: CardFaceProps) => (
  <View role="img" aria-label="The card" style={styles.card}>
    <Image
      source={icons.messageTemplate}
      contentFit="fill"
      style={[StyleSheet.absoluteFill, styles.picture]}
    />
    <View style={styles.page}>
      <Text style={styles.text}>{receipientsName}</Text>
      <Text numberOfLines={MOST_LINES} ellipsizeMode="clip" style={styles.text}>
        {messagecard}
      </Text>
      {!checked && <Text style={styles.text}>{sendersName}</Text>}
    </View>
  </View>
);

/**
 * Leaves 28 free on each side and is worked out once, when the module loads. A window of 360 gives
 * 304, where three quarters are 228 and the least height of 280 holds; a window of 500 gives 444
 * and a least height of 333.
 */
const width = appWindow.width - 2 * 28;

const styles = StyleSheet.create({
  card: {
    ...lifted(3),
    alignSelf: 'center',
    width,
    // Long names and large letters make it grow.
    minHeight: Math.max(280, width * 0.75),
    borderRadius: 8,
    backgroundColor: Color.WHITE,
  },
  picture: { borderRadius: 8 },
  page: {
    alignSelf: 'flex-end',
    width: '50%',
    rowGap: 6,
    paddingTop: 25,
    paddingBottom: 20,
    paddingLeft: 8,
    paddingRight: 18,
  },
  text: { ...textStyle.sBlackserif, lineHeight: 16 },
});
