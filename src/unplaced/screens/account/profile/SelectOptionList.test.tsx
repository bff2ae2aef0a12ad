/*
 * Checks the list through what a shopper sees and presses: colours, radio roles and the entry
 * handed back.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Color } from '@/theme/color';
import { SelectOptionList } from './SelectOptionList';

test('the chosen country stands out, and a tap hands over the whole entry', () => {
  const onSelect = jest.fn();
  // Has no `isSelected`, so the test also covers an entry where the flag is missing.
  const singapore = { countryName: 'Singapore', countryCode: '65' };
  const options = [{ countryName: 'India', countryCode: '91', isSelected: true }, singapore];
  render(<SelectOptionList heading="Country" options={options} onSelect={onSelect} />);
  expect(screen.getByText('India')).toHaveStyle({ color: Color.ORANGE });
  expect(screen.getByText('Singapore')).toHaveStyle({ color: Color.BLACK });
  fireEvent.press(screen.getByRole('radio', { name: 'Singapore' }));
  // One call with one argument; a second call would fail here.
  expect(onSelect.mock.calls).toEqual([[singapore]]);
});
