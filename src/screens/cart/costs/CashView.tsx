/*
 * Draws the box for store credit: a checkbox row with the name and balance, and below it either a
 * note to log in or the usable amount, which leads to the terms. It keeps no state of its own. The
 * caller passes in the split of the credit and whether it is on, and a tap only calls back, so the
 * box changes when new props arrive.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { icons } from '@/assets/icons';
import type { Amount } from '@/base/product';
import type { LooseRecord } from '@/base/records';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { outline, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { priceText } from '@/utils/prices';
import { walletLabels } from './walletLabels';

interface CashViewProps {
  /** Store credit pays a part of this order. */
  VLRCashView: boolean;
  /**
   * Gets the state that is wanted, not the present one: a tap while credit is on passes false.
   */
  handleCheck: (isOn: boolean) => void;
  style?: StyleProp<ViewStyle>;
  /**
   * Left out, it counts as 0, and the line with the used amount is not shown.
   */
  usedAmount?: number;
  /** What is left after this order. */
  availableBal?: number;
  walletInfo: LooseRecord;
  /** What this order may use; nothing until it is known. */
  usableBalance?: Amount;
  /** Opens the terms. */
  setUsableBalancePopUp: (isOpen: boolean) => void;
  isLoggedIn: boolean;
}

/**
 * Missing, empty and zero amounts, also "0" as text, all count as no amount.
 */
const isAmount = (amount?: Amount): boolean => Number(amount || 0) !== 0;

/** The shopper's store credit, and whether it is to pay. */
export const CashView = ({
  VLRCashView,
  handleCheck,
  style,
  usedAmount = 0,
  availableBal,
  walletInfo,
  usableBalance,
  setUsableBalancePopUp,
  isLoggedIn,
}: CashViewProps) => {
  // This switch governs just the line with the used amount; the box itself does not depend on it.
  const hasCredit = useFeature(({ vlrcashswitch }) => vlrcashswitch);
  const { vlrcash, youused } = walletLabels(walletInfo);
  // The second half matters when the order takes the whole balance. With 250 of 250 used, nothing
  // is left and the first half is false, but the checkbox must stay so that the shopper can see
  // that credit is on.
  const hasMark = (isAmount(availableBal) && isAmount(usableBalance)) || usedAmount > 0;
  // The number beside this label is what is left after the order, so its name depends on the
  // switch. With a balance of 500, of which 250 may be used on an order of 1000, it reads 250 as
  // remaining while credit is on, and 500 as available while it is off.
  const balance = VLRCashView ? String.Remaining_Balance : String.Available_Balance;
  return (
    <View style={[styles.box, isLoggedIn && usableBalance === undefined && styles.awaited, style]}>
      <Pressable
        role="checkbox"
        aria-checked={hasMark && VLRCashView}
        aria-label={vlrcash}
        onPress={() => handleCheck(!VLRCashView)}
        style={styles.main}
      >
        <Image source={icons.pebbleWallet} style={square(24)} />
        <View style={styles.texts}>
          <Text style={textStyle.mPrimaryBlackBold}>{vlrcash}</Text>
          {isLoggedIn && usableBalance !== undefined && (
            <Text style={textStyle.sGrey5}>{`${balance}: ${priceText(availableBal ?? 0)}`}</Text>
          )}
          {hasCredit && usedAmount > 0 && (
            <Text
              style={[textStyle.sPrimaryBlackMedium, styles.used]}
            >{`${youused} ${priceText(usedAmount, ' ')}`}</Text>
          )}
        </View>
        {hasMark && (
          <MaterialIcons
            name={VLRCashView ? 'check-box' : 'check-box-outline-blank'}
            size={24}
            color={VLRCashView ? Color.GREEN_OFFER : Color.CHECKBOX_GRAY}
          />
        )}
      </Pressable>
      {!isLoggedIn && (
        <View style={styles.foot}>
          <Image source={icons.infocircle} style={square(16)} />
          <Text style={[textStyle.sGrey5, styles.note]}>{String.login_vlrCash_note}</Text>
        </View>
      )}
      {isLoggedIn && (isAmount(availableBal) || isAmount(usableBalance)) && (
        <Pressable role="button" onPress={() => setUsableBalancePopUp(true)} style={styles.foot}>
          <Text style={[textStyle.sGrey5, styles.note]}>
            {`${String.usableBalanceInfo} `}
            <Text
              style={isAmount(usableBalance) && styles.usable}
            >{`${priceText(usableBalance || 0)} `}</Text>
          </Text>
          <Image source={icons.infocircle} style={square(16)} />
        </Pressable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { ...outline(Color.DIVIDER), borderRadius: 12, backgroundColor: Color.WHITE },
  // What is paid and what may be used come later, and must not push the prices down.
  awaited: { minHeight: 130 },
  main: { ...row, columnGap: 12, padding: 12 },
  texts: { flex: 1, rowGap: 4 },
  used: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: Color.LIGHTEST_GREEN,
  },
  foot: { ...row, columnGap: 8, padding: 12, borderTopWidth: 1, borderColor: Color.GREY_2 },
  note: { flexShrink: 1 },
  usable: { color: Color.GREEN_OFFER },
});
