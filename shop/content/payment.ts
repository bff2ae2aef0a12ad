/*
 * Supplies the fixed texts and settings around paying: options and their icons, wallet offers,
 * saved cards, pay-later banks, UPI help, reasons for unpaid orders and store credit. Each
 * function returns a newly built object and keeps no state, so they can be called in any order.
 * Only those that hand out pictures need the request, whose origin turns a picture's name into a
 * full URL.
 */
import type { ShopRequest } from '../operation';

/**
 * The word is the last part of the path, without a file extension: "upi" ends up as
 * /pictures/payment/upi behind the origin.
 */
const icon = (origin: string, word: string): string => `${origin}/pictures/payment/${word}`;

/**
 * The names of the options are keys that return in paymentLabels and unpaidReasons, so their
 * spelling, even the missing space in "Pay Later(Lazy Pay)", has to stay the same in all of them.
 */
export const paymentOptions = ({ origin }: ShopRequest) => ({
  paymentIcons: {
    UPI: icon(origin, 'upi'),
    'Net Banking': icon(origin, 'net-banking'),
    'Credit/Debit Card': icon(origin, 'credit-card'),
    'Buy Now Pay Later': icon(origin, 'pay-later'),
    'Pay Later(Lazy Pay)': icon(origin, 'pay-later'),
    Wallets: icon(origin, 'wallet'),
  },
  wallets: ['WALLET'],
  upiOptions: { enable: true, enableCollectUPI: true },
});

/** Other names for payment options. The app knows UPI, net banking, cards and wallets by the names they have. */
export const paymentLabels = () => ({ 'Pay Later(Lazy Pay)': 'LazyPay' });

/**
 * The terms are HTML, while the offer is plain text. A wallet that is switched off keeps its entry
 * with empty strings, so all entries have the same fields.
 */
export const walletOffers = () => ({
  walletData: [
    {
      alt: 'Paytm',
      value: 'EXT_PAYTM',
      isEnabled: true,
      offer: 'Up to ₹100 back when you pay with Paytm',
      termsAndCondText: '<ul><li>Once a month</li><li>For orders of ₹499 and more</li></ul>',
    },
    {
      alt: 'Mobikwik',
      value: 'EXT_MBKWK',
      isEnabled: true,
      offer: '5% back in your Mobikwik wallet',
      termsAndCondText: '<ul><li>At most ₹50</li><li>Within 24 hours after the payment</li></ul>',
    },
    { alt: 'Freecharge', value: 'EXT_RPAY', isEnabled: false, offer: '', termsAndCondText: '' },
  ],
});

/** The misspelt names are those that the app reads. */
export const savedCardGuidelines = () => ({
  saveCardGuidelines: {
    tittle: 'Keep my card safely for next time',
    tokanizationDetails:
      'Your bank gives us a token in place of the card number. Nobody can pay with it anywhere else.',
    safeAndSecureText: 'We never see or keep your card number',
    fasterCheckOutText: 'Next time only the CVV is needed',
    rbiGuideLines: 'This follows the rules of the Reserve Bank of India on keeping cards.',
    showCheckBoxOnSavedCard: true,
    defaultCheckSaved: true,
    defaultCheckDC_CC: true,
  },
});

/**
 * Both texts are plain, without markup.
 */
export const bankOfferTexts = () => ({
  title: 'This coupon belongs to another bank',
  description: 'Pay with a card of that bank, or go on without the coupon.',
});

/**
 * Each pair is the code first and the shown name second; both are strings, so the type checker
 * would not notice a swap. Despite its name, iconBase64 carries a URL here, and the three banks
 * share one picture.
 */
export const payLaterBanks = ({ origin }: ShopRequest) => ({
  saveVPA: {
    enabled: true,
    title: 'Keep this UPI ID',
    description: 'So that you need not type it next time.',
  },
  payLaterSupportedBankList: [
    ['icic', 'ICICI PayLater'],
    ['hdfc', 'FlexiPay by HDFC Bank'],
    ['getsimpl', 'Simpl'],
  ].map(([providerCode, appName]) => ({
    providerCode,
    appName,
    iconBase64: icon(origin, 'pay-later'),
    isLocalImage: false,
  })),
});

/**
 * Both platforms get the very same array, so changing one list in place would change the other
 * too.
 */
const upiApp = (appName: string, steps: string[]) => ({ appName, stepsAndroid: steps, stepsIos: steps });

/**
 * The steps are meant to be followed in the order of the array.
 */
export const upiHelp = () => [
  upiApp('google_pay', [
    'Open Google Pay',
    'Tap your picture at the top',
    'Your UPI ID stands below your name',
  ]),
  upiApp('phonepe', ['Open PhonePe', 'Tap your picture at the top', 'Choose “UPI Settings”, then “UPI IDs”']),
  upiApp('paytm', ['Open Paytm', 'Tap the menu at the top', 'Your UPI ID stands below your name']),
  upiApp('BHIM', ['Open BHIM', 'Tap “Profile”', 'Your UPI ID stands below the code']),
];

/** What people may say after a payment that did not work out, by the way in which they wanted to pay. */
export const unpaidReasons = () => ({
  UPI: ['Money was taken, but there is no order', 'My UPI app did not open', 'The request never came'],
  'Credit/Debit Card': ['The code did not arrive', 'My card was refused', 'I could not save my card'],
  'Net Banking': ['My bank was not listed', 'The page of my bank did not open'],
  Wallets: ['My balance was not shown', 'I could not link my wallet'],
  Other: ['I changed my mind', 'I was only looking', 'It took too long'],
});

/**
 * Nothing is taken from the order, so the wording has to suit whichever order it is shown with.
 */
export const unpaidOrderTexts = () => ({
  myOrderRetryMsg: 'Your payment did not reach us. Pay now, and the gift still arrives in time.',
});

/** Store credit: whether it is offered, and how it is called. */
export const storeCredit = () => ({
  vlrcashswitch: true,
  wallet: {
    walletWithCouponCodes: 'Y',
    vlrWalletSelected: 'Y',
    label: { vlrcash: 'Store Cash', youused: 'You used', new: 'New' },
  },
});

/**
 * An HTML fragment; the line breaks inside the template string are part of the value, but HTML
 * shows them as mere spaces.
 */
export const storeCreditTerms = () => ({
  data: `<ul><li>One unit of Store Cash is one rupee.</li><li>How much of it this order may use depends on the gifts in
    your cart.</li><li>It comes back to you when the order is cancelled.</li></ul>`,
});
