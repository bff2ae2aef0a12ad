/*
 * Tests the code field together with a real `CodeCheck`, whose requests are replaced by functions
 * that answer at once. Text goes in through the field, and the result is read from the calls made,
 * the store or the field itself.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { CodeCheck } from './codeCheck';
import { OneTimeCodeField } from './OneTimeCodeField';

test('a code that is filled in is checked at once, a typed one is not; typing on after a refusal begins a new one', async () => {
  // The status 400 stands for a refusal, which the second half of the test needs.
  const check = jest.fn(async (_code: string) => ({ status: 400 }));
  const code = new CodeCheck({ check, send: async () => ({}), onAccepted: () => undefined });
  render(<OneTimeCodeField code={code} />);
  const change = (text: string) => fireEvent.changeText(screen.getByLabelText('One-time code'), text);
  // Four digits that come one by one must not start a check, though the code is complete at the
  // end.
  for (const text of ['1', '12', '123', '1234']) change(text);
  expect(check).not.toHaveBeenCalled();
  // Emptied first, so that the next text arrives in one go, as a filled-in code does. From "Your
  // code is 43 21" just the digits are kept, and "4321" is checked without a press.
  change('');
  change('Your code is 43 21');
  expect(check.mock.calls).toEqual([['4321']]);

  await waitFor(() => expect(code.store.getState().fault).toBe('refused'));
  // After the refusal of "4321" the added digit counts alone: "43215" becomes "5".
  change('43215');
  expect(code.store.getState().otpCode).toBe('5');
});

// Resending must clear the refused "1243", or its digits would stand in the way of the new code.
test('the field is empty for another code', async () => {
  const code = new CodeCheck({
    check: async () => ({ status: 400 }),
    send: async () => ({ status: 200 }),
    onAccepted: () => undefined,
  });
  render(<OneTimeCodeField code={code} />);
  fireEvent.changeText(screen.getByLabelText('One-time code'), '1243');
  await waitFor(() => expect(code.store.getState().fault).toBe('refused'));
  // `act` lets the state changes of the resend reach the field before its value is read.
  await act(code.resend);
  expect(screen.getByLabelText('One-time code').props.value).toBe('');
});
