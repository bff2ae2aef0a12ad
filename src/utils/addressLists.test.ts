/*
 * Checks how the address records of a checkout reply become cart addresses. Phones come from
 * separate records, looked up by address id, and each field falls back to the address's own value.
 * A missing country or title gets a default, and a reply without a list of addresses gives an
 * empty array.
 */
import { parseCartAddressList } from './addressLists';

const salutations = [
  { key: 'MR', value: 'Mr.', isSelected: false, logo: '' },
  { key: 'MS', value: 'Ms.', isSelected: false, logo: '' },
];
const MS = { salutationValue: 'Ms.', salutationKey: 'MS' };
const MR = { salutationValue: 'Mr.', salutationKey: 'MR' };

test('addresses of the checkout get the phones that the reply keeps apart', () => {
  const asha = {
    contactMechId: '1',
    salutationId: 'MS',
    toName: 'Asha',
    doorBell: 'Rao',
    postalCode: '110001',
    phone: '1111111111',
    altPhone: '2222222222',
    altTeleNumber: '92',
  };
  // The null entry is dropped. Looking up the id "__proto__" reaches the built-in prototype object
  // rather than a phone record, so the second address must still end up with an empty phone.
  const reply = {
    status: 200,
    data: {
      relevantPostalAddressList: [asha, null, { contactMechId: '__proto__', countryGeoId: 'USA' }],
      postalTelecomNumbers: { 1: { contactNumber: '9876543210', countryCode: '91', contactMechId: '21' } },
      altPostalTelecomNumbers: null,
    },
  };
  const [first, second, ...others] = parseCartAddressList(reply, salutations);
  expect(first).toMatchObject({
    toName: 'Asha',
    doorbell: 'Rao',
    postalcode: '110001',
    countryGeoId: 'IND',
    salutationId: 'MS',
    sInfo: MS,
    phone: '9876543210',
    countryCode: '91',
    telecomNumber: '21',
    altPhone: '2222222222',
    altCountryCode: '',
    aTelecomNumber: '92',
    landmark: '',
  });
  expect(second).toMatchObject({ countryGeoId: 'USA', salutationId: 'Mr.', sInfo: MR, phone: '' });
  expect(others).toEqual([]);
});

test.each([undefined, '', { status: 500 }, { data: { relevantPostalAddressList: 'none' } }])(
  'the reply %j has no addresses',
  (reply) => expect(parseCartAddressList(reply)).toEqual([]),
);
