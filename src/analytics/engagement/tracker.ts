import { home, location, plp } from './browsing';
import { cartScreen } from './cartScreen';
import { deliveryScreen } from './deliveryScreen';
import * as messages from './messages';
import { pdp } from './productPage';
import * as profile from './profile';
import { removeEmptyNullAndUndefinedFromObject, setData, trackCustomEvent } from './recording';
import * as session from './session';
import * as shopper from './shopper';

/**
 * Tells the engagement service what the shopper does, and brings its messages to the app. No operation throws, and none
 * is waited for. The operations that record events are grouped by screen.
 */
export const CleverTapTracker = {
  trackCustomEvent,
  removeEmptyNullAndUndefinedFromObject,
  setData,
  ...messages,
  ...session,
  ...profile,
  ...shopper,
  home,
  plp,
  location,
  pdp,
  cartScreen,
  deliveryScreen,
};
