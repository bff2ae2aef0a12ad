import { useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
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
  /** Resolves once the search has what it was opened for. */
  choose: (place: FoundPlace) => Promise<void>;
  close: () => void;
}

let showSearch: ((search: Search) => void) | undefined;

/**
 * Lets the shopper search for a place and choose one, and gives what `lookUp` knows of it; null when the search is closed
 * before that. Until then it stays in front: nobody can choose another place meanwhile and have this one after all.
 */
export const choosePlace = <Details,>(
  find: Search['find'],
  lookUp: (chosen: FoundPlace) => Promise<Details | null>,
): Promise<Details | null> =>
  new Promise((end) => {
    const close = () => end(null);
    if (showSearch) showSearch({ find, choose: async (place) => end(await lookUp(place)), close });
    else close();
  });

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

const SearchPage = ({ find, choose, close }: Search) => {
  const [chosen, setChosen] = useState<FoundPlace>();
  const [words, setWords] = useState('');
  const [attempt, setAttempt] = useState(1);
  const [outcome, setOutcome] = useState<Outcome>('too short');

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt searches anew
  useEffect(() => {
    if (chosen) return;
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
  }, [words, find, attempt, chosen]);

  const places = typeof outcome === 'string' ? [] : outcome;
  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.bar}>
        <TextBox
          autoFocus
          style={styles.field}
          value={words}
          onChangeText={setWords}
          editable={!chosen}
          placeholder="Search for an area, a street or a sight"
          placeholderTextColor="#5F5F5F"
          accessibilityLabel="Search for a place"
          returnKeyType="search"
          // In a browser the field keeps its keys to itself.
          onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Escape' && close()}
        />
        <Pressable accessibilityRole="button" style={styles.close} onPress={close}>
          <Text style={styles.closeText}>Close</Text>
        </Pressable>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled">
        {places.map((place) => (
          <Pressable
            key={place.id}
            accessibilityRole="button"
            disabled={Boolean(chosen)}
            style={[styles.place, chosen && chosen !== place && styles.passedOver]}
            onPress={() => {
              setChosen(place);
              choose(place);
            }}
          >
            <Text style={[styles.placeText, styles.placeName]}>{place.text}</Text>
            {chosen === place && <ActivityIndicator color="#4C4D27" accessibilityLabel="Loading" />}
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
  // The next search may be open by the time that the last one ends.
  const hide = () => setSearch((shown) => (shown === search ? undefined : shown));
  const close = () => {
    hide();
    search.close();
  };
  return (
    <OverPage isSliding onRequestClose={close}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics} style={styles.ground}>
        <SearchPage find={search.find} choose={(place) => search.choose(place).finally(hide)} close={close} />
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
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#D5D5D5',
  },
  passedOver: { opacity: 0.4 },
  placeName: { flex: 1 },
  none: { alignItems: 'center', gap: 8, padding: 24 },
  noneText: { textAlign: 'center' },
  placeText: { color: '#191A0B', fontSize: 15, fontFamily: 'Inter-Regular', lineHeight: 21 },
});
