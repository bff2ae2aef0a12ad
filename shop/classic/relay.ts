import { BANKS, isBankDown } from '../banks';
import { inRupees } from '../money';
import {
  type ClassicOperation,
  type ClassicOperations,
  type ClassicReply,
  failure,
  type ShopRequest,
} from '../operation';
import { createOrder, retryPayment, settle } from './payment';

/** What stands on the gateway's page, by the way to pay. */
const WAYS: Record<string, string> = { UPI_COLLECT: 'UPI', NB: 'Net banking', WALLET: 'Wallet' };

/** Where an order is paid: the gateway's page, or what stands in a link into a UPI app. */
const placeToPay = ({ fields, origin }: ShopRequest, reference: string, paise: number): string => {
  if (fields.pg === 'UPI_INTENT')
    return `pa=velora@okbank&pn=Velora Gifts&tr=${reference}&am=${inRupees(paise).toFixed(2)}&cu=INR`;
  const bill = { service: 'Paylane', reference, amount: `${paise}`, way: WAYS[fields.pg ?? ''] ?? 'Card' };
  return `${origin}/gateway/page?${new URLSearchParams(bill)}`;
};

/** Makes or bills an order as the classic road does, and begins to have it paid. */
const begin =
  (order: ClassicOperation): ClassicOperation =>
  async (request) => {
    const reply = (await order(request)) as ClassicReply;
    const { orderId, data, OrderPaymentService } = reply;
    if (!orderId) return reply;
    if (isBankDown(request.fields.bankCode)) return { order: { orderId } };
    const { TxnId } = data as { TxnId: string };
    const { amountToPay } = OrderPaymentService as { amountToPay: number };
    const redirectURL = placeToPay(request, TxnId, amountToPay);
    return { order: { orderId }, payment: { redirectURL, amount: inRupees(amountToPay) } };
  };

const bankList = ({ origin }: ShopRequest) => ({
  banklist: BANKS.map(({ code, name, isDown }) => ({
    value: code,
    alt: name,
    status: isDown ? 0 : 1,
    logoUrl: `${origin}/pictures/payment/net-banking`,
  })),
});

/** Payments that the shop itself has carried through by a gateway. */
export const relayOperations: ClassicOperations = {
  getRpayNetBankingList: bankList,
  getPaymentNetBankingList: bankList,

  initiatePayment: begin(createOrder),
  retryInitiatePayment: begin(retryPayment),

  verifyPayment: (request) => {
    settle(request, request.fields.orderId);
    return {};
  },

  validateUpi: ({ fields: { upiId } }) =>
    upiId ? { upi: { valid: !upiId.startsWith('nobody') } } : failure(400),

  pollingStatus: (request) => {
    const { visitors, fields, clock } = request;
    settle(request, fields.orderId);
    const answers = {
      paid: ['true', ''],
      refused: ['false', 'Your bank has declined the payment.'],
      pending: ['pending', 'Your bank has not confirmed the payment yet.'],
    };
    const [isSuccess, msg] = answers[visitors.gateways.stateOf(fields.orderId ?? '', clock.now())];
    return { status: { isSuccess, msg } };
  },
};
