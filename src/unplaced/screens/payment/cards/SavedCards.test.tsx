/*
 * Drives the list through two renders with the same mocks: first a chosen card whose CVV is not
 * yet whole, then one that can pay but needs consent. The mocks are not cleared in between, so the
 * counts run over the whole test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ListedCard, SavedCards } from './SavedCards';

const calls = {
  onPressSavedCard: jest.fn(),
  onCvvChange: jest.fn(),
  handleCvvImage: jest.fn(),
  payWithSavedCard: jest.fn(),
  deleteSavedCard: jest.fn(),
  handleCheckBox: jest.fn(),
  handleOpen: jest.fn(),
};
const plain: ListedCard = {
  PG: 'EXT_PAYU',
  token: 'tk_1',
  cardNumber: 'XXXX-XXXX-XXXX-1111',
  selected: false,
  card: {},
};
const chosen: ListedCard = {
  ...plain,
  PG: 'EXT_RPAY',
  token: 'tk_2',
  cardNumber: 'XXXX-XXXX-XXXX-4444',
  selected: true,
};
/**
 * `card` overrides only the second card, so index 0 stays the unchosen one and index 1 the open
 * one.
 */
const list = (card: Partial<ListedCard>) => (
  <SavedCards
    userCards={[plain, { ...chosen, ...card }]}
    total={1499}
    maxlength={3}
    checked={false}
    showCheckBox
    saveCardText="Keep it by the new rules"
    {...calls}
  />
);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('the chosen card pays once its CVV is whole, and asks for consent only where that is missing', () => {
  render(list({}));
  fireEvent.press(screen.getByRole('radio', { name: plain.cardNumber }));
  press(`Remove ${plain.cardNumber}`);
  press('What’s CVV?');
  fireEvent.changeText(screen.getByLabelText('CVV'), '68');
  press('PAY ₹1499');
  // The tokenisation field is left out here, not `false`, so no consent is asked although
  // `showCheckBox` is set.
  expect(screen.queryByRole('checkbox')).toBeNull();
  expect(calls.payWithSavedCard).not.toHaveBeenCalled();
  expect(calls.onPressSavedCard).toHaveBeenCalledWith(0, plain);
  expect(calls.deleteSavedCard).toHaveBeenCalledWith('tk_1', 'EXT_PAYU');
  expect(calls.handleCvvImage).toHaveBeenCalledTimes(1);
  expect(calls.onCvvChange).toHaveBeenCalledWith(1, '68');

  // `isValidCvv` frees the pay button, and the explicit `false` brings up the consent.
  const old = { card: { cvv: '683' }, isValidCvv: true, compliant_with_tokenisation_guidelines: false };
  screen.rerender(list(old));
  fireEvent.press(screen.getByRole('checkbox', { name: 'Keep it by the new rules' }));
  press('Know more');
  press('PAY ₹1499');
  expect(calls.handleCheckBox).toHaveBeenCalledTimes(1);
  expect(calls.handleOpen).toHaveBeenCalledWith('Save card details');
  expect(calls.payWithSavedCard).toHaveBeenCalledWith({ ...chosen, ...old });
});
