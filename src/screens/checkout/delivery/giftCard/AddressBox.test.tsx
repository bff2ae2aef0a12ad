import { render, screen } from '@testing-library/react-native';
import type { DAAddressDetail, DeliveryGroup } from '@/base/deliveryGroups';
import { AddressBox } from './AddressBox';

const byEmail = { addressPurposeType: 'DIGITAL_LOCATION' };
const toMaya = { contactMechId: '7', attnName: 'maya@example.com', address1: '_NA_' };

test.each<[string, Partial<DAAddressDetail>, string | undefined]>([
  ['a parcel without a receiver names its place', {}, '110001, New Delhi'],
  ['an e-mail without one names none', byEmail, undefined],
  ['an e-mail names the address that it goes to', { ...byEmail, ...toMaya }, 'maya@example.com'],
])('%s', (_, addressDetails, place) => {
  const item = { addressDetails, addressInfo: { pinCode: '110001', city: 'New Delhi' }, products: [] };
  render(<AddressBox item={item as unknown as DeliveryGroup} onChange={jest.fn()} />);
  expect(screen.queryByText(/\d{6}|@/)?.props.children).toBe(place);
});
