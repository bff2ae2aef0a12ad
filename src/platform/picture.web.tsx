import type { CSSProperties } from 'react';
import { View } from 'react-native';
import type { PictureProps } from './picture';

const filling: CSSProperties = { width: '100%', height: '100%', objectFit: 'cover' };

/** The image package draws each picture three times before it is there, which a list in motion feels. */
export const Picture = ({ uri, style }: PictureProps) => (
  <View style={[style, { overflow: 'hidden' }]}>
    {uri !== '' && <img key={uri} src={uri} alt="" draggable={false} style={filling} />}
  </View>
);
