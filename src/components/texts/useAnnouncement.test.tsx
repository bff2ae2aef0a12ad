/*
 * Renders a load failure and an error strip together, with the phone's announcement call replaced
 * by a spy, and redraws them to see which texts are said again.
 */
import { render } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { LoadFailed } from '../waiting/LoadFailed';
import { ErrorMsgStrip } from './ErrorMsgStrip';

test('a phone reads out what has come onto the page, and what takes its place, once each', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockImplementation();
  const page = (fault: string) => (
    <>
      <LoadFailed part="The delivery days" onRetry={() => undefined} />
      <ErrorMsgStrip msg={fault} />
    </>
  );
  const { rerender } = await render(page('Please choose a day'));
  // The same text again: the expected list holds no second entry for it.
  await rerender(page('Please choose a day'));
  await rerender(page('Please choose a time slot'));
  expect(announce.mock.calls.flat()).toEqual([
    'The delivery days did not arrive',
    'Please choose a day',
    'Please choose a time slot',
  ]);
});
