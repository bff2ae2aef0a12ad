/*
 * Shows the country list in a bottom sheet and leaves the decisions to `AbroadModel`. The model
 * opens the sheet when the tab gets the focus; a press goes to `onPressCountry`, which shows the
 * loader while it looks for the country's page and then closes the sheet. The way to that page is
 * taken only when the tab is left.
 */
import BottomPopUp from '@/components/sheets/BottomPopUp';
import { useScreen } from '@/components/useScreen';
import { ProgressLoader } from '@/components/waiting/ProgressLoader';
import { String } from '@/config/texts';
import { useAppSelector } from '@/store/store';
import { useModelState, useScreenModel } from '../../screenModel';
import { CountryList } from '../countries/CountryList';
import { findCountries } from '../countries/countries';
import { browsedCatalogue } from '../savedPlaces';
import { AbroadModel } from './abroadModel';

/** The tab "Abroad": the countries that gifts can go to, but for the one that the shopper looks at. */
export const AbroadScreen = () => {
  const { navigation } = useScreen<'Send Abroad'>();
  const abroad = useScreenModel(() => new AbroadModel(navigation));
  const isVisible = useModelState(abroad, ({ visible }) => visible);
  const isLeading = useModelState(abroad, (state) => state.isLeading);
  // Undefined until a country is pressed; closing the sheet does not reset it, so the list gets it
  // again next time.
  const chosen = useModelState(abroad, ({ selectedItem }) => selectedItem);
  const browsed = useAppSelector(browsedCatalogue);
  return (
    <BottomPopUp
      isVisible={isVisible}
      label={String.All_Countries}
      onClosing={abroad.handleClose}
      closeModal={() => undefined}
    >
      <CountryList
        heading={String.All_Countries}
        load={findCountries}
        chosen={chosen}
        without={browsed}
        onChoose={abroad.onPressCountry}
      />
      <ProgressLoader isVisible={isLeading} />
    </BottomPopUp>
  );
};
