/*
 * Lets the shopper type a city and pick from the matches, with text, cities and list visibility
 * all held by the gate. Typing goes to `onChangeQuery` and a pick to `setCity`; the matches are
 * worked out anew on each render.
 */
import { StyleSheet, Text } from 'react-native';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { textStyle } from '@/theme/textStyle';
import { cityName, findCities } from '../gate/cities';
import { useGate, useGateState } from '../gate/gateContext';
import { PlaceField } from '../PlaceField';
import { PlaceRows } from '../PlaceRows';

/** The cities of a country abroad. */
export const CitySelection = () => {
  const gate = useGate();
  const cities = useGateState(({ allCities }) => allCities);
  const text = useGateState(({ selectedCity }) => selectedCity);
  const isListShown = useGateState(({ showList }) => showList);
  // Only missing cities count as a failure. An empty array passes, and the field is shown.
  if (!cities) return <LoadFailed part="The cities" onRetry={gate.loadCities} />;

  // With the list hidden there are no matches either, so the message below asks for `isListShown`
  // too, or it would appear then.
  const found = isListShown ? findCities(cities, text) : [];
  return (
    <>
      <PlaceField
        value={text}
        onChangeText={gate.onChangeQuery}
        placeholder=" Enter city name"
        keyboardType="email-address"
      />
      <PlaceRows places={found} textOf={cityName} onChoose={gate.setCity} />
      {isListShown && !found.length && (
        <Text role="status" style={[textStyle.mGrey5, styles.none]}>
          We do not deliver there yet
        </Text>
      )}
    </>
  );
};

const styles = StyleSheet.create({ none: { paddingVertical: 16, textAlign: 'center' } });
