/*
 * Draws a row for each UPI id that Razorpay keeps and passes a pressed one to the 'Saved UPI' way,
 * whose store tells which row is marked.
 */
import { useStore } from 'zustand';
import { ListItemWithIcon } from '../options/ListItemWithIcon';
import { usePayment, usePaymentState } from '../paymentContext';
import { listSavedUpiIds } from './savedUpi';

/** UPI ids that need not be typed again. */
export const SavedUpiOptions = () => {
  const savedUpi = usePayment().ways['Saved UPI'];
  // Held as a token, since the ids below are fresh objects on each render.
  const chosen = useStore(savedUpi.store, (state) => state.chosen?.token);
  const ids = listSavedUpiIds(usePaymentState(({ rPayCards }) => rPayCards));
  return ids.map((id) => (
    <ListItemWithIcon
      key={id.upiId}
      title={id.upiId}
      selected={chosen !== undefined && chosen === id.token}
      onPress={() => savedUpi.select(id)}
    />
  ));
};
