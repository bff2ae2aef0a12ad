/*
 * Shows the categories as a row of capsules that scrolls sideways, of which one at most is meant
 * to be chosen. A tap passes the category's name to the model, and the grid filters by that same
 * name.
 */
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { outline } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { useAddOns, useSelectedCategory } from '../addOnsContext';

export const Categories = () => {
  // Can be taken off the model without losing this, because choose is an arrow function held in a
  // property.
  const { choose } = useAddOns();
  const selected = useSelectedCategory();
  // A group may hold several categories, so they are flattened: [{a: X}, {b: Y, c: Z}] gives X, Y,
  // Z. The name serves as React key and as selection, so it has to be unique across the groups.
  const groups = useAppSelector(({ addOns }) => addOns.allOrganizedAddonsList);
  return (
    <ScrollView
      horizontal
      role="radiogroup"
      aria-label="Categories"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.capsules}
    >
      {groups.flatMap(Object.values).map(({ categoryName }) => (
        <Pressable
          key={categoryName}
          role="radio"
          aria-checked={categoryName === selected}
          hitSlop={4}
          onPress={() => choose(categoryName)}
          style={[styles.capsule, categoryName === selected && styles.selected]}
        >
          <Text
            style={categoryName === selected ? textStyle.mPrimaryGreenDarkMedium : textStyle.mGrey5Medium}
          >
            {categoryName}
          </Text>
        </Pressable>
      ))}
    </ScrollView>
  );
};

/**
 * Without flexGrow 0 the strip would take up free height in the column. A capsule of 36 with a
 * hitSlop of 4 above and below can be tapped over 44.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  capsules: { columnGap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  capsule: {
    ...outline(Color.GREY_3),
    justifyContent: 'center',
    minHeight: 36,
    paddingHorizontal: 16,
    borderRadius: 18,
    backgroundColor: Color.WHITE,
  },
  selected: { borderColor: Color.PRIMARY_GREEN_DARK, backgroundColor: Color.WHITE_LINEAR_GRADIENT },
});
