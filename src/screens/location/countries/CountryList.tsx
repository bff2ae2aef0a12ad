/*
 * Loads countries through the function it is given and shows them as a searchable radio group. The
 * same view serves as a page and inside a sheet: the caller supplies the source, the marked
 * country and what a choice does. The loaded list is kept whole, and the search and the `without`
 * filter are applied at each render. A country that is sold on its own site never reaches
 * onChoose; its tap opens the browser.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { icons } from '@/assets/icons';
import type { CountryEntry } from '@/base/runValues';
import { RadioMark } from '@/components/choices/RadioMark';
import { HeaderButton } from '@/components/header/HeaderButton';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { FeatureControl } from '@/config/featureControl';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { row, square } from '@/theme/layout';
import { topCorners } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import { handleBrowserForIos } from '@/utils/systemCalls';
import { PlaceField } from '../PlaceField';
import { isSoldOutside, searchCountries } from './countries';

interface CountryListProps {
  /**
   * Also read out as the label of the radio group.
   */
  heading: string;
  /** None when they do not come. */
  load: () => Promise<CountryEntry[]>;
  /**
   * Not called for a country that is sold outside the app.
   */
  onChoose: (entry: CountryEntry) => void;
  /** Catalogue id of the country that is marked. */
  chosen?: string;
  /** Catalogue id of a country that is not on offer. */
  without?: string;
  /**
   * Without it there is no arrow, and the heading keeps the sheet's normal margin.
   */
  onBack?: () => void;
}

const CountryRow = ({
  entry,
  isChosen,
  onPress,
}: {
  entry: CountryEntry;
  isChosen: boolean;
  onPress: () => void;
}) => (
  <Pressable
    role="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={({ pressed }) => [styles.country, pressed && styles.pressed]}
  >
    <Image source={entry.logo} contentFit="contain" style={styles.flag} />
    <Text numberOfLines={1} style={[textStyle.mPrimaryBlack, styles.filling]}>
      {entry.countryName}
    </Text>
    <RadioMark isChosen={isChosen} />
  </Pressable>
);

/** The countries that gifts can go to, with a search. */
export const CountryList = ({ heading, load, onChoose, chosen, without, onBack }: CountryListProps) => {
  // Undefined while they are on their way, which shows the loader. An empty list means that they
  // did not come, and offers a retry.
  const [countries, setCountries] = useState<CountryEntry[]>();
  const [query, setQuery] = useState('');
  // Its value is not shown; a change of it makes the effect below load again.
  const [attempt, setAttempt] = useState(1);

  // The empty dependency list reports the screen once per mount, not at each search or retry.
  useEffect(() => AnalyticsTracker.setUserScreen(FirebaseConstant.Screen_PDP_Country_Selected), []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks anew
  useEffect(() => {
    // Each run of the effect has its own flag. The cleanup lowers it on unmount, on a retry or
    // when `load` changes, so an older reply cannot replace a newer one. Callers should pass a
    // `load` that stays the same function between renders: a new arrow each time would start a new
    // request at each render.
    let isLatest = true;
    load().then((found) => isLatest && setCountries(found));
    return () => {
      isLatest = false;
    };
  }, [load, attempt]);

  // Emptying the list first brings the loader back in place of the failure; the new attempt then
  // starts the request.
  const retry = () => {
    setCountries(undefined);
    setAttempt(attempt + 1);
  };
  const choose = (entry: CountryEntry) =>
    isSoldOutside(entry) ? handleBrowserForIos(FeatureControl.singaporeWebURL) : onChoose(entry);

  // The search ignores case and looks anywhere in the name: 'king' finds 'United Kingdom'. An
  // empty query keeps every country that has a name. The search field depends on `countries`, not
  // on this list, so it stays when nothing matches and the query can be changed.
  const found = searchCountries(countries ?? [], query).filter(({ catelogID }) => catelogID !== without);
  return (
    <View style={styles.sheet}>
      <View style={[styles.title, onBack && styles.afterArrow]}>
        {onBack && (
          <HeaderButton name="Back" onPress={onBack}>
            <Image source={icons.arrowBack} style={square(22)} />
          </HeaderButton>
        )}
        <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.filling]}>
          {heading}
        </Text>
      </View>
      {!countries && <LoaderCenter />}
      {countries?.length === 0 && <LoadFailed part="The countries" onRetry={retry} />}
      {Boolean(countries?.length) && (
        <>
          <PlaceField value={query} onChangeText={setQuery} placeholder="Search Country" />
          {query !== '' && <Text style={[textStyle.sGrey5Medium, styles.result]}> SEARCH RESULT </Text>}
          <View role="radiogroup" aria-label={heading}>
            {found.map((entry) => (
              <CountryRow
                key={entry.catelogID}
                entry={entry}
                isChosen={entry.catelogID === chosen}
                onPress={() => choose(entry)}
              />
            ))}
          </View>
          {!found.length && (
            <Text role="status" style={[textStyle.mGrey5, styles.none]}>
              No country found
            </Text>
          )}
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  sheet: { ...topCorners(16), flexGrow: 1, minHeight: 360, padding: 16, backgroundColor: Color.WHITE },
  title: { ...row, minHeight: 44, marginBottom: 8 },
  // The arrow itself, not its button, stands at the sheet's margin.
  afterArrow: { marginStart: -12 },
  filling: { flex: 1 },
  result: { marginTop: 16 },
  country: {
    ...row,
    columnGap: 12,
    minHeight: 52,
    paddingHorizontal: 4,
    borderBottomWidth: 1,
    borderBottomColor: Color.GREY_2,
  },
  pressed: { backgroundColor: Color.VLR_LIGHT_GREEN },
  flag: { width: 28, height: 20 },
  none: { paddingVertical: 24, textAlign: 'center' },
});
