import { logError } from '@/base/errorLog';
import { asRecord, asText } from '@/base/records';
import type { PaymentWVParams } from '@/base/routes/payment';
import type { ScreenNavigation } from '@/components/useScreen';
import { FeatureControl } from '@/config/featureControl';
import { String } from '@/config/texts';
import { getPollingStatusForRelay } from '@/network/operations/payment';
import { ServiceApi } from '@/network/serviceApi';
import { showAlert } from '@/platform/alert';
import { backgroundTimer } from '@/platform/backgroundTimer';
import { perSystem } from '@/platform/system';
import { payInUpiApp } from '@/platform/upiApps';
import { openPayments } from '@/store/openPayments';
import { ScreenModel } from '../../screenModel';
import { untilAnswered } from '../paying/confirming';
import { say } from '../paying/say';

/**
 * A payment that the back end has begun: on the gateway's page, or in a UPI app while this screen waits. It never tells
 * how it went, for only the server knows.
 */
export class PaymentWVModel extends ScreenModel<object> {
  private hasEnded = false;
  private answers = 0;

  constructor(
    private readonly params: PaymentWVParams,
    navigation: ScreenNavigation,
  ) {
    super({}, navigation);
    this.untilClosed(() => this.tell());
  }

  protected override onOpen(): void {
    if (this.params.isUPIIntentPayment) void this.payInApp();
  }

  protected override onBack(): void {
    showAlert(String.Alert, String.PaymentWV_back_alert, [
      { text: String.cancel, style: 'cancel' },
      { text: String.Yes, style: 'destructive', onPress: this.end },
    ]);
  }

  /** Whoever opened the screen waits for this, and hears it once. */
  private tell(): void {
    if (this.hasEnded) return;
    this.hasEnded = true;
    this.params.handleCallback();
  }

  /** The thank-you page takes the place of a wait for a UPI app; a gateway's page closes first. */
  readonly end = (): void => {
    if (!this.hasEnded && !this.params.isUPIIntentPayment) this.leave();
    this.tell();
  };

  /** The gateway leads through many pages, the last of which is the shop's. */
  readonly takeAddress = (url: string): void => {
    if (url.includes(ServiceApi.checkForOrderConfirmationRelay)) this.end();
  };

  private async payInApp(): Promise<void> {
    const { intentUrl = '', redirectUrl = '', packageName = '' } = this.params;
    const link = perSystem({
      ios: intentUrl,
      android: redirectUrl && packageName && `upi://pay?${encodeURI(redirectUrl)}`,
    });
    try {
      if (link && (await payInUpiApp(link, packageName))) return await this.getPollingStatus();
    } catch (error) {
      logError('UPI app', error);
    }
    this.end();
  }

  /** The bank may need a moment after the shopper has come back. */
  private readonly getPollingStatus = async (): Promise<void> => {
    if (this.hasEnded) return;
    const { orderId = '' } = this.params;
    const reply = await untilAnswered(() => getPollingStatusForRelay({ orderId }));
    if (this.hasEnded) return;
    // Money may have been taken: the thank-you page asks on.
    if (!reply) return this.end();
    void openPayments.update(orderId, { answer: undefined });
    this.answers += 1;
    const { isSuccess, msg } = asRecord(reply.status);
    if (isSuccess === 'pending' && this.answers < FeatureControl.pollingCount) {
      const timer = backgroundTimer.setTimeout(this.getPollingStatus, FeatureControl.pollingDuration);
      this.untilClosed(() => backgroundTimer.clear(timer));
      return;
    }
    if (isSuccess !== 'true') say('error', asText(msg) || String.some_thing_went_wrong);
    this.end();
  };
}
