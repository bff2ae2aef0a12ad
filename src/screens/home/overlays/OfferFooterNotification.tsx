import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useFeature } from '@/config/useFeature';
import { aboveBottomBar } from '@/theme/layout';

const SHOWN_FOR = 60_000;

/** Keeps the foot of the page clear of the system's bar during its first minute, while the shop has footer offers on. */
export const OfferFooterNotification = () => {
  const isOn = useFeature((features) => features.enableOfferNotification);
  const [isOver, setIsOver] = useState(false);

  useEffect(() => {
    if (!isOn) return;
    const timer = setTimeout(() => setIsOver(true), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [isOn]);

  return isOn && !isOver && <View style={aboveBottomBar} />;
};
