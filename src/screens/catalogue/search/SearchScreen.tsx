/*
 * Lays out the search page and ties its parts to one SearchModel, which SearchProvider hands down.
 * The small components each select the state they draw, so the page itself holds none. Input goes
 * back through the model: typing changes searchText, a pause in it fills searchedList, and that
 * list decides what stands below the box.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SearchHeader } from '@/components/header/SearchHeader';
import { useScreen } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import { useScreenModel } from '../../screenModel';
import { SearchProvider, useSearch, useSearchState } from './searchContext';
import { SearchModel } from './searchModel';
import { Offers } from './views/Offers';
import { SearchInputView } from './views/SearchInputView';
import { Suggestions } from './views/Suggestions';
import { VoiceSearchPopup } from './views/VoiceSearchPopup';

const SearchBox = () => {
  const search = useSearch();
  const text = useSearchState((state) => state.searchText);
  return (
    <SearchInputView
      value={text}
      onChangeText={search.onSetSearchText}
      onSearchPressed={search.searchPressed}
      onPressClear={search.onClearPressed}
      onPressVoice={search.voice.handleVoiceSearchPermissions}
    />
  );
};

const Hint = () => {
  // Blanks count as typed here, since the text is not trimmed, while a spoken text never brings up
  // the hint.
  const isTyped = useSearchState(({ searchText, isFormVoice }) => searchText !== '' && !isFormVoice);
  return isTyped && <Text style={[textStyle.sGrey5, styles.hint]}>{AppConstant.SEARCH_SUGGESTION}</Text>;
};

const Proposals = () => {
  // Offers are shown at the start, after clearing, and also when a lookup finds nothing.
  const hasSuggestions = useSearchState(({ searchedList }) => searchedList.length > 0);
  return hasSuggestions ? <Suggestions /> : <Offers />;
};

const VoiceSheet = () => {
  // The state hooks below stand inside the props but are still hooks: an early return above them
  // would change their order between renders.
  const { voice } = useSearch();
  return (
    <VoiceSearchPopup
      isVisible={useSearchState((state) => state.isVoicePressed)}
      error={useSearchState((state) => state.error)}
      value={useSearchState((state) => state.results)}
      isDone={useSearchState((state) => state.isFormVoice)}
      start={voice.start}
      cancel={voice.cancel}
    />
  );
};

/** Finds gifts by a word or two, typed or spoken. */
export const SearchScreen = () => {
  const { navigation, params } = useScreen<'SearchScreen'>();
  const search = useScreenModel(() => new SearchModel(params, navigation));
  // Taps persist in the scroll view because otherwise the first tap on a suggestion would only
  // close the keyboard.
  return (
    <SearchProvider value={search}>
      <View style={styles.page}>
        <SearchHeader leftIcon="back" onPressBack={search.back} />
        <SearchBox />
        <ScrollView keyboardShouldPersistTaps="always" contentContainerStyle={styles.content}>
          <Hint />
          <Proposals />
        </ScrollView>
        <VoiceSheet />
      </View>
    </SearchProvider>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  content: { paddingBottom: 24 + appWindow.bottomBar },
  hint: { paddingTop: 12, paddingHorizontal: 16 },
});
