/*
 * Draws the city form over a CitySelectionModel. Typed text goes to page.type, the new state comes
 * back through useModelState, and matchesOf turns it into what FoundPlaces shows. For an address,
 * a country picker stands above the field and reports the name and the id of the country through
 * two separate callbacks. While a prefilled city stands unchanged, the footer offers CONTINUE,
 * which runs page.back and not page.choose, so the city is kept without being chosen again.
 */
import { useRef } from 'react';
import { StyleSheet, Text, type TextInput, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { PickerPhoneApi } from '@/components/fields/PickerPhoneApi';
import { FormScroll } from '@/components/form/FormScroll';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import { useModelState, useScreenModel } from '../../screenModel';
import { FoundPlaces } from '../FoundPlaces';
import { isNothingFound } from '../found';
import { cityName } from '../gate/cities';
import { PlaceField } from '../PlaceField';
import { CitySelectionModel, matchesOf } from './citySelectionModel';

const HINT = '"Example:For Country USA - type "New York"';

/** Asks for a city, and for the country of an address before it. */
export const CitySelectionScreen = () => {
  const { navigation, params } = useScreen<'Intl_City'>();
  const page = useScreenModel(() => new CitySelectionModel(params, navigation));
  // The selector returns the whole state, since text, isPrefilled, country and cities are all read
  // below.
  const state = useModelState(page, (whole) => whole);
  const field = useRef<TextInput>(null);

  const isForAddress = params.screenName === 'Address';
  // Worked out anew at each render and not stored. It is undefined while the text is empty or
  // prefilled, and isNothingFound is false for that, so "We do not deliver there yet" needs a
  // typed text that matches no city.
  const found = matchesOf(state);
  const clear = () => {
    // Goes through the model, which also tells the caller and ends the prefilled state, so
    // CONTINUE disappears.
    page.clear();
    // Puts the cursor back, so that typing can go on at once.
    field.current?.focus();
  };

  return (
    <View style={styles.page}>
      <Header leftIcon="back" headerTitle={String.select_delivery_location} onPressBack={page.back} />
      <FormScroll
        footer={
          state.isPrefilled &&
          state.text !== '' && (
            <ButtonVLR look="main" title="CONTINUE" onPress={page.back} style={styles.button} />
          )
        }
      >
        {isForAddress && (
          <View style={styles.labelled}>
            <Text style={textStyle.mPrimaryBlackMedium}>Recipient's Country</Text>
            <PickerPhoneApi
              screenName="citySelection"
              PickerValueHolder={state.country.countryGeoId}
              onSelectOption={page.setCountryName}
              onSelectOptionpickerCode={page.setCountry}
              style={styles.country}
              borderstyle={textStyle.mPrimaryBlack}
            />
          </View>
        )}
        <View style={styles.labelled}>
          <Text style={textStyle.mPrimaryBlackMedium}>
            {isForAddress ? "Reciepient's City" : 'Deliver To'}
          </Text>
          <PlaceField
            ref={field}
            value={state.text}
            onChangeText={page.type}
            onClear={clear}
            placeholder={` ${String.enter_city}`}
            autoFocus
          />
          <Text style={textStyle.sGrey5}>{HINT}</Text>
          <FoundPlaces
            found={found}
            part="The cities"
            textOf={cityName}
            onChoose={page.choose}
            onRetry={page.load}
          />
          {isNothingFound(found) && (
            <Text role="status" style={[textStyle.mGrey5, styles.none]}>
              We do not deliver there yet
            </Text>
          )}
        </View>
      </FormScroll>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  labelled: { gap: 8 },
  // Like the field below it.
  country: { borderRadius: 8, paddingLeft: 12 },
  none: { paddingVertical: 16, textAlign: 'center' },
  button: { margin: 16 },
});
