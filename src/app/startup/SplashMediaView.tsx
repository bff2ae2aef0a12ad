/*
 * Shows the media of the splash: a picture directly, a video or an animation through a player
 * loaded on demand. If a player cannot be loaded, `Missing` takes its place and reports the end,
 * so the start is not held up.
 */
import { type ComponentType, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { logError } from '@/base/errorLog';
import { lateComponent } from '@/components/lateComponent';
import { Image } from '@/platform/image';
import type { SplashMedia } from './splashMedia';

interface Ending {
  /** Also called when the media cannot be shown. */
  onEnd: () => void;
}

/**
 * Calls `onEnd` in an effect, as a parent's state must not change during rendering. A new `onEnd`
 * would be called again.
 */
const Missing = ({ onEnd }: Ending) => {
  useEffect(onEnd, [onEnd]);
  return null;
};

/** Players are large and seldom needed: only a start that shows one loads it. */
const player = <Props extends Ending>(load: () => Promise<ComponentType<Props>>) =>
  lateComponent<Props>(() =>
    load().catch((error) => {
      logError('splash media', error);
      return Missing;
    }),
  );

const Video = player(async () => (await import('@/platform/video')).Video);
const VectorAnimation = player(async () => (await import('@/platform/vectorAnimation')).VectorAnimation);

export const SplashMediaView = ({ media, onEnd }: { media: SplashMedia } & Ending) => {
  // A picture has no end of its own: `onEnd` is not called for it.
  if (media.kind === 'picture')
    return <Image source={media.uri} contentFit="cover" transition={200} style={StyleSheet.absoluteFill} />;
  return media.kind === 'video' ? (
    <Video uri={media.uri} onEnd={onEnd} />
  ) : (
    <VectorAnimation {...media} onEnd={onEnd} />
  );
};
