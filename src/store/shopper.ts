import { createListeners } from '@/base/listeners';

/** Why the app forgets a shopper. */
export type Farewell =
  /** They have logged out, or deleted their account. */
  | 'logout'
  /** The server has ended the login; the same shopper may come back. */
  | 'ended'
  /** After a login that had ended, somebody else has logged in. */
  | 'somebody else';

/** Told once the app has forgotten a shopper, and when the one whose login had ended is back. */
export const shopperChanges = createListeners<Farewell | 'back again'>();
