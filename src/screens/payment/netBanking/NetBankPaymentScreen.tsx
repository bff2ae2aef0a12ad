/*
 * Shows the full list of banks with a search bar and pays with the one that is chosen. The screen
 * creates one model and hands it to the list, the search bar and the payment frame. Typing and
 * choosing change the model's state, and each part reads from there just the fields it shows. The
 * first load is begun by the model, and the list only offers to repeat it.
 */
import { FlashList } from '@shopify/flash-list';
import { StyleSheet, Text, View } from 'react-native';
import { SearchBar } from '@/components/fields/SearchBar';
import { Divider } from '@/components/texts/Divider';
import { useScreen } from '@/components/useScreen';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { keyboardDismissal } from '@/platform/keyboardDismissal';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import { useModelState, useScreenModel } from '../../screenModel';
import { ListItemWithIcon } from '../options/ListItemWithIcon';
import { SinglePaymentPage } from '../views/SinglePaymentPage';
import { isDown, listBanks, NetBankPaymentModel } from './netBankPayment';

const Rule = () => <Divider style={styles.rule} />;

const Banks = ({ page }: { page: NetBankPaymentModel }) => {
  const { params } = useScreen<'NetBankPayment'>();
  // Each field is selected by itself, and of the chosen bank only its value, which is what the
  // rows are compared by.
  const banks = useModelState(page, (state) => state.banks);
  const search = useModelState(page, (state) => state.search);
  const chosen = useModelState(page, (state) => state.chosen?.value);
  const hasFailed = useModelState(page, (state) => state.hasFailed);
  // The order of the two checks matters: after a failed first load banks is missing too, and the
  // loader would hide the way to try again. Pressing retry clears hasFailed, which brings the
  // loader back.
  if (hasFailed) return <LoadFailed onRetry={page.loadBanks} />;
  if (!banks) return <LoaderCenter />;
  // The chosen value goes into extraData because renderItem reads it from outside the data, and
  // the list must know that rows can change with it.
  return (
    <View role="radiogroup" aria-label="Banks" style={styles.filling}>
      <FlashList
        data={listBanks(banks, params.options, search)}
        extraData={chosen}
        keyExtractor={({ value }) => value}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={keyboardDismissal}
        ItemSeparatorComponent={Rule}
        ListEmptyComponent={
          <Text role="status" style={[textStyle.mGrey5, styles.none]}>
            No bank has this name
          </Text>
        }
        renderItem={({ item }) => (
          <ListItemWithIcon
            title={item.alt}
            logo={item.logoUrl}
            logoStyle={styles.logo}
            selected={item.value === chosen}
            disabled={isDown(item)}
            showDownTimeStatus
            onPress={() => page.select(item)}
          />
        )}
      />
    </View>
  );
};

/** Every bank, for who does not find theirs on the payment page. */
export const NetBankPaymentScreen = () => {
  const { navigation, params } = useScreen<'NetBankPayment'>();
  const page = useScreenModel(() => new NetBankPaymentModel(params, navigation));
  // The field needs a string, so a missing search is shown as empty. Banks reads the raw value,
  // since missing and empty order the list differently.
  const search = useModelState(page, (state) => state.search);
  return (
    <SinglePaymentPage payment={page.payment} title={params.title} onBack={page.back} onPay={page.onPressPay}>
      <View style={styles.search}>
        <SearchBar value={search ?? ''} onChangeText={page.filterList} placeholder="Search for banks" />
      </View>
      <Banks page={page} />
    </SinglePaymentPage>
  );
};

const styles = StyleSheet.create({
  filling: { flex: 1 },
  search: { paddingVertical: 12 },
  rule: { backgroundColor: Color.GREY_2 },
  logo: { width: 27 },
  none: { padding: 32, textAlign: 'center' },
});
