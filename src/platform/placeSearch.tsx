import { useEffect, useState } from 'react';
import { FlatList, Modal, Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { COLUMN_WIDTH } from './window';

export interface FoundPlace {
  id: string;
  /** "Cubbon Park, Bengaluru, Karnataka, India" */
  text: string;
}

interface Search {
  find: (words: string) => Promise<FoundPlace[]>;
  end: (chosen: FoundPlace | null) => void;
}

let showSearch: ((search: Search) => void) | undefined;

/** Lets the shopper search for a place and choose one; null when the search is closed without. */
export const choosePlace = (find: Search['find']): Promise<FoundPlace | null> =>
  new Promise((end) => (showSearch ? showSearch({ find, end }) : end(null)));

const FEWEST_LETTERS = 3;
const TYPING_PAUSE = 300;

const SearchPage = ({ find, end }: Search) => {
  const [words, setWords] = useState('');
  const [places, setPlaces] = useState<FoundPlace[]>([]);

  useEffect(() => {
    let isLatest = true;
    const search = async () => {
      const found = words.trim().length < FEWEST_LETTERS ? [] : await find(words);
      if (isLatest) setPlaces(found);
    };
    const timer = setTimeout(search, TYPING_PAUSE);
    return () => {
      isLatest = false;
      clearTimeout(timer);
    };
  }, [words, find]);

  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.bar}>
        <TextInput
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
      <FlatList
        data={places}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => (
          <Pressable accessibilityRole="button" style={styles.place} onPress={() => end(item)}>
            <Text style={styles.placeText}>{item.text}</Text>
          </Pressable>
        )}
      />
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
    <Modal animationType="slide" onRequestClose={() => end(null)}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <SearchPage find={search.find} end={end} />
      </SafeAreaProvider>
    </Modal>
  );
};

const styles = StyleSheet.create({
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
  },
  close: { height: 44, paddingHorizontal: 16, justifyContent: 'center' },
  closeText: { color: '#4C4D27', fontSize: 15, fontWeight: '600' },
  place: {
    minHeight: 52,
    marginHorizontal: 16,
    paddingVertical: 12,
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#D5D5D5',
  },
  placeText: { color: '#191A0B', fontSize: 15, lineHeight: 21 },
});
