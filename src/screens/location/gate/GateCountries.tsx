/*
 * Connects CountryList to the gate: it marks the gate's country by catalogue id, hands a choice to
 * setSelectedCountry, and lets the arrow close the 'countries' sheet.
 */
import { CountryList } from '../countries/CountryList';
import { findCountries } from '../countries/countries';
import { useGate, useGateState } from './gateContext';

/** The countries, for choosing another one than the gate's. */
export const GateCountries = () => {
  const { sheets, setSelectedCountry } = useGate();
  const chosen = useGateState(({ selectedCountry }) => selectedCountry.catelogID);
  return (
    <CountryList
      heading="We deliver in 60+ countries"
      load={findCountries}
      chosen={chosen}
      onBack={() => sheets.close('countries')}
      onChoose={setSelectedCountry}
    />
  );
};
