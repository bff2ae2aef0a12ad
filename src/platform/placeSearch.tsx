import { useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { OverPage } from './overPage';
import { TextBox } from './textBox';
import { COLUMN_WIDTH } from './window';

export interface FoundPlace {
  id: string;
  /** "Cubbon Park, Bengaluru, Karnataka, India" */
  text: string;
}

interface Search {
  /** Nothing when the search failed. */
  find: (words: string) => Promise<FoundPlace[] | undefined>;
  end: (chosen: FoundPlace | null) => void;
}

let showSearch: ((search: Search) => void) | undefined;

/** Lets the shopper search for a place and choose one; null when the search is closed without. */
export const choosePlace = (find: Search['find']): Promise<FoundPlace | null> =>
  new Promise((end) => (showSearch ? showSearch({ find, end }) : end(null)));

const FEWEST_LETTERS = 3;
const TYPING_PAUSE = 300;

/** What the search has come to: the places, or why there are none. */
type Outcome = FoundPlace[] | 'too short' | 'failed';

const NoPlaces = ({ outcome, onRetry }: { outcome: Outcome; onRetry: () => void }) => {
  if (outcome === 'too short') return null;
  const hasFailed = outcome === 'failed';
  return (
    <View role="status" style={styles.none}>
      <Text style={[styles.placeText, styles.noneText]}>
        {hasFailed
          ? 'The search did not work. Please check your network.'
          : 'No place found. Try the name of the area or the city.'}
      </Text>
      {hasFailed && (
        <Pressable accessibilityRole="button" style={styles.close} onPress={onRetry}>
          <Text style={styles.closeText}>Try again</Text>
        </Pressable>
      )}
    </View>
  );
};

const SearchPage = ({ find, end }: Search) => {
  const [words, setWords] = useState('');
  const [attempt, setAttempt] = useState(1);
  const [outcome, setOutcome] = useState<Outcome>('too short');

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt searches anew
  useEffect(() => {
    let isLatest = true;
    const search = async () => {
      const isLongEnough = words.trim().length >= FEWEST_LETTERS;
      const found = isLongEnough ? ((await find(words)) ?? 'failed') : 'too short';
      if (isLatest) setOutcome(found);
    };
    const timer = setTimeout(search, TYPING_PAUSE);
    return () => {
      isLatest = false;
      clearTimeout(timer);
    };
  }, [words, find, attempt]);

  const places = typeof outcome === 'string' ? [] : outcome;
  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.bar}>
        <TextBox
          autoFocus
          style={styles.field}
          value={words}
          onChangeText={setWords}
          placeholder="Search for an area, a street or a sight"
          placeholderTextColor="#5F5F5F"
          accessibilityLabel="Search for a place"
          returnKeyType="search"
          // In a browser the field keeps its keys to itself.
          onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Escape' && end(null)}
        />
        <Pressable accessibilityRole="button" style={styles.close} onPress={() => end(null)}>
          <Text style={styles.closeText}>Close</Text>
        </Pressable>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled">
        {places.map((place) => (
          <Pressable
            key={place.id}
            accessibilityRole="button"
            style={styles.place}
            onPress={() => end(place)}
          >
            <Text style={styles.placeText}>{place.text}</Text>
          </Pressable>
        ))}
        {!places.length && <NoPlaces outcome={outcome} onRetry={() => setAttempt(attempt + 1)} />}
      </ScrollView>
    </SafeAreaView>
  );
};

/** Draws the search over the whole app while one is open; it stands once, at the root. */
export const PlaceSearch = () => {
  const [search, setSearch] = useState<Search>();

  useEffect(() => {
    showSearch = setSearch;
    return () => {
      showSearch = undefined;
    };
  }, []);

  if (!search) return null;
  const end = (chosen: FoundPlace | null) => {
    setSearch(undefined);
    search.end(chosen);
  };
  return (
    <OverPage isSliding onRequestClose={() => end(null)}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics} style={styles.ground}>
        <SearchPage find={search.find} end={end} />
      </SafeAreaProvider>
    </OverPage>
  );
};

const styles = StyleSheet.create({
  ground: { backgroundColor: '#FFFFFF' },
  page: { flex: 1, width: '100%', maxWidth: COLUMN_WIDTH, alignSelf: 'center', backgroundColor: '#FFFFFF' },
  bar: { flexDirection: 'row', alignItems: 'center', paddingLeft: 16, paddingTop: 8 },
  field: {
    flex: 1,
    height: 44,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: '#F2F3E8',
    color: '#191A0B',
    fontSize: 15,
    fontFamily: 'Inter-Regular',
  },
  close: { height: 44, paddingHorizontal: 16, justifyContent: 'center' },
  closeText: { color: '#4C4D27', fontSize: 15, fontFamily: 'Inter-SemiBold' },
  place: {
    minHeight: 52,
    marginHorizontal: 16,
    paddingVertical: 12,
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#D5D5D5',
  },
  none: { alignItems: 'center', gap: 8, padding: 24 },
  noneText: { textAlign: 'center' },
  placeText: { color: '#191A0B', fontSize: 15, fontFamily: 'Inter-Regular', lineHeight: 21 },
});
