import { StyleSheet } from 'react-native';
import { Color } from './color';
import { outline, row } from './layout';
import { unreadSearchStyles } from './unread/searchStyles';

/** Search suggestions, popular searches, the voice-search pop-up and the search field. */
export const searchStyles = StyleSheet.create({
  ...unreadSearchStyles,

  // Search field
  searchBarContainer: {
    ...row,
    ...outline(Color.SIMILAR_DIVIDER_D5),
    minHeight: 44,
    marginHorizontal: 16,
    paddingHorizontal: 10,
    backgroundColor: Color.WHITE,
    borderRadius: 8,
  },
  searchBarText: { flex: 1, height: 40, marginLeft: 8, paddingVertical: 0 },
});
