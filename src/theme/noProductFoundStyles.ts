import { StyleSheet } from 'react-native';
import { Color } from './color';
import { centred, outline, row } from './layout';
import { filling } from './shapes';
import { unreadNoProductFoundStyles } from './unread/noProductFoundStyles';

/** A product list without products, and gifts that are not delivered to the chosen place. */
export const noProductFoundStyles = StyleSheet.create({
  ...unreadNoProductFoundStyles,

  mainView: { ...centred, ...filling, padding: 10 },
  titleView: { alignSelf: 'center', textAlign: 'center' },
  msgView: { marginHorizontal: 25, marginVertical: 20, textAlign: 'center' },
  differentLocationButton: {
    ...row,
    ...outline(Color.DIVIDER),
    minHeight: 44,
    marginTop: 20,
    padding: 10,
    paddingHorizontal: 15,
    borderRadius: 24,
  },
});
