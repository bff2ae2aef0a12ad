/*
 * Shows one coupon with its code, a button to apply it and terms that can be unfolded. Which row
 * is open is decided by the parent: the row compares its own index with the open one and asks for
 * a change through the callback. That is how opening one row closes another.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { HtmlText } from '@/components/texts/HtmlText';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { outline, rowApart, tapRoom } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import type { PromoCode } from './couponState';

interface CouponCodeListItemProps {
  item: PromoCode;
  index: number;
  /** The coupon whose terms are open; -1 for none. */
  viewDetailsIndex: number;
  /**
   * Takes the index to open, or -1 to close.
   */
  onClickViewDetails: (index: number) => void;
  /**
   * Gets the code of this row, whatever has been typed into the field.
   */
  onApplyPromoCode: (code: string) => void;
}

/** A coupon on offer. */
export const CouponCodeListItem = ({
  item: { couponCode, couponDetails, couponTerms },
  index,
  viewDetailsIndex,
  onClickViewDetails,
  onApplyPromoCode,
}: CouponCodeListItemProps) => {
  // With 2 open, a press on row 2 sends -1 and closes it, while a press on row 0 sends 0, which
  // opens that one and closes row 2 in the same step. A coupon with empty terms has no link, so it
  // can't be opened by hand.
  const isOpen = viewDetailsIndex === index;
  return (
    <View style={styles.whole}>
      <View style={rowApart}>
        <Text style={[textStyle.mPrimaryBlackBold, styles.code]}>{couponCode}</Text>
        <Pressable
          role="button"
          aria-label={`Apply ${couponCode}`}
          onPress={() => onApplyPromoCode(couponCode)}
          style={tapRoom}
        >
          <Text style={textStyle.mPrimaryGreenBold}>APPLY</Text>
        </Pressable>
      </View>
      <Text style={textStyle.sGrey6}>{couponDetails}</Text>
      {isOpen && <HtmlText html={`<div style="font-size: 12px">${couponTerms}</div>`} />}
      {couponTerms !== '' && (
        <Pressable
          role="button"
          aria-expanded={isOpen}
          onPress={() => onClickViewDetails(isOpen ? -1 : index)}
          style={styles.link}
        >
          <Text style={textStyle.sPrimaryGreenMedium}>{isOpen ? 'Hide Details' : String.View_Details}</Text>
        </Pressable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  whole: { rowGap: 8 },
  code: {
    ...outline(Color.GREEN_BORDER),
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 4,
    borderStyle: 'dashed',
    backgroundColor: Color.VLR_LIGHT_GREEN,
  },
  link: { ...tapRoom, alignSelf: 'flex-start' },
});
