/*
 * Renders one entry of the menu and, through itself, whatever lies beneath it. An entry with
 * children becomes a card, which renders its children as entries again once it is open; one
 * without children becomes a row that hands its tap to the model. Which cards are open is read
 * from the model's selectedCategoryIds, while a tap on a card travels up through onToggle, so that
 * the list can scroll as well.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { MenuCategory } from '@/base/routes/listsAndDates';
import { Picture } from '@/components/gifts/Picture';
import { String } from '@/config/texts';
import { categoryStyle } from '@/theme/categoryStyle';
import { Color } from '@/theme/color';
import { outline, rowApart, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { useModelState } from '../../screenModel';
import type { CategoryModel } from './categoryModel';

interface MenuEntryProps {
  menu: CategoryModel;
  entry: MenuCategory;
  /** Place among its siblings. */
  index: number;
  /** Ids of the cards around it, the outermost first. */
  around: string[];
  /**
   * Receives the ids from the outermost card down to the tapped one. The same function is passed
   * down unchanged through all levels.
   */
  onToggle: (path: string[]) => void;
}

/**
 * Refers to MenuEntry, which is declared further down. That works because the name is looked up
 * only when a card renders, after the module has loaded.
 */
const MenuCard = ({ menu, entry, around, onToggle }: MenuEntryProps) => {
  const { productCategoryId, categoryName, imageSource, childCategoryLists = [] } = entry;
  const path = [...around, productCategoryId];
  // The number of cards around this one is its depth, and so its place in selectedCategoryIds.
  // With around ["a"] and the id "1", the card is open when the entry at position 1 is "1". The
  // levels above need no check, since a closed card does not render its children.
  const isOpen = useModelState(
    menu,
    ({ selectedCategoryIds }) => selectedCategoryIds[around.length] === productCategoryId,
  );
  // A card gets its outline if it has a picture or belongs to the occasions. Others, such as a
  // card without a picture inside another, are plain and bring their own side padding.
  const isPlain = !imageSource && entry.parentProductCategoryId !== String.Shop_By_Occasions;
  return (
    <View style={!isPlain && styles.card}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => onToggle(path)}
        style={[categoryStyle.parentCategoryContainer, isPlain ? styles.plainHeader : styles.header]}
      >
        <View style={categoryStyle.parentCategoryImageAndTextView}>
          {imageSource && <Picture uri={imageSource} style={[categoryStyle.categoryImage, styles.picture]} />}
          <Text style={[textStyle.mPrimaryBlackMedium, styles.name]}>{categoryName}</Text>
        </View>
        <MaterialIcons
          aria-hidden
          name={isOpen ? 'keyboard-arrow-up' : 'keyboard-arrow-down'}
          size={24}
          color={Color.GREY_5}
        />
      </Pressable>
      {isOpen && (
        <View style={styles.inside}>
          {childCategoryLists.map((child, index) => (
            <MenuEntry
              key={child.productCategoryId}
              menu={menu}
              entry={child}
              index={index}
              around={path}
              onToggle={onToggle}
            />
          ))}
        </View>
      )}
    </View>
  );
};

/** A card that opens in place, or a row that leads to gifts. */
export const MenuEntry = (props: MenuEntryProps) => {
  const { menu, entry, index } = props;
  // An empty list of children counts as none, so such an entry is a row that leads to gifts and
  // not a card with nothing inside. This is also where the recursion ends.
  if (entry.childCategoryLists?.length) return <MenuCard {...props} />;
  return (
    <Pressable
      role="button"
      onPress={() => menu.onPressEntry(entry, index)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Text style={[textStyle.mPrimaryBlack, styles.name]}>{entry.categoryName}</Text>
      <MaterialIcons aria-hidden name="chevron-right" size={20} color={Color.GREY_4} />
    </Pressable>
  );
};

/**
 * The name may shrink, so that a long one wraps and leaves room for the icon beside it.
 */
const styles = StyleSheet.create({
  card: { ...outline(Color.BORDER_1), borderRadius: 8, overflow: 'hidden' },
  header: { minHeight: 48, backgroundColor: Color.WHITE },
  plainHeader: { minHeight: 48, paddingHorizontal: 16 },
  picture: square(48),
  name: { flexShrink: 1 },
  inside: { paddingBottom: 4 },
  row: { ...rowApart, minHeight: 48, paddingLeft: 16, paddingRight: 12, paddingVertical: 8 },
  pressed: { backgroundColor: Color.VLR_LIGHT_GREEN },
});
