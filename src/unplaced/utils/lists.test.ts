/*
 * Checks that addresses gain their salutations and gifts their earliest days.
 */
import { parseAddressList, updateGiftsEarliestDelivery } from './lists';

test('addresses of the book get their salutations', () => {
  const salutations = [{ key: 'MS', value: 'Ms.', isSelected: false, logo: '' }];
  const MS = { salutationValue: 'Ms.', salutationKey: 'MS' };
  const MR = { salutationValue: 'Mr.', salutationKey: 'MR' };
  const ids = ['MS', undefined, 'undefined', '', 'DR'];
  const addresses = ids.map((salutationId, index) => ({ salutationId, phone: `${index}` }));
  const listed = parseAddressList(addresses, salutations);
  // A missing id and the text 'undefined' both fall back to Mr., while an empty id or one not
  // among the salutations gives an empty pair.
  expect(listed.map(({ sInfo }) => sInfo)).toEqual([MS, MR, MR, {}, {}]);
  expect(listed[3]).toMatchObject({ salutationId: '', phone: '3' });
  // sInfo goes on a copy, so the address passed in stays as it was.
  expect(addresses[0]).toEqual({ salutationId: 'MS', phone: '0' });
  // Without a list of salutations even MS finds no match.
  expect(parseAddressList([{ salutationId: 'MS' }])).toEqual([{ salutationId: 'MS', sInfo: {} }]);
  expect(parseAddressList(undefined)).toEqual([]);
});

test('adds the earliest days to the gifts of a list or of its sections', () => {
  const gifts = [{ productId: 'A' }, { productId: 'B' }];
  const reply = { deliveryDates: { B: '12-05-2025' } };
  const onList = jest.fn();
  updateGiftsEarliestDelivery(reply, 'plp', gifts, onList);
  updateGiftsEarliestDelivery(reply, 'microsite', [{ productListing: gifts }], onList);
  // Gift A has no day in the reply, so it gains no earliestDate key at all.
  const dated = [{ productId: 'A' }, { productId: 'B', earliestDate: '12-05-2025' }];
  expect(onList.mock.calls).toEqual([[dated], [[{ productListing: dated }]]]);
});
