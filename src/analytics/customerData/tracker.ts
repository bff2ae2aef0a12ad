import * as browsing from './browsing';
import * as checkout from './checkout';
import { getCommonObject, getServer } from './envelope';
import * as productPage from './productPage';
import * as registration from './registration';

/** Tells the customer-data platform what the shopper sees and does. No operation throws, and none is waited for. */
export const CDPAnalyticsTracker = {
  getServer,
  getCommonObject,
  ...registration,
  ...browsing,
  ...productPage,
  ...checkout,
};
