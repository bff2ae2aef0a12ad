/*
 * Runs the form in which an address is added or changed, on top of what ReceiverModel does for a
 * receiver. The constructor fills the form from the parameters and, for a new address, from an
 * earlier draft. A save ends in send, which passes the address to the book or through the gift in
 * the cart, and finish follows once the shop has accepted it. finish sets isSaved, which blocks
 * further sending and keeps the draft from coming back.
 */
import { CDPUtils } from '@/analytics/customerData/records';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseAnalyticsTracker } from '@/analytics/firebaseAnalytics';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import type { ProductPageRequest } from '@/base/productPageRequest';
import { asRecord, asRecords, asText } from '@/base/records';
import type { UpdateAddressScreenParams } from '@/base/routes/deliveryDetails';
import { runValues } from '@/base/runValues';
import { isSuccess } from '@/base/serverResponse';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { String as Texts } from '@/config/texts';
import { updateAddress } from '@/network/operations/addresses';
import { fetchRecentlyViewed } from '@/network/operations/catalogue';
import { ParameterBuilder } from '@/network/parameterBuilder';
import { showNotice } from '@/platform/alert';
import { AddressAction } from '@/store/addressBook';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import type { PlaceSuggestion } from '@/utils/placesService';
import { type AddressName, type AddressTextName, CONTACT_FIELDS, INDIA, REQUIRED } from './addressForm';
import { DeliveryPlace } from './deliveryPlace';
import { fromCart } from './receiver';
import { ReceiverModel } from './receiverModel';
import { StreetLookup } from './streetLookup';
import { getProductString } from './streetReports';
import { unsavedAddress } from './unsavedAddress';

const { ADD_UPDATE_ADDRESS, CheckOut, EDITADDRESS, MYACCOUNT, NEW_ADDRESS_REQUEST, RESULT_OK } = AppConstant;

/** What the analytics calls a field that fails. */
const FAULTY: Partial<Record<AddressName, string>> = { toName: 'Name', phone: 'Mobile', attnName: 'Email' };

/**
 * Decides between the two kinds of draft, the reports and the closing notice; any other action
 * counts as a change.
 */
const isNew = ({ action }: UpdateAddressScreenParams): boolean => action === NEW_ADDRESS_REQUEST;

const ORDER: AddressTextName[] = [
  ...CONTACT_FIELDS,
  'flatHouseNo',
  'address1',
  'addressLine2',
  'address3',
  'address2',
  'directions',
  'doorbell',
  'pincode',
];
/**
 * A digital gift has no street to check, but its receiver must be reachable by e-mail.
 */
const CHECKED_FOR_EMAIL = ['toName', 'phone', 'attnName'] as const;
/**
 * address2 and address3 have a place in ORDER but are left out here, so the model does not ask for
 * them to be checked.
 */
const CHECKED = [
  ...CHECKED_FOR_EMAIL,
  'doorbell',
  'flatHouseNo',
  'address1',
  'addressLine2',
  'directions',
  'pincode',
] as const;

/** Adds an address, to the book or to a gift in the cart, or changes one of a gift in the cart. */
export class UpdateAddressModel extends ReceiverModel {
  readonly streets: StreetLookup;
  readonly place: DeliveryPlace;
  /** The gift goes to its pincode; another one is chosen on its page. */
  readonly isPlaceFixed: boolean;
  private readonly dropDraft: () => void;
  /**
   * Set by finish and not reset: a form that has been saved stays so until it is closed.
   */
  private isSaved = false;

