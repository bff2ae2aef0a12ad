/*
 * Renders the gallery with a mocked screen hook and checks which large picture is shown, that none
 * is shown beside the film, and which thumbnail is selected.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PdpImages } from './PdpImages';

jest.mock('@/platform/videoPage', () => ({ VideoPage: () => null }));
let mockParams: object;
jest.mock('@/components/useScreen', () => ({ useScreen: () => ({ params: mockParams, navigation: {} }) }));

const shownLarge = () => screen.queryByLabelText('Large picture')?.props.source?.[0]?.uri;

test('slides have the numbers that the product page gives them, and a missing large picture is made up for', async () => {
  // With the film in second place the slides are a, film, b, c, so index 2 is b; c has no large
  // picture and falls back on its own path.
  mockParams = {
    param: {
      productContent: { productImages: ['a', 'b', 'c'], productExtraLargeImages: ['a-large', 'b-large'] },
    },
    imageDomain: 'https://pictures.test/',
    productVideoLink: 'https://film.test/1',
    selectedIndex: 2,
  };
  render(<PdpImages />);
  await act(async () => undefined);
  expect(shownLarge()).toBe('https://pictures.test/b-large');
  fireEvent.press(screen.getByRole('button', { name: 'Product video' }));
  expect(shownLarge()).toBeUndefined();
  fireEvent.press(screen.getByRole('button', { name: 'Picture 4 of 4' }));
  expect(shownLarge()).toBe('https://pictures.test/c');
  expect(screen.getByRole('button', { selected: true })).toHaveAccessibleName('Picture 4 of 4');
});
