import { StyleSheet } from 'react-native';
import { Color } from '@/theme/color';
import { Dimen } from '@/theme/dimen';

/** The pay-later confirmation. */
export const lazyPayStyle = StyleSheet.create({
  msgTextStyle: { alignSelf: 'center', textAlign: 'center', marginTop: Dimen.dimen_20 },
  payButton: {
    width: '100%',
    marginTop: Dimen.dimen_30,
    paddingVertical: Dimen.dimen_5,
    borderRadius: Dimen.dimen_4,
    backgroundColor: Color.ORANGE,
  },
  payButtonText: { textAlign: 'center', padding: Dimen.dimen_10 },
});
