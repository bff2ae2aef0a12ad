import { StyleSheet } from 'react-native';
import { Color } from '@/theme/color';
import { centred, outline, square } from '@/theme/layout';
import { scaled } from '@/theme/scaling';

/** The product's video player, and the share button over the product's pictures. */
export const videoPlayStyle = StyleSheet.create({
  mainDialogStyle: { height: 300 },
  closeTouchableStyle: { alignSelf: 'flex-end', marginBottom: 10 },
  crossIconStyle: {
    ...centred,
    ...square(32),
    ...outline(Color.WHITE),
    borderRadius: 16,
    backgroundColor: Color.BLACK,
  },
  playButtonMainView: {
    ...centred,
    position: 'absolute',
    bottom: 10,
    end: 0,
    alignSelf: 'flex-end',
    width: 45,
  },
  playButtonTouchableView: {
    ...centred,
    ...square(30),
    ...outline('rgba(0, 0, 0, 0)'),
    marginVertical: 10,
    borderRadius: 15,
    backgroundColor: 'rgba(255,255,255,0.4)',
  },
  playArrowView: { ...centred, position: 'absolute', width: '100%', height: '100%' },
  playButtonMargin: { margin: scaled(10), marginBottom: scaled(20) },
});
