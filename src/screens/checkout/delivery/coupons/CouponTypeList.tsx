/*
 * Lists the coupons of one title and remembers which of them has its terms open. The rows get that
 * index and the setter, and hand the chosen code straight up to the caller.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Divider } from '@/components/texts/Divider';
import { textStyle } from '@/theme/textStyle';
import { CouponCodeListItem } from './CouponCodeListItem';
import type { PromoCodeList } from './couponState';

interface CouponTypeListProps {
  item: PromoCodeList;
  onApplyPromoCode: (code: string) => void;
}

/** Coupons of one kind under their title. The terms of one at a time are open. */
export const CouponTypeList = ({ item, onApplyPromoCode }: CouponTypeListProps) => {
  // An index within this list, -1 for none. Each list has its own, so terms may be open under two
  // titles at once.
  const [viewDetailsIndex, setViewDetailsIndex] = useState(-1);
  // The code serves as key and must not occur twice under a title. Dividers stand only between
  // entries, hence none before index 0.
  return (
    <View style={styles.whole}>
      <Text role="heading" style={textStyle.mPrimaryBlackBold}>
        {item.couponTitle}
      </Text>
      {item.couponList.map((coupon, index) => (
        <View key={coupon.couponCode} style={styles.entry}>
          {index > 0 && <Divider />}
          <CouponCodeListItem
            item={coupon}
            index={index}
            viewDetailsIndex={viewDetailsIndex}
            onClickViewDetails={setViewDetailsIndex}
            onApplyPromoCode={onApplyPromoCode}
          />
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  whole: { rowGap: 12, marginTop: 8 },
  entry: { rowGap: 12 },
});
