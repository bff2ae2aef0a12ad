import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { useSecondsLeft } from '@/components/useSecondsLeft';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import type { HomePageTimer } from '@/store/homePageTimer';
import { Color } from '@/theme/color';
import { row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { getProductDetailsTime } from '@/unplaced/utils/countdown';

interface ProductPageTimerProps {
  timerDetails: HomePageTimer;
  /** Asks for the time left once it is up, and again each second until there is an answer. */
  productDeliveryTimeLeft: () => void;
}

/** How long the gift can still be ordered for today. It counts on while the app is in the background. */
export const ProductPageTimer = ({ timerDetails, productDeliveryTimeLeft }: ProductPageTimerProps) => {
  const left = useSecondsLeft(Number(timerDetails.seconds ?? 0), productDeliveryTimeLeft);
  if (!(left > 0)) return null;
  return (
    <View role="timer" style={styles.strip}>
      <Image source={icons.alarm} style={square(14)} />
      <Text style={textStyle.sPrimaryBlackMedium}>
        {String.Order_in}
        <Text style={styles.time}>{` ${getProductDetailsTime(left)}`}</Text>
        {String.to_get_it_delivered_today}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  strip: { ...row, justifyContent: 'center', gap: 6, padding: 8, backgroundColor: Color.LIGHTEST_ORANGE },
  time: { color: Color.PRICE_RED },
});
