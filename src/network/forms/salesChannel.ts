import { AppConstant } from '@/config/constants';
import { perSystem } from '@/platform/system';

/** Where an order comes from, as the back end calls it. */
export const getSalesChannel = (): string =>
  perSystem({ android: AppConstant.MOBILE_ANDROID, ios: AppConstant.MOBILE_IPHONE });
