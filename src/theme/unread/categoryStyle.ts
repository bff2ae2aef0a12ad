/*
 * Gives sub-category text a third of its parent's free space and draws one-point dividers.
 */
import { StyleSheet } from 'react-native';
import { Color } from '../color';

export const unreadCategoryStyle = StyleSheet.create({
  // Sub-category groups
  catVarientSubItemTextContainer: { flex: 1 / 3 },
  catVarientItemDivider: { height: 1, backgroundColor: Color.GRAY },
});
