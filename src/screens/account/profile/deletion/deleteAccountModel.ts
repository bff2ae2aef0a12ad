/*
 * Loads the reasons for leaving, keeps which are ticked, and sends the deletion with the comment
 * from the form. Once the server agrees, it marks the account as deleted and calls the handler it
 * was opened with, which sees to the logout.
 */
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { asRecords, asText } from '@/base/records';
import type { DeleteVlrAccountParams } from '@/base/routes/ordersAndAccount';
import { isSuccess } from '@/base/serverResponse';
import { Form } from '@/components/form/form';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { accountDelete } from '@/network/operations/account';
import { fetchDocument } from '@/network/operations/content';
import { system } from '@/platform/system';
import { noteShopper } from '@/store/shopper';
import { tellFailure } from '../../../login/failure';
import { ScreenModel } from '../../../screenModel';

interface DeleteAccountState {
  /** Missing until they have come. */
  reasons?: string[];
  hasFailed: boolean;
  /** In the order in which they were ticked. */
  chosen: string[];
  /** The account is gone, and the logout under way. */
  isDeleted: boolean;
}

export class DeleteAccountModel extends ScreenModel<DeleteAccountState> {
  /**
   * Noted when the model is made, so that a refusal arriving later is not shown to a different
   * shopper.
   */
  private readonly isSameShopper = noteShopper();
  readonly form = new Form({ comment: '' }, { comment: { kind: 'message' } });

  constructor(
    private readonly params: DeleteVlrAccountParams,
    navigation: ScreenNavigation,
  ) {
    super({ hasFailed: false, chosen: [], isDeleted: false }, navigation);
  }

  protected override onOpen(): void {
    CleverTapTracker.common.pageViewed(AppConstant.CLEVERTAP.DeleteVlrAccount_Page_Viewed, {
      page_type: AppConstant.DeleteVlrAccount,
      platform: system,
    });
    this.load();
  }

  readonly load = async (): Promise<void> => {
    this.set({ hasFailed: false });
    const entries = await fetchDocument(AppConstant.APP_DELETE_ACC_REASONS, 'deleteAccount');
    // Anything but a list counts as a failure, while an empty list passes.
    if (!Array.isArray(entries)) return this.set({ hasFailed: true });
    this.set({
      reasons: asRecords(entries)
        .map(({ reason }) => asText(reason))
        .filter(Boolean),
    });
  };

  readonly tick = (reason: string): void => {
    const { chosen } = this.state;
    const others = chosen.filter((other) => other !== reason);
    // A shorter list means the reason was ticked, so it comes off; otherwise it goes to the end.
    // Ticking the first of two twice therefore moves it to second place.
    this.set({ chosen: others.length < chosen.length ? others : [...chosen, reason] });
  };

  readonly deleteAccount = (): Promise<void> =>
    this.form.submit(async ({ comment }) => {
      // Without this a press during the logout would ask for the deletion a second time.
      if (this.state.isDeleted) return;
      const reply = await accountDelete({
        deletion_reason: this.state.chosen.join(','),
        deletion_reason_comment: comment,
      });
      if (!isSuccess(reply)) return this.isSameShopper() && tellFailure(reply);
      // Set before the handler is called, so that the button is already blocked when the logout
      // begins.
      this.set({ isDeleted: true });
      this.params.handlePress(String.logout_delete);
    });
}
