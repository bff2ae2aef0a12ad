import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Color } from '@/theme/color';
import { Dimen } from '@/theme/dimen';
import { giftStyle } from '@/theme/giftStyle';
import { textStyle } from '@/theme/textStyle';
import { formatRatingCount } from '@/utils/productPage';

/** Tiles show a rating only when so many shoppers gave it. */
export const MANY_REVIEWS = 100;

/** On a tile: without the pill, whose room around the text would indent it. */
export const bareRating: ViewStyle = {
  paddingHorizontal: 0,
  backgroundColor: Color.TRANSPARENT,
  borderWidth: 0,
};

interface RatingAndReviewProps {
  ratingValue?: number;
  reviewCount?: number;
  onPress?: () => void;
  ratingViewStyle?: StyleProp<ViewStyle>;
}

/** What shoppers think of a gift, on a pill; nothing while nobody has rated it. */
export const RatingAndReview = ({
  ratingValue = 0,
  reviewCount = 0,
  onPress,
  ratingViewStyle,
}: RatingAndReviewProps) => {
  if (!ratingValue) return null;
  const style = [giftStyle.widgetRatingContainer, ratingViewStyle];
  const name = `${ratingValue} of 5 stars, ${reviewCount} reviews`;
  const content = (
    <>
      <MaterialIcons
        aria-hidden
        name="star"
        size={Dimen.dimen_10}
        color={Color.GREEN_OFFER}
        style={styles.star}
      />
      <Text style={textStyle.sPrimaryBalckMedium}>{ratingValue === 5 ? ' 5' : ratingValue}</Text>
      <Text style={textStyle.sGrey4}>{' | '}</Text>
      <Text style={textStyle.sGrey6Medium}>{formatRatingCount(reviewCount)}</Text>
    </>
  );
  // On a tile the tap belongs to the tile.
  if (!onPress)
    return (
      <View accessibilityLabel={name} style={style}>
        {content}
      </View>
    );
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={name}
      onPress={() => onPress()}
      style={style}
    >
      {content}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({ star: { marginRight: 2 } });
