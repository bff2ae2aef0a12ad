/*
 * Offers a reminder form after an order and hands out a coupon once it is filled in.
 * getOccasionText puts the server's texts into the store, prefills the form and queues its sheet
 * after a delay. The reply to the form goes to showCouponPopUp, which ends that sheet and queues
 * the one with the coupon. SheetsInTurn decides when a queued sheet really opens.
 */
import { createStore } from 'zustand/vanilla';
import { asNumber, asRecord, asText } from '@/base/records';
import type { ServerResponse } from '@/base/serverResponse';
import { showToast } from '@/components/toasts/toasts';
import type { ScreenNavigation } from '@/components/useScreen';
import { FeatureControl } from '@/config/featureControl';
import { String } from '@/config/texts';
import { occasionTextR2 } from '@/network/operations/content';
import { copyText } from '@/platform/clipboard';
import { ReminderForm } from '../account/reminders/reminderForm';
import type { SheetsInTurn } from './sheetsInTurn';

const USUAL_DELAY = 5000;
const TOAST_TIME = 2000;
/** Clear of the code that has just been copied. */
const ABOVE_SHEET = 320;

interface ReminderOfferState {
  /** The lines above the form, the first one first; "" leaves one out. */
  texts: string[];
  /** What the shopper gets for the reminder. */
  promoText: string;
  couponCode: string;
}

/** Offers to keep the day of the gift as a reminder, for a coupon. */
export class ReminderOffer {
  readonly store = createStore<ReminderOfferState>(() => ({ texts: [], promoText: '', couponCode: '' }));
  readonly form: ReminderForm;

  constructor(
    navigation: ScreenNavigation,
    readonly inTurn: SheetsInTurn,
    /** Ends with the page. */
    private readonly later: (run: () => void, delay: number) => void,
  ) {
    this.form = new ReminderForm(navigation, (reply) => this.showCouponPopUp(reply));
  }

  async getOccasionText(): Promise<void> {
    const { text1, text2, text3, text4, ...offer } = asRecord(await occasionTextR2());
    this.store.setState({ texts: [text1, text2, text3, text4].map(asText) });
    const occasion = asText(offer.prefilledOccasion);
    const relation = asText(offer.prefilledRelation);
    this.form.begin(
      { occasion, relation },
      { is_occasion_auto: occasion !== '', is_relationship_auto: relation !== '' },
    );
    // A delay of 0 counts as none and becomes 5000 ms. The feature switch is read when the time is
    // up, not when the texts arrive.
    this.later(
      () => FeatureControl.occasionPopupThankyou && this.inTurn.show('reminder'),
      asNumber(offer.delay) || USUAL_DELAY,
    );
  }

  private showCouponPopUp({ couponsDetails }: ServerResponse): void {
    const { promoText, couponCode } = asRecord(couponsDetails);
    this.store.setState({ promoText: asText(promoText), couponCode: asText(couponCode) });
    // This also takes the form out of the waiting list, so it does not return when the page
    // regains focus.
    this.inTurn.end('reminder');
    showToast({
      type: 'sucessToast',
      text1: String.Reminder_saved_successfully,
      visibilityTime: TOAST_TIME,
    });
    // The coupon waits the 2000 ms that the toast is visible. If the page is covered by then, the
    // sheet stays queued until the page has focus.
    this.later(() => this.inTurn.show('coupon'), TOAST_TIME);
  }

  readonly copyToClipBoard = (): void => {
    const { couponCode } = this.store.getState();
    if (!couponCode) return;
    copyText(couponCode);
    showToast({
      type: 'sucessToast',
      text1: String.Copied_Code,
      visibilityTime: TOAST_TIME,
      bottomOffset: ABOVE_SHEET,
    });
  };
}
