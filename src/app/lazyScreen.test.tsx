/*
 * Checks that a screen made by lazyScreen can fetch its code again after a failure, and keeps it
 * for later visits.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { lazyScreen } from './lazyScreen';

test('a page whose code did not come is asked for again, and is there at once the next time', async () => {
  const load = jest.fn(async () => () => <Text>Here</Text>).mockRejectedValueOnce(new Error('offline'));
  const Page = lazyScreen('Page', load);
  const { unmount } = render(<Page />);
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText('Here');

  unmount();
  render(<Page />);
  // getByText does not wait, so the very first render must show the page.
  screen.getByText('Here');
  // One failure and one success; the second visit adds no call.
  expect(load).toHaveBeenCalledTimes(2);
});
