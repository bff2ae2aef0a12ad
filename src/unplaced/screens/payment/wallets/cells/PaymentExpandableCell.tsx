/*
 * Draws one wallet as a row that opens to its offer, an optional delink link and the pay button.
 * Which row is open is decided outside: a press reports the item and its index, and the row opens
 * once `sIndex` comes back equal to `index`. The linked-wallet props are optional, so the same
 * cell serves a plain wallet and, through `PaymentAutoDebitCell`, a linked one with a balance and
 * a missing amount.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { LooseRecord } from '@/base/records';
import type { PaymentOptionRow } from '@/base/routes/payment';
import { ButtonPage } from '@/components/buttons/ButtonPage';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { titleOf } from '@/screens/payment/paymentState';
import { amountText } from '@/screens/payment/views/amountText';
import { findWalletOffer } from '@/screens/payment/wallets/walletOffers';
import { Color } from '@/theme/color';
import { row, rowApart } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

export interface PaymentExpandableCellProps {
  item: PaymentOptionRow;
  index: number;
  /** What is to be paid, and which cell is open; -1 when none is. */
  params: { total: number; sIndex: number };
  /**
   * Called on each press, also on a row that is already open, so closing it is up to the caller.
   */
  onOptionSelection: (item: PaymentOptionRow, index: number) => void;
  payWithWallets: (item: PaymentOptionRow) => void;
  walletsOffers: LooseRecord[];
  showTermsAndConditions: (terms: string) => void;
  paymentOptionsLabel: LooseRecord;
}

/**
 * Without these the row shows no status, no missing amount and no delink link. An undefined
 * `message` shows nothing, an empty one falls back to `String.linkwallet`, and "Rs 250" is shown
 * as it is. An `addMoneyAmount` of 350 sets `show` and gives "ADD₹350 MORE TO PROCEED"; the
 * default 0 leaves it off.
 */
interface LinkedWalletProps {
  /** "Link Account", or the balance. */
  message?: string;
  /** Still to be added before the wallet can pay. */
  addMoneyAmount?: number;
  deLinkWallet?: () => void;
}

/** A wallet that opens in its place to its offer and a button that pays. */
export const PaymentExpandableCell = ({
  item,
  index,
  params: { total, sIndex },
  onOptionSelection,
  payWithWallets,
  walletsOffers,
  showTermsAndConditions,
  paymentOptionsLabel,
  message,
  addMoneyAmount = 0,
  deLinkWallet,
}: PaymentExpandableCellProps & LinkedWalletProps) => {
  const more = useFeature(({ textOnPayButton }) => textOnPayButton);
  // Looked up once for two places: the hint in the row, and the text and terms in the opened part.
  // Without a match both stay away.
  const found = findWalletOffer(walletsOffers, item.paymentOption);
  // With `sIndex` -1 no row matches, as long as the indexes count from 0.
  const isOpen = index === sIndex;
  return (
    <View>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => onOptionSelection(item, index)}
        style={styles.line}
      >
        <Text numberOfLines={1} style={[textStyle.mPrimaryBlackMedium, styles.name]}>
          {titleOf({ paymentOptionsLabel }, item.paymentOption)}
        </Text>
        {found && <Text style={[textStyle.sBlackMedium, styles.offer]}>Offer available</Text>}
        {message !== undefined && <Text style={textStyle.sGrey5}>{message || String.linkwallet}</Text>}
        <Ionicons
          aria-hidden
          name={isOpen ? 'chevron-down' : 'chevron-forward'}
          size={20}
          color={Color.GREY_5}
        />
      </Pressable>
      {isOpen && (
        <View style={styles.opened}>
          <View style={rowApart}>
            <View style={styles.terms}>
              {found && (
                <>
                  <Text style={textStyle.sGrey5}>{found.offer}</Text>
                  <Text
                    role="link"
                    onPress={() => showTermsAndConditions(found.termsAndCondText)}
                    style={[textStyle.sBlackMedium, styles.link]}
                  >
                    *T&C
                  </Text>
                </>
              )}
            </View>
            {deLinkWallet && (
              <Text role="link" onPress={deLinkWallet} style={[textStyle.sBlackMedium, styles.link]}>
                Delink Account
              </Text>
            )}
          </View>
          <ButtonPage
            look="main"
            status={`PAY NOW ${amountText(total)}${more}`}
            handlePress={() => payWithWallets(item)}
            show={addMoneyAmount > 0}
            secondStatus={`ADD${amountText(addMoneyAmount)} MORE TO PROCEED`}
            secondTextStyle={[textStyle.sBlackMedium, styles.missing]}
          />
        </View>
      )}
    </View>
  );
};

/**
 * `name` takes the room that is left beside the offer, the status and the arrow; a title too long
 * for it is cut to one line.
 */
const styles = StyleSheet.create({
  line: { ...row, gap: 12, minHeight: 60, paddingHorizontal: 16 },
  name: { flex: 1 },
  offer: { color: Color.GREEN_OFFER },
  opened: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  terms: { ...row, flex: 1, gap: 4 },
  link: { color: Color.VLR_GREEN_NEW },
  missing: { color: Color.WHITE },
});
