import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, TouchableWithoutFeedback, View } from 'react-native';
import { VideoPage, type VideoPageHandle } from '@/platform/videoPage';
import { type CarouselSlide, campaignOf, type SlideTap } from './carouselSlide';

interface VideoWvProps<Slide> {
  productVideoLink?: string;
  /** The slide that the video stands on: with it, a film of the large video site answers to taps, not to play. */
  item?: Slide;
  linkName?: string;
  onClick?: SlideTap<Slide>;
  /** The slide's place in its carousel, and the place of the one on show. */
  index?: number;
  currentIndex?: number;
  /** Told "play" and "pause" as the video does so. */
  handleMessage?: (message: string) => void;
}

/** The film of a gift. It stops when its slide is turned away. */
export const VideoWv = <Slide extends CarouselSlide>({
  productVideoLink = '',
  item,
  linkName = '',
  onClick,
  index = 0,
  currentIndex = index,
  handleMessage,
}: VideoWvProps<Slide>) => {
  const page = useRef<VideoPageHandle>(null);
  const follow = useEffectEvent((shown: number) => {
    if (shown !== index) page.current?.post('pause');
  });
  useEffect(() => follow(currentIndex), [currentIndex]);

  const isFromVideoSite = productVideoLink.includes('youtube');
  const film = (
    <VideoPage
      ref={page}
      url={productVideoLink}
      label="Product video"
      // The site's player has links that lead out of it.
      mayLoad={(url) => !isFromVideoSite || !url || url.includes('embed') || url.includes('blank')}
      onMessage={(message) => handleMessage?.(message)}
    />
  );
  if (!isFromVideoSite || !item) return film;
  return (
    <TouchableWithoutFeedback onPress={() => onClick?.(item, campaignOf(item), linkName, index)}>
      <View role="button" aria-label="Product video" style={styles.area}>
        <View pointerEvents="none" style={styles.area}>
          {film}
        </View>
      </View>
    </TouchableWithoutFeedback>
  );
};

const styles = StyleSheet.create({ area: { flex: 1 } });
