import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { useSwing } from '@/components/useSwing';
import { Image } from '@/platform/image';
import { appWindow } from '@/platform/window';
import { row, square } from '@/theme/layout';
import { scaled } from '@/theme/scaling';
import { textStyle } from '@/theme/textStyle';
import { usePdp, usePdpState } from '../pdpContext';

const TIME_TO_READ = 5000;

/** Points at the faster way of delivery for a while. */
export const AnimatedTooltip = () => {
  const { store } = usePdp();
  const isUp = usePdpState((state) => state.toolTipVisible);
  // The room that the page keeps for the hint stays until its time is over: nothing moves under a finger.
  const [isTappedAway, setTappedAway] = useState(false);
  const offset = useSwing(12, 500);

  useEffect(() => {
    const showAndHideToolTip = (toolTipVisible: boolean) => store.setState({ toolTipVisible });
    showAndHideToolTip(true);
    const timer = setTimeout(() => showAndHideToolTip(false), TIME_TO_READ);
    return () => {
      clearTimeout(timer);
      showAndHideToolTip(false);
    };
  }, [store]);

  if (!isUp || isTappedAway) return null;
  return (
    <Animated.View style={[styles.hint, { transform: [{ translateY: offset }] }]}>
      <Pressable onPress={() => setTappedAway(true)}>
        <View style={styles.arrow} />
        <View style={styles.box}>
          <Image source={icons.infoIcon} style={square(16)} />
          <Text style={textStyle.sPrimaryBalckMedium}>Faster delivery options available</Text>
        </View>
      </Pressable>
    </Animated.View>
  );
};

const LIGHT_BLUE = '#E6EEFB';

const styles = StyleSheet.create({
  // Over what stands below the two ways of delivery.
  hint: { position: 'absolute', bottom: 4, left: 16, right: 16, zIndex: 1 },
  // Below the left one of the two.
  arrow: {
    ...square(0),
    marginLeft: (appWindow.width / 2 - scaled(40)) / 2,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderBottomWidth: 9,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: LIGHT_BLUE,
  },
  box: { ...row, gap: 8, padding: 8, borderRadius: 8, backgroundColor: LIGHT_BLUE },
});
