import { LayoutAnimation } from 'react-native';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { asNumber, asRecord } from '@/base/records';
import type { MyReminderParams } from '@/base/routes/listsAndDates';
import { isSuccess } from '@/base/serverResponse';
import { createTurns } from '@/base/turns';
import { PageSheets } from '@/components/sheets/pageSheets';
import { showToast } from '@/components/toasts/toasts';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { myReminder } from '@/network/operations/account';
import { showAlert } from '@/platform/alert';
import { system } from '@/platform/system';
import { MyAccountAction } from '@/store/account';
import { noteShopper } from '@/store/shopper';
import store from '@/store/store';
import { ScreenModel } from '../../screenModel';
import { ReminderForm } from './reminderForm';
import { type OccasionReminder, readReminders } from './reminderRecords';

interface MyReminderState {
  reminders: OccasionReminder[];
  /** How many the shopper has in all. */
  completeSize: number;
  /** A page is under way. */
  isLoading: boolean;
  /** The last page did not arrive. */
  hasFailed: boolean;
  /** The form stands in the place of the list. Without reminders it always does. */
  isEditing: boolean;
  isRemoving: boolean;
}

/** The days that the shopper wants to be reminded of. */
export class MyReminderModel extends ScreenModel<MyReminderState> {
  readonly sheets = new PageSheets<{ menu: OccasionReminder }>();
  readonly form: ReminderForm;
  private readonly takeTurn = createTurns();
  private readonly isSameShopper = noteShopper();
  /** The page to ask for next; page 0 replaces the list. */
  private viewIndex = 0;

  constructor(
    private readonly params: MyReminderParams,
    navigation: ScreenNavigation,
    /** The page opens with the form. */
    isEditing = false,
  ) {
    super(
      {
        reminders: [],
        completeSize: 0,
        isLoading: true,
        hasFailed: false,
        isEditing,
        isRemoving: false,
      },
      navigation,
    );
    this.form = new ReminderForm(navigation, (_, isNew) => {
      showToast({
        type: 'sucessToast',
        text1: isNew ? 'Reminder added successfully' : 'Edited successfully',
      });
      this.closeForm();
      this.reload();
    });
  }

  protected override onOpen(): void {
    this.untilClosed(this.form.fields.keepDraft('reminder'));
    if (this.form.fields.isChanged) this.set({ isEditing: true });
    this.reload();
    AnalyticsTracker.setUserScreen('My Reminders', 'my_reminders', 'my_account');
    CleverTapTracker.common.pageViewed(AppConstant.CLEVERTAP.MyRemminder_Page_Viewed, {
      page_type: AppConstant.MyReminderPage,
      platform: system,
    });
  }

  protected override onBack(): void {
    if (this.params.fromScreen === String.ThankYouPage) {
      this.markLeft();
      this.navigation.navigate('main');
    } else this.leave();
  }

  // The list

  /** Begins the list anew. A page that is still under way belongs to the old one. */
  private reload(): Promise<void> {
    this.viewIndex = 0;
    return this.loadPage();
  }

  /** Asks for the next page; for the same one again when it did not arrive. */
  readonly loadPage = async (): Promise<void> => {
    const isLatest = this.takeTurn();
    const isFirst = this.viewIndex === 0;
    this.set({ isLoading: true, hasFailed: false });
    const reply = await myReminder({ viewIndex: this.viewIndex });
    if (!isLatest()) return;
    if (!isSuccess(reply)) {
      this.set({ isLoading: false, hasFailed: true });
      return;
    }
    this.viewIndex += 1;
    this.set({
      reminders: [...(isFirst ? [] : this.state.reminders), ...readReminders(reply.data)],
      completeSize: asNumber(asRecord(reply.data).completeSize),
      isLoading: false,
    });
  };

  /** The shopper has come to the end of the list. */
  readonly loadMore = (): void => {
    const { reminders, completeSize, isLoading, hasFailed } = this.state;
    if (!isLoading && !hasFailed && reminders.length < completeSize) this.loadPage();
  };

  readonly sendGifts = ({ occasion }: OccasionReminder): void =>
    this.navigation.navigate('GiftListScreen', { searchString: occasion });

  readonly remove = async ({ occasionReminderId }: OccasionReminder): Promise<void> => {
    this.sheets.close('menu');
    const removal = MyAccountAction.deleteReminders({ occasionReminderId, viewIndex: this.viewIndex });
    const reply = await this.whileBusy('isRemoving', () => store.dispatch(removal));
    if (!this.isSameShopper()) return;
    if (!isSuccess(reply)) {
      showAlert('invalid', String.Something_Went_Wrong_Please_try_Again);
      return;
    }
    const left = this.state.reminders.filter(
      (reminder) => reminder.occasionReminderId !== occasionReminderId,
    );
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    this.set({ reminders: left });
    await this.reload();
  };

  // The form

  readonly add = (): void => this.openForm();

  readonly edit = (reminder: OccasionReminder): void => {
    this.sheets.close('menu');
    this.openForm(reminder);
  };

  private openForm(reminder?: OccasionReminder): void {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    this.form.begin(reminder);
    this.set({ isEditing: true });
  }

  /** Without reminders the form stays, for a new one. */
  readonly closeForm = (): void => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    this.form.begin();
    this.set({ isEditing: false });
  };
}
