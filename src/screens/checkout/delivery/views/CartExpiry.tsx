import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { icons } from '@/assets/icons';
import { asRecord } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { Preferences } from '@/config/preferences';
import { getCartExpiryDetails } from '@/network/operations/cart';
import { backgroundTimer } from '@/platform/backgroundTimer';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { getExpiryDate } from '@/utils/countdown';

/** How long a gift of the cart can still be ordered for today. */
export interface CartExpiryDetails {
  /** It is time to count down. */
  nearToExpiry?: boolean;
  expiryInSec?: number;
  /** Milliseconds after which to ask again; 0 is never. */
  hitAfterInMs?: number;
  /** Number of the gift in the cart at the moment of the answer. */
  cartItemIndex?: number;
  /** The key of that gift, noted by the page that takes the answer: numbers move. */
  gift?: string;
}

interface CartExpiryProps {
  cartExpiryDetails?: CartExpiryDetails;
  /** Takes what the server says later on, and the record with 0 seconds when the time is up. It comes back as a property. */
  changeExpiryDetails: (details: CartExpiryDetails) => void;
  extraStyle?: StyleProp<ViewStyle>;
}

interface CountdownProps {
  seconds: number;
  onEnd: () => void;
  style?: StyleProp<ViewStyle>;
}

const Countdown = ({ seconds, onEnd, style }: CountdownProps) => {
  const [left, setLeft] = useState(seconds);
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    // Timers rest while the phone sleeps; the clock goes on.
    const over = Date.now() + seconds * 1000;
    const timer = backgroundTimer.setInterval(() => {
      const now = Math.max(0, Math.ceil((over - Date.now()) / 1000));
      setLeft(now);
      if (now > 0) return;
      backgroundTimer.clear(timer);
      end();
    }, 1000);
    Preferences.setItem(Preferences.INTERVAL_ID, timer);
    return () => backgroundTimer.clear(timer);
  }, [seconds]);

  return (
    left > 0 && (
      <View style={[styles.strip, style]}>
        <Image source={icons.truckFastBlue} style={square(20)} />
        <Text numberOfLines={1} style={textStyle.sPrimaryBlackMedium}>
          {'Time left to get delivered today '}
          <Text style={styles.time}>{getExpiryDate(left)}</Text>
        </Text>
      </View>
    )
  );
};

const AskAgain = ({ after, onAnswer }: { after: number; onAnswer: (details: CartExpiryDetails) => void }) => {
  const answer = useEffectEvent(onAnswer);

  useEffect(() => {
    let isWanted = true;
    const timer = backgroundTimer.setTimeout(async () => {
      const reply = await getCartExpiryDetails();
      if (isWanted && isSuccess(reply) && reply.cartExpiryDetails) answer(asRecord(reply.cartExpiryDetails));
    }, after);
    Preferences.setItem(Preferences.TIMEOUT_ID, timer);
    return () => {
      isWanted = false;
      backgroundTimer.clear(timer);
    };
  }, [after]);

  return null;
};

/**
 * Counts down to the last moment for delivery today, once that is near; until then it shows nothing, and asks the server
 * when the server said to. The ids of its timers are kept where `clearTimerDetails` finds them when the order is made.
 */
export const CartExpiry = ({ cartExpiryDetails = {}, changeExpiryDetails, extraStyle }: CartExpiryProps) => {
  const { nearToExpiry, expiryInSec = 0, hitAfterInMs = 0 } = cartExpiryDetails;
  if (!nearToExpiry)
    return hitAfterInMs > 0 && <AskAgain after={hitAfterInMs} onAnswer={changeExpiryDetails} />;
  return (
    expiryInSec > 0 && (
      <Countdown
        key={expiryInSec}
        seconds={expiryInSec}
        onEnd={() => changeExpiryDetails({ ...cartExpiryDetails, expiryInSec: 0 })}
        style={extraStyle}
      />
    )
  );
};

const styles = StyleSheet.create({
  strip: { ...row, justifyContent: 'center', columnGap: 8, padding: 8, backgroundColor: Color.BLUE_BG },
  time: { ...textStyle.mPrimaryBlackBold, color: Color.NEW_BLUE },
});
