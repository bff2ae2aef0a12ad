import { checkoutCartEntries } from './checkoutCartEntries';
import { checkoutMessageEntries } from './checkoutMessageEntries';
import { checkoutPaymentEntries } from './checkoutPaymentEntries';
import { checkoutPromptEntries } from './checkoutPromptEntries';

/** The whole road from the cart to the paid order. Entry names are unique across its topics. */
export const checkoutStyle = {
  ...checkoutCartEntries,
  ...checkoutMessageEntries,
  ...checkoutPaymentEntries,
  ...checkoutPromptEntries,
};
