/*
 * Draws a pressable box with a country's flag, its dialling code and a down arrow. It keeps no
 * state: the country comes from the caller and a press just calls `onPress`, so the new choice has
 * to come back through the `country` prop. An empty `logo` leaves the flag out, and an empty
 * `countryCode` is drawn as +91.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, Text } from 'react-native';
import type { CountryCodeWithFlag } from '@/base/routes/loginAndPlace';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { commonStyle } from '@/theme/commonStyle';
import { outline, row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface CountryCodeButtonProps {
  country: CountryCodeWithFlag;
  /** Opens the sheet with the `LoginCountryList`. */
  onPress: () => void;
}

/** Stands before the field for a telephone number. */
export const CountryCodeButton = ({ country, onPress }: CountryCodeButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`Country code, +${country.countryCode} ${country.countryName}`}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    {country.logo !== '' && <Image source={country.logo} style={styles.flag} />}
    <Text style={textStyle.lPrimaryBlack}>{`+${country.countryCode || '91'}`}</Text>
    <MaterialIcons name="keyboard-arrow-down" size={20} color={Color.GREY_5} />
  </Pressable>
);

/**
 * Height and corner radius are taken from `commonStyle.customtextinput`, so a change there alters
 * this button too.
 */
const styles = StyleSheet.create({
  button: {
    ...outline(Color.SIMILAR_DIVIDER_D5),
    ...row,
    gap: 6,
    height: commonStyle.customtextinput.height,
    paddingLeft: 12,
    paddingRight: 6,
    borderRadius: commonStyle.customtextinput.borderRadius,
  },
  pressed: { backgroundColor: Color.GREY_1 },
  flag: { width: 24, height: 16, borderRadius: 2 },
});
