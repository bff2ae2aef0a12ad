/*
 * Shows the store credit of a logged-in shopper: the balance, the transactions, and an explanation
 * with links to further pages. The balance and the wallet's name come from the wallets in the
 * store, while entries, explanation and links come from one WalletStatementModel, handed down as
 * page. Transactions and Explanation thus share its state, and the second waits for the first
 * before it shows. MembersOnly stands around it all and has an invitation for guests.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { icons } from '@/assets/icons';
import { openCall } from '@/base/navigation';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { CustomWebView } from '@/components/web/CustomWebView';
import { Services } from '@/network/services';
import { Image } from '@/platform/image';
import { appWindow } from '@/platform/window';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { rowApart, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { followLink } from '@/utils/linkScreens';
import { balanceText, walletLabels } from '../../cart/costs/walletLabels';
import { useModelState, useScreenModel } from '../../screenModel';
import type { InfoPage, InfoPages } from '../infoPages';
import { MembersOnly } from '../MembersOnly';
import { RowEnd } from '../views/RowEnd';
import { Transactions } from './Transactions';
import { WalletStatementModel, walletFaq, walletTerms } from './walletStatementModel';

/**
 * Shared by the title for guests and the header for members, so both name the wallet alike.
 */
const useWalletName = (): string => useAppSelector(({ wallets }) => walletLabels(wallets.walletInfo).vlrcash);

const Balance = ({ name }: { name: string }) => {
  // Selects the finished text, so the view renders again only when that text changes and not on
  // every change to the wallets.
  const balance = useAppSelector(({ wallets }) => balanceText(wallets));
  return (
    <View style={styles.balance}>
      <View>
        <Text style={textStyle.mGrey6}>{name}</Text>
        <Text style={textStyle.xxxxlDarkBlackBold}>{balance}</Text>
      </View>
      <Image source={icons.walletIcon} style={square(64)} />
    </View>
  );
};

const PageLink = ({ info, page }: { info: InfoPages; page: InfoPage }) => {
  // The awaited page is compared by identity, so the link has to pass info.open the same object
  // that it was given, and only the pressed link shows a spinner.
  const isBusy = useStore(info.store, ({ awaited }) => awaited === page);
  return (
    <Pressable
      accessibilityRole="button"
      aria-busy={isBusy}
      onPress={() => info.open(page)}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <Text style={textStyle.mPrimaryBlackMedium}>{page.title}</Text>
      <RowEnd isBusy={isBusy} />
    </Pressable>
  );
};

/**
 * What store credit is, as the shop's own page tells it, and where to read more. It shows as soon as it has found its place:
 * below the transactions, and with a page that knows its height.
 */
const Explanation = ({ page }: { page: WalletStatementModel }) => {
  const { navigation } = useScreen<'WalletStatementScreen'>();
  // The page arrives as text and not from an address, so baseUrl is what its relative links and
  // pictures are resolved against.
  const html = useModelState(page, (state) => state.htmlString);
  // True once there are entries, or once loading has ended without any, be it by failure or
  // because there are none. Loading a later page does not turn it false, since the entries stay; a
  // retry with an empty list does, until it ends.
  const isListThere = useModelState(page, ({ entries, isLoading }) => entries.length > 0 || !isLoading);
  // 0 means not measured yet. The box around the web view is still at least 1 high, so that the
  // page has a place in which to be laid out and report its height.
  const [height, setHeight] = useState(0);
  // Without html there is nothing to measure, and the links may show as soon as the list is there.
  // With html, a height above 0 is needed as well.
  const isInPlace = isListThere && (html === '' || height > 0);
  // Made transparent and not left out: the web view has to be mounted to report a height, and
  // without one isInPlace would never become true for a page with html.
  return (
    <View style={!isInPlace && styles.unseen}>
      <View style={styles.gap} />
      {html && (
        <View style={{ height: Math.max(1, height) }}>
          <CustomWebView
            source={{ html, baseUrl: Services.mSiteDomain }}
            navigation={navigation}
            onHeight={setHeight}
            onShouldStartLoadWithRequest={(link, target) => followLink(link, target, openCall)}
            showsVerticalScrollIndicator={false}
          />
        </View>
      )}
      {isInPlace && (
        <>
          <PageLink info={page.info} page={walletFaq} />
          <PageLink info={page.info} page={walletTerms} />
        </>
      )}
    </View>
  );
};

const WalletStatement = () => {
  const { navigation } = useScreen<'WalletStatementScreen'>();
  // Passed as a function, so that useScreenModel and not each render decides when a model is
  // built.
  const page = useScreenModel(() => new WalletStatementModel(navigation));
  const name = useWalletName();
  return (
    <View style={styles.page}>
      <Header leftIcon="back" headerTitle={name} onPressBack={page.back} />
      <ScrollView contentContainerStyle={styles.content}>
        <Balance name={name} />
        <Transactions page={page} />
        <Explanation page={page} />
      </ScrollView>
    </View>
  );
};

/**
 * The element for WalletStatement is created here in any case, but its hooks, and with them the
 * model, run only if MembersOnly renders its children.
 */
export const WalletStatementScreen = () => (
  <MembersOnly
    title={useWalletName()}
    invitation="Log in to see your store credit and what has happened to it."
  >
    <WalletStatement />
  </MembersOnly>
);

/**
 * The bottom bar is added to the padding, so that the last link can be scrolled clear of it with
 * 16 to spare.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  content: { paddingBottom: 16 + appWindow.bottomBar },
  balance: { ...rowApart, padding: 16, backgroundColor: Color.VLR_Light_BG },
  unseen: { opacity: 0 },
  gap: { height: 8, backgroundColor: Color.GREY_1 },
  link: {
    ...rowApart,
    minHeight: 52,
    marginHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: Color.GREY_2,
  },
  pressed: { backgroundColor: Color.VLR_Light_Background },
});
