/*
 * Checks where the address parts of the present place come from, with the phone's answer mocked
 * anew for each case.
 */
import { testShop } from '../../../scripts/testShop';
import { currentPlace } from '../platform/currentPlace';
import { getCurrentLocation } from './currentLocation';

jest.mock('../platform/currentPlace', () => ({ currentPlace: jest.fn() }));

testShop();

test('the address of the present place comes from the phone, else from the shop', async () => {
  const location = { latitude: 12.978, longitude: 77.64 };
  const texts = async () =>
    (await getCurrentLocation())?.addressComponents?.map(
      ({ longText, types }) => `${types?.[0]} ${longText}`,
    );

  jest
    .mocked(currentPlace)
    .mockResolvedValue({ ...location, city: 'Pune', state: 'Maharashtra', pincode: null });
  // The null pincode yields no postal_code part, since parts without a text are dropped.
  expect(await texts()).toEqual(['locality Pune', 'administrative_area_level_1 Maharashtra']);

  jest.mocked(currentPlace).mockResolvedValue(location);
  // No city from the phone, so pincode and city are looked up; the state stays blank and gets no
  // part.
  expect(await texts()).toEqual(['locality Bengaluru', 'postal_code 560038']);

  jest.mocked(currentPlace).mockRejectedValue(new Error('refused'));
  expect(await getCurrentLocation()).toBeNull();
});
