/*
 * Renders the prompt in each of its two forms and counts how often closing and updating are
 * reported. It tries the back key's close request, a tap on the backdrop and each button in turn.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AppUpdate } from './AppUpdate';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The mocks leave isUpdateAvailable true, so the prompt stays drawn through each attempt.
 */
const show = (form: 'isForceUpadate' | 'isFlexiUpdate') => {
  const forms = { isForceUpadate: false, isFlexiUpdate: false, [form]: true };
  const clicks = { clickClose: jest.fn(), clickUpdate: jest.fn() };
  render(<AppUpdate isUpdateAvailable {...forms} {...clicks} />);
  fireEvent(screen.getByTestId('backdrop'), 'requestClose');
  jest.advanceTimersByTime(1000);
  fireEvent(screen.getByTestId('backdrop'), 'responderRelease');
  for (const button of screen.getAllByRole('button')) fireEvent.press(button);
  return [clicks.clickClose.mock.calls.length, clicks.clickUpdate.mock.calls.length];
};

test('an update can be put off in three ways, a forced one in none', () => {
  // Three closes: the close request, the backdrop and the Later button.
  expect(show('isFlexiUpdate')).toEqual([3, 1]);
  expect(show('isForceUpadate')).toEqual([0, 1]);
});
