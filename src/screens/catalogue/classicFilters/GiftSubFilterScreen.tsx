import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { LayoutAnimation, Pressable, StyleSheet, Text, View } from 'react-native';
import type { ClassicFilterOption } from '@/base/giftFilters';
import { ChoiceRow } from '@/components/choices/ChoiceRow';
import { SearchBar } from '@/components/fields/SearchBar';
import { useScreen } from '@/components/useScreen';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { filterStyle } from '@/theme/filterStyle';
import { textStyle } from '@/theme/textStyle';
import { useModelState, useScreenModel } from '../../screenModel';
import { findCities, isChosen } from './choice';
import { FilterPage } from './FilterPage';
import { GiftSubFilterModel } from './giftSubFilterModel';

const CITIES = 'CITY_TAGS';

/** The options of one facet: in groups that open one at a time, or a list of cities to search in. */
export const GiftSubFilterScreen = () => {
  const { navigation, params } = useScreen<'GiftSubFilterScreen'>();
  const filter = useScreenModel(() => new GiftSubFilterModel(params, navigation));
  const state = useModelState(filter, (whole) => whole);
  const facet = params.currentFilter;
  const groups = facet.filterOptions ?? [];

  const options = (list: ClassicFilterOption[]) => (
    <View role="radiogroup">
      {list.map((option) => (
        <ChoiceRow
          key={option.value}
          text={option.text ?? ''}
          isChosen={isChosen(facet, option, state)}
          onPress={() => filter.choose(option)}
        />
      ))}
    </View>
  );

  if (facet.filterFacetField === CITIES) {
    return (
      <FilterPage
        onPressBack={filter.back}
        onApply={filter.apply}
        search={
          <View style={styles.search}>
            <SearchBar
              value={state.searchedText}
              onChangeText={filter.search}
              placeholder={String.search_city}
            />
          </View>
        }
      >
        {options(findCities(groups[0]?.value ?? [], state.searchedText))}
      </FilterPage>
    );
  }

  const toggle = (position: number) => {
    LayoutAnimation.configureNext(LayoutAnimation.create(200, 'linear', 'opacity'));
    filter.toggleGroup(position);
  };
  return (
    <FilterPage onPressBack={filter.back} onApply={filter.apply}>
      {groups.map(({ parentTypeId, value }, position) => {
        // A group without a name has no row that could open it.
        if (!parentTypeId) return <View key="">{options(value)}</View>;
        const isOpen = position === state.selectedPosition;
        return (
          <View key={parentTypeId}>
            <Pressable
              role="button"
              aria-expanded={isOpen}
              onPress={() => toggle(position)}
              style={filterStyle.filterSubListContainer}
            >
              <Text style={textStyle.mPrimaryBlackMedium}>{parentTypeId}</Text>
              <MaterialIcons aria-hidden name={isOpen ? 'remove' : 'add'} size={22} color={Color.GREY_5} />
            </Pressable>
            {isOpen && options(value)}
          </View>
        );
      })}
    </FilterPage>
  );
};

const styles = StyleSheet.create({ search: { paddingVertical: 12 } });
