import { Image } from 'expo-image';

export {
  Image,
  ImageBackground,
  type ImageProps,
  type ImageSource,
  type ImageStyle,
} from 'expo-image';

/** Loads pictures that are soon to be drawn. */
export const loadAhead = (addresses: string[]): void => {
  Image.prefetch(addresses).catch(() => undefined);
};
