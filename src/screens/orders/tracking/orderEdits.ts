import type { StoreApi } from 'zustand/vanilla';
import type { CommonObject } from '@/base/options';
import type { PersonalizedOption } from '@/base/product';
import { asRecord, asText, type LooseRecord } from '@/base/records';
import type { WrittenMessageCard } from '@/base/routes/deliveryDetails';
import { isSuccess } from '@/base/serverResponse';
import { waitAtMost } from '@/base/waitAtMost';
import { Form } from '@/components/form/form';
import { showToast } from '@/components/toasts/toasts';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { String as Texts } from '@/config/texts';
import { getSalesChannel } from '@/network/forms/salesChannel';
import { checkLoginOtpUserExists } from '@/network/operations/account';
import { getSenderInfo } from '@/network/operations/checkout';
import { getSystemProperty } from '@/network/operations/content';
import { modifyOrder } from '@/network/operations/orders';
import { noteShopper } from '@/store/shopper';
import { phoneDigits, typedPhone } from '@/utils/phoneNumbers';
import { getSalutationIds } from '@/utils/salutations';
import { isValidPhoneNumber } from '@/utils/validation';
import { whileBusy } from '../../waits';
import { textOf, textsAmong } from './orderedPart';
import type { Side, TrackOrderSheets, TrackOrderState } from './trackOrderState';

export interface Contact {
  name: string;
  number: string;
}

const NOBODY: Contact = { name: '', number: '' };
/** Milliseconds that a sheet stays for the page beneath to show what was changed. */
const LONGEST_RELOAD = 5000;

const isMissing = (text: string): string => (text.trim() ? '' : '* This is required');

/** One form field whose text the server decodes again. */
const orderUpdate = (fieldsToBeUpdated: string, subOrderId: string, changes: LooseRecord): string =>
  `data=${encodeURIComponent(JSON.stringify({ fieldsToBeUpdated, subOrderId, ...changes }))}`;

/** What can still be changed about a placed order. */
export class OrderEdits {
  readonly recipientForm = new Form(NOBODY, {
    name: { kind: 'name', check: isMissing },
    number: {
      kind: 'phone',
      tidy: (text) => phoneDigits(text, this.page.getState().orderedPart.countryCode),
      check: isMissing,
    },
  });

  readonly senderForm = new Form(NOBODY, {
    name: { kind: 'name', check: isMissing },
    number: {
      kind: 'phone',
      tidy: (text, { number }) => typedPhone(text, this.page.getState().senderCountryCode, number),
      check: (number) => {
        const isValid = isValidPhoneNumber(this.page.getState().senderCountryCode, number);
        return isMissing(number) || (isValid ? '' : Texts.enter_valid_mobile_no);
      },
    },
  });

  /** A text for the gift. */
  readonly messageForm = new Form({ message: '' });

  /** The sender's number as the server knows it, or as a code has proved it. */
  private provedNumber = '';
  private readonly isSameShopper = noteShopper();
  private isProvingNumber = false;
  /** Keeps no longer what is typed into a sheet for after a login that ends meanwhile. */
  endDraft = (): void => undefined;

  constructor(
    private readonly page: StoreApi<TrackOrderState>,
    private readonly sheets: TrackOrderSheets,
    private readonly subOrderId: string,
    private readonly navigation: ScreenNavigation,
    private readonly reload: () => Promise<void>,
  ) {
    // What was typed there is sent by now, or given up.
    sheets.store.subscribe(({ opened }) => {
      if (!opened && !this.isProvingNumber) this.endDraft();
    });
  }

  /** Fills in what is saved, or what was typed in its place when the login ended. */
  private fill<Values extends object>(form: Form<Values>, about: string, saved: Values): void {
    this.endDraft();
    form.reset(saved);
    this.endDraft = form.keepDraft(`${about} ${this.subOrderId}`);
  }

