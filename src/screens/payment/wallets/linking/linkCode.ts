/*
 * Checks the one-time code for a wallet, stores the token that the right code brings, and leaves
 * the linking screens. CodeCheck drives it through hooks for checking, sending and acceptance.
 * Refusals by the wallet company are turned into a failed reply, so CodeCheck need not know the
 * company's own status codes.
 */
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { asText } from '@/base/records';
import type { LinkwalletParams } from '@/base/routes/payment';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { sendWalletOtp, validateWalletOTP } from '@/network/operations/payment';
import { noteLoginEnd } from '@/network/relogin';
import { CodeCheck } from '../../../login/code/codeCheck';
import { ScreenModel } from '../../../screenModel';
import { isDone, readWalletReply } from '../walletReply';

export const WALLET_CODE_LENGTH = 6;

const { MOBIK_ACCESS_TOKEN, MOBIK_ACCESS_PHONE } = Preferences;
const REFUSED: ServerResponse = { status: 400 };

/** Links the wallet with the code that its company has sent. */
export class LinkCodeModel extends ScreenModel<object> {
  readonly code = new CodeCheck({
    check: (otp) => this.validateWalletOTP(otp),
    send: async () => {
      const reply = await sendWalletOtp({ phone: this.params.walletNumber });
      // A failed request keeps its own status. One that came through but was declined by the
      // company becomes REFUSED, or it would pass for a sent code.
      return !isSuccess(reply) || isDone(readWalletReply(reply)) ? reply : REFUSED;
    },
    onAccepted: ({ token }) => void this.keep(asText(token)),
    isCountdownStrict: true,
  });

  constructor(
    private readonly params: LinkwalletParams,
    navigation: ScreenNavigation,
  ) {
    super({}, navigation);
    this.untilClosed(() => this.code.close());
  }

  protected override get pageName(): string {
    return AppConstant.PAYTM;
  }

  protected override get analyticsScreen(): string {
    return FirebaseConstant.Screen_Payment_Link_Paytm;
  }

  protected override onOpen(): void {
    void this.code.readMessage();
  }

  private async validateWalletOTP(otp: string): Promise<ServerResponse> {
    // Taken before the request, so that a login which ends during the wait is noticed after it.
    const hasLoginEnded = noteLoginEnd();
    const reply = await validateWalletOTP({ otp, phone: this.params.walletNumber });
    // The wallet would be linked for the next shopper.
    if (hasLoginEnded()) return {};
    if (!isSuccess(reply)) return reply;
    const { token } = readWalletReply(reply);
    // Without a token there is nothing to keep, so even a successful reply counts as refused.
    return asText(token) ? { status: 200, responseStatus: 'success', token } : REFUSED;
  }

  private async keep(token: string): Promise<void> {
    // Both must be stored before onWalletLinked, which reads them back to ask for the balance.
    await Promise.all([
      Preferences.setItem(MOBIK_ACCESS_TOKEN, token),
      Preferences.setItem(MOBIK_ACCESS_PHONE, this.params.walletNumber),
    ]);
    this.params.onWalletLinked();
    // Closes this screen and the one for the phone number beneath it.
    this.navigation.pop(2);
  }

  readonly resend = (): void => {
    if (this.code.store.getState().isTimerRemove) void this.code.resend();
  };
}
