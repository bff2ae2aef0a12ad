/*
 * Lays out the filter screen: rows with a title and a radio button, the city search field, and the
 * pop-up's two bottom buttons.
 */
import { StyleSheet } from 'react-native';
import { Color } from '../color';
import { centred, outline, row, square, underlined } from '../layout';
import { scaled } from '../scaling';

/**
 * Both bottom buttons share this size. React Native draws borders inside the given width, so the
 * bordered one stays as large as the other.
 */
const bottomButton = { ...centred, width: scaled(160), height: 50, borderRadius: 8 };

/**
 * In a row, itemTitleContainer and radioButton split the space 0.9 to 0.1. The count badge is a
 * circle because its radius, 10, is half of 20.
 */
export const unreadFilterStyle = StyleSheet.create({
  // Frame and apply bar
  subContainer: { flex: 1, backgroundColor: Color.WHITE },

  // Filter rows
  filterVarientContainer: {
    ...row,
    ...underlined,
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
  filterBottomButton: { ...bottomButton, borderWidth: 1 },
  filterBottomButtonApply: bottomButton,
});
