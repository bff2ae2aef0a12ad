import { pdpDeliveryEntries } from './pdpDeliveryEntries';
import { pdpLocationEntries } from './pdpLocationEntries';
import { pdpPersonalisationEntries } from './pdpPersonalisationEntries';
import { pdpProductEntries } from './pdpProductEntries';
import { pdpSheetEntries } from './pdpSheetEntries';

/** The product page and everything that opens from it. Entry names are unique across its topics. */
export const pdpStyles = {
  ...pdpProductEntries,
  ...pdpSheetEntries,
  ...pdpLocationEntries,
  ...pdpDeliveryEntries,
  ...pdpPersonalisationEntries,
};
