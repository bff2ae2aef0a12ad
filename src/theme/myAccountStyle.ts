import { accountOrderEntries } from './accountOrderEntries';
import { accountReminderEntries } from './accountReminderEntries';
import { accountTabEntries } from './accountTabEntries';

/** The shopper's own area. Entry names are unique across its topics. */
export const myAccountStyle = {
  ...accountTabEntries,
  ...accountOrderEntries,
  ...accountReminderEntries,
};
