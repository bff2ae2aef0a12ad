import type { DACartDetail } from '../deliveryGroups';
import type { LooseRecord, WithRequired } from '../records';

// Records that the payment screens hand on. All amounts are rupees.

/** What the cart costs, as the server sends it. */
export interface CartAmountDetails extends LooseRecord {
  donationAmount?: number;
  /** 0 while there is no bag in the cart. */
  carryBagAmmount?: number;
  orderSubTotal?: number;
  orderShippingTotal?: number;
  /** Negative while a coupon saves something. */
  totalDiscountAmount?: number;
  /** Before store credit. */
  orderGrandTotal?: number;
  /** Fees, such as "Convenience Charge". */
  additionalPromoAdjustment?: { promoText: string; additionalAmount: number }[];
  promoCode?: string;
  priceSummary?: {
    orderTotalMRP?: number;
    discountOnMRP?: number;
    totalPromoDiscountAmount?: number;
    orderSavedAmount?: number;
  };
}

/** What the server says of an order whose payment is to be made again. */
export interface RetryOrderInfo {
  /** The order can still be paid. */
  isValidRetry: boolean;
  /** The order to pay now. */
  orderId: string;
  amount: number;
  orderSavedAmount?: number;
  totalPromoDiscountAmount?: number;
  orderDetails?: {
    orderShippingCharge?: number;
    allSubOrders?: { allOrderItems?: { addons?: LooseRecord[] }[] }[];
  };
}

/** A way to pay, or one of its banks or wallets. */
export interface PaymentOptionRow extends LooseRecord {
  /** Its name: "UPI", "Paytm", a bank. */
  paymentOption: string;
  bankCode?: string;
}

export interface BankListEntry {
  /** The bank's code. */
  value: string;
  /** The bank's name. */
  alt: string;
  /** 0 while the bank is down. */
  status?: number;
  logoUrl?: string;
}

/** The bank whose cards or accounts get a discount, by its codes at the gateways. A missing code fits no bank. */
export interface BankCodeParams {
  /** Cards. */
  RapyBankingCode?: string;
  payUBankingCode?: string;
  /** Net banking. */
  RpayNetBankingCode?: string;
  payUNetBankingCode?: string;
}

/** The coupon behind a bank's discount. */
export interface CouponCodeDetails {
  promoCode: string;
  promoCodeMsg: string;
}

/** What the event of a press on "Pay" tells. */
export interface PayClickedProps extends LooseRecord {
  payment_mode?: string;
  payment_mode_option?: string;
}

// The payment page

interface PaymentPageFields {
  /** To pay, after store credit. */
  total?: number;
  /** Before store credit. */
  orderGrandTotal?: number;
  /** Store credit is on. */
  VLRCashView?: boolean;
  /** Store credit used at the delivery step. */
  vlrUsedAmount?: number;
  /** What the coupon saves, never negative. */
  totalPromoDiscountAmount?: number;
  cartAmountDetails?: CartAmountDetails;
  cartDetails?: DACartDetail[];
  /** Shown to a shopper who is about to leave; nobody is held back without it. */
  orderSavedAmount?: number;
  /** Page or link before, for analytics. */
  fromScreen?: string;
  /** Called when the page has gone back to the delivery step, with whether store credit is on now. */
  updateVLRCash?: (isOn: boolean) => void;
  /** Called right after it: the cart is to be read again. */
  getCartDetails?: () => void;
  /** The order asked about; from a link it may be a payment token. */
  orderId?: string;
  /** The order to pay now. */
  retryOrderId?: string;
  /** The order exists, and order and amount are known. */
  isRetry?: true;
  /** Opened from the unpaid orders of the cart. */
  isFromPNCCard?: boolean;
  /** Where going back leads: to the first screen, or to the home tabs. Elsewhere it is one screen back. */
  from?: 'THANKYOU_PAGE' | 'splash_screen';
  retryData?: RetryOrderInfo;
  /** What `orderId` is; the id of an order when absent. */
  urlIdentifierKey?: 'orderId' | 'encryptedData';
}

type CheckoutFields =
  | 'total'
  | 'orderGrandTotal'
  | 'VLRCashView'
  | 'cartAmountDetails'
  | 'cartDetails'
  | 'updateVLRCash'
  | 'getCartDetails';

/** Opened from the checkout, to pay an order again, or by a link (`from` is "splash_screen"). */
export type PaymentPageParams =
  | (WithRequired<PaymentPageFields, CheckoutFields> & { orderId?: undefined; isRetry?: undefined })
  | WithRequired<PaymentPageFields, 'total' | 'orderId' | 'retryOrderId' | 'isRetry'>
  | (PaymentPageFields & { from: 'splash_screen'; isRetry?: undefined });

// Ways to pay that have a screen of their own

