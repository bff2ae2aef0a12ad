/*
 * Draws one value of a filter group as a checkbox row. It holds no state: the parent passes
 * `checked` and changes it in `onPress`. The label is normally the title, but a rating with a
 * display name is taken apart and drawn with stars.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { icons } from '@/assets/icons';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { commonComponentStyle } from '@/theme/commonComponentStyle';
import { Dimen } from '@/theme/dimen';
import { square } from '@/theme/layout';
import { scaled } from '@/theme/scaling';
import { textStyle } from '@/theme/textStyle';

interface FilterValue {
  /**
   * For ratings it must have the form "3.0 to 4.0", because the label picks its digits by their
   * place.
   */
  displayName?: string;
  count?: number;
}

interface CheckBoxListItemProps {
  /**
   * Also shown for a rating whose data has no display name.
   */
  title?: string;
  /**
   * Changes the box, and the colour of a plain title; a rating label stays grey.
   */
  checked?: boolean;
  onPress?: () => void;
  /** Key of the filter group; "rating" draws its values with stars. */
  selectedCategory?: string;
  data?: FilterValue;
}

const Star = () => (
  <Image
    source={icons.starFilled}
    accessibilityLabel="star"
    tintColor={Color.VLR_GREEN_NEW}
    style={styles.star}
  />
);

/** "4.0 to 5.0" reads as "4 ★  & Above (12)", a lower one as "3 ★  TO  4 ★ (12)". */
const RatingLabel = ({ displayName, count }: { displayName: string; count?: number }) => {
  // The first character is the lower bound. The upper one is cut out further down by `slice(7,
  // -2)`, which turns "3.0 to 4.0" into "4".
  const from = displayName.charAt(0);
  // A count of 0 becomes an empty text too, so the label ends in "()".
  const shownCount = count || '';
  const style = textStyle.mGrey5;
  return (
    <View style={commonComponentStyle.ratingContainer}>
      <Text style={style}>{from} </Text>
      <Star />
      {Number(from) === 4 ? (
        <Text style={style}>{`  & Above (${shownCount})`}</Text>
      ) : (
        <>
          <Text style={style}>{`  TO  ${displayName.slice(7, -2)} `}</Text>
          <Star />
          <Text style={style}>{` (${shownCount})`}</Text>
        </>
      )}
    </View>
  );
};

/** A value of a filter group. */
export const CheckBoxListItem = ({
  title = '',
  checked = false,
  onPress,
  selectedCategory,
  data,
}: CheckBoxListItemProps) => (
  <TouchableOpacity
    accessibilityRole="checkbox"
    aria-checked={checked}
    onPress={onPress}
    style={commonComponentStyle.checkBoxListItemContainer}
  >
    <Image source={checked ? icons.checked : icons.unchecked} style={styles.box} />
    <View style={commonComponentStyle.checkBoxTextContainer}>
      {selectedCategory === 'rating' && data?.displayName ? (
        <RatingLabel displayName={data.displayName} count={data.count} />
      ) : (
        <Text style={checked ? textStyle.mBlack : textStyle.mGrey5}>{title}</Text>
      )}
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  box: square(scaled(20)),
  star: square(Dimen.dimen_13),
});
