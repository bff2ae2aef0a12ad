/*
 * Holds the form for the wallet's phone number. Each change is passed to the opener, which keeps
 * the number, and getOtp has the opener request a code for it once the form is valid.
 */
import type { LinkWalletWithPhoneNumberScreenParams } from '@/base/routes/payment';
import { Form } from '@/components/form/form';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { typedPhone } from '@/utils/phoneNumbers';
import { isValidPhoneNumber } from '@/utils/validation';
import { ScreenModel } from '../../../screenModel';

const INDIA = '91';

/** Asks for the number that the wallet knows the shopper by. */
export class LinkPhoneModel extends ScreenModel<object> {
  readonly form: Form<{ phoneNum: string }>;

  constructor(
    private readonly params: LinkWalletWithPhoneNumberScreenParams,
    navigation: ScreenNavigation,
  ) {
    super({}, navigation);
    this.form = new Form(
      { phoneNum: params.phoneNum ?? '' },
      {
        phoneNum: {
          kind: 'phone',
          tidy: (text, { phoneNum }) => typedPhone(text, INDIA, phoneNum),
          check: (phoneNum) =>
            isValidPhoneNumber(INDIA, phoneNum) ? '' : 'Please enter Mobile No. to proceed',
        },
      },
    );
    // Other changes of the form's store are not passed on. The opener already knows the number the
    // form starts with.
    const end = this.form.store.subscribe(({ values: { phoneNum } }, before) => {
      if (phoneNum !== before.values.phoneNum) params.handleChangeText(phoneNum);
    });
    this.untilClosed(end);
  }

  protected override get pageName(): string {
    return AppConstant.PAYTM;
  }

  /**
   * The focus is handed over as a function, because it matters only after the reply has come.
   */
  readonly getOtp = (): Promise<void> =>
    this.form.submit(() => this.params.handleonOk(() => this.navigation.isFocused()));
}
