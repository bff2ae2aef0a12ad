/*
 * Draws one pressable row: icon, title, optional badge and amount, and an end that RowEnd turns
 * from an arrow into a spinner while the page is awaited. Badge and amount need both showText and
 * a value of their own, so one can be there without the other. Being busy changes only the looks
 * and aria-busy: onPress still fires, and repeated presses are for the caller to handle.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { row, rowApart, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { RowEnd } from './RowEnd';

interface CardViewProps {
  title: string;
  /**
   * A number, as React Native gives for a bundled image, and not the address of a picture.
   */
  imagePath: number;
  onPress: () => void;
  /** The page that it leads to is on its way. */
  isBusy?: boolean;
  /** Shows amount and badge. */
  showText?: boolean;
  /** Text of the badge; "" for none. */
  labelKey?: string;
  /** -1 for none. */
  price?: string | -1;
}

/** A row of the account menu. */
export const CardView = ({
  title,
  imagePath,
  onPress,
  isBusy,
  showText = false,
  labelKey = '',
  price = -1,
}: CardViewProps) => (
  <Pressable
    accessibilityRole="button"
    aria-busy={isBusy}
    onPress={onPress}
    style={({ pressed }) => [styles.card, pressed && styles.pressed]}
  >
    <Image source={imagePath} contentFit="contain" style={square(24)} />
    <View style={styles.texts}>
      <Text style={[textStyle.mPrimaryBlackMedium, styles.title]}>{title}</Text>
      {showText && labelKey !== '' && (
        <LinearGradient
          colors={[Color.RED_GRADIENT2, Color.RED_GRADIENT]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.badge}
        >
          <Text style={textStyle.xsWhiteSemiBold}>{labelKey}</Text>
        </LinearGradient>
      )}
    </View>
    {showText && price !== -1 && <Text style={textStyle.lPrimaryBlackBold}>{price}</Text>}
    <RowEnd isBusy={isBusy} />
  </Pressable>
);

/**
 * The texts take all the free width, which pushes amount and arrow to the end of the row. Within
 * them the title may shrink, so a long one wraps and leaves room for the badge.
 */
const styles = StyleSheet.create({
  card: { ...rowApart, gap: 12, minHeight: 56, paddingLeft: 16, paddingRight: 10 },
  pressed: { backgroundColor: Color.VLR_Light_Background },
  texts: { ...row, flex: 1, gap: 8 },
  title: { flexShrink: 1 },
  badge: { paddingHorizontal: 6, paddingVertical: 3, borderRadius: 4 },
});
