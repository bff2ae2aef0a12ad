/*
 * Shows the dialling code in use and opens a dialog to choose another. The list is loaded on
 * mount, from one of two sources depending on `screenName`, and again when the field is tapped
 * while the list is empty. `isLoading` is what starts a request, `visible` is the dialog alone.
 * The choice itself is not kept here: it goes out through the callbacks and comes back as
 * `PickerValueHolder`, so a caller that does not store it sees no change.
 */
import EvilIcons from '@expo/vector-icons/EvilIcons';
import { useEffect, useEffectEvent, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import type { Country } from '@/base/options';
import { asRecord } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import CustomDailog from '@/components/sheets/CustomDailog';
import { AppConstant } from '@/config/constants';
import { getJsonFromContentId } from '@/network/operations/content';
import { countryCodes } from '@/network/operations/places';
import { showNotice } from '@/platform/alert';
import { commonStyle } from '@/theme/commonStyle';
import { rowApart } from '@/theme/layout';
import { loginStyles } from '@/theme/loginStyles';
import { textStyle } from '@/theme/textStyle';
import {
  getCountryCode,
  getCountryCodeName,
  getCountryCodeWithSymbol,
  setCityCodeAndName,
  setCountryCodeAndName,
} from '@/utils/optionLists';

interface PickerPhoneApiProps {
  /** The choice as the caller holds it: a code, or the text handed back last. */
  PickerValueHolder?: string;
  onSelectOption?: (value: string) => void;
  onSelectOptionpickerCode?: (code: string) => void;
  /** "citySelection" offers the countries whose cities a digital gift can go to. */
  screenName?: string;
  style?: StyleProp<ViewStyle>;
  borderstyle?: StyleProp<TextStyle>;
}

/** None when they cannot be had. */
const loadCountries = async (screenName?: string): Promise<Country[]> => {
  if (screenName === 'citySelection') {
    const { data } = await getJsonFromContentId({ ctId: AppConstant.App_Country_List });
    return setCityCodeAndName(data);
  }
  const reply = await countryCodes();
  // A failed reply becomes an empty list, which the component treats as a list that did not
  // arrive.
  return isSuccess(reply) ? setCountryCodeAndName(asRecord(reply.data).allCountryCodes) : [];
};

/** The dialling code in front of a telephone number. */
export const PickerPhoneApi = ({
  PickerValueHolder,
  onSelectOption,
  onSelectOptionpickerCode,
  screenName,
  style,
  borderstyle,
}: PickerPhoneApiProps) => {
  const [countries, setCountries] = useState<Country[]>([]);
  // True from the start, so the first load runs on mount and the list may be there before the
  // first tap.
  const [isLoading, setLoading] = useState(true);
  const [visible, setVisible] = useState(false);

  // Reads the latest `visible` without making it a dependency of the effect below; as a
  // dependency, opening the dialog during a load would start a second request.
  const giveUp = useEffectEvent(() => {
    if (visible) showNotice('The country codes did not arrive. Please try again.');
    setVisible(false);
  });

  useEffect(() => {
    if (!isLoading) return;
    loadCountries(screenName).then((loaded) => {
      setCountries(loaded);
      setLoading(false);
      if (!loaded.length) giveUp();
    });
  }, [isLoading, screenName]);

  const open = () => {
    setVisible(true);
    // Starts a retry after an empty result. While a request is still running the flag is true
    // already, so a tap changes nothing and sends no second one.
    if (!countries.length) setLoading(true);
  };

  // Texts of the city choice begin with a blank: callers rely on it, shoppers need not see it.
  const shownCountries = countries.map((country) => ({ ...country, value: country.value?.trim() }));
  // Trimmed like the shown list, so that a text handed back earlier, such as ' 971 UAE', still
  // finds its country.
  const held = PickerValueHolder?.trim();
  // Without a list the caller's own text is the best there is.
  const shownText = countries.length
    ? getCountryCodeName(shownCountries, held)
    : getCountryCodeWithSymbol(held);

  const choose = (chosen: Country) => {
    // The dialog works on trimmed copies, so the original is looked up again: choosing '971 UAE'
    // finds ' 971 UAE' and hands that back, blank included, with its code 'ARE'. Missing fields go
    // out as empty texts.
    const { value = '', code = '' } =
      countries.find((country) => country.value?.trim() === chosen.value) ?? chosen;
    onSelectOption?.(value);
    onSelectOptionpickerCode?.(code);
  };

  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`Country code, ${shownText}`}
        onPress={open}
        style={[styles.row, style]}
      >
        <Text numberOfLines={1} style={[textStyle.lPrimaryBlack, styles.text, borderstyle]}>
          {shownText}
        </Text>
        <EvilIcons aria-hidden name="chevron-down" size={30} style={loginStyles.RightArrowStyle} />
      </TouchableOpacity>
      <CustomDailog
        visible={visible}
        statusHeader="Select country code"
        data={getCountryCode(shownCountries, shownText)}
        symbol="+"
        onSelectOption={choose}
        onTouchOutside={() => setVisible(false)}
      />
    </>
  );
};

/**
 * Margin and left padding come after the spreads because they replace what the shared styles may
 * set.
 */
const styles = StyleSheet.create({
  row: { ...commonStyle.customtextinput, ...rowApart, margin: 0, paddingLeft: 8 },
  text: { flex: 1 },
});
