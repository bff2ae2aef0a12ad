/*
 * Draws the popular searches it is given and reports a tap with the item and its place, counted
 * from 0. It reads no state itself, so the caller decides what is listed and what a tap does.
 */
import { View } from 'react-native';
import type { SearchCategoryItem } from '../searchState';
import { SearchHeading } from './SearchHeading';
import { SearchRow, SearchRows } from './SearchRow';

interface PopularSearchesProps {
  popularSearchList: SearchCategoryItem[];
  onPress: (item: SearchCategoryItem, index: number) => void;
}

/** What many shoppers look for, as the classic back end knows it. */
export const PopularSearches = ({ popularSearchList, onPress }: PopularSearchesProps) => (
  <View>
    <SearchHeading text="Popular Searches" />
    <SearchRows>
      {popularSearchList.map((item, index) => (
        <SearchRow
          key={`${item.label} ${item.category}`}
          glyph="search"
          text={item.label}
          onPress={() => onPress(item, index)}
        />
      ))}
    </SearchRows>
  </View>
);
