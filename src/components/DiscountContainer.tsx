/*
 * Stretches a ticket picture to the size of whatever children it is given, without keeping the
 * picture's proportions, so the ticket fits its text.
 */
import { ImageBackground } from 'expo-image';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { icons } from '@/assets/icons';

interface DiscountContainerProps {
  children: ReactNode;
  /**
   * Comes after the ticket's own style, so a value set here wins.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** The ticket behind a percent-off text. */
export const DiscountContainer = ({ children, containerStyle }: DiscountContainerProps) => (
  <ImageBackground source={icons.rectangle} contentFit="fill" style={[styles.ticket, containerStyle]}>
    {children}
  </ImageBackground>
);

const styles = StyleSheet.create({
  ticket: { justifyContent: 'center', paddingLeft: 2, paddingRight: 8, paddingVertical: 2 },
});
