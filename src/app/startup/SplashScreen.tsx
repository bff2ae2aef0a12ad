import { Image } from 'expo-image';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { icons } from '@/assets/icons';
import { OverPage } from '@/platform/overPage';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';
import { splashStyles } from '@/theme/splashStyles';
import { NetworkError } from './NetworkError';
import { SplashMediaView } from './SplashMediaView';
import { Splash } from './splash';

/** There is nowhere to go back to. */
const stay = () => undefined;

export const SplashScreen = () => {
  const [splash] = useState(() => new Splash());
  const { media, isOffline, isTrying } = useStore(splash.state);
  useEffect(() => {
    splash.start();
  }, [splash]);

  return (
    <>
      {/* Drawn from the beginning, for its pictures cannot be fetched when it is needed. */}
      <View aria-hidden={!isOffline} style={styles.page}>
        <NetworkError isTrying={isTrying} onRetry={splash.retry} />
      </View>
      {!isOffline && (
        <OverPage label="Velora" onRequestClose={stay}>
          <StatusBar style="light" />
          <View style={styles.ground}>
            <Image source={icons.appSplashScreen} contentFit="cover" style={splashStyles.backgroundImage} />
            {media && <SplashMediaView media={media} onEnd={splash.endMedia} />}
          </View>
        </OverPage>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  ground: {
    flex: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: appWindow.width,
    backgroundColor: Color.PRIMARY_GREEN,
  },
});
