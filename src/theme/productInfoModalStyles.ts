import { StyleSheet } from 'react-native';
import { appWindow } from '@/platform/window';
import { Color } from './color';
import { centred, row, rowApart } from './layout';
import { textStyle } from './textStyle';
import { unreadProductInfoModalStyles } from './unread/productInfoModalStyles';

/** The quick-information pop-up of a listed product, and the counter that floats over the product list. */
export const productInfoModalStyles = StyleSheet.create({
  ...unreadProductInfoModalStyles,

  // Name and rating
  productNameContainer: rowApart,
  productNameSubContainer: { flex: 0.9 },
  ratingContainer: { ...row, marginTop: 8 },
  ratingSubContainer: {
    ...row,
    justifyContent: 'center',
    padding: 5,
    paddingHorizontal: 8,
    backgroundColor: '#FF9212',
    borderRadius: 8,
  },
  ratingText: { ...textStyle.mWhite, marginRight: 5 },
  reviewCountText: { ...textStyle.mBlack, marginLeft: 10 },

  // Price
  priceContainer: { ...row, marginTop: 12 },
  discountContainer: { ...row, marginLeft: 8 },
  savedAmountText: {
    ...textStyle.lLightBlack,
    textDecorationLine: 'line-through',
    textDecorationStyle: 'solid',
  },

  // Delivery, description and action
  deliverByContainer: { ...row, marginTop: 12 },
  continueButton: { ...centred, height: 40, marginTop: 16, backgroundColor: Color.ORANGE, borderRadius: 8 },
  bottomBarView: { height: appWindow.bottomBar, backgroundColor: Color.WHITE },

  // Counter over the product list
  scrollListStyle: {
    ...row,
    position: 'absolute',
    top: 20,
    zIndex: 1,
    alignSelf: 'center',
    minHeight: 32,
    paddingHorizontal: 10,
    backgroundColor: Color.BLACK,
    borderRadius: 20,
  },
});
