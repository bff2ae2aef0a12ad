import { asNumber, asRecord, asText } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { getPromoApplicableBankDetails } from '@/network/operations/checkout';
import { addRupees } from '../../cart/costs/amounts';
import type { BankOffer } from '../paymentState';

interface FoundOffer {
  /** With the discount. */
  orderTotal: number;
  offer: BankOffer;
}

/**
 * A coupon may be for the cards of one bank alone. Tells whether there is one for an order, or for the cart without an
 * id; nothing without an answer.
 */
export const askForOffer = async (orderId: string): Promise<FoundOffer | 'none' | undefined> => {
  const reply = await getPromoApplicableBankDetails({ orderId });
  if (!isSuccess(reply)) return undefined;
  const found = asRecord(reply.data);
  const discount = asNumber(found.totalDiscountAmount);
  if (found.isBinPromoCodeApplied !== true || !discount) return 'none';
  const orderTotal = asNumber(found.orderGrandTotal);
  return {
    orderTotal,
    offer: {
      BankCodeParams: {
        RapyBankingCode: asText(found.promoAliasIssuingBankCode),
        RpayNetBankingCode: asText(found.promoAliasIssuingNetBankCode),
        payUBankingCode: asText(found.promoIssuingBankCode),
        payUNetBankingCode: asText(found.promoIssuingNetBankCode),
      },
      couponCodeDetails: {
        promoCode: asText(found.promoCode),
        promoCodeMsg: asText(found.bankPromoMsg),
      },
      withOutDiscountTotal: addRupees(orderTotal, 0 - discount),
    },
  };
};
