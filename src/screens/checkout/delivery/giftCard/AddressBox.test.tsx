/*
 * Draws the box for a parcel and for an e-mail, with and without address details, and checks the
 * text of the place. The last entry of a row is that text, or undefined where no place may appear.
 */
import { render, screen } from '@testing-library/react-native';
import type { DAAddressDetail, DeliveryGroup } from '@/base/deliveryGroups';
import { AddressBox } from './AddressBox';

const byEmail = { addressPurposeType: 'DIGITAL_LOCATION' };
/**
 * What address1 holds must not show up: for an e-mail only attnName and city are joined.
 */
const toMaya = { contactMechId: '7', attnName: 'maya@example.com', address1: '_NA_' };

const inDelhi = { pinCode: '110001', city: 'New Delhi', countryGeoId: 'IND' };
const inLondon = { pinCode: 'LON', city: 'London', countryGeoId: 'GBR' };

test.each<[string, DeliveryGroup['addressInfo'], Partial<DAAddressDetail>, string | undefined]>([
  ['a parcel without a receiver names its place', inDelhi, {}, '110001, New Delhi'],
  ['abroad only the city, which has a key and no pincode', inLondon, {}, 'London'],
  ['an e-mail without one names none', inDelhi, byEmail, undefined],
  ['an e-mail names the address that it goes to', inDelhi, { ...byEmail, ...toMaya }, 'maya@example.com'],
])('%s', (_, addressInfo, addressDetails, place) => {
  const item = { addressDetails, addressInfo, products: [] };
  render(<AddressBox item={item as unknown as DeliveryGroup} onChange={jest.fn()} />);
  // The pattern skips the receiver's line and the button. Without a match the query gives null,
  // and ?. turns that into undefined.
  expect(screen.queryByText(/\d{6}|@|London/)?.props.children).toBe(place);
});
