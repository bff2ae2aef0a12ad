import { asText, type LooseRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { getDeliveryType } from '@/utils/productKinds';
import { AppsFlyer } from './attribution';
import { CDPAnalyticsTracker } from './customerData/tracker';
import * as cartProperties from './engagement/cartProperties';
import { FirebaseAnalyticsTracker, FirebaseConstant } from './firebaseAnalytics';
import { guarded } from './guarded';
import type { Known } from './known';
import { AdobeAnalyticsTracker } from './webAnalytics/tracker';

/** What the cart tells several services, and what it tells the engagement service about. */
export const CartUtils = {
  ...cartProperties,
  getProductDeliveryType: getDeliveryType,

  /** The shopper takes a line out; the server does not know it yet. */
  removeCart: guarded('removeCart', async (line: LooseRecord, fromScreen: Known) => {
    const productId = asText(line.productId);
    FirebaseAnalyticsTracker.updateRemoveCartEvent(FirebaseConstant.REMOVE_FROM_CART, line);
    AppsFlyer.removeFromCart(productId, asText(line.productCategoryId));
    const visitorId = await Preferences.getItem(Preferences.FVID);
    CDPAnalyticsTracker.cdp_removePro(fromScreen, AppConstant.CART, visitorId, productId);
  }),

  /** The server has taken the line out. */
  onCartItemDelete: guarded(
    'onCartItemDelete',
    (_reply: unknown, line: unknown, group: unknown, pageName: string, _cart: unknown, removed: unknown) =>
      AdobeAnalyticsTracker.removeFromCart(
        'checkout:deletecart',
        AdobeAnalyticsTracker.getDCIProductString(line, group),
        pageName,
        removed,
      ),
  ),

  /** No service wants to know this yet. */
  proceedToNext: (_groups: unknown, _pageName: string): void => undefined,
};
