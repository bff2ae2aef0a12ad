import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, Text } from 'react-native';
import { useScreen } from '@/components/useScreen';
import { Color } from '@/theme/color';
import { filterStyle } from '@/theme/filterStyle';
import { textStyle } from '@/theme/textStyle';
import { useScreenModel } from '../../screenModel';
import { FilterPage } from './FilterPage';
import { GiftFilterModel } from './giftFilterModel';

/** What the gifts of a list can be narrowed by, for lists of the classic back end. */
export const GiftFilterScreen = () => {
  const { navigation, params } = useScreen<'GiftFilterScreen'>();
  const filter = useScreenModel(() => new GiftFilterModel(params, navigation));
  return (
    <FilterPage onPressBack={filter.back} onApply={filter.apply}>
      {params.tempFilterOptions.map((facet) => (
        <Pressable
          key={facet.filterFacetField}
          role="button"
          onPress={() => filter.openFacet(facet)}
          style={filterStyle.filterItemContainer}
        >
          <Text style={textStyle.mPrimaryBlack}>{facet.filterName}</Text>
          <MaterialIcons aria-hidden name="chevron-right" size={24} color={Color.GREY_5} />
        </Pressable>
      ))}
    </FilterPage>
  );
};
