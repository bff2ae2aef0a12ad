/*
 * Draws a tappable countdown from state that the home page shares. The shared countdown gives a
 * number of seconds and a delivery day, and useSecondsLeft turns those seconds into what is left
 * at each render. The result is one of three: an empty block while there is no countdown, nothing
 * once the time is up, or the full banner.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { useSecondsLeft } from '@/components/useSecondsLeft';
import { VLRConstants } from '@/config/widgetKeys';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { homeStyles } from '@/theme/homeStyles';
import { textStyle } from '@/theme/textStyle';
import { getHomePageTimerDate } from '@/utils/countdown';
import { useHome, useHomeState } from '../homeContext';
import type { WidgetProps } from './widgetTaps';

const LINK_NAME = 'app_same_day_timer';

/**
 * An ending that is not listed here is kept as plain text without its tags; "05<sup>th</sup> Mar "
 * becomes "05ᵗʰ Mar ".
 */
const RAISED: Record<string, string | undefined> = { st: 'ˢᵗ', nd: 'ⁿᵈ', rd: 'ʳᵈ', th: 'ᵗʰ' };

/** The day may have a raised ending, written as HTML: "05<sup>th</sup> Mar ". */
const withRaisedEnding = (day: string): string =>
  day.replace(/<sup>(.*?)<\/sup>/, (_, ending: string) => RAISED[ending] ?? ending);

/** How long one can still order for the next delivery. */
export const HomePageTimer = ({ widget }: WidgetProps) => {
  const { leadTo, renewCountdown } = useHome();
  const countdown = useHomeState((state) => state.countdown);
  const { seconds, deliveryDay = '' } = countdown ?? {};
  // Called ahead of both early returns, since hooks must run in the same order on each render. A
  // missing countdown counts as 0 seconds here, which is why the check for it has to come before
  // the one for time being up: the other way round, the empty block would not be drawn.
  const left = useSecondsLeft(Number(seconds ?? 0), renewCountdown);
  // Its room is there before the server has answered, so that nothing below it jumps.
  if (!countdown) {
    return <View style={[homeStyles.homeBannersSeparator, homeStyles.homepageTimerBg, styles.ground]} />;
  }
  if (left <= 0) return null;

  // Falsy parts, such as an empty string, are filtered out before the joining below, so they leave
  // no stray colon.
  const { hours, minutes, seconds: lastPart } = getHomePageTimerDate(left);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.9}
      style={homeStyles.homeBannersSeparator}
      onPress={() => {
        leadTo.sameDayGifts();
        AdobeAnalyticsTracker.onSelectCategory(LINK_NAME, LINK_NAME);
      }}
    >
      <Image source={widget.backGroundImage} style={[homeStyles.homepageTimerBg, styles.ground]} />
      <View style={homeStyles.homepageTimerMainView}>
        <Image source={widget.leftImage} contentFit="contain" style={homeStyles.homepageTimerLeftImg} />
        <View style={homeStyles.TimerForSameDayMV}>
          <Text style={textStyle.lBlackBold}>Need it Today?</Text>
          <Text style={textStyle.sBlackMedium}>
            {VLRConstants.kTime_Left_For + withRaisedEnding(deliveryDay) + VLRConstants.k_Delivery}
          </Text>
          <Text style={[textStyle.xlBlackBold, styles.time]}>
            {[hours, minutes, lastPart].filter(Boolean).join(':')}
          </Text>
          <View style={homeStyles.homepageTimerButton}>
            <Text style={textStyle.sWhiteBold}>Find Gifts Now</Text>
          </View>
        </View>
      </View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  ground: { backgroundColor: Color.PRIMARY_GREY_BG },
  time: { color: Color.PRICE_RED, fontVariant: ['tabular-nums'] },
});