  /** After a login that had ended, what was typed is in front again. */
  goOnWithDraft(): void {
    const { subOrderDetails, orderedPart } = this.page.getState();
    if (!subOrderDetails || this.sheets.opened) return;
    this.fill(this.recipientForm, 'recipient', this.recipient);
    if (this.recipientForm.isChanged) {
      this.sheets.open('recipient');
      return;
    }
    for (const option of textsAmong(orderedPart.personalizedOptions)) {
      this.fillMessage(option);
      if (this.messageForm.isChanged) {
        this.sheets.open('message', option);
        return;
      }
    }
  }

  /** Sends changes one after the other; the sheet with what was typed closes when all have been made. */
  private async updateOrder(sheet: Side | 'message', updates: string[]): Promise<void> {
    const outcomes: boolean[] = [];
    for (const update of updates) outcomes.push(isSuccess(await modifyOrder(update)));
    if (outcomes.includes(true)) await waitAtMost('updateOrder', this.reload(), LONGEST_RELOAD);
    if (outcomes.includes(false)) this.tellFailure();
    else this.sheets.close(sheet);
  }

  /** That the login has ended is said by the page. */
  private tellFailure(): void {
    if (this.isSameShopper())
      showToast({ type: 'errorToast', text1: Texts.Something_Went_Wrong_Please_try_Again });
  }

  private async whileWaiting(work: () => Promise<void>): Promise<void> {
    if (this.page.getState().isWaiting) return;
    await whileBusy(this.page, 'isWaiting', work);
  }

  // The recipient

  /** As it is saved, whatever has been typed meanwhile. */
  private get recipient(): Contact {
    const { subOrderDetails, orderedPart } = this.page.getState();
    const { recipientName = '', recipientContactNumber = '' } = subOrderDetails?.recipientDetails ?? {};
    return {
      name: orderedPart.recipientName || recipientName,
      number: recipientContactNumber || orderedPart.recipientNumber,
    };
  }

  readonly handlePressEdit = (): void => {
    this.fill(this.recipientForm, 'recipient', this.recipient);
    this.sheets.open('recipient');
  };

  private recipientUpdate({ name, number }: Contact): string {
    const recipientDetails = { recipientName: name, recipientContactNumber: number };
    return orderUpdate('updateRecipientInfo', this.subOrderId, { recipientDetails });
  }

  readonly updateRecipientInfo = (): Promise<void> =>
    this.recipientForm.submit((contact) => this.updateOrder('recipient', [this.recipientUpdate(contact)]));

  // The sender

  readonly showSenderDetail = (): Promise<void> =>
    this.whileWaiting(async () => {
      if (await this.getSenderInfo()) this.sheets.open('sender');
      else this.tellFailure();
    });

  private async getSenderInfo(): Promise<boolean> {
    const reply = await getSenderInfo();
    if (!isSuccess(reply)) return false;
    const sender = asRecord(reply.data);
    this.provedNumber = asText(sender.primaryContactNumber);
    this.fill(this.senderForm, 'sender', { name: asText(sender.senderName), number: this.provedNumber });
    const salutationKey = asText(sender.salutationId);
    const { salutationIds, senderSalutation } = this.page.getState();
    const known = salutationIds.find(
      ({ key, value }) => salutationKey && [key, value].includes(salutationKey),
    );
    this.page.setState({
      senderSalutation: { salutationValue: known?.value ?? senderSalutation.salutationValue, salutationKey },
      senderCountryCode: asText(sender.primaryCountryCode).replace(/\D/g, ''),
      senderEmail: asText(sender.emailAddress),
      senderCity: asText(sender.senderCity) || (await this.findSenderCity()),
    });
    return true;
  }

  /** The shop may take the recipient's city for a sender who has told none. */
  private async findSenderCity(): Promise<string> {
    const reply = await getSystemProperty({ resource: 'vlr', name: 'sameAsRecipientCity' });
    const isShared = isSuccess(reply) && asRecord(reply.data).value === 'Y';
    return (isShared && this.page.getState().subOrderDetails?.productDetails[0]?.place) || '';
  }

