/*
 * Runs the page on which a gift gets its photos and other details, on two tabs. What the shopper
 * gives lives in the store under the gift's id; the model itself holds the tab, the errors and a
 * removal in question. A pick goes through permission, choice and checks to the upload. Continue
 * and finishDetails then look in the store for what is lacking and either leave or switch tabs.
 * Adding and continuing are refused while a photo field is uploading.
 */
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import type { PersonalizedOption } from '@/base/product';
import type { DigitalProductScreenParams } from '@/base/routes/productAndCart';
import { showToast } from '@/components/toasts/toasts';
import type { ScreenNavigation } from '@/components/useScreen';
import { String } from '@/config/texts';
import { showNotice } from '@/platform/alert';
import { entriesFor } from '@/store/pdp/personalisation';
import store from '@/store/store';
import { isComplete } from '@/utils/personalisationChecks';
import { ScreenModel } from '../../screenModel';
import { isPhoto, mostOf } from './fields';
import { choosePhotos, mayReadPhotos, photoError } from './picking';
import { reportGiven } from './reportGiven';
import { freePlaces, givenFor, isUploading, placePhoto, uploadFor } from './uploading';

export type Tab = 'photos' | 'details';

export interface DigitalProductState {
  tab: Tab;
  /** The shopper wanted to go on with too few photos. */
  isAsked: boolean;
  /** Why photos of the last pick are missing. */
  photoError: string;
  /** The photo that is to be removed, once the shopper has said so. */
  removing?: { field: PersonalizedOption; place: number };
}

const lostText = (count: number): string =>
  count === 1
    ? 'One photo did not arrive. Please add it again.'
    : `${count} photos did not arrive. Please add them again.`;

/** Takes the photos and other details of a gift that wants several. All that is given is kept at once. */
export class DigitalProductModel extends ScreenModel<DigitalProductState> {
  /**
   * Read once, when the model is made, so uploads and checks stay with this gift even when the
   * store moves on to another.
   */
  readonly giftId = store.getState().pdp.productDetailsMain?.productId ?? '';
  readonly photoFields: readonly PersonalizedOption[];
  readonly otherFields: readonly PersonalizedOption[];

  constructor(
    private readonly params: DigitalProductScreenParams,
    navigation: ScreenNavigation,
  ) {
    // The parameter may be one field or a list of them; wrapping and flattening gives a list for
    // both.
    const fields = [params.personalizedDetails].flat();
    const photoFields = fields.filter(isPhoto);
    // The first tab depends on the fields, and this cannot be used before super, so the photo
    // fields are sorted out in a local constant first.
    super({ tab: photoFields.length > 0 ? 'photos' : 'details', isAsked: false, photoError: '' }, navigation);
    this.photoFields = photoFields;
    this.otherFields = fields.filter((field) => !isPhoto(field));
  }

  show = (tab: Tab): void => this.set({ tab });

  addPhotos = async (field: PersonalizedOption): Promise<void> => {
    if (this.isBusy() || !(await mayReadPhotos())) return;
    // Read after the wait for permission, so that the places are those free at this moment. Their
    // number is also the limit for the choice.
    const free = freePlaces(this.giftId, field);
    const photos = await choosePhotos(free.length);
    // When nothing was picked, the earlier error and the marks on missing places stay.
    if (photos.length === 0) return;
    this.set({ photoError: '', isAsked: false });
    // Several files may be refused, but the first reason found is the one told. It is shown before
    // the upload starts, so the shopper need not wait for it.
    const refusal = photos.map(photoError).find(Boolean) ?? '';
    this.tellError(refusal);
    // The place of one that cannot be printed stays free.
    const sent = photos
      .map((file, index) => ({ file, place: free[index] ?? 0 }))
      .filter(({ file }) => !photoError(file));
    // Gives the number that arrived. If two of three arrive, one is reported as lost, after the
    // refusal if there was one; trim takes off the blank when there was none.
    const arrived = await uploadFor(this.giftId, field, sent);
    // Told last: each photo that arrives is greeted as a success.
    if (arrived < sent.length) this.tellError(`${refusal} ${lostText(sent.length - arrived)}`.trim());
  };

  /**
   * Puts the error both on the page and in a toast. An empty one changes nothing, so callers need
   * not check first.
   */
  private tellError(error: string): void {
    if (!error) return;
    this.set({ photoError: error });
    showToast({ type: 'errorToast', text1: 'Upload failed', text2: error });
  }

  askToRemove = (field: PersonalizedOption, place: number): void => this.set({ removing: { field, place } });

  keepPhoto = (): void => this.set({ removing: undefined });

  /**
   * Acts on the place that askToRemove noted and does nothing without one, so a second press on
   * the same question is harmless.
   */
  removePhoto = (): void => {
    const { removing } = this.state;
    if (!removing) return;
    // null frees the place without moving the photos behind it.
    placePhoto(this.giftId, removing.field, removing.place, null);
    this.set({ removing: undefined });
  };

  onClickContinue = (): void => {
    if (this.isBusy()) return;
    if (!this.isDone(this.photoFields)) {
      // Clears the error of the last pick, so that it does not come back once isAsked is reset.
      this.set({ isAsked: true, photoError: '' });
      return;
    }
    this.reportPhotos();
    // Details that may all be left out are still offered once.
    const isOffered =
      this.otherFields.length === 0 ||
      this.otherFields.some((field) => givenFor(this.giftId, field).length > 0);
    // Optional details that are still empty pass isDone, but isOffered is false then, so their tab
    // opens; finishDetails can leave from there.
    if (isOffered && this.isDone(this.otherFields)) this.leave();
    else this.show('details');
  };

  /** The other details are complete. */
  finishDetails = (): void => {
    // show switches tabs without a check, so the photos are checked here again before the page is
    // left.
    if (this.isDone(this.photoFields)) this.leave();
    else this.show('photos');
  };

  /**
   * Reads the store at each call, because photos and texts are kept there and not in the model. An
   * empty list of fields counts as done.
   */
  private isDone(fields: readonly PersonalizedOption[]): boolean {
    const entries = entriesFor(store.getState().pdp, this.giftId);
    return fields.every((field) => isComplete(field, entries));
  }

  /**
   * Also tells the shopper to wait when it finds an upload, so it belongs where an action is about
   * to be refused, not in a silent check.
   */
  private isBusy(): boolean {
    const isBusy = this.photoFields.some(({ fieldName }) => isUploading(fieldName));
    if (isBusy) showNotice(String.PleaseWaitUploadingPhotos);
    return isBusy;
  }

  private reportPhotos(): void {
    const { price = 0, shippingDetail, next_available_date_difference } = this.params;
    const count = this.photoFields.flatMap((field) => givenFor(this.giftId, field)).length;
    // Adds up what the fields can take, not what was given: a field for four photos adds 4 even
    // when fewer are there.
    const places = this.photoFields.reduce((sum, field) => sum + mostOf(field), 0);
    reportGiven({ giftId: this.giftId, price, places });
    const gift = store.getState().pdp.productDetails;
    CleverTapTracker.pdp.uploadPhotoDone(
      { ...gift, ...shippingDetail, next_available_date_difference },
      count,
      count > 0,
    );
  }
}
