/*
 * Shows a video page in a black layer with a close button. The caller owns `visible`: both the
 * button and the layer's own closing end in `onTouchOutside`, which has to turn it off. The
 * playing options are added to the address before it is handed to the page.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, View } from 'react-native';
import { Layer } from '@/components/sheets/Layer';
import { VideoPage } from '@/platform/videoPage';
import { Color } from '@/theme/color';
import { videoPlayStyle } from '@/unplaced/theme/videoPlayStyle';

interface VideoPlayerProps {
  visible: boolean;
  videoUrl: string;
  onTouchOutside: () => void;
}

/**
 * Has no leading "?" or "&", as the right one depends on the address.
 */
const PLAYING = 'loop=1&rel=0&autoplay=1';

/** The film of a gift over the whole screen, which plays at once and again and again. */
export const VideoPlayer = ({ visible, videoUrl, onTouchOutside }: VideoPlayerProps) => {
  // Turns "clip" into "clip?" plus the options, and "clip?t=5" into "clip?t=5&" plus the options.
  // `mayLoad` compares with this same string, so page and check must share it. It is built even
  // while hidden, so `videoUrl` has to be a string by then.
  const address = `${videoUrl}${videoUrl.includes('?') ? '&' : '?'}${PLAYING}`;
  return (
    <Layer
      isVisible={visible}
      onClose={onTouchOutside}
      position="centre"
      motion="fade"
      isBackdropFading={false}
      backdropColor={Color.BLACK}
      label="Product video"
    >
      <Pressable
        role="button"
        aria-label="Close"
        hitSlop={8}
        onPress={onTouchOutside}
        style={[videoPlayStyle.closeTouchableStyle, styles.close]}
      >
        <View style={videoPlayStyle.crossIconStyle}>
          <MaterialIcons aria-hidden name="close" size={16} color={Color.WHITE} />
        </View>
      </Pressable>
      <View style={videoPlayStyle.mainDialogStyle}>
        <VideoPage
          url={address}
          label="Product video"
          playsAtOnce
          // The player has links that lead out of it.
          mayLoad={(url) => url === address || url.includes('embed') || url.includes('blank')}
        />
      </View>
    </Layer>
  );
};

const styles = StyleSheet.create({ close: { marginEnd: 16 } });
