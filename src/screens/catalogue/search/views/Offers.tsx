/*
 * Stacks up to three sections: trending gifts, last searches and popular searches. Each takes its
 * list from the search state and its press handlers from the search context, and is left out with
 * its heading while its list is empty. The handlers get the entry together with its place in the
 * list, counted from 0.
 */
import { StyleSheet, View } from 'react-native';
import { icons } from '@/assets/icons';
import { Divider } from '@/components/texts/Divider';
import { useSearch, useSearchState } from '../searchContext';
import { PopularSearches } from './PopularSearches';
import { SearchChip } from './SearchChip';
import { SearchHeading } from './SearchHeading';

const TrendingGifts = () => {
  const { onPressTrending } = useSearch();
  const gifts = useSearchState((state) => state.trendingGifts);
  // The comparison matters: a bare length of 0 would be rendered as a text outside of Text, which
  // React Native does not allow, whereas false renders nothing.
  return (
    gifts.length > 0 && (
      <>
        <SearchHeading text="Trending Gifts" />
        <View style={styles.chips}>
          {gifts.map((entry, index) => (
            <SearchChip
              key={`${entry.label} ${entry.category}`}
              text={entry.label}
              onPress={() => onPressTrending(entry, index)}
            />
          ))}
        </View>
        <Divider style={styles.divider} />
      </>
    )
  );
};

/**
 * The text alone can be the key, because saving a search takes out an earlier one with the same
 * text. Two equal texts would clash here.
 */
const LastSearched = () => {
  const { onPressHistory, removeSearchStrPressed } = useSearch();
  const history = useSearchState((state) => state.searchHistoryList);
  return (
    history.length > 0 && (
      <>
        <SearchHeading text="Last searched" />
        <View style={styles.chips}>
          {history.map((entry, index) => (
            <SearchChip
              key={entry.text}
              icon={entry.isFromVoice ? icons.microphone : icons.searchIcon}
              text={entry.text}
              onPress={() => onPressHistory(entry, index)}
              onRemove={() => removeSearchStrPressed(entry)}
            />
          ))}
        </View>
        <Divider style={styles.divider} />
      </>
    )
  );
};

/** For a shopper who has typed nothing yet, or something that the shop proposes nothing for. */
export const Offers = () => {
  const { onPressPopular } = useSearch();
  const popular = useSearchState((state) => state.popularSearchList);
  return (
    <>
      <TrendingGifts />
      <LastSearched />
      {popular.length > 0 && <PopularSearches popularSearchList={popular} onPress={onPressPopular} />}
    </>
  );
};

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16 },
  divider: { marginTop: 20 },
});
