/*
 * Lets the shopper add extras to a gift before going on. The screen makes one AddOnsModel from the
 * route's params and shares it through AddOnsProvider with the categories, the grid and the bar.
 * The same params go to the bar as the gift. Details of a single add-on open in a sheet, which is
 * handed that add-on when it opens.
 */
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/header/Header';
import { PageSheet } from '@/components/sheets/PageSheet';
import { useScreen } from '@/components/useScreen';
import { ProgressLoader } from '@/components/waiting/ProgressLoader';
import { Color } from '@/theme/color';
import { useModelState, useScreenModel } from '../../screenModel';
import { AddOnsProvider } from './addOnsContext';
import { AddOnsModel } from './addOnsModel';
import { AddOnGrid } from './views/AddOnGrid';
import { AddonsDetails } from './views/AddonsDetails';
import { Categories } from './views/Categories';
import { ContinueBar } from './views/ContinueBar';

export const AddOnsScreen = () => {
  const { navigation, params } = useScreen<'AddOnsScreen'>();
  const step = useScreenModel(() => new AddOnsModel(params, navigation));
  // The provider is rendered by this component, so its context cannot be read here and the state
  // is taken from the model directly.
  const isLoading = useModelState(step, (state) => state.isLoading);
  return (
    <AddOnsProvider value={step}>
      <View style={styles.page}>
        <Header leftIcon="back" headerTitle="Buy Together" onPressBack={step.back} />
        <Categories />
        <AddOnGrid />
        <ContinueBar gift={params} />
        <PageSheet sheets={step.sheets} name="details" label="About this add-on">
          {(addOn) => <AddonsDetails addOn={addOn} />}
        </PageSheet>
        <ProgressLoader isVisible={isLoading} />
      </View>
    </AddOnsProvider>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Color.WHITE } });
