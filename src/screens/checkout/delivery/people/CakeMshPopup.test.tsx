/*
 * Checks that the editor refuses a text with forbidden characters as a whole, leaving "Amma" with
 * its four letters, and that a curly apostrophe is saved as a straight one, together with the
 * index.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { CakeMshPopup } from './CakeMshPopup';

test('only what can be written on a cake is taken', () => {
  const save = jest.fn();
  render(<CakeMshPopup msg="Amma" index={2} saveCakeMSg={save} />);
  const field = screen.getByLabelText('Type your message');
  for (const refused of ['Amma 🎂', 'Amma ₹5', 'Ammé']) fireEvent.changeText(field, refused);
  screen.getByText('4/25');
  // Phones write the apostrophe of print.
  fireEvent.changeText(field, 'Amma’s day');
  fireEvent.press(screen.getByRole('button', { name: 'Save Message' }));
  expect(save).toHaveBeenCalledWith("Amma's day", 2);
});
