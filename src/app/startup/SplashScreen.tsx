/*
 * Draws the start: the splash with its media, or the network page in its place. One `Splash` per
 * mount owns the state; this component follows its store and passes `retry` and `endMedia` back to
 * it as callbacks.
 */
import { useNavigationState } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { icons } from '@/assets/icons';
import { backKey } from '@/platform/backKey';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { splashStyles } from '@/theme/splashStyles';
import { NetworkError } from './NetworkError';
import { SplashMediaView } from './SplashMediaView';
import { Splash } from './splash';

/** For the back key: only the end of the start leads to the home page. */
const stay = () => undefined;

export const SplashScreen = () => {
  // Made in the initializer, so that later renders keep the same object and its progress.
  const [splash] = useState(() => new Splash());
  const { media, isOffline, isLong, isTrying } = useStore(splash.state);
  useEffect(() => {
    splash.start();
  }, [splash]);
  // With the home page drawn beneath there are two routes, so 2 > 1 holds; the splash alone gives
  // 1.
  const isHomeBeneath = useNavigationState(({ routes }) => routes.length > 1);
  // What `take` returns is the cleanup, so the key is given back when the splash goes.
  useEffect(() => (isHomeBeneath ? backKey.take(stay) : undefined), [isHomeBeneath]);

  return (
    <>
      {/* Drawn before it is needed, for its pictures cannot be fetched then. */}
      {(isOffline || isLong) && (
        <View aria-hidden={!isOffline} style={styles.page}>
          <NetworkError isTrying={isTrying} onRetry={splash.retry} />
        </View>
      )}
      {!isOffline && (
        <View role="dialog" aria-label="Velora" style={styles.ground}>
          <StatusBar style="light" />
          <Image source={icons.appSplashScreen} contentFit="cover" style={splashStyles.backgroundImage} />
          {media && <SplashMediaView media={media} onEnd={splash.endMedia} />}
        </View>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: Color.PRIMARY_GREEN },
});
