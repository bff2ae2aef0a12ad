import { accountOrderEntries } from './accountOrderEntries';
import { accountReminderEntries } from './unread/accountReminderEntries';
import { accountTabEntries } from './unread/accountTabEntries';

/** The shopper's own area. Entry names are unique across its topics. */
export const myAccountStyle = {
  ...accountTabEntries,
  ...accountOrderEntries,
  ...accountReminderEntries,
};
