import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import type { Amount } from '@/base/product';
import { AppConstant } from '@/config/constants';

const { PDP, currency } = AppConstant;

interface Given {
  giftId: string;
  price: Amount;
  /** How many photos the gift takes. */
  places: number;
  hasTexts?: boolean;
  /** Of the phone that a cover is for. */
  model?: string;
}

/** The shopper goes on after making a gift personal. */
export const reportGiven = ({ giftId, price, places, hasTexts, model = '' }: Given): void =>
  CDPAnalyticsTracker.cdp_digital_product(
    true,
    places,
    hasTexts || '',
    model,
    '',
    giftId,
    price,
    currency,
    '~~',
    PDP,
    PDP,
    'continue',
  );
