import { ownNames, words } from './naming';

/** Names and values of reported events, and the tags of lines in the error log. */
export const eventValues = {
  /** Context keys of the first three clicks of a run. */
  CLICK_NAMES: ['app.event.firstclick', 'app.event.secondclick', 'app.event.thirdclick'] as readonly string[],
  /** Cut from a search suggestion before it is reported. */
  PRODUCTS_MATCHED: 'Products Matched ',

  // Where a login was given up
  ...words('google_login_abandon'),
  fb_login_abandon: 'fb login abandons',
  mobile_number_validation_abandon: 'mobile number validation drops offs',
  otp_not_received_abandon: 'did not receive otp abandon',
  incorrect_otp_abandon: 'Incorrect otp abandon',

  // Product page and delivery location
  ...words('buy_now', 'Location_Field'),
  pdpLogin: 'Login page',
  dontKnowPincode: 'dont know pincode',
  dontSeePincode: 'dont see your pincode',
  notindiaDelivery: 'not india delivery',

  // Answers to the question whether the app may track
  ...ownNames('ATT_Permission', 'Allowed', 'Denied'),

  // App analytics
  ...ownNames(
    'Aurel_Purchase_android',
    'Aurel_Purchase_ios',
    'plpToAddToCartPaymentUpdate',
    'PlpToAddToCart',
  ),
  ...words('Gift_Again_Click_Action'),
  GiftAgainProductConfirmation: 'Gift Again Product Confirmation',
  ChangePaymentMethod: 'Change Payment Method',
  BinPaymentSuccess: 'BinPayment Success',
  BinPaymentFailure: 'BinPayment Failure',

  // Validation texts of engagement events
  ...words('Relay_payment_fail', 'Raise_Query_From_ContactUs_Pressed'),

  // Tags of the error log
  ...ownNames(
    'Add_Donation',
    'Remove_Donation',
    'Donation_Amount',
    'Enable_Strip',
    'Donation_Strip',
    'Add_CarryBag',
    'Remove_CarryBag',
    'Carrybag_Amount',
    'Review_Screen',
  ),
  ...words('PNC_Feedback'),
  DOWNLOAD_INVOICE_ERROR: 'Download Invoice Error',
} as const;
