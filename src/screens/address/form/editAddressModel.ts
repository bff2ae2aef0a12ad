/*
 * Lets the shopper change one entry of the address book. The constructor turns the entry into form
 * values and tells ReceiverModel which fields to check; the save of that class then calls send,
 * which joins the trimmed values with what the form cannot change. While the form is open, renew
 * may swap the entry for a newer one, and send works with the latest. After a successful save the
 * caller is told first, and then the page goes back.
 */
import { CDPUtils } from '@/analytics/customerData/records';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { pause } from '@/base/pause';
import type { EditAddressScreenParams } from '@/base/routes/deliveryDetails';
import { isSuccess } from '@/base/serverResponse';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { String as Texts } from '@/config/texts';
import { saveAddress } from '@/network/operations/addresses';
import { ParameterBuilder } from '@/network/parameterBuilder';
import { AddressAction } from '@/store/addressBook';
import store from '@/store/store';
import { titleOf } from '../titles';
import { type AddressName, CONTACT_FIELDS, INDIA } from './addressForm';
import { fromBook, toBook } from './receiver';
import { ReceiverModel } from './receiverModel';

const { EDITADDRESS, MYACCOUNT } = AppConstant;

/** In milliseconds; so long a server may still answer with the old address. */
const TIME_TO_STORE = 600;

/** Changes an address of the book, but for its postal code and city. */
export class EditAddressModel extends ReceiverModel {
  /**
   * The entry as last read from the book. renew replaces it, while params.item stays the one the
   * form was opened with.
   */
  private item: EditAddressScreenParams['item'];

  constructor(
    private readonly params: EditAddressScreenParams,
    navigation: ScreenNavigation,
  ) {
    const initial = fromBook(params);
    // The pincode is checked only outside India, where fromBook fills it from address2: an entry
    // for GBR with address2 "N1 1RU" starts with that as its pincode. In India it comes from
    // postalcode, which send takes from the entry anyway.
    super(
      {
        initial,
        order: [
          ...CONTACT_FIELDS,
          'flatHouseNo',
          'address1',
          'addressLine2',
          'address3',
          'directions',
          'address2',
          'doorbell',
        ],
        checked: [
          'toName',
          'flatHouseNo',
          'address1',
          'directions',
          'doorbell',
          'phone',
          'addressLine2',
          'altPhone',
          'attnName',
          ...(initial.countryGeoId === INDIA ? [] : (['pincode'] as const)),
        ],
        isDigital: false,
        hasPincode: false,
        isEmailShown: false,
        salutationObj: params.salutationObj,
      },
      navigation,
    );
    // There is no "this" before super returns, so nothing that the base constructor runs may read
    // item.
    this.item = params.item;
  }

  protected override get pageName(): string {
    return EDITADDRESS;
  }

  protected override onOpen(): void {
    super.onOpen();
    // The key carries the id of the entry, so the drafts of two addresses do not mix.
    this.untilClosed(this.form.keepDraft(`address ${this.params.item.postalAddress}`));
    AnalyticsTracker.setUserScreen(FirebaseConstant.EDIT_SCREEN, 'edit_address', 'my_account');
  }

  /** What another phone has saved while this form was left open. */
  protected override async renew(): Promise<boolean> {
    const item = await store.dispatch(AddressAction.findAddress(this.item.postalAddress));
    // Without an entry the form and item stay as they are. Null gives true here, undefined gives
    // false.
    if (!item) return item === null;
    // send takes the postal code and the ids of the phone numbers from here, so they must change
    // together with the form.
    this.item = item;
    this.form.refresh(fromBook({ item, sInfo: titleOf(item, this.state.salutationObj) }));
    // A second number that has just arrived would otherwise be sent unseen. The field is only ever
    // brought in here, not hidden again when the number is gone.
    if (this.form.values.altPhone) this.set({ showAlternativeNumField: true });
    return true;
  }

  protected pageOfField(): string {
    return MYACCOUNT;
  }

  /** Another receiver has another name. */
  protected override get replacesTypedName(): boolean {
    // With "Kamala" typed, a contact "Ravi" picked for the first number makes the name "Ravi";
    // picked for the second number, it leaves "Kamala".
    return true;
  }

  /** A fault of a field that nobody sees would stop the way on. */
  protected onFault(name: AddressName): void {
    // The email field starts out hidden on this form, so it must be shown before it can take the
    // focus.
    if (name !== 'attnName') return;
    this.set({ isEmailShown: true });
    this.focusSoon(name);
  }

  protected async send(userId: string): Promise<string> {
    const { item } = this;
    // toBook gives the typed texts under the names of the book. The id, the postal code and the
    // ids of the phone numbers come from the entry; a pincode typed abroad goes along as pinCode,
    // beside the unchanged postalcode.
    const address = {
      ...toBook(this.written),
      userId,
      postalAddress: item.postalAddress,
      postalcode: item.postalcode,
      telecomNumber: item.telecomNumber,
      aTelecomNumber: item.aTelecomNumber,
      isGermanAddress: this.state.isGermanAddress,
      isDoorbell: this.state.isDoorbell,
      locationCoordinate: await this.areas.positionOf(this.form.values.addressLine2),
    };
    const reply = await saveAddress(ParameterBuilder.getEditAddress(address));
    // refusalOf also resets the stored book. Its text is never empty, so save has something to
    // show and the form stays open.
    if (!isSuccess(reply)) return this.refusalOf(reply);
    CDPAnalyticsTracker.cdp_addAddress(MYACCOUNT, Texts.edit_address, CDPUtils.getEditAddress(address));
    if (FeatureControl.apiDelayAddressEdit) await pause(TIME_TO_STORE);
    // Runs after the pause, so that a caller who reads the book anew at once does not get the old
    // address. The empty string below tells save that there is no refusal.
    this.params.onAddressEdited();
    this.navigation.goBack();
    return '';
  }
}
