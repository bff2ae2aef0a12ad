/*
 * Lists the providers that pay now and are paid back later, and starts a payment with the one that
 * is pressed. One model feeds both halves of the screen: its payment goes to the frame around the
 * page, its providers to the list inside. A press goes to the model, whose chosen code comes back
 * through the state and turns that row's arrow into a spinner.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Divider } from '@/components/texts/Divider';
import { useScreen } from '@/components/useScreen';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import { useModelState, useScreenModel } from '../../screenModel';
import { ReadFirst } from '../views/ReadFirst';
import { SafeAndSecureText } from '../views/SafeAndSecureText';
import { SinglePaymentPage } from '../views/SinglePaymentPage';
import { BNPLOptionCell } from './BNPLOptionCell';
import { BNPLPaymentModel } from './payLater';

const Providers = ({ page }: { page: BNPLPaymentModel }) => {
  const providers = useModelState(page, ({ supportedApps }) => supportedApps);
  const chosen = useModelState(page, (state) => state.chosen);
  const hasFailed = useModelState(page, (state) => state.hasFailed);
  // Failure is asked about before the list: with no list loaded, the next line would show the
  // loader and offer no way to try again.
  if (hasFailed) return <LoadFailed onRetry={page.getBNPLData} />;
  if (!providers) return <LoaderCenter />;
  // An empty list gets this far, since [] is truthy; only a missing one counts as loading. It then
  // shows the text that nobody offers this.
  return (
    <ScrollView>
      <ReadFirst>
        {providers.map((provider) => (
          <View key={provider.providerCode}>
            <BNPLOptionCell
              provider={provider}
              isBusy={provider.providerCode === chosen}
              onPress={() => page.payWith(provider)}
            />
            <Divider style={styles.rule} />
          </View>
        ))}
      </ReadFirst>
      {!providers.length && (
        <Text role="status" style={[textStyle.mGrey5, styles.none]}>
          Nobody offers this at the moment
        </Text>
      )}
      <SafeAndSecureText extraStyle={styles.foot} />
    </ScrollView>
  );
};

/** Who can pay for the order now, and gets the money back later. */
export const BNPLPaymentScreen = () => {
  const { navigation, params } = useScreen<'BNPLPaymentScreen'>();
  const page = useScreenModel(() => new BNPLPaymentModel(params, navigation));
  return (
    <SinglePaymentPage payment={page.payment} title={params.title} onBack={page.back}>
      <Providers page={page} />
    </SinglePaymentPage>
  );
};

const styles = StyleSheet.create({
  rule: { backgroundColor: Color.GREY_2 },
  none: { padding: 32, textAlign: 'center' },
  foot: { justifyContent: 'center', paddingVertical: 24 },
});
