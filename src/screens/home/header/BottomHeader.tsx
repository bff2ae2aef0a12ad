/*
 * Draws the search row of the home page: a wide button with the search icon and the invitation,
 * and a microphone button beside it. Both call the same search of the page's model and differ in
 * the word they pass, which tells it where the shopper came from. The words, the visit count and
 * the blur mark of the invitation come from the home store.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { icons } from '@/assets/icons';
import { HeaderButton } from '@/components/header/HeaderButton';
import { SearchInvitation } from '@/components/header/SearchInvitation';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { commonComponentStyle } from '@/theme/commonComponentStyle';
import { square } from '@/theme/layout';
import { useHome, useHomeState } from '../homeContext';

/** The search bar, which scrolls away with the page. */
export const BottomHeader = () => {
  const { leadTo } = useHome();
  const words = useHomeState((state) => state.searchWords);
  const visits = useHomeState((state) => state.visits);
  const isLeft = useHomeState((state) => state.isLeft);
  return (
    <View style={[commonComponentStyle.topHeaderSearchContainer, styles.bar]}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label="Search"
        onPress={() => leadTo.search('bar')}
        style={[commonComponentStyle.headerSearchIconContainer, styles.invitation]}
      >
        <Image source={icons.searchIcon} tintColor={Color.PRIMARY_GREEN} style={square(22)} />
        <SearchInvitation
          dynamicSuggestionsEnabled="Y"
          words={words}
          count={visits}
          didBlurredHome={isLeft}
        />
      </TouchableOpacity>
      <HeaderButton name="Search by voice" onPress={() => leadTo.search('microphone')}>
        <Image source={icons.microphone} style={square(25)} />
      </HeaderButton>
    </View>
  );
};

/**
 * The minimum height keeps the wide button easy to hit, though its icon is just 22 high.
 */
const styles = StyleSheet.create({
  bar: { paddingRight: 2 },
  invitation: { gap: 4, minHeight: 44 },
});