  /** A new number is proved by a code before anything is sent. */
  readonly validateSaveAddress = (): Promise<void> =>
    this.senderForm.submit((contact) =>
      contact.number === this.provedNumber ? this.updateSenderInfo(contact) : this.sendOtp(contact),
    );

  private updateSenderInfo({ name, number }: Contact): Promise<void> {
    const { recipient } = this;
    // The sender's number goes by this name.
    const orderSenderInfo = { senderName: name, recipientContactNumber: number };
    const isRecipientKnown = recipient.name && recipient.number;
    return this.updateOrder('sender', [
      ...(isRecipientKnown ? [this.recipientUpdate(recipient)] : []),
      orderUpdate('updateSenderInfo', this.subOrderId, { orderSenderInfo }),
    ]);
  }

  private async sendOtp({ number }: Contact): Promise<void> {
    const email = this.page.getState().senderEmail;
    const reply = await checkLoginOtpUserExists({
      MOBILENUMBER: number,
      USERNAME: email,
      vlrSalesChannelEnumId: getSalesChannel(),
    });
    if (!isSuccess(reply)) return this.tellFailure();
    this.isProvingNumber = true;
    this.sheets.close('sender');
    this.navigation.navigate('LoginOtpScreen', {
      phoneNum: asText(asRecord(reply.data).phoneNumber),
      email,
      isNewUserFlow: true,
      mobileNumberValidated: () => {
        this.provedNumber = number;
        this.navigation.goBack();
      },
    });
  }

  /** The shopper is back from the code, with or without having proved the number. */
  readonly goOnWithSender = (): void => {
    if (this.isProvingNumber) this.sheets.open('sender');
    this.isProvingNumber = false;
  };

  readonly handleToast = (): void => showToast({ type: 'infoToast', text1: 'Email is not editable' });

  // Their titles

  async loadSalutations(): Promise<void> {
    this.page.setState({ salutationIds: await getSalutationIds() });
  }

  readonly showSalutationMenu = (side: Side): void => {
    this.sheets.open('salutation', side);
    if (!this.page.getState().salutationIds.length) this.loadSalutations();
  };

  readonly updateSalutation = (side: Side, { key = '', value = '' }: CommonObject): void => {
    const salutation = { salutationValue: value, salutationKey: key };
    this.page.setState(
      side === 'recipient' ? { recipientSalutation: salutation } : { senderSalutation: salutation },
    );
  };

  // The message on the gift

  private fillMessage(option: PersonalizedOption): void {
    this.fill(this.messageForm, `${option.fieldName}`, { message: textOf(option) });
  }

  readonly personalisedMessagePress = (option: PersonalizedOption): void => {
    this.fillMessage(option);
    this.sheets.open('message', option);
  };

  /** Whatever the gift calls its text, it travels as a cake's message. */
  readonly updateCakeMsg = (): Promise<void> =>
    this.whileWaiting(() => {
      const { message } = this.messageForm.values;
      const { orderItemSeqId } = this.page.getState().orderedPart;
      const orderAttributes = {
        orderAttributesInfo: { cakeMessage: message },
        orderItemSeqId,
      };
      return this.updateOrder('message', [
        orderUpdate('updateCakeInfo', this.subOrderId, { orderAttributes }),
      ]);
    });

  // The message card

  readonly messageCardPress = (): void => {
    const { cardMsg, recipientname_card, sendername_card, occasion, dontShowSName } =
      this.page.getState().messageCard ?? {};
    this.navigation.navigate('CardMessageTemplate', {
      item: {
        cardMsg: cardMsg || null,
        recipientname_card: recipientname_card || null,
        occasion: occasion || null,
        sendername_card,
        dontShowSName,
      },
      from: AppConstant.TRACK_ORDER,
      subOrderId: this.subOrderId,
      onResultReceived: this.saveMessagecardDetails,
    });
  };

  readonly saveMessagecardDetails = (messageCard: WrittenMessageCard): void => {
    this.page.setState({ messageCard });
    this.navigation.goBack();
  };
}
