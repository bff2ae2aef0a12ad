import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { String } from '@/config/texts';
import { giftStyle } from '@/theme/giftStyle';
import { textStyle } from '@/theme/textStyle';
import type { ReviewEntry } from '../records';
import { RatingReviewsItem } from './RatingReviewsItem';

interface ReviewRatingProps {
  /** Reviews, and at the end the entry that leads to all of them. */
  data?: ReviewEntry[];
  onClickViewReviews: () => void;
}

/** What customers say, on cards in a row. */
export const ReviewRating = ({ data = [], onClickViewReviews }: ReviewRatingProps) => {
  if (!data.length) return null;
  return (
    <View style={styles.strip}>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, giftStyle.customerReviewHeader]}>
        {String.Hear_it_from_our_customers}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {data.map((review) => (
          <RatingReviewsItem
            key={review.identifier ?? review.type}
            data={review}
            onClickViewReviews={onClickViewReviews}
          />
        ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  strip: { paddingBottom: 12 },
  cards: { paddingHorizontal: 7, paddingVertical: 4 },
});
