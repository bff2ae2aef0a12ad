import type { CartAddressItem, SavedAddress } from '@/base/addresses';
import type { EditAddressScreenParams, UpdateAddressScreenParams } from '@/base/routes/deliveryDetails';
import type { AddressEditState } from '@/network/forms/addresses';
import { titleOf } from '../titles';
import { type AddressValues, INDIA } from './addressForm';
import { NO_CITY } from './deliveryPlace';

const known = (text?: string): string => (!text || text === NO_CITY ? '' : text);
const withoutPlus = (code?: string): string => (code ?? '').replace('+', '').trim();

/** An address of the checkout, or of the book, which calls some lines by other names. */
type Known = Partial<CartAddressItem> & Pick<SavedAddress, 'address' | 'areaLocality' | 'doorBell'>;

const read = (address: Known, sInfo: AddressValues['sInfo']): AddressValues => {
  const address2 = address.address2 ?? '';
  const addressId = address.addressId ?? '';
  const countryGeoId = address.countryGeoId ?? '';
  const isIndian = countryGeoId === INDIA;
  const countryCode = withoutPlus(address.countryCode);
  return {
    toName: address.toName ?? '',
    attnName: address.attnName ?? '',
    phone: address.phone ?? '',
    altPhone: address.altPhone ?? '',
    flatHouseNo: address.flatHouseNo ?? '',
    address1: (address.address1 || address.address || '').replace(', _NA_', ''),
    addressLine2: isIndian ? address2 : '',
    address3: address.houseNo ?? '',
    address2: known(address.landmark),
    directions: address.directions || address.areaLocality || '',
    doorbell: address.doorbell || address.doorBell || '',
    pincode: isIndian ? (address.postalcode ?? '') : address2,
    city: address.city ?? '',
    countryGeoId,
    countryCode,
    altCountryCode: withoutPlus(address.altCountryCode) || countryCode,
    addressType: address.addressType ?? '',
    sInfo: titleOf({ sInfo, salutationId: address.salutationId }, []),
    addressId,
    isAddressEditable: false,
    isPinEditable: !(addressId && address2),
  };
};

/** A receiver of the address book, as the forms hold them. */
export const fromBook = ({ item, sInfo }: Pick<EditAddressScreenParams, 'item' | 'sInfo'>): AddressValues =>
  read(item ?? {}, sInfo);

/** A receiver of a gift in the cart, or what is known of a new one. */
export const fromCart = ({ item, sInfo, isDigitalProduct }: UpdateAddressScreenParams): AddressValues => {
  const receiver = read(item ?? {}, sInfo);
  return isDigitalProduct ? { ...receiver, city: receiver.city || NO_CITY } : receiver;
};

/** A receiver by the names that a change of the address book has. */
export const toBook = (receiver: AddressValues): Omit<AddressEditState, 'userId'> => ({
  ...receiver,
  address: receiver.address1,
  landmark: receiver.address2,
  houseNo: receiver.address3,
  doorBell: receiver.doorbell,
  pinCode: receiver.pincode,
});
