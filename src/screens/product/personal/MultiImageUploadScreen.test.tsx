/*
 * Renders the photo screen with two given addresses and checks that both are shown, with their
 * count, and that nothing can be pressed.
 */
import { render, screen } from '@testing-library/react-native';
import { MultiImageUploadScreen } from './MultiImageUploadScreen';

test('photos of a gift in the cart can be seen, not changed', () => {
  // No provider is needed around it, because the view for given addresses reads no model.
  render(
    <MultiImageUploadScreen
      personalisedImgUrls={['https://photos.shop/1.jpg', 'https://photos.shop/2.jpg']}
    />,
  );
  expect(screen.getAllByLabelText(/^Your photo \d$/)).toHaveLength(2);
  screen.getByText('2 Photos Uploaded');
  expect(screen.queryAllByRole('button')).toEqual([]);
});
