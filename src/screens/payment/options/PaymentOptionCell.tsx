/*
 * Draws one way to pay as a row that either unfolds a panel or leads to another screen. Which of
 * the two it is depends on PANELS: a name found there gets an up or down chevron and its panel,
 * any other a forward chevron and a spinner while its screen is being opened. The row keeps no
 * state of its own about being open; a press goes to the page, whose selectedOptionName decides,
 * so at most one name is open at a time.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type ComponentType, use, useLayoutEffect, useRef } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { asRecords, asText } from '@/base/records';
import type { PaymentOptionRow } from '@/base/routes/payment';
import { HoldContext } from '@/components/form/FormScroll';
import { ErrorBoundary } from '@/components/waiting/ErrorBoundary';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { CreditCardScreen } from '../cards/CreditCardScreen';
import { usePayment, usePaymentState } from '../paymentContext';
import { titleOf } from '../paymentState';
import { UPIOption } from '../upi/UPIOption';
import { WalletOptions } from '../wallets/WalletOptions';
import type { WayName } from '../ways';
import { BankOptions } from './BankOptions';

type OptionPanel = ComponentType<{ row: PaymentOptionRow }>;

/** What opens beneath an option, by its name. An option without a panel has a screen of its own. */
const PANELS: Partial<Record<string, OptionPanel>> = {
  UPI: UPIOption,
  'Credit/Debit Card': CreditCardScreen,
  'Net Banking': BankOptions,
  Wallet: WalletOptions,
} satisfies Partial<Record<WayName, OptionPanel>>;

const OfferCount = ({ item }: { item: PaymentOptionRow }) => {
  // Adds up the offers of each wallet in the row. Two offers for one wallet and one for another
  // give "3 Offers"; offers for wallets that are not listed do not count.
  const offers = usePaymentState(({ walletsOffers }) => walletsOffers);
  const count = asRecords(item.options).reduce(
    (sum, wallet) => sum + offers.filter(({ value }) => value === wallet.paymentMethodId).length,
    0,
  );
  // The comparison yields false for zero, which renders nothing. The bare number would be drawn as
  // a 0.
  return count > 0 && <Text style={[textStyle.sBlackMedium, styles.offers]}>{`${count} Offers`}</Text>;
};

/** A way to pay: what belongs to it opens beneath its name. */
export const PaymentOptionCell = ({ item }: { item: PaymentOptionRow }) => {
  const { onOptionSelection } = usePayment();
  const { paymentOption } = item;
  const isOpen = usePaymentState(({ selectedOptionName }) => selectedOptionName === paymentOption);
  const isOpening = usePaymentState(({ opening }) => opening === paymentOption);
  const title = usePaymentState((state) => titleOf(state, paymentOption));
  // Undefined for an option with its own screen. The chevron, the spinner and aria-expanded all
  // depend on it.
  const Panel = PANELS[paymentOption];
  const hold = use(HoldContext);
  const row = useRef<View>(null);
  // Another panel above may have closed: what was pressed stays under the finger.
  const release = useRef<() => void>(undefined);
  // A layout effect, because the position has to be corrected after the panels have changed but
  // before the shopper sees the new layout.
  useLayoutEffect(() => {
    if (isOpen) release.current?.();
  }, [isOpen]);
  // The panel is mounted only while open, inside its own error boundary, so that one failing panel
  // does not take the other options with it.
  return (
    <View style={isOpen && styles.open}>
      <Pressable
        ref={row}
        role="button"
        aria-expanded={Panel && isOpen}
        onPress={() => {
          // Taken before the selection is passed on, while the row is still where the finger
          // pressed it. After onOptionSelection a panel above may already have closed and moved
          // it.
          release.current = row.current ? hold(row.current) : undefined;
          onOptionSelection(item);
        }}
        style={styles.option}
      >
        <Image source={asText(item.logoUrl) || null} contentFit="contain" style={square(28)} />
        <Text numberOfLines={1} style={[textStyle.mPrimaryBlackMedium, styles.title]}>
          {paymentOption === 'UPI' ? 'GooglePay/ BHIM/ PhonePe/ UPI' : title}
        </Text>
        {paymentOption === 'Wallet' && <OfferCount item={item} />}
        {isOpening && !Panel ? (
          <ActivityIndicator size={20} color={Color.COLOR_PRIMARY} />
        ) : (
          <Ionicons
            aria-hidden
            name={Panel ? (isOpen ? 'chevron-up' : 'chevron-down') : 'chevron-forward'}
            size={20}
            color={Color.GREY_5}
          />
        )}
      </Pressable>
      {isOpen && Panel && (
        <ErrorBoundary name={paymentOption}>
          <Panel row={item} />
        </ErrorBoundary>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  open: { backgroundColor: Color.GREY_ACCORDION_BG },
  option: { ...row, gap: 12, minHeight: 60, paddingHorizontal: 16 },
  title: { flex: 1 },
  offers: { color: Color.GREEN_OFFER },
});
