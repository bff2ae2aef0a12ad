/*
 * Pins down the exact texts built for reports and for display: capitalised names, page tags,
 * widget entries, the gift finder's summary and the details of a visit. Most expectations are full
 * strings or objects, so a changed separator, prefix or empty value fails here.
 */
import {
  getCategoryName,
  getGiftFinderDetails,
  getPageNameForCT,
  getTagForPage,
  sessionStartDetails,
  setWidgetListAttr,
} from './engagementTexts';
import { getCapitalizedItemName } from './texts';

test('names of items begin with capitals', () => {
  // Lower-casing comes before the capitals, which is why DELIVERY ends as Delivery.
  expect(getCapitalizedItemName('same-day-DELIVERY')).toBe('Same Day Delivery');
  expect(getCapitalizedItemName({ label: 'price low to high' })).toBe('Price Low To High');
});

test('pages have a name of their own in each service', () => {
  // Page names match by exact case, so Home gets no tag. The other service passes an unknown name
  // through and takes an empty or missing one as HOME.
  expect(['home', 'PdpPage', 'CART', 'Home'].map(getTagForPage)).toEqual(['HP', 'PDP', 'CP', '']);
  expect(['GiftListScreen', 'MyAccountPage', '', undefined].map(getPageNameForCT)).toEqual([
    'PLP',
    'MyAccountPage',
    'HOME',
    'HOME',
  ]);
});

test('entries of a widget are reported as gifts or as categories', () => {
  const gifts = [{ productId: 'P1', price: { price: 499 }, brandName: 'Rose Box' }, { productId: 'P2' }];
  expect(setWidgetListAttr(gifts, true)).toEqual([
    { id: 'P1', pri: 499, pos: '1', label: 'Rose Box', freeflow: '' },
    { id: 'P2', pri: '', pos: '2', label: '', freeflow: '' },
  ]);
  // Reported as a category, the entry loses its id and price although it has both; only the label
  // and the position, counted from 1, remain.
  expect(
    setWidgetListAttr([{ productId: 'P1', price: { price: 1 }, category_Name: 'Cakes' }], false),
  ).toEqual([{ id: '', pri: '', pos: '1', label: 'Cakes', freeflow: '' }]);
});

test('the gift finder is summed up by what was chosen', () => {
  // An empty choice is left out together with its separator, just like a missing one.
  const choice = { selectedOccasion: '', selectedDate: '05-03-2027', selectedCity: 'Pune' };
  expect(getGiftFinderDetails(choice)).toBe('d-05-03-2027|c-Pune');
  // The occasion's prefix is the digit 0, not a letter.
  expect(getGiftFinderDetails({ selectedOccasion: 'birthday', selectedGiftType: 'cakes' })).toBe(
    '0-birthday|pt-cakes',
  );
  expect(getGiftFinderDetails({})).toBe('');
});

test('a visit names the channel of the link that began it', () => {
  const visit = { page_name: 'HOME', page_type: 'HOME' };
  const url = 'https://shop.test/?utm_source=push';
  expect(sessionStartDetails({ ...visit, url })).toMatchObject({
    ...visit,
    platform: 'ios',
    channel: 'push',
  });
  expect(sessionStartDetails(visit).channel).toBe('');
});

test('the name of a category comes after the call', async () => {
  const callback = jest.fn();
  getCategoryName('cakes', callback);
  // The callback waits for a microtask, so it has not run yet; the single await below is enough to
  // let it.
  expect(callback).not.toHaveBeenCalled();
  await Promise.resolve();
  expect(callback.mock.calls).toEqual([['plp:cakes']]);
});
