/*
 * Lists the entries of the wallet statement, which come page by page. State and requests belong to
 * the WalletStatementModel: the view reads entries, isLoading and hasFailed, calls loadMore as the
 * shopper nears the end, and offers loadPage as the retry. Without entries, a spinner, a failure
 * or an empty note takes the place of the list. With some, spinner or failure stands below them,
 * so that what has come stays readable.
 */
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { icons } from '@/assets/icons';
import { Divider } from '@/components/texts/Divider';
import { LoaderFooter } from '@/components/waiting/LoaderFooter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { centred, rowApart, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { priceText } from '@/utils/prices';
import { useModelState } from '../../screenModel';
import type { WalletStatementEntry, WalletStatementModel } from './walletStatementModel';

/** With more entries than these the list scrolls by itself, and what follows on the page stays near. */
const ENTRIES_IN_VIEW = 3;
/**
 * Tied to the height of an entry, which follows from its padding and text styles: a change to
 * those moves the point where a long list is cut off.
 */
const HEIGHT = 350;

const Entry = ({ entry, onPress }: { entry: WalletStatementEntry; onPress: () => void }) => {
  const { purpose, isCredit, amount, orderId, createdAt, expireAt } = entry;
  // Sign and colour come from isCredit, since the amount carries no sign: a debit of 50.5 arrives
  // as "50.5" with isCredit false. The text for the order is there even when empty, because it
  // fills the line and so keeps the date at the right.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
    >
      <View style={styles.line}>
        <Text style={[textStyle.mPrimaryBlackMedium, styles.filling]}>{purpose}</Text>
        <Text style={isCredit ? textStyle.mGreenBold : textStyle.mRedBold}>
          {`${isCredit ? '+' : '-'} ${priceText(amount)}`}
        </Text>
      </View>
      <View style={styles.line}>
        <Text style={[textStyle.sGrey5, styles.filling]}>{orderId && `Sub Order ID: #${orderId}`}</Text>
        <Text style={textStyle.sGrey5}>{createdAt}</Text>
      </View>
      {expireAt !== '' && <Text style={textStyle.sGrey5}>{`Expiring on : ${expireAt}`}</Text>}
    </Pressable>
  );
};

const NoTransaction = () => (
  <View style={styles.none}>
    <Image source={icons.infoIcon} style={square(24)} />
    <Text style={textStyle.mGrey6Medium}>No Transaction</Text>
  </View>
);

/**
 * True once the lower edge of the view is less than 40 from the end of the content. With a view of
 * 350 and content of 900, that is from an offset just above 510, as 510 + 350 = 860 = 900 - 40.
 */
const isNearEnd = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent): boolean =>
  contentOffset.y + layoutMeasurement.height > contentSize.height - 40;

export const Transactions = ({ page }: { page: WalletStatementModel }) => {
  const entries = useModelState(page, (state) => state.entries);
  const isLoading = useModelState(page, (state) => state.isLoading);
  const hasFailed = useModelState(page, (state) => state.hasFailed);
  // The wording tells whether a failure concerns the whole list or only what would follow the
  // entries already shown.
  const part = entries.length ? 'The other transactions' : 'Your transactions';
  // Null when nothing has failed, so that the ?? below can fall through to the empty note.
  const end = hasFailed ? <LoadFailed part={part} onRetry={page.loadPage} /> : null;

  // The order matters: loading comes first, then failure. "No Transaction" therefore shows only
  // when nothing is loading and nothing has failed.
  if (!entries.length) return isLoading ? <LoaderFooter /> : (end ?? <NoTransaction />);
  return (
    <View>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.heading]}>
        Recent Transactions
      </Text>
      <ScrollView
        nestedScrollEnabled
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
          // Scroll events keep coming near the end, so this may run several times for one page. It
          // relies on loadMore to ask for nothing while a page is on its way or when all entries
          // are there.
          if (isNearEnd(nativeEvent)) page.loadMore();
        }}
        style={entries.length > ENTRIES_IN_VIEW && styles.long}
      >
        {entries.map((entry, index) => (
          // Entries have no id, and the list only grows.
          // biome-ignore lint/suspicious/noArrayIndexKey: see above
          <View key={index}>
            {index > 0 && <Divider style={styles.divider} />}
            <Entry entry={entry} onPress={page.openOrders} />
          </View>
        ))}
        {isLoading ? <LoaderFooter /> : end}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 4 },
  long: { height: HEIGHT },
  // A long list then ends amid a row, with or without days of expiry: one sees that there is more.
  entry: { gap: 4, paddingHorizontal: 16, paddingVertical: 10.5 },
  pressed: { backgroundColor: Color.VLR_Light_Background },
  line: { ...rowApart, gap: 12 },
  filling: { flex: 1 },
  divider: { backgroundColor: Color.GREY_2 },
  none: { ...centred, gap: 8, padding: 40 },
});
