import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { homeStyles } from '@/theme/homeStyles';
import { SpeechBubble } from './SpeechBubble';

const SHOWN_FOR = 3000;
const BOUNCE = { duration: 300, useNativeDriver: Platform.OS !== 'web' };

/** Asks for a look at the place of delivery right above it, once and for a moment. The screen decides whether it asks. */
export const DeliveryUrgencyToast = ({ top = 0 }: { top?: number }) => {
  const message = useFeature((features) => features.locationConfirmPopup);
  const [isVisible, setIsVisible] = useState(true);
  const [offset] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isVisible) return;
    const timer = setTimeout(() => setIsVisible(false), SHOWN_FOR);
    const bounce = Animated.loop(
      Animated.sequence([
        Animated.timing(offset, { ...BOUNCE, toValue: 15 }),
        Animated.timing(offset, { ...BOUNCE, toValue: 0 }),
      ]),
    );
    bounce.start();
    return () => {
      clearTimeout(timer);
      bounce.stop();
    };
  }, [isVisible, offset]);

  if (!isVisible) return null;
  return (
    <Animated.View style={[homeStyles.locationContainer, { top, transform: [{ translateY: offset }] }]}>
      <SpeechBubble
        message={message}
        fallback={String.defaultLocationPopUpText}
        pointer="left"
        onPress={() => setIsVisible(false)}
      />
    </Animated.View>
  );
};
