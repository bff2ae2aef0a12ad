import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { StyleSheet } from 'react-native';

export interface VideoProps {
  uri: string;
  /** It has played to its end, or cannot be played. */
  onEnd: () => void;
}

/** Plays once, without a sound and over all the room that there is. */
export const Video = ({ uri, onEnd }: VideoProps) => {
  const player = useVideoPlayer(uri, (made) => {
    made.muted = true;
    made.play();
  });
  useEventListener(player, 'playToEnd', onEnd);
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') onEnd();
  });
  return (
    <VideoView player={player} nativeControls={false} contentFit="cover" style={StyleSheet.absoluteFill} />
  );
};
