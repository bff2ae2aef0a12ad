/*
 * Holds what a shopper adds to an existing ticket and sends it. The message and the attachments
 * sit in a form, the flags for dialog and upload in the model's state. A photo passes through
 * fixed steps: the dialog opens, a choice stores its source and closes it, and attach then picks
 * the photo, uploads it and adds its path to the form. Submitting sends what the form holds and,
 * on success, has the list of tickets loaded anew.
 */
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { logError } from '@/base/errorLog';
import type { RaiseQueryListDetailParams } from '@/base/routes/ordersAndAccount';
import { isSuccess } from '@/base/serverResponse';
import { Form } from '@/components/form/form';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { raiseQueryUpdateParams } from '@/network/forms/support';
import { submitUpdatedQuery } from '@/network/operations/support';
import { showAlert } from '@/platform/alert';
import { pickFiles, takePhoto } from '@/platform/filePicker';
import { noteShopper } from '@/store/shopper';
import { uploadPhotos } from '@/utils/uploads';
import { ScreenModel } from '../../screenModel';

interface AddedMessage {
  commMsg: string;
  /** Photos that go with it: where they are stored, and their names. */
  attachments: { path: string; title: string }[];
}

interface TicketState {
  isUploading: boolean;
  /** The photo waits for the network. */
  isOffline: boolean;
  /** The shopper is asked where a photo comes from. */
  visible: boolean;
}

const MESSAGE = 'Message';

/** A ticket, and what the shopper adds to it. */
export class TicketModel extends ScreenModel<TicketState> {
  readonly form = new Form<AddedMessage>({ commMsg: '', attachments: [] }, { commMsg: { kind: 'message' } });
  private readonly isSameShopper = noteShopper();
  /** Chosen in the dialog; the system opens it only when that has gone. */
  private source?: typeof takePhoto;

  constructor(
    private readonly params: RaiseQueryListDetailParams,
    navigation: ScreenNavigation,
  ) {
    super({ isUploading: false, isOffline: false, visible: false }, navigation);
  }

  protected override get pageName(): string {
    return AppConstant.TICKETDETAIL;
  }

  protected override get analyticsScreen(): string {
    return FirebaseConstant.Screen_Raise_Query_Detail;
  }

  protected override onOpen(): void {
    // The key carries the ticket's number, so that the draft for one ticket does not turn up in
    // another.
    this.untilClosed(this.form.keepDraft(`ticket ${this.params.item.seqId}`));
  }

  readonly onSubmitPressed = async (): Promise<void> => {
    // Spaces alone count as nothing written, and no request is made.
    if (!this.form.values.commMsg.trim()) {
      showAlert(MESSAGE, 'Please fill mendatory field.');
      return;
    }
    await this.form.submit(async ({ commMsg, attachments }) => {
      const { item, listUpdate } = this.params;
      const reply = await submitUpdatedQuery(
        raiseQueryUpdateParams({ ticketId: item.seqId, attachments, commMsg }),
      );
      if (isSuccess(reply)) {
        showAlert(MESSAGE, 'Ticket updated successfully.');
        // The answer may come when another page is already in front, and going back would then
        // close that one. The list is renewed in either case.
        if (this.navigation.isFocused()) this.navigation.goBack();
        listUpdate?.();
        return;
      }
      if (!this.isSameShopper()) return;
      CleverTapTracker.cleverTapValidationCallForErrrMsg({
        page_name: AppConstant.MyOrderPage,
        page_type: AppConstant.MyOrderPage,
        validation_for: 'SubmitUpdatedQuery',
      });
      showAlert(MESSAGE, String.Something_Went_Wrong_Please_try_Again);
    });
  };

  // Photos

  readonly chooseFile = (): void => this.set({ visible: true });
  readonly closeChooser = (): void => this.set({ visible: false });

  readonly isCamera = (): void => this.leaveChooser(takePhoto);
  /**
   * Wrapped so that it can be called without arguments, as takePhoto is.
   */
  readonly gallery = (): void => this.leaveChooser(() => pickFiles('photo'));

  /**
   * The source is stored before the dialog closes, because attach looks for it as soon as the
   * dialog has gone.
   */
  private leaveChooser(source: typeof takePhoto): void {
    this.source = source;
    this.closeChooser();
  }

  /** The dialog has left the screen. */
  readonly attach = async (): Promise<void> => {
    const { source } = this;
    // Emptied before the wait, so that a choice counts once. A dialog dismissed without a choice
    // finds no source and ends here.
    this.source = undefined;
    if (!source) return;
    try {
      // Only the first file is used. An empty result ends the run before the page is marked as
      // uploading.
      const [photo] = await source();
      if (!photo) return;
      this.set({ isUploading: true });
      await uploadPhotos(
        photo,
        true,
        (_isUploading, status, response, title = '', path = '') => {
          // Attachments are read from the form at this moment, not when the upload began: if the
          // shopper has removed the earlier photos meanwhile, the list holds just the new one.
          if (status === 'COMPLETED' && response?.responseCode === 200)
            this.form.set({ attachments: [...this.form.values.attachments, { path, title }] });
          // The shopper has been told of a file that the storage refuses.
          else if (status === 'ERROR') showAlert(MESSAGE, String.error_while_uploading_image);
        },
        (reason) => showAlert(MESSAGE, reason),
        (sent) => this.set({ isOffline: sent === 'offline' }),
      );
    } catch (error) {
      logError('attach', error);
    } finally {
      // Runs after an error too; otherwise SUBMIT would stay disabled and the page would go on
      // waiting for the network.
      this.set({ isUploading: false, isOffline: false });
    }
  };

  readonly removeFiles = (): void => {
    this.form.set({ attachments: [] });
    showAlert(MESSAGE, 'File deleted successfully.');
  };
}
