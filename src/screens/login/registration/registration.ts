import type { ReactNode } from 'react';
import type { CountryCodeWithFlag } from '@/base/routes/loginAndPlace';
import type { Form } from '@/components/form/form';
import type { ScreenNavigation } from '@/components/useScreen';

export interface RegistrationValues {
  name: string;
  mobileNum: string;
  placeHolder: CountryCodeWithFlag;
}

/** What the form is given by the screen that it is a step of. */
export interface RegistrationFormProps {
  form: Form<RegistrationValues>;
  /** The address that has no account yet. */
  email: string;
  /** The token that came with the last answer that there is no account; "" without one. */
  getLogintoken: () => string;
  navigation: ScreenNavigation;
  /** Whose numbers can be given. It may come late. The form holds the choice, and has the sheet for it. */
  countryList: CountryCodeWithFlag[];
  /** The new shopper is stored and logged in. A code screen may still be open. */
  checkLoginNavigation: (kind: 'signup') => void;
  /** Back to the e-mail address, to change it. */
  isLoginView: () => void;
  /** Asks anew whether the address has an account, and leads to its code. */
  findAccount: (email: string) => Promise<void>;
  /** A field is typed into, or no longer: the banner above makes room for the keyboard. */
  onTyping?: (isTyping: boolean) => void;
  /** Only when the product page has asked for the login. */
  adobePdpTacking?: (page: string, action: string) => void;
  /** Stands under the button: the other ways to sign in, the terms. */
  children?: ReactNode;
}
