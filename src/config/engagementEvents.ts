import { words } from './naming';

/** What the engagement service is told, by the names that its campaigns and reports match on. */
export const engagementEvents = {
  // Product page
  ...words(
    'Want_Same_Day_Clicked',
    'Free_Message_Card_Clicked',
    'Free_Message_Card_Added',
    'Free_Message_Card_Cancelled',
    'Message_On_Cake_Entered',
    'Name_To_Print_Entered',
    'Delivery_Type_Selected',
    'Upload_Photo_Done',
    'Add_To_Cart_Clicked',
    'Addon_Viewed',
    'Addon_Popup_Not_Viewed',
    'Addon_Closed',
    'Addon_Added',
    'Addon_Continue_Clicked',
    'Description_Viewed',
    'PDP_Page_Viewed',
  ),
  BUY_NOW_CLICK: 'Buy Now Clicked',
  VARIANT_SELECTED: 'Variant Selected',

  // Delivery date
  ...words(
    'Delivery_Popup_Viewed',
    'Delivery_Popup_Closed',
    'Delivery_Date_Selected',
    'Delivery_Shipping_Viewed',
    'Delivery_Shipping_Selected',
    'Delivery_Slots_Viewed',
    'Delivery_Slot_Selected',
  ),
  DELIVERY_POPUP_VIEWED: 'Delivery Popup Viewed',

  // Cart
  ...words(
    'Cart_Viewed',
    'Cart_Page_Viewed',
    'Cart_Empty',
    'Proceed_To_Checkout_Clicked',
    'Addon_Removed',
    'Product_Removed',
    'Vlr_Cash_Applied',
  ),

  // Delivery details
  ...words(
    'DA_Page_Viewed',
    'Saved_Address_Selected',
    'New_Address_Added',
    'Coupon_Clicked',
    'Coupon_Applied',
    'Proceed_To_Pay_Clicked',
  ),
  Mobile_Added_on_DA: 'Mobile Added on DA ',

  // Payment and what came of the order
  ...words(
    'PO_Page_Viewed',
    'Payment_Mode_Selected',
    'Payment_Mode_Option_Selected',
    'PNC_Page_Viewed',
    'Retry_Payment_Clicked',
    'MyOrder_Page_Viewed',
    'Order_Deleted',
  ),
  Pay_Clicked: 'Pay Now Clicked',
  ThankYou_page_Viewed: 'ThankYou Page Viewed',
  OccasionReminderSaved: 'Occasion Reminder Saved',

  // Login and registration
  ...words(
    'Login_Page_Viewed',
    'Login_Clicked',
    'Google_Login_Selected',
    'Apple_login_Selected',
    'Email_Entered',
    'Registration_Viewed',
    'Registration_Page_Viewed',
    'Registration_Detail_Entered',
    'OTP_Verification_Viewed',
    'OTP_Verification_Done',
    'Resend_OTP_Selected',
    'Login_Success',
    'Logout_Success',
  ),

  // Start-up, home and navigation
  Session_Start: 'Custom Session Start',
  ...words(
    'SplashScreen_Page_Viewed',
    'Permission_Popup_Viewed',
    'Permission_Popup_Action_Done',
    'Home_Page_Viewed',
    'Page_Viewed',
    'Back_Clicked',
    'CTA_CLICKED',
    'Banner_Clicked',
    'Widget_Clicked',
    'Gift_Finder_Clicked',
    'Header_Clicked',
    'Searched',
    'Scroll_Top_Clicked',
    'Bottom_Navigation_Nav_Icon_Clicked',
    'Validation_Viewed',
  ),

  // Product lists
  ...words(
    'Microsite_Page_Viewed',
    'PLP_Page_Viewed',
    'Filter_Selected',
    'Sort_Selected',
    'Page_Scrolled',
    'Pill_Clicked',
    'Product_Clicked',
  ),

  // Delivery location
  ...words(
    'Location_Clicked',
    'Location_Popup_Viewed',
    'Location_Popup_Closed',
    'Location_Pincode_Selected',
    'Location_Dont_Know_Pincode_Clicked',
    'Location_Area_Selected',
    'Location_Removed',
    'Location_Country_Selected',
    'Location_City_Selected',
    'Location_Saved',
  ),

  // Account
  ...words(
    'MyAccount_Page_Viewed',
    'MyRemminder_Page_Viewed',
    'VlrCash_Page_Viewed',
    'ChatWithUs_Page_Viewed',
    'DeleteVlrAccount_Page_Viewed',
    'EditProfile_Page_Viewed',
    'SavedAddress_Page_Viewed',
  ),

  // Android's notification channels; a channel's name is also its id.
  Alerts: 'Alerts',
  AlertsDescription: 'Stay updated with order confirmations, delivery status, and feedback requests.',
  OffersAndPromotions: 'Offers & Promotions',
  OffersAndPromotionsDescription:
    'Be the first to know about special offers, new launches, and exclusive promotions.',
  OtherNotifications: 'Other Notifications',
  OtherNotificationsDescription: 'Receive updates on chats, social activity, news, and more.',
} as const;
