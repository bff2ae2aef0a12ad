/*
 * Renders the country list by itself and reads its rows back through their accessibility labels.
 * One test goes through the list's life in order: no data, data that arrives later, a search, a
 * choice, and the search cleared again.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { LoginCountryList } from './CountryCodeList';
import { INDIA } from './phoneCountries';

const country = (countryName: string, countryCode: string) => ({
  countryName,
  countryCode,
  catelogID: countryName.toLowerCase(),
  logo: '',
});
/**
 * Canada and the USA share the code 1, so the code alone can't tell which of them is chosen;
 * `catelogID="usa"` has to settle it.
 */
const COUNTRIES = [INDIA, country('Canada', '1'), country('USA', '1')];
const names = () => screen.queryAllByRole('radio').map(({ props }) => props.accessibilityLabel);

test('countries that come late are shown, found by any part of the name, and told apart by their catalogue', () => {
  const onSelectOption = jest.fn();
  const list = (data?: typeof COUNTRIES) => (
    <LoginCountryList data={data} selectedItem="1" catelogID="usa" onSelectOption={onSelectOption} />
  );
  render(list());
  expect(names()).toEqual([]);
  screen.rerender(list(COUNTRIES));
  expect(names()).toEqual(['+91 India', '+1 Canada', '+1 USA']);
  expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1);

  // "NAD" is in the middle of "Canada" and in capitals, which covers both the match inside a name
  // and the disregard of case.
  fireEvent.changeText(screen.getByPlaceholderText('Search country'), 'NAD');
  expect(names()).toEqual(['+1 Canada']);
  fireEvent.press(screen.getByRole('radio'));
  expect(onSelectOption.mock.calls).toEqual([[COUNTRIES[1]]]);
  fireEvent.changeText(screen.getByPlaceholderText('Search country'), '');
  expect(names()).toHaveLength(3);
});
