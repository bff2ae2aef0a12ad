import { addUtmParams, setUtmData, trackAction, trackState } from './bridge';
import * as browsing from './browsing';
import {
  DaPageProductString,
  getAPProductString,
  getCPProductString,
  getDAPProductString,
  getDCIProductString,
  getDDAIProductString,
} from './cartStrings';
import * as checkout from './checkout';
import { getOrderDetailsCnfAndFail, getOrderDetailsString, getTPProductString } from './orderStrings';
import * as orders from './orders';
import * as productPage from './productPage';
import {
  getFBTPDPProductString,
  getPDPDetails,
  getPDPImageString,
  getPDPProductString,
  getPLPProductstring,
  getSpecificPDPProductString,
} from './productPageStrings';
import * as search from './search';
import {
  baseAction,
  baseAddToCard,
  basePageNameAction,
  baseTagging,
  generalTagging,
  getAdobeTrackOSType,
  getEncodedData,
  getInLowerCase,
} from './tagging';
import * as visit from './visit';

/** Tells the page-analytics service what the shopper sees and taps. No operation throws, and none is waited for. */
export const AdobeAnalyticsTracker = {
  trackState,
  trackAction,
  setUtmData,
  addUtmParams,
  getAdobeTrackOSType,
  getInLowerCase,
  getEncodedData,
  baseTagging,
  generalTagging,
  baseAction,
  basePageNameAction,
  baseAddToCard,
  ...visit,
  ...browsing,
  ...search,
  ...productPage,
  ...checkout,
  ...orders,
  getPDPProductString,
  getSpecificPDPProductString,
  getPDPImageString,
  getFBTPDPProductString,
  getPDPDetails,
  getPLPProductstring,
  DaPageProductString,
  getDCIProductString,
  getAPProductString,
  getCPProductString,
  getDAPProductString,
  getDDAIProductString,
  getOrderDetailsString,
  getOrderDetailsCnfAndFail,
  getTPProductString,
};
