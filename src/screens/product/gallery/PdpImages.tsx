/*
 * Shows one slide of a gift large, either a zoomable picture or the film, above a row of
 * thumbnails. The slides are worked out from the route's params on each render, while the chosen
 * index is kept as state. Pressing a thumbnail changes that index, and with it the large view, the
 * marked thumbnail and, for a picture, a report.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { VideoWv } from '@/components/carousel/VideoWv';
import { Picture } from '@/components/gifts/Picture';
import { useScreen } from '@/components/useScreen';
import { Color } from '@/theme/color';
import { pdpStyles } from '@/theme/pdpStyles';
import { reportPicture, slidesOf } from '../pictures';
import { ZoomPicture } from './ZoomPicture';

/**
 * getItemLayout counts on these two, so a thumbnail has to be 100 wide: slide 3 begins at 3 * 110
 * = 330. With another width the list would start at the wrong place.
 */
const SIZE = 100;
const GAP = 10;

/** The pictures of a gift over the whole screen, and its film. */
export const PdpImages = () => {
  const { navigation, params } = useScreen<'PdpImage'>();
  const { param: gift, imageDomain, productVideoLink = '' } = params;
  const { productImages = [], productExtraLargeImages = [] } = gift.productContent ?? {};
  // An image with no large version at the same index, or an empty one, uses its small path for
  // both.
  const pictures = productImages.map((path, index) => ({
    small: imageDomain + path,
    large: imageDomain + (productExtraLargeImages[index] || path),
  }));
  const slides = slidesOf(pictures, productVideoLink);
  // The film sits at index 1, right after the first picture, but only if there is a link;
  // otherwise index 1 is an ordinary picture.
  const isFilm = (index: number) => productVideoLink !== '' && index === 1;

  // The params give just the first value. The list starts no later than three slides from the end:
  // index 3 of 4 slides scrolls to slide 1.
  const [selectedIndex, setSelectedIndex] = useState(params.selectedIndex ?? 0);
  const { large = '' } = slides[selectedIndex] ?? {};
  // Reports the pictures that are pressed, not the one shown at the start.
  const select = (index: number) => {
    setSelectedIndex(index);
    if (!isFilm(index)) reportPicture(slides[index]?.large ?? '', index);
  };
  return (
    <View style={pdpStyles.pdpImageIcons}>
      <View style={pdpStyles.pdpImageIcon}>
        <Pressable
          role="button"
          aria-label="Close"
          onPress={() => navigation.goBack()}
          style={({ pressed }) => [pdpStyles.pdpCrossIcon, pressed && styles.pressed]}
        >
          <MaterialIcons aria-hidden name="close" size={36} color={Color.PRIMARY_BLACK} />
        </Pressable>
      </View>
      {isFilm(selectedIndex) ? (
        <View style={pdpStyles.pdpVideoView}>
          <VideoWv productVideoLink={productVideoLink} />
        </View>
      ) : (
        <ZoomPicture key={selectedIndex} uri={large} />
      )}
      <FlatList
        horizontal
        data={slides}
        extraData={selectedIndex}
        keyExtractor={(_, index) => `${index}`}
        getItemLayout={(_, index) => ({ length: SIZE + GAP, offset: index * (SIZE + GAP), index })}
        initialScrollIndex={Math.max(Math.min(selectedIndex, slides.length - 3), 0)}
        showsHorizontalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={[pdpStyles.imagesList, styles.thumbnails]}
        renderItem={({ item, index }) => (
          <Pressable
            role="button"
            aria-label={isFilm(index) ? 'Product video' : `Picture ${index + 1} of ${slides.length}`}
            aria-selected={index === selectedIndex}
            onPress={() => select(index)}
            style={[pdpStyles.pdpSmallImages, styles.thumbnail, index === selectedIndex && styles.selected]}
          >
            <Picture uri={item.small} style={StyleSheet.absoluteFill} />
            {isFilm(index) && (
              <MaterialIcons aria-hidden name="play-circle-fill" size={40} color={Color.WHITE} />
            )}
          </Pressable>
        )}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  pressed: { opacity: 0.5 },
  list: { flexGrow: 0 },
  thumbnails: { gap: GAP },
  thumbnail: { overflow: 'hidden', backgroundColor: Color.GREY_1 },
  selected: { borderWidth: 2, borderColor: Color.PRIMARY_GREEN_DARK },
});