/** What they have in common; the name is older than the others of them. */
export interface UPIparams {
  /** To pay, after store credit. */
  total: number;
  /** Of the header. */
  title: string;
  /** The order to pay again; "" for a new one. */
  retryOrderId: string;
  isFromPNCCard?: boolean;
  /** Store credit is on. */
  VLRCashView: boolean;
  /** Store credit used. */
  usedAmount?: number;
  /** The shopper at Razorpay, or "". */
  rPayCustomerId?: string;
  /** The lines of the cart, for analytics. */
  cartResponse?: LooseRecord[];
  /** Called when the cart has expired and the shopper goes back or wants another day: leads to the delivery step. */
  cartExpiryNavigation: () => void;
}

export interface NetBankPaymentParams extends UPIparams {
  /** The gateway. */
  PG: 'EXT_RPAY' | 'EXT_PAYU' | 'EXT_RELAY';
  /** Popular banks; not to be changed, they belong to the payment page. */
  options: readonly PaymentOptionRow[];
  /** All banks, where the gateway lists them. */
  netbanks?: BankListEntry[];
  /** To pay without the bank's discount; "" when there is none. */
  withOutDiscountTotal?: number | '';
  BankCodeParams?: BankCodeParams | '';
  couponCodeDetails?: CouponCodeDetails | '';
  /** Called on every choice; the payment page takes it over as its own. */
  selectNetBankingOption: (bank: BankListEntry) => void;
  ctData?: PayClickedProps;
}

export interface BNPLPaymentScreenParams extends UPIparams {
  PG: 'EXT_RPAY';
  /** Stands before the addresses of the icons. */
  hostUrl?: string;
}

export interface LazyPayParams
  extends Omit<UPIparams, 'rPayCustomerId' | 'cartResponse' | 'cartExpiryNavigation'> {
  eligibilityResponseId?: string;
}

// Wallets

export interface LinkWalletWithPhoneNumberScreenParams {
  /** The wallet to link. */
  item: PaymentOptionRow;
  /** The number to start with. */
  phoneNum?: string;
  /** Called on each change with the number as typed. */
  handleChangeText: (text: string) => void;
  /** Sends a code to the number, and leads on if the screen is still in front; fulfilled once the wallet has answered. */
  handleonOk: (isInFront: () => boolean) => Promise<void>;
}

export interface LinkwalletParams {
  /** The ten digits that the code went to. */
  walletNumber: string;
  /** Called once after a right code, when the wallet is stored and before the linking screens close. */
  onWalletLinked: () => void;
}

/** The wallet's own page for adding money. */
export interface WebViewWalletParams {
  uri: string;
  method: 'GET';
  /** Form fields of the request. */
  params: Record<string, string>;
  /** The address at which adding money is over. */
  CALLBACK_URL: string;
  orderId: string;
  /** Called once at that address; closes the screen in the end. */
  postAddMoneyWallet: (orderId: string) => void;
  /** Called when the shopper leaves before; closes the screen too. */
  backNavigationForWallet: () => void;
}

// The end of a payment

interface PaymentWVFields {
  /** Called once, however the screen ends: after a gateway's page has closed, but while the wait for a UPI app still stands. */
  handleCallback: () => void;
  /** The gateway's page. */
  webViewUrl?: string;
  /** The shopper pays in a UPI app meanwhile. */
  isUPIIntentPayment?: true;
  orderId?: string;
  /** iOS: the encoded link into the UPI app; "" when it cannot be opened. */
  intentUrl?: string;
  /** Android: the parameters of the UPI link, not encoded, and the package of the app. */
  redirectUrl?: string;
  packageName?: string;
}

export type PaymentWVParams =
  | (WithRequired<PaymentWVFields, 'webViewUrl'> & { isUPIIntentPayment?: undefined })
  | WithRequired<PaymentWVFields, 'isUPIIntentPayment' | 'orderId' | 'intentUrl'>
  | WithRequired<PaymentWVFields, 'isUPIIntentPayment' | 'orderId' | 'redirectUrl' | 'packageName'>;

export interface ThankYouPageParams {
  /** "" while nobody knows whether there is an order. */
  orderId: string;
  /** What was to be paid in this attempt. */
  total: number;
  /** The way to pay, for analytics: "UPI", "Net Banking", a wallet. */
  payType?: string;
  isFromPNCCard?: boolean;
  /** Store credit is on. */
  VLRCashView: boolean;
  /** Store credit used. */
  usedAmount?: number;
}

export interface PaymentRoutes {
  PaymentPage: PaymentPageParams;
  /** Has no page of its own: the form for cards stands in the payment page. */
  CreditCard: undefined;
  NetBankPayment: NetBankPaymentParams;
  BNPLPaymentScreen: BNPLPaymentScreenParams;
  LazyPay: LazyPayParams;
  LinkWalletWithPhoneNumberScreen: LinkWalletWithPhoneNumberScreenParams;
  Linkwallet: LinkwalletParams;
  WebViewWallet: WebViewWalletParams;
  PaymentWV: PaymentWVParams;
  ThankYouPage: ThankYouPageParams;
}
