/*
 * Styles the search page's suggestion rows, popular searches and voice pop-up, with row layout
 * coming from shared helpers and spacing set in each entry.
 */
import { StyleSheet } from 'react-native';
import { Color } from '../color';
import { centred, outline, row, square } from '../layout';
import { filling } from '../shapes';

/**
 * In searchFlatlist the specific paddingVertical wins over padding, so a row has 13 above and
 * below but 10 at the sides. voiceIconContainer is a circle because its radius of 35 is half of
 * 70; change both together.
 */
export const unreadSearchStyles = StyleSheet.create({
  // Suggestion and popular-search rows
  searchFlatlist: { ...row, ...filling, padding: 10, paddingVertical: 13 },
  searchViewStyle: {
    flexGrow: 1,
    flexShrink: 1,
    marginLeft: 10,
    borderBottomWidth: 1,
    borderBottomColor: Color.LIGHT_GREY,
  },
  searchTextStyle: { flexGrow: 1 },
  searchedListStyle: { backgroundColor: Color.WHITE },

  // Popular searches
  PopularSearchesMVStyle: { marginTop: 5, backgroundColor: Color.WHITE },
  PopularSearchesTextStyle: { margin: 10 },

  // Voice-search pop-up
  container: { alignItems: 'center', paddingTop: 20, paddingBottom: 30, backgroundColor: Color.LIGHT_GREY },
  action: { marginVertical: 10, textAlign: 'center' },
  voiceIconContainer: {
    ...centred,
    ...square(70),
    borderWidth: 3,
    borderColor: Color.ERROR_RED,
    borderRadius: 35,
  },
  tryAgain: { ...outline(Color.MED_GRAY), paddingHorizontal: 15, paddingVertical: 5, borderRadius: 4 },
});
