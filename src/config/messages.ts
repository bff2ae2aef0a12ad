import { String } from './texts';

/** Messages and labels that callers look for in `AppConstant`; all others are in `String`. */
export const messages = {
  // Login and registration
  Login_title: 'Login To VLR',
  Welcome_to_vlr: String.Welcome_To_Vlr,
  Happiness_note: 'Happiness is just a click away',
  Verify_Mobile_Number: 'Verify your mobile number',
  AppleAlertStr: 'Entered Apple ID was not found please try again with a valid Apple ID',
  PASSWORD_VALIDATION: 'Recommended to use 8 alphanumeric characters',
  PASSWORD_VALIDATION_LINE_TWO: 'Do not use 3 previously used password.',

  /** Title of system alerts. */
  message: 'Message',
  TryAfterSomeTime: 'Please try after sometime',
  MENDATORY_PIN: '* This is required',

  // Photos
  blocked_Message:
    'Permission has been denied, please grant permission from mobile setting to access your storage.',
  unavailable_Message: 'Photo Library is Not Available in your Device.',
  ImageUploadInstruction: [
    'File size should be 100KB- 10MB only.',
    'Upload only JPEG or PNG.',
    'Please upload good quality image.',
    'Please ensure you have rights to use the image.',
  ] as readonly string[],

  // Home, search and lists
  GiftFinderError: 'Select Occasion or Gift Type.',
  SEARCH_SUGGESTION: 'Type text and hit Enter/Search to proceed',
  SAME_DAY_MSG: 'Want Delivery on Same Day ? View Available Gifts',

  // Delivery
  Address_added_successfully: 'Address added successfully!',
  Address_changed: 'Address changed',
  Address_deleted: 'Address deleted',
  Delivery_date_time_changed: 'Delivery date/time changed',
  Delivery_date_time_added: 'Delivery date/time added',
  Date_time_slot_successfully_selected: String.Date_time_slot_successfully_selected,
  Please_enter_delivery_location: 'Please enter delivery location',

  // Checkout and orders
  couponErrr: 'This Coupon is not valid for this order.',
  Please_select_an_occasion: 'Please select an occasion',
  Blank_Card_Error_Message: 'Please enter a message otherwise a blank card might be sent to your loved one',
  Free_message_card_added: 'Free message card added!',
  INVOICE_UNAVAILABLE: 'Invoice is not available right now. Please contact customer services for more help.',

  // Account; a date that equals its placeholder counts as not chosen
  Privacy_Policy: String.privacy_policy,
  select_date_of_birth: 'Select Date of Birth',
  select_date_of_anniversery: 'Select Date of Anniversary',
} as const;
