/*
 * Puts the second address line above a list of places to pick from. The list is whatever the areas
 * store holds at the moment, and a picked place goes back to areas.choose, so this view keeps no
 * state.
 */
import { View } from 'react-native';
import { useStore } from 'zustand';
import { PlaceSuggestions } from '@/components/fields/PlaceSuggestions';
import { String as Texts } from '@/config/texts';
import { useReceiver } from '../receiverContext';
import { AddressField } from './AddressField';

/** The area in India, with places for what is typed. */
export const AreaField = () => {
  const { areas } = useReceiver();
  const places = useStore(areas.store, ({ placeData }) => placeData);
  return (
    <View>
      <AddressField name="addressLine2" label={Texts.Address_2_suggestion} maxLength={100} />
      <PlaceSuggestions places={places} onChoose={areas.choose} />
    </View>
  );
};
