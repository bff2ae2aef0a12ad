/*
 * Builds the delivery location page around one GateModel, which the parts below reach through
 * GateProvider. A logged-in shopper sees saved addresses above the place form, others a row that
 * leads to the login. The form reports its measured height, and the addresses get what the page
 * has left. The countries open in a sheet over both.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '@/components/fields/CustomText';
import { FormScroll } from '@/components/form/FormScroll';
import { Header } from '@/components/header/Header';
import { PageSheet } from '@/components/sheets/PageSheet';
import { useScreen } from '@/components/useScreen';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { String } from '@/config/texts';
import { appWindow } from '@/platform/window';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { outline } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { useScreenModel } from '../../screenModel';
import { GateCountries } from './GateCountries';
import { GateProvider, useGate, useGateState } from './gateContext';
import { GateModel } from './gateModel';
import { PlaceForm } from './PlaceForm';
import { SavedAddresses } from './SavedAddresses';

/** What stands on the page beside the rows of the saved addresses and the form: headings, and room between. */
const OTHER_PARTS = 150;
/**
 * Worked out once, when the module loads. With a window of 800, bars of 24 and 16 and OTHER_PARTS
 * of 150, it is 610.
 */
const PAGE_HEIGHT = appWindow.height - appWindow.statusBar - appWindow.bottomBar - OTHER_PARTS;

/** Of the form, until it is measured. */
const USUAL_HEIGHT = 240;

/**
 * Apart from GateMainViewScreen because useGate needs the provider above it.
 */
const GateViewScreen = () => {
  // Kept here and not in the form, so the measured height outlasts the loader. A form that grows
  // from 240 to 300 takes 60 from the room of the addresses.
  const [formHeight, setFormHeight] = useState(USUAL_HEIGHT);
  const { onPressLoginButton, sheets } = useGate();
  const isLoggedIn = useAppSelector(({ userReducer }) => userReducer.isLoggedIn);
  const awaitsAddresses = useGateState((state) => state.awaitsAddresses);
  // Stands after all the hooks, which must run in the same order at each render. Until the wait is
  // over, neither the form nor the sheet is mounted.
  if (awaitsAddresses) return <LoaderCenter />;
  return (
    <>
      <FormScroll style={styles.content}>
        {isLoggedIn ? (
          <SavedAddresses room={PAGE_HEIGHT - formHeight} />
        ) : (
          <CustomText
            label={String.Login_to_see_saved_addresses}
            leftIcon="person-outline"
            rightIcon="keyboard-arrow-right"
            style={textStyle.mPrimaryBlackMedium}
            onPress={onPressLoginButton}
            viewstyle={styles.login}
          />
        )}
        <View style={styles.form} onLayout={({ nativeEvent }) => setFormHeight(nativeEvent.layout.height)}>
          <PlaceForm />
        </View>
      </FormScroll>
      <PageSheet sheets={sheets} name="countries" screenName="gate" label="Countries">
        {() => <GateCountries />}
      </PageSheet>
    </>
  );
};

/** Asks where a gift goes. */
export const GateMainViewScreen = () => {
  const { navigation, params } = useScreen<'GateMainViewScreen'>();
  // The model is made from the route's paramsInfo and shared by the header's arrow and everything
  // inside the provider.
  const gate = useScreenModel(() => new GateModel(params.paramsInfo, navigation));
  return (
    <GateProvider value={gate}>
      <View style={styles.page}>
        <Header leftIcon="back" headerTitle="Delivery Location" onPressBack={gate.backByArrow} />
        <GateViewScreen />
      </View>
    </GateProvider>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.VLR_Light_BG },
  content: { gap: 0 },
  login: { margin: 0, marginBottom: 16, borderRadius: 8 },
  form: { ...outline(Color.GREY_2), padding: 16, backgroundColor: Color.WHITE, borderRadius: 15 },
});
