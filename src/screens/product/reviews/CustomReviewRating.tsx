/*
 * Draws one review as a row: on the left a coloured badge with the reviewer's initial above the
 * name, on the right a box with stars, quoted text and date.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Color } from '@/theme/color';
import { centred, outline, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { DD_MM_YYYY_hh_mm_A } from '@/utils/dateFormats';
import { getDeliveryDateFromTimeStamp } from '@/utils/days';
import { random_bg_color } from '@/utils/texts';
import { Stars } from './Stars';

interface CustomReviewRatingProps {
  /**
   * The badge shows the first character in capitals. Spreading the name splits it by code point,
   * so an emoji is not cut in half, and an empty name leaves the badge blank.
   */
  name: string;
  /** Milliseconds since 1970. */
  date: number;
  review: string;
  /** Out of five. */
  overallRating: number;
}

/** What one buyer says. */
export const CustomReviewRating = ({ name, date, review, overallRating }: CustomReviewRatingProps) => {
  // The function itself is handed over, not its result, so React calls it once on mounting and the
  // colour stays the same when the row is drawn again.
  const [backgroundColor] = useState(random_bg_color);
  // Rounded up to a whole number for both the figure and the stars: 4.5 and 4.1 both become 5, so
  // no half star appears here.
  const rating = Math.ceil(overallRating);
  return (
    <View style={styles.row}>
      <View style={styles.reviewer}>
        <View aria-hidden style={[styles.badge, { backgroundColor }]}>
          <Text style={textStyle.xxlWhiteBold}>{[...name][0]?.toUpperCase()}</Text>
        </View>
        <Text numberOfLines={2} style={[textStyle.sPrimaryBalckMedium, styles.name]}>
          {name}
        </Text>
      </View>
      <View style={styles.box}>
        <View style={styles.rating}>
          <Text style={textStyle.xlOrangeBold}>{rating}</Text>
          <Stars rating={rating} />
        </View>
        <Text style={[textStyle.mPrimaryBlackMedium, styles.review]}>{`"${review}"`}</Text>
        <Text style={[textStyle.sGrey5, styles.date]}>
          {getDeliveryDateFromTimeStamp(date, DD_MM_YYYY_hh_mm_A)}
        </Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  reviewer: { alignItems: 'center', width: '24%', gap: 8 },
  badge: { ...centred, ...square(60), borderRadius: 30 },
  name: { textAlign: 'center' },
  box: { ...outline(Color.GREY_3), flex: 1, gap: 8, padding: 12, borderRadius: 8 },
  rating: { ...row, gap: 8 },
  review: { fontStyle: 'italic' },
  date: { textAlign: 'right' },
});
