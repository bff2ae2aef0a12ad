/*
 * Checks how `openOutside` drops a repeated address, with the system's opener replaced and its
 * calls counted.
 */
import { Linking } from 'react-native';
import { openOutside } from './links';

test('two quick taps on a link open it once, and one that failed can be tried again at once', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await Promise.all([openOutside('https://chat'), openOutside('https://chat'), openOutside('tel:1')]);
  // The second chat tap is dropped; another address passes at once.
  expect(openURL.mock.calls).toEqual([['https://chat'], ['tel:1']]);

  openURL.mockRejectedValueOnce(new Error('No app for it'));
  await expect(openOutside('mailto:care')).rejects.toThrow('No app for it');
  await openOutside('mailto:care');
  // Two before, one failure, one retry: failing forgets the address.
  expect(openURL).toHaveBeenCalledTimes(4);
});
