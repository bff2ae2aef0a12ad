/*
 * Checks the label drawn for a filter value, with and without stars.
 */
import { render, screen } from '@testing-library/react-native';
import { CheckBoxListItem } from './CheckBoxListItem';

test.each([
  ['rating', { displayName: '4.0 to 5.0', count: 12 }, '4 *  & Above (12)'],
  ['rating', { displayName: '4.0 to 5.0', count: 0 }, '4 *  & Above ()'],
  ['rating', { displayName: '3.0 to 4.0', count: 5 }, '3 *  TO  4 * (5)'],
  ['rating', {}, 'Any (7)'],
  ['flavour', { displayName: '4.0 to 5.0', count: 12 }, 'Any (7)'],
])('a value of "%s" with %j', (selectedCategory, data, label) => {
  render(<CheckBoxListItem title="Any (7)" selectedCategory={selectedCategory} data={data} />);
  // Joins the pieces of each text, then the texts with "*" where a star stands: "4 " and "  &
  // Above (12)" become "4 *  & Above (12)".
  const texts = screen.getAllByText(/./).map(({ props }) => [props.children].flat().join(''));
  expect(texts.join('*')).toBe(label);
});
