import { StyleSheet } from 'react-native';
import { Color } from './color';
import { aboveBottomBar, centred, outline, row, rowApart, square } from './layout';
import { scaled } from './scaling';

const underline = { borderBottomWidth: 1, borderBottomColor: Color.DIVIDER };
const filterRow = { ...rowApart, ...underline, minHeight: 44, paddingHorizontal: 10, paddingVertical: 12 };
const bottomButton = { ...centred, width: scaled(160), height: 50, borderRadius: 8 };

/** The filter screens and the filter pop-up of the product list. */
export const filterStyle = StyleSheet.create({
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
  subContainer: { flex: 1, backgroundColor: Color.WHITE },
  filterList: { flexGrow: 1, paddingBottom: 16 },

  // Filter rows
  filterItemContainer: filterRow,
  filterSubListContainer: filterRow,
  filterVarientContainer: {
    ...row,
    ...underline,
    justifyContent: 'space-around',
    minHeight: 44,
    paddingHorizontal: 10,
    paddingVertical: 8,
  },
  filterVarientTitle: { flexShrink: 1 },
  filterSubListItemListContainer: {},
  itemTitleContainer: { flex: 0.9 },
  radioButton: { flex: 0.1, alignItems: 'flex-end' },
  filterCountContainer: {
    ...centred,
    ...square(20),
    backgroundColor: Color.VLR_GREEN_NEW,
    borderRadius: 10,
  },
  filterR2Container: { flex: 1, flexDirection: 'row' },

  // City search
  cityFilterContainer: {
    ...row,
    ...outline(Color.DIVIDER),
    height: 40,
    margin: 5,
    paddingHorizontal: 8,
    borderRadius: 4,
  },
  textInputStyle: { flexGrow: 1, flexShrink: 1, marginLeft: 8, paddingVertical: 0 },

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
  filterBottomButton: { ...bottomButton, borderWidth: 1 },
  filterPopupTitle: {
    padding: 15,
    backgroundColor: Color.WHITE,
    borderBottomWidth: 1,
    borderBottomColor: Color.WHITE_LINEAR_GRADIENT,
  },
  filterBottomButtonApply: bottomButton,
});
