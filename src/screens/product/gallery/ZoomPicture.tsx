import { useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/image';
import { pdpStyles } from '@/theme/pdpStyles';
import { createZoom } from './zoom';

/** A large picture that two fingers or a double tap enlarge. */
export const ZoomPicture = ({ uri }: { uri: string }) => {
  const frame = useRef<View>(null);
  const [{ panHandlers, transform, setFrame }] = useState(createZoom);
  return (
    <View
      ref={frame}
      onLayout={() => frame.current?.measureInWindow(setFrame)}
      style={[pdpStyles.pdpLargeImage, styles.frame]}
      {...panHandlers}
    >
      <Animated.View style={[styles.picture, styles.untouched, { transform }]}>
        <Image source={uri} contentFit="contain" accessibilityLabel="Large picture" style={styles.picture} />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  // In a browser the page itself would be enlarged.
  frame: { overflow: 'hidden', touchAction: 'none', userSelect: 'none' } as object,
  picture: { flex: 1 },
  // A browser would drag the picture away.
  untouched: { pointerEvents: 'none' },
});
