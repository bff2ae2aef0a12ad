/*
 * Shows CountryList as a full page, fed from the shop's document and not from the countries of the
 * run. The arrow and the choice of a country both just go back, so no choice is passed on; a
 * country sold outside still opens the browser, as CountryList decides.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { StatusArea } from '@/components/header/StatusArea';
import { useScreen } from '@/components/useScreen';
import { Color } from '@/theme/color';
import { CountryList } from './CountryList';
import { findCountriesInDocument } from './countries';

/** The countries as a page of their own: it shows where the shop delivers, and changes nothing. */
export const CountryCategorySelectionScreen = () => {
  const { navigation } = useScreen<'CountryCategorySelectionScreen'>();
  const goBack = () => navigation.goBack();
  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={styles.page}>
      <StatusArea />
      <CountryList
        heading="We deliver in 60+ countries"
        load={findCountriesInDocument}
        onBack={goBack}
        onChoose={goBack}
      />
    </ScrollView>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Color.WHITE } });