  constructor(
    readonly params: UpdateAddressScreenParams,
    navigation: ScreenNavigation,
  ) {
    // The initial values need the draft, and `this` cannot be used before super, so it waits in a
    // local variable. What was typed is laid over the values from the cart, and for a new address
    // only.
    const draft = unsavedAddress(params);
    super(
      {
        initial: { ...fromCart(params), ...(isNew(params) && draft.typed) },
        order: params.isDigitalProduct ? ['toName', 'phone', 'altPhone', 'attnName'] : ORDER,
        checked: [...(params.isDigitalProduct ? CHECKED_FOR_EMAIL : CHECKED)],
        isDigital: params.isDigitalProduct,
        hasPincode: true,
        isEmailShown: true,
        salutationObj: params.salutationObj,
      },
      navigation,
    );
    this.dropDraft = draft.drop;
    if (isNew(params))
      this.untilClosed(
        this.form.store.subscribe(({ values }, before) => {
          // The store also reports changes other than values, hence the comparison. Without the
          // check of isSaved, a change after the save would write the dropped draft again.
          if (values !== before.values && !this.isSaved) draft.keep(values);
        }),
      );
    else this.untilClosed(this.form.keepDraft(`address ${params.item.contactMechId}`));
    const { countryGeoId, postalcode } = params.item;
    // India with 560003 is fixed, India without a postal code is not, and neither is Britain with
    // LON.
    this.isPlaceFixed = countryGeoId === INDIA && Boolean(postalcode);
    this.place = new DeliveryPlace(this.form, navigation, (work) => this.cover(work));
    // The product text is built when the report is sent, not here, so it has the city of that
    // moment.
    this.streets = new StreetLookup(this.form, () =>
      AdobeAnalyticsTracker.cartGermanyaddress(
        'checkout:germanyaddress',
        this.productString,
        'checkout:germanyaddress',
      ),
    );
  }

  private get isForBook(): boolean {
    return this.params.from === MYACCOUNT;
  }

  /**
   * The postal code is that of the gift's destination, not the one in the form: for a British
   * address it can be LON while the form holds N1 1RU.
   */
  private get productString(): string {
    const { city } = this.form.values;
    return getProductString(this.params, { postalcode: this.params.item.postalcode ?? '', city });
  }

  protected override onOpen(): void {
    super.onOpen();
    AnalyticsTracker.setUserScreen('Update_Address', 'my_account:save_address/new_address', 'my_account');
  }

  /**
   * An empty list from the base class stays empty, so the street lookup is not prepared either.
   */
  protected override settingsOfCountry(): Promise<void>[] {
    const settings = super.settingsOfCountry();
    return settings.length ? [...settings, this.streets.prepare(this.form.values.countryGeoId)] : [];
  }

  /**
   * Tells the opener before leaving. The header's arrow does not; it sets runValues.fromBack
   * instead.
   */
  protected override onBack(): void {
    this.params.isMobileNumber?.();
    this.leave();
  }

  /** The arrow of the header. */
  readonly leaveByArrow = (): void => {
    runValues.fromBack = EDITADDRESS;
    this.leave();
  };

  /**
   * Fields without a name in FAULTY, such as address1 or pincode, are reported as 'Address'.
   */
  protected onFault(name: AddressName, message: string): void {
    CleverTapTracker.validations.validationViewed({
      page_name: Texts.DA,
      page_type: Texts.DA,
      // A text that is too short is reported as missing.
      validation_text: message.startsWith('*') ? REQUIRED : message,
      validation_for: FAULTY[name] ?? 'Address',
    });
  }

  protected override onTyped(name: AddressTextName, text: string): void {
    super.onTyped(name, text);
    if (name === 'address1' && this.state.isGermanAddress) this.streets.search(text);
  }

  protected override closeFound(): void {
    super.closeFound();
    this.streets.close();
  }

  protected pageOfField(name: AddressTextName): string {
    return name === 'addressLine2' ? MYACCOUNT : CheckOut;
  }

  readonly chooseStreet = (hit: PlaceSuggestion): Promise<void> => this.cover(this.streets.choose(hit));

