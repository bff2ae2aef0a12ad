/*
 * Tests two wallet parts by feeding them the state that a caller would hold and rendering again by
 * hand, because neither changes on its own. The first test opens a linked cell through `sIndex`;
 * the second unlocks the number field through `isEditableWalletNumber`. In both, the mocks only
 * record what is reported.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { PaymentAutoDebitCell } from '@/unplaced/screens/payment/wallets/cells/PaymentAutoDebitCell';
import { WalletPopUp } from '@/unplaced/screens/payment/wallets/WalletPopUp';

test('a linked wallet opens to its offer, what it lacks, and a button that pays', async () => {
  const item = { paymentOption: 'Mobikwik' };
  const calls = {
    onOptionSelection: jest.fn(),
    payWithWallets: jest.fn(),
    showTermsAndConditions: jest.fn(),
    deLinkWallet: jest.fn(),
  };
  // The cell has index 1, so `cell(-1)` is closed and `cell(1)` is open.
  const cell = (sIndex: number) => (
    <PaymentAutoDebitCell
      item={item}
      index={1}
      params={{ total: 600, sIndex }}
      walletsOffers={[{ alt: 'mobikwik', isEnabled: true, offer: '5% back', termsAndCondText: 'Once' }]}
      paymentOptionsLabel={{ Mobikwik: 'MobiKwik' }}
      wallets={{ EXT_MBKWK: { message: 'Rs 250', addMoneyAmount: 350 } }}
      {...calls}
    />
  );
  render(cell(-1));
  expect(screen.queryByText(/PAY NOW/)).toBeNull();
  for (const text of ['MobiKwik', 'Offer available', 'Rs 250'])
    expect(await screen.findByText(text)).toBeTruthy();
  // While closed, the row is the only button, so the role needs no name.
  fireEvent.press(screen.getByRole('button'));
  expect(calls.onOptionSelection).toHaveBeenCalledWith(item, 1);

  screen.rerender(cell(1));
  // The 350 is passed in as it is; the cell does not work it out from the total and the balance.
  expect(screen.getByText('ADD₹350 MORE TO PROCEED')).toBeTruthy();
  for (const text of ['*T&C', 'Delink Account', 'PAY NOW ₹600']) fireEvent.press(screen.getByText(text));
  expect(calls.showTermsAndConditions).toHaveBeenCalledWith('Once');
  expect(calls.deLinkWallet).toHaveBeenCalledTimes(1);
  expect(calls.payWithWallets).toHaveBeenCalledWith(item);
});

test('the number in the sheet is typed only after "Change"', () => {
  const calls = { focusedPopUpText: jest.fn(), handleChangeText: jest.fn(), handleonOk: jest.fn() };
  const sheet = (isEditableWalletNumber: boolean) => (
    <WalletPopUp
      item={{ paymentOption: 'Paytm' }}
      phoneNum="9876543210"
      isEditableWalletNumber={isEditableWalletNumber}
      errorMsgWalletmobile={isEditableWalletNumber}
      handleonCancel={() => undefined}
      {...calls}
    />
  );
  render(sheet(false));
  // Finds the field by its number, which stays the same since the mock stores nothing.
  const type = (text: string) => fireEvent.changeText(screen.getByDisplayValue('9876543210'), text);
  // The testing library drops text events for a field that is not editable.
  type('1');
  expect(calls.handleChangeText).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Change'));
  expect(calls.focusedPopUpText).toHaveBeenCalled();
  screen.rerender(sheet(true));
  type('98');
  fireEvent.press(screen.getByText('PROCEED'));
  expect(screen.getByText('Please enter valid phone number')).toBeTruthy();
  // The locked attempt has left no call behind, and "98" comes through `typedPhone` unchanged.
  expect([calls.handleChangeText.mock.lastCall, calls.handleonOk.mock.calls.length]).toEqual([['98'], 1]);
});
