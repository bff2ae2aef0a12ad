/*
 * Renders one sub-category as a header that folds out into a wrapping row of coloured words. Which
 * one is open is a single position in the store, not state of the component, so opening one closes
 * another without the two knowing of each other. A tap on the header changes that position; a tap
 * on a word goes to the parent's callback.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { MenuCategory } from '@/base/routes/listsAndDates';
import { Divider } from '@/components/texts/Divider';
import { CategoryAction } from '@/store/category';
import store, { useAppSelector } from '@/store/store';
import { categoryStyle } from '@/theme/categoryStyle';
import { Color, SubCategoryColors } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';

interface CategoryVarientItemProps {
  item: MenuCategory;
  /**
   * Place in the list of sub-categories. It is compared with the open position in the store, so it
   * must be unique among the items shown together.
   */
  index: number;
  /**
   * The index passed here is the word's place within this sub-category, not the place of the
   * sub-category itself.
   */
  onPressSubCategoryVarient: (entry: MenuCategory, index: number) => void;
}

/**
 * Starts over when the colours run out: with five colours, position 5 would get the first again.
 */
const colorAt = (index: number) => SubCategoryColors[index % SubCategoryColors.length];

/** A sub-category. Open, it shows its own entries as coloured words; one of a page is open at most. */
export const CategoryVarientItem = ({ item, index, onPressSubCategoryVarient }: CategoryVarientItemProps) => {
  const isOpen = useAppSelector(({ category }) => category.selectedCategoryVarientPosition === index);
  // -1 matches no index, so it closes the item and leaves none open.
  const toggle = () => store.dispatch(CategoryAction.selectedCategoryVarientPosition(isOpen ? -1 : index));
  return (
    <View style={isOpen && styles.open}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={toggle}
        style={categoryStyle.categoryVarientItemContainer}
      >
        <Text style={[textStyle.mPrimaryBlackMedium, categoryStyle.categoryVarientItemTitle]}>
          {item.categoryName}
        </Text>
        <MaterialIcons aria-hidden name={isOpen ? 'remove' : 'add'} size={24} color={Color.GREY_5} />
      </Pressable>
      {isOpen ? (
        <View style={[categoryStyle.categoryVarientSubItemContainer, styles.words]}>
          {item.childCategoryLists?.map((entry, position) => (
            <Pressable
              key={entry.productCategoryId}
              role="button"
              onPress={() => onPressSubCategoryVarient(entry, position)}
              style={styles.word}
            >
              <Text style={[textStyle.sBlack, categoryStyle.subCategoryTitle, { color: colorAt(position) }]}>
                {entry.categoryName.toUpperCase()}
              </Text>
            </Pressable>
          ))}
        </View>
      ) : (
        <Divider style={styles.divider} />
      )}
    </View>
  );
};

/**
 * Three words to a row. Three times 33.33% stays just under the full width, so the third is not
 * pushed to the next line.
 */
const styles = StyleSheet.create({
  open: { backgroundColor: Color.LIGHT_GREY },
  words: { flexDirection: 'row', flexWrap: 'wrap' },
  word: { width: '33.33%' },
  divider: { backgroundColor: Color.GREY_2 },
});
