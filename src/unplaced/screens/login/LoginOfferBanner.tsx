import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { AppConstant } from '@/config/constants';
import { useFeature } from '@/config/useFeature';
import { Image } from '@/platform/image';

/** Milliseconds until the picture comes, and in which it appears. */
const DELAY = 800;
const FADE = 150;

/** A picture with an offer, as tall and wide as the box that it stands in. */
export const LoginOfferBanner = ({ headerTitle }: { headerTitle?: string }) => {
  const uri = useFeature(({ bannerUrl }) => bannerUrl);
  const isOn = useFeature(({ bannerOnLoginEnabled }) => bannerOnLoginEnabled);
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 1,
      delay: DELAY,
      duration: FADE,
      useNativeDriver: true,
    });
    fade.start();
    return () => fade.stop();
  }, [opacity]);

  if (!isOn || !uri || headerTitle === AppConstant.Verify_Mobile_Number) return null;
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
      <Image source={{ uri }} contentFit="fill" style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
};
