import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';

const { MyAccountPage, PdpPage, PlpPage, DeliveryDetailsScreen, AddonScreen, MyOrderPage } = AppConstant;

const webNames = new Map<string, string>([
  [MyAccountPage, 'my_account'],
  [PdpPage, 'product_detail'],
  [PlpPage, 'product_list'],
  [DeliveryDetailsScreen, 'checkout'],
  [AddonScreen, 'checkout'],
  [MyOrderPage, 'my_order'],
  // Left by a login that was given up.
  ['Login', String.loginPopUpClose],
]);

const customerDataNames = new Map<string, string>([
  [MyAccountPage, AppConstant.MYACCOUNT],
  [PdpPage, AppConstant.PDP],
  [PlpPage, AppConstant.PLP],
  [DeliveryDetailsScreen, AppConstant.CheckOut],
  [AddonScreen, AppConstant.CheckOut],
  [MyOrderPage, AppConstant.MYORDER],
]);

/** What the web analytics calls the page that has asked for a login, by the flag it has set. */
export const getAdobePageName = (flag = ''): string => webNames.get(flag) ?? 'splash';

/** What the customer-data platform calls it. */
export const getCDPPageName = (flag = ''): string => customerDataNames.get(flag) ?? AppConstant.HOME;
