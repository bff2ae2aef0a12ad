/*
 * Draws the gate as the content of a sheet. GatePopUp builds a GateModel from the opener's
 * parameters and the sheet's callbacks and shares it through the context. The model's own sheets
 * then decide between the list of countries and the form, so the country is picked in the same
 * place. The form takes the country from the gate's state and the login from the store, while the
 * error flag comes down as a prop from the owner of the sheet.
 */
import { StyleSheet, View } from 'react-native';
import type { ParamsInfo } from '@/base/routes/loginAndPlace';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { useSheet } from '@/components/sheets/pageSheets';
import { ErrorMsgStrip } from '@/components/texts/ErrorMsgStrip';
import { useScreen } from '@/components/useScreen';
import { String } from '@/config/texts';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { topCorners } from '@/theme/shapes';
import { useScreenModel } from '../../screenModel';
import { GateCountries } from './GateCountries';
import { GateProvider, useGate, useGateState } from './gateContext';
import { GateModel, type GateSheet } from './gateModel';
import { isAbroad } from './gateState';
import { PlaceForm } from './PlaceForm';
import { SavedAddresses } from './SavedAddresses';

interface GatePopUpProps extends GateSheet {
  paramsInfo: ParamsInfo;
  /** The shopper has tried to go on without a place, where there has to be one. */
  showPincodeError: boolean;
  title?: string;
  description?: string;
}

const Form = ({ showPincodeError, title, description }: Omit<GatePopUpProps, 'paramsInfo'>) => {
  const gate = useGate();
  // Abroad setCity leads on by itself once a city is chosen, so the button is left out there; in
  // India it runs goOn, which first tries the pincode that was typed.
  const isForCity = useGateState(({ selectedCountry }) => isAbroad(selectedCountry));
  const isLoggedIn = useAppSelector(({ userReducer }) => userReducer.isLoggedIn);
  return (
    <View style={styles.sheet}>
      {isLoggedIn && <SavedAddresses />}
      <PlaceForm title={title} description={description} />
      {showPincodeError && (
        <ErrorMsgStrip msg={String.Location_is_mandatory_to_continue_gifting} style={styles.strip} />
      )}
      {!isForCity && (
        <ButtonVLR
          look="main"
          title={showPincodeError ? String.enter_delivery_location : String.Continue}
          disable={showPincodeError}
          onPress={gate.goOn}
          style={styles.button}
        />
      )}
    </View>
  );
};

/** Asks where gifts go, in a sheet over the list of them. */
export const GatePopUp = ({ paramsInfo, ...sheet }: GatePopUpProps) => {
  const { navigation } = useScreen<'GiftListScreen'>();
  // The rest in sheet also carries showPincodeError, title and description; GateModel does not
  // read them, they are for the form.
  const gate = useScreenModel(() => new GateModel(paramsInfo, navigation, sheet));
  const { isOpen: isChoosingCountry } = useSheet(gate.sheets, 'countries');
  return (
    <GateProvider value={gate}>{isChoosingCountry ? <GateCountries /> : <Form {...sheet} />}</GateProvider>
  );
};

const styles = StyleSheet.create({
  sheet: { ...topCorners(16), padding: 16, paddingTop: 24, backgroundColor: Color.WHITE },
  strip: { marginTop: 12 },
  button: { marginTop: 16 },
});
