/*
 * Draws one card in the row of reviews. The entry's type decides which: a link to all reviews, or
 * a review with avatar, stars, age, text and two tags. The age comes from a clock hook, so it is
 * taken anew as time passes and not only when the data changes. The card holds no state, and the
 * tap on the link goes to the caller.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useClock } from '@/base/clock';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { giftStyle } from '@/theme/giftStyle';
import { row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import type { ReviewEntry } from '../records';
import { avatarColor, timeAgo } from './reviewTexts';

const STARS = [1, 2, 3, 4, 5];

/** `rating` counts to ten, two for a star. */
const Stars = ({ rating }: { rating: number }) => {
  // Halves are rounded up: 7 gives 3.5 and so 4 stars, 10 gives 5, and 0 leaves all of them pale.
  // The spoken label uses the same rounded number.
  const filled = Math.ceil(rating / 2);
  return (
    <View accessible role="img" aria-label={`${filled} of 5 stars`} style={row}>
      {STARS.map((star) => (
        <MaterialIcons
          key={star}
          name="star"
          size={16}
          color={star <= filled ? Color.PRIMARY_BLACK : Color.DIVIDER}
        />
      ))}
    </View>
  );
};

/**
 * The name is shown even without a value, as "name: " with nothing after it.
 */
const Tag = ({ name, value }: { name: string; value?: string }) => (
  <Text numberOfLines={1} style={[textStyle.xsGrey6Medium, giftStyle.tagsContainer, styles.tag]}>
    {`${name}: ${value ?? ''}`}
  </Text>
);

interface RatingReviewsItemProps {
  data: ReviewEntry;
  onClickViewReviews: () => void;
}

/** A review, or the card that leads to all reviews. */
export const RatingReviewsItem = ({ data, onClickViewReviews }: RatingReviewsItemProps) => {
  // Called before the branch below, though the link has no age to show, because hooks must run in
  // the same order on every render. A missing date counts as 0.
  const age = useClock(() => timeAgo(data.createdDateMillis ?? 0));
  if (data.type === 'viewAllReviews') {
    return (
      <Pressable
        role="button"
        onPress={onClickViewReviews}
        style={({ pressed }) => [giftStyle.ratingReviewItemContainer, pressed && styles.pressed]}
      >
        <View style={giftStyle.allRatingsContainer}>
          <Text style={textStyle.lBlueBold}>{String.view_all_reviews}</Text>
          <MaterialIcons aria-hidden name="arrow-forward" size={18} color={Color.PDP_BLUE} />
        </View>
      </Pressable>
    );
  }
  // Defaults replace undefined but not null, and a null name could not be spread into letters
  // below, so nulls have to be removed before an entry gets here. An empty name takes the colour
  // of "User" and shows no letter. The spread splits by whole code points, so a first character
  // such as an emoji is not cut in half.
  const { reviewerName = '', overallRating = 0, reviewText } = data;
  return (
    <View style={giftStyle.ratingReviewItemContainer}>
      <View style={giftStyle.ratingReviewSubContainer}>
        <View style={row}>
          <View
            aria-hidden
            style={[
              giftStyle.ratingLetterBackground,
              { backgroundColor: avatarColor(reviewerName || 'User') },
            ]}
          >
            <Text style={[textStyle.lWhiteBold, giftStyle.ratingLetter]}>
              {[...reviewerName][0]?.toUpperCase()}
            </Text>
          </View>
          <View style={styles.about}>
            <Stars rating={overallRating} />
            <Text numberOfLines={1} style={textStyle.sGrey5}>
              {`${reviewerName} • ${age}`}
            </Text>
          </View>
        </View>
        <Text numberOfLines={2} style={[textStyle.mPrimaryBlack, styles.text]}>
          {reviewText}
        </Text>
        <View style={styles.tags}>
          <Tag name={String.occasion} value={data.deliveryOccasion} />
          <Tag name={String.CITY_LIST} value={data.deliveryCity} />
        </View>
      </View>
    </View>
  );
};

/**
 * Tags may shrink, so two long ones share the width of the card and end in dots instead of running
 * over its edge.
 */
const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  about: { flex: 1, gap: 2, marginLeft: 4 },
  text: { minHeight: 36, margin: 5 },
  tags: { flexDirection: 'row' },
  tag: { flexShrink: 1 },
});
