/*
 * Lists the facets from the route params, each as a row that opens its options on a page of its
 * own. The choice itself lives in GiftFilterModel, which also handles back and APPLY; the rows do
 * not show it.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, Text } from 'react-native';
import type { ClassicFacet } from '@/base/giftFilters';
import { useScreen } from '@/components/useScreen';
import { Color } from '@/theme/color';
import { filterStyle } from '@/theme/filterStyle';
import { textStyle } from '@/theme/textStyle';
import { useScreenModel } from '../../screenModel';
import { FilterPage } from './FilterPage';
import { GiftFilterModel } from './giftFilterModel';

const FilterListItem = ({ facet, onPress }: { facet: ClassicFacet; onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={filterStyle.filterItemContainer}>
    <Text style={textStyle.mPrimaryBlack}>{facet.filterName}</Text>
    <MaterialIcons aria-hidden name="chevron-right" size={24} color={Color.GREY_5} />
  </Pressable>
);

/** What the gifts of a list can be narrowed by, for lists of the classic back end. */
export const GiftFilterScreen = () => {
  const { navigation, params } = useScreen<'GiftFilterScreen'>();
  const filter = useScreenModel(() => new GiftFilterModel(params, navigation));
  // The rows are keyed by filterFacetField, so two facets of one list must not share a field, or
  // React cannot tell their rows apart.
  return (
    <FilterPage onPressBack={filter.back} onApply={filter.apply}>
      {params.tempFilterOptions.map((facet) => (
        <FilterListItem key={facet.filterFacetField} facet={facet} onPress={() => filter.openFacet(facet)} />
      ))}
    </FilterPage>
  );
};
