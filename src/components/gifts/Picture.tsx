import type { ImageStyle, StyleProp } from 'react-native';
import { Image } from '@/platform/image';

interface PictureProps {
  /** Nothing leaves its place empty. */
  uri: string;
  style?: StyleProp<ImageStyle>;
}

/** A remote picture for long lists. A tile that goes on to the next gift does not show the last one's picture. */
export const Picture = ({ uri, style }: PictureProps) => (
  <Image source={uri || null} recyclingKey={uri} style={style} />
);
