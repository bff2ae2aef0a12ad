/*
 * Shows the wallet's page for adding money and passes each address it reports to the model, which
 * decides when that page has ended. The header's back goes to the same model.
 */
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { WebPage } from '@/components/web/WebPage';
import { Color } from '@/theme/color';
import { aboveBottomBar } from '@/theme/layout';
import { useModelState, useScreenModel } from '../../../screenModel';
import { AddMoneyModel } from './addMoney';

/** Adds the money that the wallet lacks for an order. */
export const WebViewWallet = () => {
  const { navigation, params } = useScreen<'WebViewWallet'>();
  const page = useScreenModel(() => new AddMoneyModel(params, navigation));
  // Turns true at the first end, by address or by back, and stays so; later ends are ignored.
  const isOver = useModelState(page, (state) => state.isOver);
  return (
    <View style={styles.page}>
      <Header leftIcon="back" headerTitle="Add money" onPressBack={page.back} />
      <WebPage source={{ uri: page.uri }} isBusy={isOver} onAddress={page.follow} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { ...aboveBottomBar, flex: 1, backgroundColor: Color.WHITE },
});
