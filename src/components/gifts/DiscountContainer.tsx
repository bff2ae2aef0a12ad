/*
 * Lays its children over a picture stretched to the whole box, so the children and the padding
 * decide how large the ticket is.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { icons } from '@/assets/icons';
import { Image } from '@/platform/image';

interface DiscountContainerProps {
  children: ReactNode;
  /**
   * Applied after the ticket's own style, so it can override the padding.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** The ticket behind a percent-off text. */
export const DiscountContainer = ({ children, containerStyle }: DiscountContainerProps) => (
  <View style={[styles.ticket, containerStyle]}>
    <Image source={icons.rectangle} contentFit="fill" style={StyleSheet.absoluteFill} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  ticket: { justifyContent: 'center', paddingLeft: 2, paddingRight: 8, paddingVertical: 2 },
});
