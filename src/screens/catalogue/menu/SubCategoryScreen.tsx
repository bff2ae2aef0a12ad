/*
 * Shows the sub-categories found under a menu entry, as a list of items that fold out. The route's
 * params go into a SubCategoryModel, whose categoryDetails supply the rows. Taps on the words
 * inside a row and on the header's buttons go back to that model, while the open row is kept in
 * the store by the rows themselves.
 */
import { ScrollView, View } from 'react-native';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { String } from '@/config/texts';
import { categoryStyle } from '@/theme/categoryStyle';
import { LatestTapMark } from '../../LatestTapMark';
import { useModelState, useScreenModel } from '../../screenModel';
import { CategoryVarientItem } from './CategoryVarientItem';
import { SubCategoryModel } from './subCategoryModel';

/** What the menu has under one of its entries. */
export const SubCategoryScreen = () => {
  const { navigation, params } = useScreen<'SubCategory'>();
  const page = useScreenModel(() => new SubCategoryModel(params, navigation));
  const entries = useModelState(page, (state) => state.categoryDetails);
  // The index handed to a row is also what the store keeps as the open position, so it has to be
  // the row's place in this same list.
  return (
    <View style={categoryStyle.subCategoryContainer}>
      <Header
        leftIcon="back"
        rightSecondIcon="search"
        rightOneIcon="cart"
        headerTitle={String.shop_by_category}
        onPressBack={page.back}
        onPressSearchIcon={page.openSearch}
        onPressCart={page.openCart}
      />
      <ScrollView>
        {entries.map((entry, index) => (
          <CategoryVarientItem
            key={entry.productCategoryId}
            item={entry}
            index={index}
            onPressSubCategoryVarient={page.navigateAccordingly}
          />
        ))}
      </ScrollView>
      <LatestTapMark tap={page.latestTap} />
    </View>
  );
};
