/*
 * Draws a row of marks, one for each slide, and nothing at all for fewer than two slides. The
 * parent owns the current index; each mark compares its own place with it and takes its shape from
 * the distance. The film's triangle is chosen first, then the plain dot, and what remains is a
 * numbered pill for the slide on show and circles for the others.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Color } from '@/theme/color';
import { homeStyles } from '@/theme/homeStyles';
import { centred, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import type { CarouselSlide } from './carouselSlide';

export type DotStyle = 'dynamicSize' | 'dot';

interface MarkProps {
  index: number;
  count: number;
  currentIndex: number;
  dotStyle: DotStyle;
  isFilm: boolean;
}

const Mark = ({ index, count, currentIndex, dotStyle, isFilm }: MarkProps) => {
  const distance = Math.abs(currentIndex - index);
  const color = distance === 0 ? Color.VLR_GREEN_NEW : Color.GREY_2;
  // This comes before the check of `dotStyle`, so a film keeps its triangle in both styles. It
  // also takes the place of the pill: while the film is on show no number can be read, and only
  // the colour tells.
  if (isFilm) return <View style={[styles.play, { borderLeftColor: color }]} />;
  if (dotStyle === 'dot') return <View style={[styles.dot, { backgroundColor: color }]} />;
  // Circles shrink with distance: 8 beside the current slide, 4 two places away. Distance 0 must
  // not get here, as it would divide by zero.
  if (distance > 0) return <View style={[styles.circle, square(8 / distance)]} />;
  return (
    <View style={styles.pill}>
      <Text style={textStyle.xsWhiteMedium}>{`${index + 1}/${count}`}</Text>
    </View>
  );
};

interface CarouselDotIndicatorProps {
  banners?: CarouselSlide[];
  currentIndex: number;
  dotStyle?: DotStyle;
  /** The second slide is a film. */
  isVideo?: boolean;
}

/** Shows which of several slides is on show. */
export const CarouselDotIndicator = memo(
  ({ banners = [], currentIndex, dotStyle = 'dynamicSize', isVideo = false }: CarouselDotIndicatorProps) =>
    banners.length > 1 && (
      <View style={homeStyles.crouselDotContainer}>
        {banners.map((_, index) => (
          <Mark
            // biome-ignore lint/suspicious/noArrayIndexKey: a mark is known by its place
            key={index}
            index={index}
            count={banners.length}
            currentIndex={currentIndex}
            dotStyle={dotStyle}
            isFilm={isVideo && index === 1}
          />
        ))}
      </View>
    ),
);

const styles = StyleSheet.create({
  dot: { ...square(8), marginHorizontal: 3, borderRadius: 4 },
  /** A triangle that points to the right. */
  play: {
    marginHorizontal: 2,
    borderLeftWidth: 8,
    borderTopWidth: 5,
    borderBottomWidth: 5,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
  },
  circle: { marginHorizontal: 2, backgroundColor: Color.GREY_5, borderRadius: 10 },
  pill: {
    ...centred,
    width: 31,
    height: 18,
    marginHorizontal: 2,
    backgroundColor: Color.GREY_6,
    borderRadius: 20,
  },
});
