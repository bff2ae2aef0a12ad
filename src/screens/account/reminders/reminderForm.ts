import { createStore } from 'zustand/vanilla';
import type { EventProperties } from '@/analytics/engagement/eventProperties';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { asText } from '@/base/records';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { sharedLoad } from '@/base/sharedLoad';
import { Form } from '@/components/form/form';
import { PageSheets } from '@/components/sheets/pageSheets';
import type { ScreenNavigation } from '@/components/useScreen';
import { Preferences } from '@/config/preferences';
import { String } from '@/config/texts';
import { occasionListR2, relationListR2 } from '@/network/operations/content';
import { showAlert } from '@/platform/alert';
import { MyAccountAction } from '@/store/account';
import { noteShopper } from '@/store/shopper';
import store from '@/store/store';
import { DD_MM_YYYY_FORMAT, YYYY_MM_DD } from '@/utils/dateFormats';
import { getMeCurrentDate, getMeDateRange, rewriteDate } from '@/utils/days';
import { getDAOccasionsList } from '@/utils/occasions';
import { whileBusy } from '../../waits';
import { writeDay } from '../serverDates';
import type { OccasionReminder } from './reminderRecords';
import { comingDates } from './savedReminder';

const NEW_REMINDER: OccasionReminder = {
  name: '',
  relation: '',
  occasion: '',
  occasionDate: '',
  occasionReminderId: '',
  note: '',
};

const required = { check: (value: string) => (value ? '' : 'This field is required') };

/** Unlike other forms it marks all that is missing at once, and any change takes all marks away. */
class ReminderFields extends Form<OccasionReminder> {
  constructor() {
    super(NEW_REMINDER, {
      name: { ...required, kind: 'name' },
      relation: required,
      occasion: required,
      occasionDate: required,
    });
  }

  override set(changes: Partial<OccasionReminder>): void {
    super.set(changes);
    this.forgive();
  }

  override check(): boolean {
    const names = Object.keys(NEW_REMINDER) as (keyof OccasionReminder)[];
    const missing = names.filter((name) => this.faultOf(name));
    if (missing[0]) this.focus(missing[0]);
    this.store.setState({ errors: Object.fromEntries(missing.map((name) => [name, this.faultOf(name)])) });
    return !missing.length;
  }
}

/** What can be chosen; a list that has not come is missing. */
interface ReminderOptions {
  relation?: string[];
  occasion?: string[];
  isLoading: boolean;
}

const readOptions = (reply: ServerResponse): string[] | undefined =>
  getDAOccasionsList(Array.isArray(reply) && reply, '').occasions?.map(({ value = '' }) => value);

/**
 * Adds a reminder or changes one. It belongs to the model of the page that shows it in an `EditReminder`, and keeps what
 * was typed while that is off the screen.
 */
export class ReminderForm {
  readonly fields = new ReminderFields();
  readonly sheets = new PageSheets<{ relation: undefined; occasion: undefined }>();
  readonly options = createStore<ReminderOptions>(() => ({ isLoading: false }));
  /** Whom the form was opened for: another tab may log somebody else in before it is sent. */
  private readonly partyId = Preferences.getItem(Preferences.USER_ID);
  private toTell: EventProperties = {};

  constructor(
    private readonly navigation: ScreenNavigation,
    /** Called when the server has saved it, with its reply. */
    private readonly onSaved: (reply: ServerResponse, isNew: boolean) => void,
  ) {}

  /**
   * Begins anew: with a reminder to change, or with what is known of a new one. `toTell` goes along when a tracker hears
   * that it is saved.
   */
  begin(known: Partial<OccasionReminder> = {}, toTell: EventProperties = {}): void {
    this.toTell = toTell;
    this.fields.reset(known);
  }

  /** The form has come onto the page. */
  readonly show = (): void => {
    this.loadOptions();
    AnalyticsTracker.setUserScreen(FirebaseConstant.Screen_Edit_Reminder);
  };

  readonly loadOptions = sharedLoad('reminderOptions', () =>
    whileBusy(this.options, 'isLoading', async () => {
      const [relations, occasions] = await Promise.all([relationListR2(), occasionListR2()]);
      this.options.setState({ relation: readOptions(relations), occasion: readOptions(occasions) });
    }),
  );

  readonly choose = (name: 'relation' | 'occasion', value: string): void => {
    this.fields.set({ [name]: value });
    this.sheets.close(name);
  };

  readonly openCalendar = (): void =>
    this.navigation.push('Calender', {
      data: {
        pageTitle: 'Select Date',
        startDate: getMeDateRange(),
        selectedDate: getMeCurrentDate(),
        from: 'reminder',
      },
      returnData: (day) => this.fields.set({ occasionDate: rewriteDate(day, DD_MM_YYYY_FORMAT, YYYY_MM_DD) }),
    });

  readonly save = (): Promise<void> =>
    this.fields.submit(async (values) => {
      const { occasion, note, occasionReminderId, occasionDate, name, relation } = values;
      const isSameShopper = noteShopper();
      const reply = await store.dispatch(
        MyAccountAction.saveReminder({
          occasion,
          note,
          occasionReminderId,
          partyId: (await this.partyId) ?? '',
          day: writeDay(occasionDate, 'D'),
          month: writeDay(occasionDate, 'MMM'),
          year: writeDay(occasionDate, 'YYYY'),
          name,
          relation,
        }),
      );
      if (!isSameShopper()) return;
      const reason = asText(reply.errorMessage) || String.Something_Went_Wrong_Please_try_Again;
      if (!isSuccess(reply)) {
        showAlert('invalid', reason);
        return;
      }
      this.trackSavedOccasionEvent(values);
      this.onSaved(reply, !occasionReminderId);
    });

  private async trackSavedOccasionEvent(saved: OccasionReminder): Promise<void> {
    const { EMAIL, PHONE_NUMBER, FIRST_NAME } = Preferences;
    const [email, phone, firstName] = await Promise.all(
      [EMAIL, PHONE_NUMBER, FIRST_NAME].map((key) => Preferences.getItem(key)),
    );
    CleverTapTracker.thankyouScreen.occasionReminderSaved({
      occasion_tag: saved.occasion,
      recipient_name: saved.name,
      relationship: saved.relation,
      sender_name: firstName,
      sender_mobile: phone,
      sender_email: email,
      ...this.toTell,
      notes: saved.note,
      ...comingDates(saved.occasionDate),
    });
  }
}
