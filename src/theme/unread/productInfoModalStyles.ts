/*
 * Styles a product details modal whose clear upper part and rounded white lower panel divide the
 * height.
 */
import { StyleSheet } from 'react-native';
import { Color } from '../color';
import { row } from '../layout';
import { topCorners } from '../shapes';

/**
 * cancelOverlay and contentContainer have equal flex, so they split the height in half; raising
 * one shrinks the other. The -20 of htmlContainer matches the panel's padding of 20 and cancels it
 * on the left.
 */
export const unreadProductInfoModalStyles = StyleSheet.create({
  // Frame
  container: { flex: 1 },
  cancelOverlay: { flex: 0.5, backgroundColor: 'transparent' },
  contentContainer: { flex: 0.5, backgroundColor: 'transparent' },
  contentSubContainer: { ...topCorners(20), flex: 1, padding: 20, backgroundColor: Color.WHITE },

  // Price
  savingsContainer: { ...row, marginTop: 4 },

  // Delivery, description and action
  bullets: { marginTop: 12 },
  htmlContainer: { flex: 1, marginLeft: -20 },
  htmlText: { color: Color.LIGHT_BLACK, fontSize: 14, fontFamily: 'Roboto-Regular' },
});
