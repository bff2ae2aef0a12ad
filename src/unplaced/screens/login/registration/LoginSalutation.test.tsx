/*
 * Renders the row with "Miss." chosen and checks that this is the one marked radio, then that a
 * tap on "Mrs." is reported once, by that name.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { LoginSalutation } from './LoginSalutation';

test('one salutation is marked, and a tap gives another', () => {
  const selectSalutation = jest.fn();
  render(<LoginSalutation salutationValue="Miss." selectSalutation={selectSalutation} />);
  expect(screen.getAllByRole('radio', { checked: true })).toEqual([
    screen.getByRole('radio', { name: 'Miss.' }),
  ]);
  fireEvent.press(screen.getByText('Mrs.'));
  expect(selectSalutation.mock.calls).toEqual([['Mrs.']]);
});
