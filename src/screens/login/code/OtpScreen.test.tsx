/*
 * Checks how addresses are masked, then plays the rendered OtpScreen against the test shop: a
 * refused code, a resend, an accepted code, and at last a blocked account.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { testShop } from '../../../../scripts/testShop';
import { maskEmail, OtpScreen } from './OtpScreen';

const shop = testShop();

test.each([
  ['abcdef@example.com', 'XXXXXXcdef@example.com'],
  ['jo@example.com', 'XXXXXXjo@example.com'],
  ['', ''],
])('%s is shown as %s', (email, shown) => expect(maskEmail(email)).toBe(shown));

test('the page around it gets the whole answer to the right code; a blocked entry takes no other', async () => {
  const setNewPassword = jest.fn();
  const email = shop.asha().loginId;
  const enter = (code: string) => fireEvent.changeText(screen.getByLabelText('One-time code'), code);
  render(<OtpScreen email={email} phoneNum="9876543210" setNewPassword={setNewPassword} />);
  // Four digits entered into an empty field count as filled in, so the check starts without a
  // press on the button.
  enter('1234');
  expect(await screen.findByText('Incorrect OTP')).toBeTruthy();
  fireEvent.press(screen.getByText('Resend'));
  await waitFor(() => expect(screen.queryByText('Incorrect OTP')).not.toBeOnTheScreen());
  // The digits refused before Resend are accepted after it. Starting from an empty field makes
  // them count as filled in again.
  enter('');
  enter('1234');
  await waitFor(() => expect(setNewPassword).toHaveBeenCalledTimes(1));
  expect(setNewPassword.mock.calls[0]?.[0]).toMatchObject({ status: 200, data: { emailAddress: email } });
  // Two mounted screens would both match the label of the field.
  screen.unmount();

  shop.faults.add({
    operation: 'validateCustomerOTP',
    kind: 'fail',
    reply: { status: 400, userStatus: 'disabled', errorMessage: 'Too many wrong codes.' },
  });
  render(<OtpScreen email={email} phoneNum="9876543210" setNewPassword={setNewPassword} />);
  enter('1234');
  expect(await screen.findByText('Too many wrong codes.')).toBeTruthy();
  // With "disabled" the screen leaves out the whole part below the field, button and resend link
  // together.
  expect(screen.queryByText('CONTINUE')).toBeNull();
  expect(screen.queryByText('Resend')).toBeNull();
});
