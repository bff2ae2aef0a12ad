/*
 * Lists the wallets of one payment option as a radio group, with a balance, an offer and a way to
 * unlink where these apply. The rows come from the option, but the choice lives in the store of
 * `ways.Wallet` and the linked account in the store of its `mobikwik`. A press calls a method
 * there, and the rows redraw from the stores. Offers are looked up by the wallet's name, and a
 * press on one opens its terms in the `walletOffer` sheet.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { asText } from '@/base/records';
import type { PaymentOptionRow } from '@/base/routes/payment';
import { Divider } from '@/components/texts/Divider';
import { AppConstant } from '@/config/constants';
import { Color } from '@/theme/color';
import { row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { ListItemWithIcon } from '../options/ListItemWithIcon';
import { usePayment, usePaymentState } from '../paymentContext';
import { findWalletOffer } from './walletOffers';

const OfferLine = ({ wallet }: { wallet: string }) => {
  const { sheets } = usePayment();
  const offers = usePaymentState(({ walletsOffers }) => walletsOffers);
  // Most of this line hangs on the lookup: when it finds no offer, nothing is drawn.
  const found = findWalletOffer(offers, wallet);
  return (
    found && (
      <Pressable
        role="button"
        aria-label={`${found.offer}, terms`}
        onPress={() => sheets.open('walletOffer', found.termsAndCondText)}
        style={styles.line}
      >
        <Text style={[textStyle.sBlackMedium, styles.offer]}>{found.offer}</Text>
        <Ionicons aria-hidden name="chevron-forward" size={14} color={Color.GREEN_OFFER} />
      </Pressable>
    )
  );
};

const WalletRow = ({ wallet }: { wallet: PaymentOptionRow }) => {
  const way = usePayment().ways.Wallet;
  // Undefined until a wallet is chosen, and then no row is selected.
  const chosen = useStore(way.store, (state) => state.wallet?.paymentOption);
  // Undefined while no account is linked. A balance of 0 is still a linked account, hence the
  // comparison with `undefined` below.
  const balance = useStore(way.mobikwik.store, ({ linked }) => linked?.walletAmount);
  const isAsking = useStore(way.mobikwik.store, (state) => state.isAsking);
  const { paymentOption: name } = wallet;
  const canBeLinked = AppConstant.AUTO_OPTION.includes(name);
  // Each row reads the same `mobikwik` store, whatever its wallet, so without `canBeLinked` the
  // balance would appear on the others too.
  const isLinked = canBeLinked && balance !== undefined;
  // A linked balance of 250 gives "Rs 250", and 0 gives "Rs 0", which still counts as text to
  // show. A known balance goes before the dots, so it stays up while it is asked for again.
  // Otherwise this is false and the row has no subtitle.
  const money = isLinked ? `Rs ${balance}` : canBeLinked && isAsking && '…';
  return (
    <ListItemWithIcon
      title={name}
      subTitle={money ? `Wallet Balance: ${money}` : ''}
      logo={asText(wallet.logoUrl)}
      logoStyle={styles.logo}
      selected={name === chosen}
      onPress={() => way.updateWalletOption(wallet)}
    >
      <OfferLine wallet={name} />
      {isLinked && (
        <Pressable role="button" onPress={way.mobikwik.deLinkWallet} style={styles.line}>
          <Text style={[textStyle.sBlackMedium, styles.link]}>De-link account</Text>
        </Pressable>
      )}
    </ListItemWithIcon>
  );
};

/** The wallets with their offers. */
export const WalletOptions = ({ row: { options } }: { row: PaymentOptionRow }) => (
  <View role="radiogroup" aria-label="Wallets">
    {((options ?? []) as PaymentOptionRow[]).map((wallet, index) => (
      <View key={wallet.paymentOption}>
        {index > 0 && <Divider style={styles.rule} />}
        <WalletRow wallet={wallet} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  logo: { width: 27 },
  line: { ...row, gap: 4, minHeight: 40, marginTop: -8, paddingLeft: 48, paddingRight: 16 },
  offer: { flexShrink: 1, color: Color.GREEN_OFFER },
  link: { color: Color.VLR_GREEN_NEW },
  rule: { backgroundColor: Color.GREY_2 },
});
