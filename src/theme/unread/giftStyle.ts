/*
 * Styles the product list with its filter chips, category capsules and microsite headers, and also
 * the invoice viewer and the free message card editor. Looks that come in two variants are built
 * from one base object, so a pair stays equal in size and differs in a border colour or a radius.
 * Sheets round their top corners by a scaled amount, while many inner boxes use plain numbers.
 */
import { StyleSheet } from 'react-native';
import { Color } from '../color';
import { centred, outline, row, rowApart, square } from '../layout';
import { scaled } from '../scaling';
import { topCorners } from '../shapes';

/** A chip of the row over the product list. */
const headerChip = {
  ...row,
  justifyContent: 'center',
  marginRight: 10,
  paddingHorizontal: 15,
  paddingVertical: 8,
  borderRadius: 24,
} as const;

/**
 * Base of both category capsules; each variant adds its own radius. With flex: 1 the capsules in a
 * row share its width evenly, and the margins of 6 make a gap of 12 between neighbours. At a scale
 * of 1 the rounder variant's radius of 50 is well over half the least height, 23, so its ends form
 * half circles.
 */
const capsule = {
  ...centred,
  flex: 1,
  minHeight: 46,
  margin: 6,
  paddingHorizontal: 8,
  borderWidth: 2,
  borderColor: Color.D_GRAY,
};

/**
 * The selected and unselected header chips differ in outline colour alone, so selecting one does
 * not shift the row. quickFilterSelectedCount is a circle because both its side and its radius are
 * scaled, 16 against 8; a plain number in one of them would break the shape on other screens.
 * flexShrink lets a long micrositeCategoryTitle give way to the button beside it.
 */
export const unreadGiftStyle = StyleSheet.create({
  // Screen roots and the product list
  reviewRatingHeaderContainer: { ...row, flexGrow: 1, justifyContent: 'center' },
  noProductContainer: { ...centred, flex: 1 },
  topHeaderFilterItemContainer: { ...headerChip, ...outline(Color.DIVIDER) },
  topHeaderFilterItemContainerSelected: { ...headerChip, ...outline(Color.DARK_GREEN) },
  quickFilterFilterAndSortTitleView: {
    ...row,
    ...outline(Color.GREY_3),
    marginRight: 8,
    padding: scaled(10),
    borderRadius: scaled(20),
  },
  quickFilterSelectedCount: {
    ...centred,
    ...square(scaled(16)),
    marginLeft: 5,
    backgroundColor: Color.PRIMARY_GREEN_DARK,
    borderRadius: scaled(8),
  },

  // Product cards
  giftItemDiscountContainer: { ...row, marginLeft: 5 },
  ratingContainer: { flexDirection: 'row', justifyContent: 'center' },
  ratingBg: { paddingHorizontal: 4, paddingVertical: 5, backgroundColor: Color.D_GREEN, borderRadius: 4 },
  attributeReview: { ...row, flexWrap: 'wrap' },

  // Sort and filter bar
  sortFilterBBTitle: { paddingHorizontal: 5 },
  sortFilterBBSubTitle: { paddingHorizontal: 5 },
  filter: { ...row, justifyContent: 'center' },
  filterSortTextContainer: { ...row, justifyContent: 'center' },

  // Microsite section header
  micrositeListHeaderContainer: { ...rowApart, margin: 10 },
  micrositeCategoryTitle: { flexShrink: 1, flexWrap: 'wrap' },
  micrositeViewAll: {
    paddingHorizontal: 10,
    paddingVertical: 5,
    backgroundColor: Color.COLOR_PRIMARY,
    borderRadius: 4,
  },

  // Top banners and category capsules
  plpCapsuleContainer: { ...capsule, borderRadius: scaled(50) },
  plpCapsuleContainerDa: { ...capsule, borderRadius: 4 },
  plpCapsuleText: { fontSize: 12, textAlign: 'center' },

  // Invoice viewer
  pdf: { flex: 1 },

  // Free message card editor
  templateContainer: {
    ...row,
    justifyContent: 'center',
    margin: 5,
    padding: 12,
    borderWidth: 1,
    borderRadius: 50,
  },
  templateMainView: { ...topCorners(scaled(16)), padding: scaled(16), backgroundColor: Color.WHITE },
  occasionItemView: { ...rowApart, padding: 12 },
  messageTemplateCont: {
    ...row,
    justifyContent: 'center',
    marginTop: scaled(12),
    padding: 12,
    borderWidth: 1,
    borderColor: Color.GREY_3,
    borderRadius: scaled(8),
  },
  occasionListConatainer: {
    ...outline(Color.GREY_2),
    marginHorizontal: 16,
    paddingHorizontal: 6,
    borderRadius: 8,
  },
  upFrontOccasion: { flexDirection: 'row', flexWrap: 'wrap', paddingTop: scaled(8) },
  inputIcon: { ...square(20), marginLeft: 8 },
  occasionContainer: { ...topCorners(scaled(16)), paddingBottom: scaled(16), backgroundColor: Color.WHITE },
  errorInfo: {
    ...row,
    marginHorizontal: scaled(16),
    marginVertical: scaled(12),
    padding: 5,
    backgroundColor: Color.INFO_BLUE,
    borderRadius: 4,
  },
  errorIcon: { ...square(scaled(16)), marginRight: 8 },
  iconStyle: { ...square(16), marginRight: 6 },
});
