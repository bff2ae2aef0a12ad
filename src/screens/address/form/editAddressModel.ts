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
import { titleOf } from '../titles';
import { type AddressName, type AddressValues, INDIA } from './addressForm';
import { ReceiverModel } from './receiverModel';

const { EDITADDRESS, MYACCOUNT, TryAfterSomeTime } = AppConstant;

/** In milliseconds; so long a server may still answer with the old address. */
const TIME_TO_STORE = 600;

const startValues = ({ item = {}, sInfo }: EditAddressScreenParams): AddressValues => {
  const isIndian = item.countryGeoId === INDIA;
  return {
    toName: item.toName ?? '',
    attnName: item.attnName ?? '',
    phone: item.phone ?? '',
    altPhone: item.altPhone ?? '',
    flatHouseNo: item.flatHouseNo ?? '',
    address1: (item.address ?? '').replace(', _NA_', ''),
    addressLine2: item.address2 ?? '',
    address3: item.houseNo ?? '',
    directions: item.directions || item.areaLocality || '',
    address2: item.landmark === '_NA_' ? '' : (item.landmark ?? ''),
    doorbell: item.doorBell ?? '',
    pincode: (isIndian ? item.postalcode : item.address2) ?? '',
    city: item.city ?? '',
    countryGeoId: item.countryGeoId ?? '',
    countryCode: item.countryCode ?? '',
    altCountryCode: item.altCountryCode || item.countryCode || '',
    addressType: item.addressType ?? '',
    sInfo: titleOf({ sInfo, salutationId: item.salutationId }, []),
    addressId: '',
    isAddressEditable: true,
    isPinEditable: false,
  };
};

/** Changes an address of the book, but for its postal code and city. */
export class EditAddressModel extends ReceiverModel {
  constructor(
    private readonly params: EditAddressScreenParams,
    navigation: ScreenNavigation,
  ) {
    const initial = startValues(params);
    super(
      {
        initial,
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
  }

  protected override get pageName(): string {
    return EDITADDRESS;
  }

  protected override onOpen(): void {
    super.onOpen();
    this.untilClosed(this.form.keepDraft(`address ${this.params.item.postalAddress}`));
    AnalyticsTracker.setUserScreen(FirebaseConstant.EDIT_SCREEN, 'edit_address', 'my_account');
  }

  protected pageOfField(): string {
    return MYACCOUNT;
  }

  /** Another receiver has another name; a second number is often somebody else's. */
  protected override replacesName(target: 'phone' | 'altPhone'): boolean {
    return target === 'phone';
  }

  /** A fault of a field that nobody sees would stop the way on. */
  protected onFault(name: AddressName): void {
    if (name !== 'attnName') return;
    this.set({ isEmailShown: true });
    this.focusSoon(name);
  }

  protected async send(userId: string): Promise<string> {
    const { item } = this.params;
    const values = this.written;
    const address = {
      ...values,
      userId,
      postalAddress: item.postalAddress,
      address: values.address1,
      landmark: values.address2,
      houseNo: values.address3,
      doorBell: values.doorbell,
      pinCode: values.pincode,
      postalcode: item.postalcode,
      telecomNumber: item.telecomNumber,
      aTelecomNumber: item.aTelecomNumber,
      isGermanAddress: this.state.isGermanAddress,
      isDoorbell: this.state.isDoorbell,
      locationCoordinate: this.areas.positionOf(values.addressLine2),
    };
    const reply = await saveAddress(ParameterBuilder.getEditAddress(address));
    if (!isSuccess(reply)) return TryAfterSomeTime;
    CDPAnalyticsTracker.cdp_addAddress(MYACCOUNT, Texts.edit_address, CDPUtils.getEditAddress(address));
    if (FeatureControl.apiDelayAddressEdit) await pause(TIME_TO_STORE);
    this.params.onAddressEdited();
    this.navigation.goBack();
    return '';
  }
}
