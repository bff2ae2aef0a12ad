import { LayoutAnimation } from 'react-native';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { latestOnly } from '@/base/latestOnly';
import type { MyReminderParams } from '@/base/routes/listsAndDates';
import { isSuccess } from '@/base/serverResponse';
import { PageSheets } from '@/components/sheets/pageSheets';
import { showToast } from '@/components/toasts/toasts';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { showAlert } from '@/platform/alert';
import { system } from '@/platform/system';
import { MyAccountAction } from '@/store/account';
import { Drafts } from '@/store/drafts';
import { noteShopper } from '@/store/shopper';
import store from '@/store/store';
import { ScreenModel } from '../../screenModel';
import { ReminderForm } from './reminderForm';
import {
  findReminder,
  hasMore,
  NOT_READ,
  type OccasionReminder,
  type ReminderList,
  readOn,
  readUpTo,
} from './reminderRecords';

interface MyReminderState extends ReminderList {
  /** A page is under way. */
  isLoading: boolean;
  /** The last page did not arrive. */
  hasFailed: boolean;
  /** The form stands in the place of the list. Without reminders it always does. */
  isEditing: boolean;
  /** The reminder to be changed is on its way. */
  isOpening: boolean;
  isRemoving: boolean;
}

/** The id of the reminder in the form, or "": it opens again for a shopper who is back after the login has ended. */
const edited = new Drafts<string>();
const FORM = 'form';

/** The days that the shopper wants to be reminded of. */
export class MyReminderModel extends ScreenModel<MyReminderState> {
  readonly sheets = new PageSheets<{ menu: OccasionReminder }>();
  readonly form: ReminderForm;
  private readonly takeTurn = latestOnly();
  private readonly isSameShopper = noteShopper();
  private endDraft = (): void => undefined;

  constructor(
    private readonly params: MyReminderParams,
    navigation: ScreenNavigation,
    /** The page opens with the form. */
    isEditing = false,
  ) {
    super(
      { ...NOT_READ, isLoading: true, hasFailed: false, isEditing, isOpening: false, isRemoving: false },
      navigation,
    );
    this.form = new ReminderForm(navigation, (_, isNew) => {
      showToast({
        type: 'sucessToast',
        text1: isNew ? 'Reminder added successfully' : 'Edited successfully',
      });
      this.closeForm();
    });
  }

  protected override onOpen(): void {
    const occasionReminderId = edited.find(FORM);
    this.beginForm();
    this.untilClosed(() => {
      this.endDraft();
      edited.drop(FORM);
    });
    if (occasionReminderId) this.edit({ occasionReminderId });
    else {
      if (this.form.fields.isChanged) this.set({ isEditing: true });
      this.reload();
    }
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

  /** Of several loads the last one counts: a page that is still under way belongs to the old list. */
  private async load(read: () => Promise<ReminderList | undefined>): Promise<ReminderList | undefined> {
    const isLatest = this.takeTurn();
    this.set({ isLoading: true, hasFailed: false });
    const list = await read();
    if (isLatest()) this.set({ ...list, isLoading: false, hasFailed: !list });
    return list;
  }

  private reload(): Promise<unknown> {
    this.set({ viewIndex: 0 });
    return this.loadPage();
  }

  /** Asks for the next page; for the same one again when it did not arrive. */
  readonly loadPage = (): Promise<unknown> => this.load(() => readOn(this.state));

  /** The shopper has come to the end of the list. */
  readonly loadMore = (): void => {
    const { isLoading, hasFailed } = this.state;
    if (!isLoading && !hasFailed && hasMore(this.state)) this.loadPage();
  };

  /** A reminder as it is now: another phone may have changed it. Without an answer the list stays as it was. */
  private async findAgain(id: string): Promise<OccasionReminder | 'removed' | 'no answer'> {
    const list = await this.load(() => readUpTo(id));
    if (list) return findReminder(list, id) ?? 'removed';
    this.set({ hasFailed: !this.state.reminders.length });
    return 'no answer';
  }

  readonly sendGifts = ({ occasion }: OccasionReminder): void =>
    this.navigation.navigate('GiftListScreen', { searchString: occasion });

  readonly remove = async ({ occasionReminderId }: OccasionReminder): Promise<void> => {
    this.sheets.close('menu');
    const { viewIndex } = this.state;
    const removal = MyAccountAction.deleteReminders({ occasionReminderId, viewIndex });
    // Another phone may have removed it.
    const isGone = await this.whileBusy(
      'isRemoving',
      async () =>
        isSuccess(await store.dispatch(removal)) || (await this.findAgain(occasionReminderId)) === 'removed',
    );
    if (!this.isSameShopper()) return;
    if (!isGone) {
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

  readonly edit = ({ occasionReminderId }: Pick<OccasionReminder, 'occasionReminderId'>): Promise<void> => {
    this.sheets.close('menu');
    return this.whileBusy('isOpening', async () => {
      const found = await this.findAgain(occasionReminderId);
      if (!this.isSameShopper() || !this.navigation.isFocused()) return;
      if (typeof found === 'object') this.openForm(found);
      else {
        const text1 = found === 'removed' ? 'This reminder has been removed' : AppConstant.TryAfterSomeTime;
        showToast({ type: 'infoToast', text1 });
      }
    });
  };

  /** What is changed in the form outlasts the login. */
  private beginForm(reminder?: OccasionReminder): void {
    const id = reminder?.occasionReminderId ?? '';
    this.endDraft();
    this.form.begin(reminder);
    this.endDraft = this.form.fields.keepDraft(`reminder ${id}`);
    edited.keep(FORM, id);
  }

  /** What another phone has saved while the form was left open. */
  protected override async renew(): Promise<boolean> {
    const { fields } = this.form;
    const id = fields.values.occasionReminderId;
    if (!id) return true;
    const list = await readUpTo(id);
    if (list && id === fields.values.occasionReminderId) fields.refresh(findReminder(list, id) ?? {});
    return list !== undefined;
  }

  private openForm(reminder?: OccasionReminder): void {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    this.beginForm(reminder);
    this.set({ isEditing: true });
  }

  /** Leads back to the list as it is now. Without reminders the form stays, for a new one. */
  readonly closeForm = (): void => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    this.beginForm();
    this.set({ isEditing: false });
    this.reload();
  };
}
