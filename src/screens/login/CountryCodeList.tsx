/*
 * Shows a searchable list of countries as radio buttons and hands the pressed one to
 * `onSelectOption`. The search text is the sole state here; the choice belongs to the caller and
 * comes in as `selectedItem` and `catelogID`. On each render the text filters `data` into `found`,
 * and a deferred copy of that, `drawn`, becomes the rows. A press therefore changes no mark until
 * the caller passes new props.
 */
import { useDeferredValue, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { CountryCodeWithFlag } from '@/base/routes/loginAndPlace';
import { RadioMark } from '@/components/choices/RadioMark';
import { SearchBar } from '@/components/fields/SearchBar';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';
import { row } from '@/theme/layout';
import { loginStyles } from '@/theme/loginStyles';
import { textStyle } from '@/theme/textStyle';

interface LoginCountryListProps {
  /**
   * May be left out while the countries are still loading: the list is then empty, and fills when
   * a later render brings them.
   */
  data?: CountryCodeWithFlag[];
  onSelectOption: (country: CountryCodeWithFlag) => void;
  /** Dialling code of the choice. */
  selectedItem?: string;
  /** Tells countries apart that share a dialling code. */
  catelogID?: string;
}

/** Enough for any phone: the sheet opens with these, the others follow. */
const FIRST_ROWS = 20;

/** Countries of telephone numbers to choose from, inside a sheet of the "gate" kind. */
export const LoginCountryList = ({
  data = [],
  onSelectOption,
  selectedItem,
  catelogID,
}: LoginCountryListProps) => {
  const [wanted, setWanted] = useState('');
  // Matches any part of the name, whatever the case: "nad" finds "Canada". An empty search keeps
  // all countries, since every string includes the empty one. Dialling codes are not searched.
  const found = data.filter(({ countryName }) => countryName.toUpperCase().includes(wanted.toUpperCase()));
  // The first render draws at most 20 rows, and React brings in the rest in a render of lower
  // priority. While somebody types, the rows may lag a little behind the field for the same
  // reason. The "no country" line asks `found` instead, so it goes by the current text.
  const drawn = useDeferredValue(found, found.slice(0, FIRST_ROWS));
  // With code "1" and catalogue "usa", Canada fails on the second test and just the USA is marked.
  // Without a `catelogID`, all countries that have the code are marked; without a `selectedItem`,
  // none is.
  const isChosen = (country: CountryCodeWithFlag): boolean =>
    country.countryCode === selectedItem && (!catelogID || country.catelogID === catelogID);

  return (
    <View style={[loginStyles.countryListContainer, styles.box]}>
      <Text role="heading" style={[textStyle.xxlBlackBold, styles.heading]}>
        {String.All_Countries}
      </Text>
      <View style={styles.search}>
        <SearchBar value={wanted} onChangeText={setWanted} placeholder="Search country" />
      </View>
      <ScrollView
        nestedScrollEnabled
        keyboardShouldPersistTaps="always"
        style={[loginStyles.countryListSubView, styles.list]}
      >
        {wanted !== '' && !found.length && (
          <Text style={[textStyle.mGrey5, styles.empty]}>No country has this name.</Text>
        )}
        <View role="radiogroup" aria-label={String.All_Countries}>
          {drawn.map((country, index) => (
            <Pressable
              key={`${country.countryCode} ${country.countryName}`}
              role="radio"
              aria-checked={isChosen(country)}
              accessibilityLabel={`+${country.countryCode} ${country.countryName}`}
              onPress={() => onSelectOption(country)}
              style={({ pressed }) => [styles.country, index > 0 && styles.line, pressed && styles.pressed]}
            >
              <Image source={country.logo} style={styles.flag} />
              <Text style={[textStyle.mPrimaryBlack, styles.name]}>
                {`+${country.countryCode} ${country.countryName}`}
              </Text>
              <RadioMark isChosen={isChosen(country)} />
            </Pressable>
          ))}
        </View>
      </ScrollView>
    </View>
  );
};

/**
 * The box has a fixed height, 640 in a window of 800, so it doesn't shrink when a search leaves
 * few rows. The window is measured once, when the module loads.
 */
const styles = StyleSheet.create({
  box: { height: appWindow.height * 0.8 },
  heading: { marginBottom: 12 },
  // The bar has the page's margins, and so has the sheet.
  search: { marginHorizontal: -16 },
  list: { marginTop: 16 },
  empty: { padding: 16 },
  country: { ...row, gap: 12, minHeight: 48, paddingHorizontal: 12, paddingVertical: 8 },
  line: { borderTopWidth: 1, borderTopColor: Color.GREY_2 },
  pressed: { backgroundColor: Color.GREY_1 },
  flag: { width: 24, height: 16, borderRadius: 2 },
  name: { flex: 1 },
});
