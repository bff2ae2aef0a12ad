/*
 * Shows the offered add-ons of the chosen category in two columns, or a loader while the store
 * says that they are loading.
 */
import { FlatList, StyleSheet } from 'react-native';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { useAppSelector } from '@/store/store';
import { useSelectedCategory } from '../addOnsContext';
import { addOnsIn } from '../chosen';
import { AddOnItem } from './AddOnItem';

export const AddOnGrid = () => {
  const { addonsList, allOrganizedAddonsList, showLoader } = useAppSelector(({ addOns }) => addOns);
  // A category that matches no add-on, which may be true of the initial 'All', makes addOnsIn
  // return the whole list.
  const category = useSelectedCategory();
  // Stays below both hooks, since React needs them called in the same order on each render.
  if (showLoader) return <LoaderCenter />;
  return (
    <FlatList
      numColumns={2}
      data={addOnsIn(category, allOrganizedAddonsList, addonsList)}
      keyExtractor={({ productId = '' }) => productId}
      renderItem={({ item }) => <AddOnItem item={item} />}
      columnWrapperStyle={styles.row}
      contentContainerStyle={styles.grid}
      style={styles.whole}
    />
  );
};

const styles = StyleSheet.create({
  whole: { flex: 1 },
  grid: { rowGap: 24, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 24 },
  row: { columnGap: 16 },
});
