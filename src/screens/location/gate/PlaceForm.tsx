/*
 * Draws the heading, the country and the entry that suits it: a pincode in India, a city abroad.
 * Country and Entry keep nothing themselves; they read the gate's state and hand what is tapped or
 * chosen back to the gate. After a city in another country is chosen, isLeading shows the loader
 * until the page of its gifts is found.
 */
import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { ProgressLoader } from '@/components/waiting/ProgressLoader';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { keepFocus } from '@/platform/keepFocus';
import { square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { CitySelection } from '../abroad/CitySelection';
import { PinCodeSelection } from '../pincode/PinCodeSelection';
import { CustomDownDropDown } from './CustomDownDropDown';
import { useGate, useGateState } from './gateContext';
import { isAbroad } from './gateState';

/** It moves when the entry loses the focus, and a tap on it would go astray. */
const Country = () => {
  const { onPressCountry } = useGate();
  const awaited = useGateState(({ awaitedCountry }) => awaitedCountry);
  const selected = useGateState(({ selectedCountry }) => selectedCountry);
  // After a tap on Germany, awaited is Germany while selected is still India, so the name and flag
  // follow the tap at once. If no cities come, awaited is cleared and India shows again.
  const country = awaited ?? selected;
  return (
    <View {...keepFocus}>
      <CustomDownDropDown
        value={country.countryName || 'India'}
        src={isAbroad(country) && country.logo ? country.logo : icons.indiaFlag}
        handlePress={onPressCountry}
        isBusy={awaited !== undefined}
      />
    </View>
  );
};

const Entry = () => {
  const gate = useGate();
  const isWaiting = useGateState(({ awaitedCountry }) => awaitedCountry !== undefined);
  const isForCity = useGateState(({ selectedCountry }) => isAbroad(selectedCountry));
  // This has to come before the choice below: while cities are awaited, selectedCountry can still
  // be the former country, and its entry would take a place in the wrong one.
  if (isWaiting) return null;
  if (isForCity) return <CitySelection />;
  return (
    <PinCodeSelection
      paramsInfo={gate.asking}
      isPopup={gate.sheet !== undefined}
      onFocus={gate.hideAddresses}
      onBlur={gate.showAddresses}
      onPincodeChosen={gate.onPincodeChosen}
      onAreaChosen={gate.onAreaChosen}
      onCleared={gate.onCleared}
      keepTyped={gate.keepTyped}
      errorMSgForLocation={gate.errorMSgForLocation}
      reports={gate.reports}
    />
  );
};

interface PlaceFormProps {
  title?: string;
  description?: string;
}

/** Asks for the country, and for the place in it. */
export const PlaceForm = ({ title, description }: PlaceFormProps) => {
  // A same-day page gets no country field, so its shopper cannot open the list of countries from
  // this form.
  const { asking } = useGate();
  const isLeading = useGateState((state) => state.isLeading);
  return (
    <>
      <View style={styles.head}>
        <Image source={icons.locationFilled} style={square(28)} />
        <View style={styles.lines}>
          <Text role="heading" style={textStyle.lPrimaryBlackBold}>
            {title || String.Lets_Personalize_Your_Experience}
          </Text>
          <Text style={textStyle.sGrey5}>{description || String.Find_Perfect_Gift}</Text>
        </View>
      </View>
      {asking.pageName !== 'sameDay' && <Country />}
      <Entry />
      <ProgressLoader isVisible={isLeading} />
    </>
  );
};

const styles = StyleSheet.create({
  head: { flexDirection: 'row', columnGap: 12, marginBottom: 16 },
  lines: { flex: 1, gap: 4 },
});
