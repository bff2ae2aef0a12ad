/*
 * Shows a flame, a number and a message from the store in a strip. There are three outcomes:
 * nothing when the feature is off, a transparent strip while gift or message is missing, and the
 * full strip after that.
 */
import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { useFeature } from '@/config/useFeature';
import { Image } from '@/platform/image';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { square } from '@/theme/layout';
import { pdpStyles } from '@/theme/pdpStyles';
import { textStyle } from '@/theme/textStyle';
import { useShownGift } from './useShownGift';

/** How many people look at the gift. Its room is there from the start, so that name and price stay where they are. */
export const SocialProofStripComponent = () => {
  const { gift } = useShownGift();
  const number = useAppSelector(({ pdp }) => pdp.socialStripNumber);
  const message = useAppSelector(({ pdp }) => pdp.socialStripMessage);
  const isOn = useFeature((features) => features.socialProof);
  // No room is held here, since nothing is going to fill it. The returns come after the hooks,
  // which must run on every render.
  if (!isOn) return null;
  // The number is not checked, so a number without a message leaves the strip empty.
  if (!gift || !message) return <View style={[pdpStyles.socialProofContainer, styles.empty]} />;
  return (
    <View style={pdpStyles.socialProofContainer}>
      <Image source={icons.flame} style={square(20)} />
      <Text numberOfLines={1} style={[textStyle.sPrimaryBlack, pdpStyles.stripText]}>
        <Text style={textStyle.sBlackBold}>{number}</Text>
        {` ${message.trim()}`}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({ empty: { backgroundColor: Color.TRANSPARENT } });
