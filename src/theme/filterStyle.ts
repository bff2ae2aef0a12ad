/*
 * Gathers the unread entries and its own into one sheet, built when the module loads. The unread
 * entries are spread first, so an entry below with the same name replaces the unread one as a
 * whole.
 */
import { StyleSheet } from 'react-native';
import { Color } from './color';
import { aboveBottomBar, centred, rowApart, underlined } from './layout';
import { unreadFilterStyle } from './unread/filterStyle';

/**
 * One object serves both kinds of filter row, so a change here moves both. The height is a minimum
 * and includes padding and border: of 44, 24 go to the padding and 1 to the line, so content
 * taller than 19 makes the row grow.
 */
const filterRow = { ...rowApart, ...underlined, minHeight: 44, paddingHorizontal: 10, paddingVertical: 12 };

/** The filter screens and the filter pop-up of the product list. */
export const filterStyle = StyleSheet.create({
  ...unreadFilterStyle,

  // Frame and apply bar
  giftFilterContainer: { ...aboveBottomBar, flex: 1, justifyContent: 'space-between' },
  applyButtonStyle: {
    ...centred,
    minHeight: 44,
    paddingHorizontal: 20,
    paddingVertical: 5,
    backgroundColor: Color.ORANGE,
    borderRadius: 4,
  },
  footerContainer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    padding: 10,
    backgroundColor: Color.WHITE,
    borderTopWidth: 1,
    borderTopColor: Color.DIVIDER,
  },
  filterList: { flexGrow: 1, paddingBottom: 16 },

  // Filter rows
  filterItemContainer: filterRow,
  filterSubListContainer: filterRow,
  filterR2Container: { flex: 1, flexDirection: 'row' },

  // Filter pop-up
  loaderView: {
    ...centred,
    position: 'absolute',
    width: '100%',
    height: '100%',
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  filterR2Bottom: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 14,
    backgroundColor: Color.WHITE,
  },
  filterPopupTitle: {
    padding: 15,
    backgroundColor: Color.WHITE,
    borderBottomWidth: 1,
    borderBottomColor: Color.WHITE_LINEAR_GRADIENT,
  },
});
