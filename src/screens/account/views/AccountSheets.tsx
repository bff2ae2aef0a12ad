/*
 * Holds the sheets and pop-ups of the account page, each tied to a name in the sheets object that
 * the account context shares. Other views call sheets.open with such a name, and the sheet that
 * bears it here answers. Contents are passed as functions, so PageSheet decides when they are made
 * and can hand them data.
 */
import { useStore } from 'zustand';
import { FeedBackFormPopUp } from '@/components/feedback/FeedBackFormPopUp';
import { RatingFormPopUp } from '@/components/feedback/RatingFormPopUp';
import { PageSheet } from '@/components/sheets/PageSheet';
import { useSheet } from '@/components/sheets/pageSheets';
import { String } from '@/config/texts';
import { OtpScreen } from '@/screens/login/code/OtpScreen';
import { useAccount } from '../accountContext';
import { ContactUs } from '../ContactUs';
import { CorporatePopupScreen } from './CorporatePopupScreen';
import { LogOutPopUp } from './LogOutPopUp';

const ContactSheet = () => {
  const { care } = useAccount();
  // Undefined as long as the store has no info, so ContactUs has to cope without an address.
  // Selecting the address alone spares a render when something else in the store changes.
  const contactEmail = useStore(care.store, ({ info }) => info?.support_email);
  return (
    <ContactUs
      callNumber={care.callNumber}
      composeMail={care.composeMail}
      eMailRedirection={care.eMailRedirection}
      contactEmail={contactEmail}
    />
  );
};

const FeedbackSheets = ({ isLoggedIn }: { isLoggedIn: boolean }) => {
  const { sheets } = useAccount();
  const rating = useSheet(sheets, 'rating');
  const feedback = useSheet(sheets, 'feedback');
  // The rating form takes 0 or 1, hence the Number around isOpen, while the feedback form takes
  // the boolean itself. The way from the first to the second also goes through the shared sheets.
  return (
    <>
      <RatingFormPopUp
        toValue={Number(rating.isOpen)}
        handleClose={rating.close}
        openFeedBack={() => sheets.open('feedback')}
      />
      <FeedBackFormPopUp toValue={feedback.isOpen} isLogggedIn={isLoggedIn} handleClose={feedback.close} />
    </>
  );
};

/** All that opens over the account page. */
export const AccountSheets = ({ isLoggedIn }: { isLoggedIn: boolean }) => {
  const { sheets, handleSetPassword } = useAccount();
  // The changePassword content reads email and phoneNum from the argument of its function and not
  // from the account context, so they have to come with the sheet.
  return (
    <>
      <PageSheet sheets={sheets} name="logOut" label={String.LogOut}>
        {() => <LogOutPopUp />}
      </PageSheet>
      <PageSheet sheets={sheets} name="contact" label={String.contact_us}>
        {() => <ContactSheet />}
      </PageSheet>
      <PageSheet sheets={sheets} name="corporate" label="Corporate Gifting">
        {() => <CorporatePopupScreen />}
      </PageSheet>
      <FeedbackSheets isLoggedIn={isLoggedIn} />
      <PageSheet sheets={sheets} name="changePassword" label={String.change_password}>
        {({ email, phoneNum }) => (
          <OtpScreen email={email} phoneNum={phoneNum} setNewPassword={handleSetPassword} />
        )}
      </PageSheet>
    </>
  );
};
