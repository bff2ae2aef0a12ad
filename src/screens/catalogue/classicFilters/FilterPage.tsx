/*
 * Lays out a header with a back button, an optional search slot, a scrolling body and an APPLY
 * button below it. It holds no state: leaving and applying are callbacks, so the screen that uses
 * it decides what they do. Taps that a child handles count even while the keyboard is open, so an
 * option can be taken straight after typing.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { Header } from '@/components/header/Header';
import { String } from '@/config/texts';
import { AboveKeyboard } from '@/platform/aboveKeyboard';
import { Color } from '@/theme/color';
import { filterStyle } from '@/theme/filterStyle';

interface FilterPageProps {
  onPressBack: () => void;
  onApply: () => void;
  /** Stands above what scrolls. */
  search?: ReactNode;
  /**
   * Drawn inside the ScrollView, so a long list moves while the header, the search and the button
   * keep their place.
   */
  children: ReactNode;
}

/** The frame of both filter pages. */
export const FilterPage = ({ onPressBack, onApply, search, children }: FilterPageProps) => (
  <AboveKeyboard style={[filterStyle.giftFilterContainer, styles.page]}>
    <Header leftIcon="back" headerTitle={String.filter_by} onPressBack={onPressBack} />
    {search}
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={filterStyle.filterList}>
      {children}
    </ScrollView>
    <View style={filterStyle.footerContainer}>
      <ButtonVLR title="APPLY" onPress={onApply} style={[filterStyle.applyButtonStyle, styles.apply]} />
    </View>
  </AboveKeyboard>
);

const styles = StyleSheet.create({
  page: { backgroundColor: Color.WHITE },
  apply: { minWidth: 120 },
});
