/*
 * Shows a bouncing bubble from the first render until three seconds have passed or it is tapped,
 * whichever comes first. The outer component holds the visibility and the timer, the inner one the
 * swing and the words, so hiding the hint unmounts both of the latter.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useSwing } from '@/components/useSwing';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { homeStyles } from '@/theme/homeStyles';
import { SpeechBubble } from './SpeechBubble';

const SHOWN_FOR = 3000;

const BouncingHint = ({ top, onPress }: { top: number; onPress: () => void }) => {
  const message = useFeature((features) => features.locationConfirmPopup);
  const offset = useSwing(15, 300);
  return (
    <Animated.View style={[homeStyles.locationContainer, { top, transform: [{ translateY: offset }] }]}>
      <SpeechBubble
        message={message}
        fallback={String.defaultLocationPopUpText}
        pointer="left"
        onPress={onPress}
      />
    </Animated.View>
  );
};

/** Asks for a look at the place of delivery right above it, once and for a moment. The screen decides whether it asks. */
export const DeliveryUrgencyToast = ({ top = 0 }: { top?: number }) => {
  // Nothing sets this back to true, so the hint returns only with a new mount.
  const [isVisible, setVisible] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setVisible(false), SHOWN_FOR);
    // Stops the timer if the screen goes before the three seconds are over.
    return () => clearTimeout(timer);
  }, []);
  return isVisible && <BouncingHint top={top} onPress={() => setVisible(false)} />;
};
