/*
 * Draws the street part of an address, either as fields to fill in or as one locked text. Form
 * values and the model's state decide which. Typed streets get suggestions from the page's streets
 * store, a picked one goes to chooseStreet, and the cross on a locked street calls streets.clear.
 */
import { View } from 'react-native';
import { useStore } from 'zustand';
import { PlaceSuggestions } from '@/components/fields/PlaceSuggestions';
import { useFormState } from '@/components/form/useFormField';
import { String as Texts } from '@/config/texts';
import { useModelState } from '@/screens/screenModel';
import { getAddressHint } from '@/utils/validation';
import { INDIA, isStreetLocked } from '../addressForm';
import type { UpdateAddressModel } from '../updateAddressModel';
import { AddressField } from './AddressField';
import { AreaField } from './AreaField';
import { CustomFloatingText } from './CustomFloatingText';

/** The street, which some countries' shoppers take from a list. */
const StreetField = ({ page }: { page: UpdateAddressModel }) => {
  // The list and the loader come from the same store, so the field can show that it waits while
  // the suggestions stand below it.
  const { allAddress, showLoader } = useStore(page.streets.store);
  return (
    <View>
      <AddressField
        name="address1"
        label={Texts.Address_1_suggestion}
        maxLength={255}
        showLoader={showLoader}
      />
      <PlaceSuggestions places={allAddress} onChoose={page.chooseStreet} />
    </View>
  );
};

/** From the door to the town. */
export const StreetFields = ({ page }: { page: UpdateAddressModel }) => {
  const { hasHouseNumber, isGermanAddress } = useModelState(page, (state) => state);
  const country = useFormState(page.form, ({ values }) => values.countryGeoId);
  const street = useFormState(page.form, ({ values }) => values.address1);
  const isLocked = useFormState(page.form, ({ values }) => isStreetLocked(values, { isGermanAddress }));
  // A locked street stands alone: house number, suggestions and area are left out with it. The
  // hooks above run in both cases, as React requires.
  if (isLocked)
    return <CustomFloatingText label={getAddressHint(country)} value={street} onClear={page.streets.clear} />;
  // The house number depends on the model's state, while the area is added for India alone.
  return (
    <>
      {hasHouseNumber && <AddressField name="flatHouseNo" label="House, Flat, Building, Block No.*" />}
      <StreetField page={page} />
      {country === INDIA && <AreaField />}
    </>
  );
};
