import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import { priceText } from '@/utils/prices';

/** Milliseconds that the total waits at most. */
const PATIENCE = 2000;

interface TotalAmountProps {
  /** After store credit. */
  total: number;
  /** Nobody knows yet whether the coupon in force excludes store credit. */
  isCouponAwaited?: boolean;
}

/** What is to be paid. It waits for the store credit of who is logged in: a sum that has been read must not change. */
export const TotalAmount = ({ total, isCouponAwaited = false }: TotalAmountProps) => {
  const isCreditAwaited = useAppSelector(({ userReducer, wallets }) => {
    const { vlrcashswitch: hasCredit } = wallets.walletInfo;
    return userReducer.isLoggedIn && (hasCredit === undefined || (hasCredit && !wallets.walletData));
  });
  const [isOverdue, setOverdue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setOverdue(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  if ((isCreditAwaited || isCouponAwaited) && !isOverdue)
    return <View accessible aria-label="Loading" style={styles.awaited} />;
  return <Text style={textStyle.lPrimaryBlackBold}>{priceText(total, ' ')}</Text>;
};

const styles = StyleSheet.create({
  awaited: { width: 72, height: 16, marginVertical: 2, borderRadius: 4, backgroundColor: Color.GREY_2 },
});
