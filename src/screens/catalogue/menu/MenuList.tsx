/*
 * Lists the top entries of one tab and keeps the card that was tapped in view. It records where
 * each top entry lies and how far the list is scrolled; a toggle first changes the open cards in
 * the model, then, once the layout has settled, compares the two and scrolls if needed.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { MenuCategory } from '@/base/routes/listsAndDates';
import { NoDataFound } from '@/components/waiting/NoDataFound';
import { String } from '@/config/texts';
import { centred } from '@/theme/layout';
import type { CategoryModel } from './categoryModel';
import { MenuEntry } from './MenuEntry';

/** By then the card has opened, and the one that was open has closed. */
const OPENING_TIME = 100;

interface MenuListProps {
  menu: CategoryModel;
  entries: MenuCategory[];
}

/** One tab of the category menu. */
export const MenuList = ({ menu, entries }: MenuListProps) => {
  const list = useRef<ScrollView>(null);
  // Refs and not state, since scrolling and layout would otherwise render the whole list again
  // each time.
  const scrolled = useRef(0);
  const tops = useRef(new Map<string, number>());

  const toggle = (path: string[]) => {
    // Must be read before onPressListTitle, which replaces the open ids.
    const isFirst = menu.store.getState().selectedCategoryIds.length === 0;
    menu.onPressListTitle(path);
    setTimeout(() => {
      // Only top entries are measured, so a tap on an inner card looks up the outermost one. Say
      // the list is scrolled to 700 and a card at 900 is tapped: if the one closing above moves it
      // to 72, then 72 < 700 and the list scrolls up to it.
      const top = tops.current.get(path[0] ?? '') ?? 0;
      // A card that closes above pulls this one up, out of sight.
      if (isFirst || top < scrolled.current) list.current?.scrollTo({ y: top, animated: true });
    }, OPENING_TIME);
  };

  if (!entries.length) {
    return (
      <View style={styles.empty}>
        <NoDataFound message={String.no_products_found} />
      </View>
    );
  }
  return (
    <ScrollView
      ref={list}
      scrollEventThrottle={50}
      onScroll={({ nativeEvent }) => {
        scrolled.current = nativeEvent.contentOffset.y;
      }}
      contentContainerStyle={styles.list}
    >
      {entries.map((entry, index) => (
        <View
          key={entry.productCategoryId}
          onLayout={({ nativeEvent }) => tops.current.set(entry.productCategoryId, nativeEvent.layout.y)}
        >
          <MenuEntry menu={menu} entry={entry} index={index} around={[]} onToggle={toggle} />
        </View>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  list: { gap: 8, padding: 16 },
  empty: { ...centred, flex: 1 },
});
