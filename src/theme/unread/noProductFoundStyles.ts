/*
 * Gives an empty result its button width and a bottom-aligned area.
 */
import { StyleSheet } from 'react-native';

export const unreadNoProductFoundStyles = StyleSheet.create({
  btnView: { width: '95%', marginVertical: 15 },
  noDataBottomView: { bottom: 0, flex: 0.5, justifyContent: 'flex-end', width: '100%' },
});
