import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { asNumber } from '@/base/records';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { textStyle } from '@/theme/textStyle';
import { priceText } from '@/utils/prices';
import type { CartPrice } from '../records';
import { rupees, wholeRupees } from './amounts';
import { SummaryRow } from './SummaryRow';

/** Where the pages differ: whether a discount below one rupee has a row, the sign of a coupon's saving, and a word. */
const PAGES = {
  cart: { countDiscount: asNumber, couponSign: '', free: 'Free Delivery' },
  delivery: { countDiscount: wholeRupees, couponSign: '- ', free: 'FREE' },
};

interface PriceRowsProps {
  page: keyof typeof PAGES;
  prices: CartPrice;
  /** Store credit that goes into the order, and what the shop calls it. */
  usedAmount: number;
  labelVlr: string;
  /** Rows above the one of the store credit. */
  children?: ReactNode;
}

/** What the price of an order is made of, on the cart and on the delivery page. */
export const PriceRows = ({ page, prices, usedAmount, labelVlr, children }: PriceRowsProps) => {
  const hasCredit = useFeature(({ vlrcashswitch }) => vlrcashswitch);
  const { countDiscount, couponSign, free } = PAGES[page];
  const couponSaving = wholeRupees(prices.totalPromoDiscountAmount);
  const isFree = !wholeRupees(prices.totalShipping);
  return (
    <>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.title]}>
        Price Details
      </Text>
      <SummaryRow label={String.Total_product_price} value={rupees(prices.orderTotalMRP)} />
      {countDiscount(prices.discountOnMRP) !== 0 && (
        <SummaryRow label={String.Discount_On_MRP} value={`- ${rupees(prices.discountOnMRP)}`} isSaving />
      )}
      {couponSaving !== 0 && (
        <SummaryRow
          label={String.Discount_Coupon}
          value={`${couponSaving > 0 ? couponSign : ''}${priceText(couponSaving)}`}
          isSaving
        />
      )}
      <SummaryRow
        label={String.Delivery_Charges}
        value={isFree ? free : rupees(prices.totalShipping)}
        isSaving={isFree}
      />
      {prices.additionalPromoAdjustment?.map(({ promoText, additionalAmount }) => (
        <SummaryRow key={promoText} label={promoText} value={rupees(additionalAmount)} />
      ))}
      {children}
      {hasCredit && usedAmount > 0 && (
        <SummaryRow label={labelVlr} value={`- ${rupees(usedAmount)}`} isSaving />
      )}
    </>
  );
};

const styles = StyleSheet.create({ title: { marginBottom: 8 } });
