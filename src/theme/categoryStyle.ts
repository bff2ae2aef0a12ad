import { StyleSheet } from 'react-native';
import { Color } from './color';
import { aboveBottomBar, centred, row, rowApart, square } from './layout';
import { scaled } from './scaling';
import { filling } from './shapes';
import { unreadCategoryStyle } from './unread/categoryStyle';

/** The category menu and the sub-category screen. */
export const categoryStyle = StyleSheet.create({
  ...unreadCategoryStyle,

  // Screen roots
  categoryRootContainer: { flex: 1 },
  containerStyle: { ...aboveBottomBar, flex: 1, flexGrow: 1, justifyContent: 'flex-start' },
  subCategoryContainer: { flex: 1 },

  // Sub-category groups
  categoryVarientItemContainer: { ...rowApart, ...filling, minHeight: 48, paddingRight: 10 },
  categoryVarientItemTitle: { flexShrink: 1, paddingHorizontal: 10, paddingVertical: 15 },
  subCategoryTitle: {
    ...centred,
    flex: 1,
    minHeight: 44,
    margin: 3,
    padding: 10,
    backgroundColor: Color.WHITE,
    borderRadius: 4,
    textAlign: 'center',
    textAlignVertical: 'center',
  },
  categoryVarientSubItemContainer: { marginHorizontal: 7, marginBottom: 5 },

  // Category menu
  parentCategoryContainer: { ...rowApart, padding: 10, backgroundColor: Color.GREY_ACCORDION_BG },
  parentCategoryImageAndTextView: { ...row, flexShrink: 1 },
  categoryImage: { ...square(scaled(60)), marginRight: scaled(10), borderRadius: scaled(4) },
  togleButon: { padding: scaled(8), paddingHorizontal: scaled(18), borderColor: 'black' },
});