  /**
   * Resolves to the reason for a refusal. An empty text means that there is nothing to announce:
   * the address was saved, now or earlier, or its city is missing.
   */
  protected async send(userId: string): Promise<string> {
    if (this.isSaved) return '';
    // The city has to be completed just where an Indian pincode was chosen in this form.
    const isCityFound = this.state.isDigital || this.isPlaceFixed || this.form.values.countryGeoId !== INDIA;
    if (!isCityFound && !(await this.place.completeCity())) return '';

    const { params } = this;
    const { action, item } = params;
    // The keys after the spread win over what was written: postalcode is the destination's, NYC
    // for example, even if 10118 was typed. Awaiting the position lets an area chosen right before
    // the save still send its coordinates.
    const address = {
      ...this.written,
      userId,
      action,
      contactMechId: item.contactMechId,
      postalcode: item.postalcode,
      countryGeoName: item.countryName || 'India',
      locationCoordinate: await this.areas.positionOf(this.form.values.addressLine2),
    };
    // Compares params.from itself, since the getter isForBook would not narrow the type and
    // params.gift could not be used below.
    if (params.from === MYACCOUNT) {
      const reply = await updateAddress(ParameterBuilder.getUpdateAddress(address, true), true);
      if (!isSuccess(reply)) return this.refusalOf(reply);
      this.finish(address);
      return '';
    }
    // Remembers the address with the cart index it was last sent with, so that finish reports that
    // one.
    let sent: typeof address & { cartItemIndex?: number } = address;
    const outcome = await params.gift.send((cartItemIndex) => {
      sent = { ...address, cartItemIndex };
      return updateAddress(ParameterBuilder.getUpdateAddress(sent));
    });
    if (outcome.isDone) this.finish(sent);
    return outcome.isDone ? '' : outcome.why;
  }

  private finish(address: object): void {
    // Comes before the draft is dropped, so that nothing that follows can store it again.
    this.isSaved = true;
    const { params, streets } = this;
    if (isNew(params)) this.dropDraft();
    CDPAnalyticsTracker.cdp_addAddress(
      CheckOut,
      isNew(params) ? Texts.new_address : Texts.edit_address,
      CDPUtils.getUpdateAddress(address),
    );
    if (this.isForBook) params.onAddNewAddress?.();
    else {
      // Empties the loaded list before the opener is told, so that the opener does not meet the
      // old addresses.
      store.dispatch(AddressAction.resetData());
      params.onResultReceived?.(RESULT_OK);
    }
    if (this.state.isGermanAddress)
      AdobeAnalyticsTracker.cartUseGermanyaddress(
        'checkout:usethisaddress',
        this.productString,
        'checkout:usethisaddress',
        streets.numOfTaps,
        this.form.values.addressId ? 'Yes' : 'No',
        streets.numOfCharacters,
      );
    // For a gift the form does not close itself; that is left to the opener, which
    // onResultReceived has told.
    if (this.isForBook) this.navigation.goBack();
    else {
      const { productInfo, deliveryDetails } = params;
      const event = { ...address, productInfo, deliveryDetails, isFrom: 'UpdateAddressScreen' };
      CleverTapTracker.deliveryScreen.newAddressAdded(event);
    }
    showNotice(isNew(params) ? 'Address added successfully!' : AppConstant.Address_changed);
  }

  /** To the page of the gift, where it can go to another place. */
  readonly navigateToPdp = async (): Promise<void> => {
    this.sheets.close('changePincode');
    const { params } = this;
    const { from, productInfo } = params;
    const { productId = '', baseProductId, catalogId = '' } = productInfo?.[0] ?? {};
    // Read before the request, so the product page gets the place as it was at the tap.
    const { pincode, city } = this.form.values;
    // The answer serves to find the product's url.
    const seen = await this.cover(fetchRecentlyViewed({ productId: baseProductId || productId }));
    FirebaseAnalyticsTracker.pincodeChangeAtDA('pin_change_da', { productId, pincode });
    const [product] = asRecords(asRecord(seen.data).productResults);
    const param: ProductPageRequest = {
      productId,
      currencyUomId: 'INR',
      catalogId,
      categoryId: '',
      fromScreen: ADD_UPDATE_ADDRESS,
      pincode,
      city,
      url: asText(product?.url),
    };
    store.dispatch(PdpAction.saveProductInfoAtAddress({ ...param }));
    // Takes the form and the screens under it off the stack, one more when the address list lies
    // between, before the product page is opened.
    this.navigation.pop(from === AppConstant.AddressList ? 3 : 2);
    // The address book has no gift, so there is nothing to hand on.
    const chosenAnew = params.from === MYACCOUNT ? undefined : params.gift.chosenAnew;
    this.navigation.navigate('Pdp', { param: { ...param, chosenAnew } });
  };
}
