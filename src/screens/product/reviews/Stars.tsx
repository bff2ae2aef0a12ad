/*
 * Draws five star icons for a rating and reads them out as one image.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { View } from 'react-native';
import { Color } from '@/theme/color';
import { row } from '@/theme/layout';

const STARS = [1, 2, 3, 4, 5];

/**
 * Rounds to the nearest half: for the fifth star, 4.8 gives a full one, 4.3 a half and 4.2 an
 * empty one.
 */
const glyphOf = (star: number, rating: number) => {
  if (rating >= star - 0.25) return 'star';
  return rating >= star - 0.75 ? 'star-half' : 'star-outline';
};

/** A rating out of five, in halves. */
export const Stars = ({ rating, size = 16 }: { rating: number; size?: number }) => (
  <View accessible role="img" aria-label={`${rating} of 5 stars`} style={row}>
    {STARS.map((star) => (
      <MaterialIcons key={star} name={glyphOf(star, rating)} size={size} color={Color.ORANGE} />
    ))}
  </View>
);
