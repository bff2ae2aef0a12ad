import { FlatList, StyleSheet, Text, View } from 'react-native';
import { asText } from '@/base/records';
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
      <Text
        role="heading"
        style={[textStyle.lPrimaryBlackBold, giftStyle.customerReviewHeader, styles.heading]}
      >
        {String.Hear_it_from_our_customers}
      </Text>
      <FlatList
        horizontal
        data={data}
        keyExtractor={(review) => asText(review.identifier ?? review.type)}
        // One and the edge of the next are in sight; the others need not hold up the page.
        initialNumToRender={2}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
        renderItem={({ item }) => <RatingReviewsItem data={item} onClickViewReviews={onClickViewReviews} />}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  strip: { paddingBottom: 12 },
  // In line with the cards.
  heading: { paddingHorizontal: 12 },
  cards: { paddingHorizontal: 7, paddingVertical: 4 },
});
