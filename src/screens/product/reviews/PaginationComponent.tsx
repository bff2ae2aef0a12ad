/*
 * Draws a row of page buttons between two arrows and tells the caller which page was asked for. It
 * holds no page of its own: a press calls `onPageChange`, and the mark moves only when the caller
 * hands back a new `currentPage`. The list of numbers and dots comes from `usePagination`, and
 * both the buttons and the end of the right arrow are taken from it.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Color } from '@/theme/color';
import { centred, outline, row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { DOTS, usePagination } from './usePagination';

interface PaginationComponentProps {
  onPageChange: (page: number) => void;
  /**
   * Counts the items, not the pages: 12 items at a `pageSize` of 10 need two pages.
   */
  totalCount: number;
  /** From 1. */
  currentPage: number;
  pageSize: number;
}

interface StepProps {
  name: 'chevron-left' | 'chevron-right';
  label: string;
  /**
   * Disables the arrow as well as fading it, so the row never asks for a page before the first or
   * after the last.
   */
  isAtEnd: boolean;
  onPress: () => void;
}

const Step = ({ name, label, isAtEnd, onPress }: StepProps) => (
  <Pressable
    role="button"
    aria-label={label}
    disabled={isAtEnd}
    onPress={onPress}
    style={[styles.step, isAtEnd && styles.atEnd]}
  >
    <MaterialIcons aria-hidden name={name} size={24} color={Color.PRIMARY_BLACK} />
  </Pressable>
);

/** Leads from page to page; nothing for a single one. */
export const PaginationComponent = ({
  onPageChange,
  totalCount,
  currentPage,
  pageSize,
}: PaginationComponentProps) => {
  const pages = usePagination({ totalCount, pageSize, currentPage });
  // Stands after the hook, since React needs the same hooks to run at every drawing.
  if (pages.length < 2) return null;
  // The right arrow stops at the last entry of `pages`, so that entry has to be the last page
  // number and not dots. A press on the current page does nothing, which spares a needless load.
  return (
    <View role="navigation" aria-label="Pages" style={styles.pager}>
      <Step
        name="chevron-left"
        label="Previous page"
        isAtEnd={currentPage === 1}
        onPress={() => onPageChange(currentPage - 1)}
      />
      {pages.map((page, index) =>
        page === DOTS ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: dots have no name but their place
          <Text key={`dots${index}`} style={textStyle.mGrey5}>
            {DOTS}
          </Text>
        ) : (
          <Pressable
            key={page}
            role="button"
            aria-label={`Page ${page}`}
            aria-current={page === currentPage ? 'page' : undefined}
            hitSlop={{ top: 8, bottom: 8 }}
            onPress={() => page !== currentPage && onPageChange(page)}
            style={[styles.page, page === currentPage && styles.current]}
          >
            <Text style={page === currentPage ? textStyle.mWhiteBold : textStyle.mPrimaryBlackMedium}>
              {page}
            </Text>
          </Pressable>
        ),
      )}
      <Step
        name="chevron-right"
        label="Next page"
        isAtEnd={currentPage === pages.at(-1)}
        onPress={() => onPageChange(currentPage + 1)}
      />
    </View>
  );
};

/**
 * A page button is 32 high, and its `hitSlop` adds 8 above and below, which makes 48 to touch.
 * `current` comes after `page` in the style list so that its colours win.
 */
const styles = StyleSheet.create({
  pager: { ...row, justifyContent: 'center', gap: 6, paddingVertical: 8 },
  step: { ...centred, width: 36, height: 44 },
  atEnd: { opacity: 0.1 },
  page: {
    ...centred,
    ...outline(Color.GREY_3),
    minWidth: 32,
    height: 32,
    borderRadius: 8,
    backgroundColor: Color.WHITE,
  },
  current: { borderColor: Color.ORANGE, backgroundColor: Color.ORANGE },
});
