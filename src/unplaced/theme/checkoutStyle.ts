import { checkoutMessageEntries } from '@/theme/checkoutMessageEntries';
import { checkoutPromptEntries } from '@/theme/checkoutPromptEntries';
import { checkoutCartEntries } from './checkoutCartEntries';
import { checkoutPaymentEntries } from './checkoutPaymentEntries';

/** The whole road from the cart to the paid order. Entry names are unique across its topics. */
export const checkoutStyle = {
  ...checkoutCartEntries,
  ...checkoutMessageEntries,
  ...checkoutPaymentEntries,
  ...checkoutPromptEntries,
};
