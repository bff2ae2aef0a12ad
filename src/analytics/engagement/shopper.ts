import { asText } from '@/base/records';
import { engagementEvents as events } from '@/config/engagementEvents';
import { String } from '@/config/texts';
import type { EventProperties } from './eventProperties';
import { event, plainEvent } from './recording';

/** An event that tells no more than its name. */
const bareEvent = (name: string) => event(name, () => undefined);

export const common = {
  /** Each page has an event of its own. */
  pageViewed: (name: string, properties?: EventProperties): void => plainEvent(name)(properties),
};

export const userLoginJourney = {
  loginClicked: plainEvent(events.Login_Clicked),
  googleLoginSelected: bareEvent(events.Google_Login_Selected),
  appleLoginSelected: bareEvent(events.Apple_login_Selected),
  emailEntered: bareEvent(events.Email_Entered),
  registrationViewed: bareEvent(events.Registration_Page_Viewed),
  registrationDetailEntered: plainEvent(events.Registration_Detail_Entered),
  oTPVerificationViewed: bareEvent(events.OTP_Verification_Viewed),
  oTPVerificationDone: bareEvent(events.OTP_Verification_Done),
  resendOTPSelected: bareEvent(events.Resend_OTP_Selected),
  loginSuccess: plainEvent(events.Login_Success),
};

export const permissionPopUP = {
  permissionPopUpViewed: plainEvent(events.Permission_Popup_Viewed),
  permissionPopUpActionDone: plainEvent(events.Permission_Popup_Action_Done),
};

export const payment = {
  vlrCashApplied: plainEvent(events.Vlr_Cash_Applied),
  payClicked: plainEvent(events.Pay_Clicked),
};

/** The order's confirmation; "PNC" is an order whose payment is not confirmed. */
export const thankyouScreen = {
  pageViewForThankYou: plainEvent(events.ThankYou_page_Viewed),
  pageViewForPNC: plainEvent(events.PNC_Page_Viewed),
  retryPayment: plainEvent(events.Retry_Payment_Clicked),
  occasionReminderSaved: plainEvent(events.OccasionReminderSaved),
};

/** The messages that the shopper gets to see. */
export const validations = {
  validationViewed: plainEvent(events.Validation_Viewed),
};

/** For the message after a server call that failed. */
export const cleverTapValidationCallForErrrMsg = event(
  events.Validation_Viewed,
  ({ page_name, page_type, validation_for }: EventProperties) => ({
    page_name: asText(page_name).toUpperCase(),
    page_type: asText(page_type).toUpperCase(),
    validation_text: String.some_thing_went_wrong,
    validation_for,
  }),
);
