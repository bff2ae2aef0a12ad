/*
 * Draws the options of the facet in params.currentFilter and passes each tap to
 * GiftSubFilterModel. The field of the facet picks the layout: a searchable list for cities,
 * otherwise groups that fold. Both layouts end in Options, which marks the chosen row from the
 * model's state, so a tap goes to the model and comes back as a new mark. Nothing reaches the page
 * beneath until the model hands back its choice.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { ClassicFacet, ClassicFilterOption } from '@/base/giftFilters';
import { ChoiceRow } from '@/components/choices/ChoiceRow';
import { fadeNextChange } from '@/components/fadeNextChange';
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

/**
 * Compared exactly with filterFacetField; a facet with any other field is drawn in groups and gets
 * no search bar.
 */
const CITIES = 'CITY_TAGS';

interface FacetProps {
  filter: GiftSubFilterModel;
  facet: ClassicFacet;
}

/**
 * A row is marked only if both the field of the facet and the value fit. With "listprice" and
 * "low" in force, an option "low" of the facet "occasion" stays unmarked.
 */
const Options = ({ filter, facet, options }: FacetProps & { options: ClassicFilterOption[] }) => {
  // The whole state can serve as the choice, since the state of this model extends Choice.
  const choice = useModelState(filter, (state) => state);
  return (
    <View role="radiogroup">
      {options.map((option) => (
        <ChoiceRow
          key={option.value}
          text={option.text ?? ''}
          isChosen={isChosen(facet, option, choice)}
          onPress={() => filter.choose(option)}
        />
      ))}
    </View>
  );
};

/** All cities, until some letters of a name are typed. */
const CityFilterSearch = ({ filter, facet }: FacetProps) => {
  const text = useModelState(filter, (state) => state.searchedText);
  // Only the first group of the facet is read, and a facet without groups gives an empty list.
  // Every string includes "", so an empty search keeps each city that has a text; a city without
  // one is left out in any case.
  return (
    <FilterPage
      onPressBack={filter.back}
      onApply={filter.apply}
      search={
        <View style={styles.search}>
          <SearchBar value={text} onChangeText={filter.search} placeholder={String.search_city} />
        </View>
      }
    >
      <Options
        filter={filter}
        facet={facet}
        options={findCities(facet.filterOptions?.[0]?.value ?? [], text)}
      />
    </FilterPage>
  );
};

const Group = ({ filter, facet, position }: FacetProps & { position: number }) => {
  // The model keeps a single position, so opening one group closes the other. With group 0 open, a
  // press on group 1 moves the position from 0 to 1, and a second press sets it to -1.
  const isOpen = useModelState(filter, (state) => state.selectedPosition === position);
  const { parentTypeId, value = [] } = facet.filterOptions?.[position] ?? {};
  // Creating the element draws nothing yet; the rows are mounted only where it is returned, so a
  // closed group costs no rows.
  const options = <Options filter={filter} facet={facet} options={value} />;
  // A group without a name has no row that could open it.
  if (!parentTypeId) return options;

  const toggle = () => {
    fadeNextChange();
    filter.toggleGroup(position);
  };
  return (
    <View>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={toggle}
        style={filterStyle.filterSubListContainer}
      >
        <Text style={textStyle.mPrimaryBlackMedium}>{parentTypeId}</Text>
        <MaterialIcons aria-hidden name={isOpen ? 'remove' : 'add'} size={22} color={Color.GREY_5} />
      </Pressable>
      {isOpen && options}
    </View>
  );
};

/** The options of one facet: in groups that open one at a time, or a list of cities to search in. */
export const GiftSubFilterScreen = () => {
  const { navigation, params } = useScreen<'GiftSubFilterScreen'>();
  const filter = useScreenModel(() => new GiftSubFilterModel(params, navigation));
  const facet = params.currentFilter;
  // The city list bypasses Group, so selectedPosition plays no part there and the options show
  // without a press.
  if (facet.filterFacetField === CITIES) return <CityFilterSearch filter={filter} facet={facet} />;
  return (
    <FilterPage onPressBack={filter.back} onApply={filter.apply}>
      {facet.filterOptions?.map(({ parentTypeId = '' }, position) => (
        <Group key={parentTypeId} filter={filter} facet={facet} position={position} />
      ))}
    </FilterPage>
  );
};

const styles = StyleSheet.create({ search: { paddingVertical: 12 } });
