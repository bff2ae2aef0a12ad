import { type ComponentType, lazy, Suspense, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { logError } from '@/base/errorLog';
import { Image } from '@/platform/image';
import type { SplashMedia } from './splashMedia';

interface Ending {
  /** Also called when the media cannot be shown. */
  onEnd: () => void;
}

const Missing = ({ onEnd }: Ending) => {
  useEffect(onEnd, [onEnd]);
  return null;
};

/** Players are large and seldom needed: only a start that shows one loads it. */
const player = <Props extends Ending>(load: () => Promise<ComponentType<Props>>) =>
  lazy(() =>
    load().then(
      (Player) => ({ default: Player }),
      (error): { default: ComponentType<Props> } => {
        logError('splash media', error);
        return { default: Missing };
      },
    ),
  );

const Video = player(async () => (await import('@/platform/video')).Video);
const VectorAnimation = player(async () => (await import('@/platform/vectorAnimation')).VectorAnimation);

export const SplashMediaView = ({ media, onEnd }: { media: SplashMedia } & Ending) => {
  if (media.kind === 'picture')
    return <Image source={media.uri} contentFit="cover" transition={200} style={StyleSheet.absoluteFill} />;
  return (
    <Suspense>
      {media.kind === 'video' ? (
        <Video uri={media.uri} onEnd={onEnd} />
      ) : (
        <VectorAnimation {...media} onEnd={onEnd} />
      )}
    </Suspense>
  );
};
