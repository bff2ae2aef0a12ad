/*
 * Keeps what the shopper does in the UPI panel and turns it into a payment. load asks Razorpay for
 * the apps on the phone; after that an app or a typed id is set, and choosing an app resets the
 * form while turning to the field drops the app. findMissing decides whether paying may go on, and
 * pay hands the choice to payByUpi; both look at the app first, so a typed id counts only without
 * one. The gateway is read from the page at each call and not kept.
 */
import { Keyboard } from 'react-native';
import { createStore } from 'zustand/vanilla';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import { Form } from '@/components/form/form';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { fetchDocument } from '@/network/operations/content';
import { getUPIValidationForRelay } from '@/network/operations/payment';
import { isHeard } from '@/network/replies';
import { ServiceApi } from '@/network/serviceApi';
import { razorpay } from '@/platform/razorpay';
import { isValidUpi } from '@/utils/validation';
import type { Attempt, Payment, PaymentWay } from '../paying/way';
import type { PaymentPage } from '../paymentPage';
import { payByUpi } from './payByUpi';
import { canOpen, readUpiApps, type UpiApp } from './upiApps';

const { RPAY, RELAY } = AppConstant;

interface UpiState {
  /** On this phone. */
  apps: UpiApp[];
  /** The one chosen; without it the typed id counts. */
  app?: UpiApp;
  /** What stands beside the box that keeps a typed id; without it there is no box. */
  saving?: { title: string; description: string };
  isToSave: boolean;
  /** How to find one's id, app by app; missing until it has come. */
  help?: LooseRecord[];
  hasHelpFailed: boolean;
}

/** An app on the phone, or a typed UPI id. */
export class Upi implements PaymentWay {
  readonly store = createStore<UpiState>(() => ({ apps: [], isToSave: true, hasHelpFailed: false }));

  readonly form = new Form(
    { upiId: '' },
    {
      upiId: {
        tidy: (text) => text.replace(/\s/g, ''),
        check: (upiId) => (isValidUpi(upiId) ? '' : String.Please_enter_a_valid_UPI_ID),
      },
    },
    (_, message) => this.page.reports.cleverTapValidationCall(message, String.UPI_COLLECT),
  );

  constructor(private readonly page: PaymentPage) {}

  private get isRelay(): boolean {
    return this.page.read().PG?.UPI === RELAY;
  }

  readonly load = (): void => {
    const gateway = this.page.read().PG?.UPI;
    // With another gateway, such as PayU, no apps are asked for and the list stays empty. The save
    // box is for Razorpay alone, whose options carry save.
    if (gateway === RPAY || gateway === RELAY)
      razorpay.getAppsWhichSupportUPI(({ data }) => this.store.setState({ apps: readUpiApps(data) }));
    if (gateway === RPAY) void this.loadSaving();
  };

  private async loadSaving(): Promise<void> {
    const { saveVPA } = asRecord(await fetchDocument(ServiceApi.appBNPLSupported, 'SupportedBNPL List'));
    const { enabled, title, description } = asRecord(saveVPA);
    // Anything but a real true, such as the text "true" or a missing record, leaves the box out.
    if (enabled === true)
      this.store.setState({ saving: { title: asText(title), description: asText(description) } });
  }

  /** The panel has opened: its box is ticked. */
  readonly opened = (): void => {
    AnalyticsTracker.setUserScreen(FirebaseConstant.Screen_UPI);
    this.store.setState({ isToSave: true });
  };

  readonly selectApp = (app: UpiApp): void => {
    // Pressing the chosen app again changes and reports nothing. Apps are compared as objects, so
    // pass the one from the store's list.
    if (this.store.getState().app === app) return;
    Keyboard.dismiss();
    this.form.reset();
    this.store.setState({ app });
    this.page.reports.onPressPaymentMode(app.name);
  };

  /** The shopper turns to the field. */
  readonly dropApp = (): void => this.store.setState({ app: undefined });

  readonly updateSaveVPA = (): void => this.store.setState(({ isToSave }) => ({ isToSave: !isToSave }));

  readonly showHelp = (): void => {
    this.page.sheets.open('upiHelp');
    void this.loadHelp();
  };

  readonly loadHelp = async (): Promise<void> => {
    this.store.setState({ hasHelpFailed: false });
    const help = asRecords(await fetchDocument(AppConstant.INFO_TO_FIND_UPI_ID, 'How_to_find_UPI'));
    // An empty list counts as a failure. Help that came earlier stays in the store then, and the
    // sheet goes on showing it.
    this.store.setState(help.length ? { help } : { hasHelpFailed: true });
  };

  /**
   * Undefined lets the payment go on, a text names what is missing, and "" stops it where a toast
   * or the field already tells why. The order matters: RELAY is asked about an id only after the
   * form finds it well formed.
   */
  readonly findMissing = async (): Promise<string | undefined> => {
    const { app } = this.store.getState();
    if (app && this.isRelay && !canOpen(app)) {
      this.page.say('infoToast', String.Please_select_a_different_upi_option);
      return '';
    }
    if (app) return undefined;
    if (!this.form.values.upiId) return String.Select_a_payment_option;
    if (!this.form.check()) return '';
    return this.isRelay && !(await this.isKnown()) ? '' : undefined;
  };

  /** Whether the typed id exists: nobody would ever answer a request to another one. */
  private async isKnown(): Promise<boolean> {
    const reply = await getUPIValidationForRelay({ upiId: this.form.values.upiId });
    if (asRecord(reply.upi).valid === true) return true;
    const { reports, say } = this.page;
    // Neither a upi record nor a heard reply means that the check itself failed, so the id is not
    // blamed. Any other reply that is not valid marks the field.
    if (!reply.upi && !isHeard(reply)) {
      say('infoToast', AppConstant.TryAfterSomeTime);
      return false;
    }
    this.form.refuse('upiId', String.Please_enter_a_valid_UPI_ID);
    reports.cleverTapValidationCall(String.Please_enter_a_valid_UPI_ID, String.UPI_COLLECT);
    reports.cleverTapPayClickedEventCall({ payment_mode: String.UPI_COLLECT, payment_mode_option: 'UPI' });
    return false;
  }

  /** On the orchestrated road a bank's discount is never for UPI. */
  readonly losesOffer = (): string | undefined => (this.isRelay ? String.payType_UPI : undefined);

  readonly pay = (attempt: Attempt): Payment => {
    const { app, isToSave } = this.store.getState();
    const { upiId } = this.form.values;
    return payByUpi(this.page, app ? { by: 'app', app } : { by: 'id', upiId, isToSave }, attempt);
  };
}
