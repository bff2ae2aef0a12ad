import { asNumber, asRecord, asText, isRecord, type LooseRecord } from '@/base/records';

/** What is drawn over the app's own splash picture while the start goes on. */
export type SplashMedia =
  | { kind: 'video'; uri: string }
  | { kind: 'animation'; json: LooseRecord; speed: number; isLooping: boolean }
  | { kind: 'picture'; uri: string };

/** Given the configuration that an earlier run has loaded. Media that lack something are none. */
export const readMedia = (config: unknown): SplashMedia | undefined => {
  const { activeValue, video, animation, splashImage } = asRecord(config);
  const { json, speed, loop } = asRecord(animation);
  switch (asText(activeValue).toLowerCase()) {
    case 'video':
      return video ? { kind: 'video', uri: asText(video) } : undefined;
    case 'animation':
      return isRecord(json) && json.layers
        ? { kind: 'animation', json, speed: asNumber(speed, 1), isLooping: Boolean(loop) }
        : undefined;
    case 'splashimage':
      return splashImage ? { kind: 'picture', uri: asText(splashImage) } : undefined;
    default:
      return undefined;
  }
};

/**
 * Whether the start waits for the media's end. A looping animation has none, and just fills the time. Written in
 * capitals, a video or an animation is shown but not waited for.
 */
export const hasToEnd = (media: SplashMedia | undefined, config: unknown): boolean => {
  if (!media || media.kind === 'picture' || (media.kind === 'animation' && media.isLooping)) return false;
  return media.kind === asRecord(config).activeValue;
};
