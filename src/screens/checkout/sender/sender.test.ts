/*
 * Runs the sender form's model without a screen, against a test shop and a mocked callback of the
 * page. The cases follow the way of a save: checks that stop it, the copies that the page gets,
 * the question about the profile's city, and the lists that are loaded on the way. What the page
 * would receive is read from the arguments of the mock.
 */
import { pause } from '@/base/pause';
import type { SenderDetails, SendersInfoPopUpParams } from '@/base/routes/deliveryDetails';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { SenderModel } from './senderModel';

const shop = testShop();

const SINGAPORE = { countryName: 'Singapore', countryCode: '65', catelogID: 'singapore', logo: '' };

/**
 * The first argument changes the stored sender, the second the title. No list of titles is handed
 * over, so the model has to load it once it gets the focus.
 */
const open = (
  changes: Partial<SenderDetails> = {},
  title = { salutationKey: 'MS', salutationValue: 'Ms.' },
) => {
  const { navigation } = testNavigation();
  const updateSenderDetails = jest.fn();
  const senderDetails = {
    senderName: 'Asha Rao',
    primaryContactNumber: '9876543210',
    primaryCountryCode: '+91',
    emailAddress: 'asha.rao@example.com',
    senderCity: 'Bengaluru',
    sCityBackup: 'Bengaluru',
    partyId: '100234',
    ...changes,
  };
  const params = {
    senderDetails,
    senderInfo: { defaultValueToShowCity: 'N', ...title },
    productDetails: [{ addressInfo: { city: 'Mumbai', countryGeoId: 'IND' } }],
    countryList: [SINGAPORE],
    updateSenderDetails,
  } as unknown as SendersInfoPopUpParams;
  const sender = new SenderModel(params, navigation);
  // The second argument of the latest call is the sender's record; the first one holds the title
  // and the check marks.
  const saved = () => updateSenderDetails.mock.calls.at(-1)?.[1];
  return { sender, saved, updateSenderDetails, errors: () => sender.form.store.getState().errors };
};

// Each row pairs stored values with the one error expected. " Required" counts as empty, because
// the name of an old check is cut out before the name is judged. The first row also has a bad
// number, yet the name's fault alone shows.
test.each([
  [{ senderName: ' Required', primaryContactNumber: '1' }, { senderName: 'Please enter valid name.' }],
  [
    { primaryContactNumber: '98765 3210', emailAddress: '' },
    { primaryContactNumber: 'Please enter valid 10 digit mobile number.' },
  ],
  [{ emailAddress: 'asha', senderCity: '' }, { emailAddress: 'This is required field.' }],
  [{ senderCity: ' ' }, { senderCity: 'Please enter sender city.' }],
])('the first fault stops the way on and shows: %p', (changes, errors) => {
  const page = open(changes);
  page.sender.save();
  expect(page.errors()).toEqual(errors);
  expect(page.updateSenderDetails).not.toHaveBeenCalled();
});

test('the page gets changed copies, with all that the form does not know', () => {
  const { sender, saved, updateSenderDetails } = open({ senderName: 'Asha Rao Required' });
  sender.chooseSalutation({ key: 'DR', value: 'Dr.', isSelected: false, logo: '' });
  sender.chooseCountry(SINGAPORE);
  // The chosen country is already Singapore here, so the prefix and the hyphen are dropped and
  // "81234567" remains.
  sender.typeText('primaryContactNumber', '+65 8123-4567');
  sender.save();
  expect(saved()).toMatchObject({
    senderName: 'Asha Rao',
    primaryContactNumber: '81234567',
    primaryCountryCode: '65',
    salutationKey: 'DR',
    partyId: '100234',
  });
  expect(updateSenderDetails.mock.calls[0][0]).toMatchObject({
    invalidSenderName: 'check-circle',
    salutationValue: 'Dr.',
  });
});

test('a title that the page has not read yet is shown, and handed back', async () => {
  const { sender, updateSenderDetails } = open({}, { salutationKey: 'MRS', salutationValue: 'Mr.' });
  sender.focus();
  // The list arrives by itself after the focus, so the test looks again every 5 ms until the title
  // for the key "MRS" has replaced "Mr.".
  while (sender.form.values.salutation.value !== 'Mrs.') await pause(5);
  sender.save();
  expect(updateSenderDetails.mock.calls[0][0]).toMatchObject({ salutationValue: 'Mrs.' });
  sender.blur();
});

test('another city asks whether the profile gets it, too', () => {
  const { sender, saved, updateSenderDetails } = open();
  sender.typeText('senderCity', 'New Delhi ');
  sender.save();
  // "New Delhi" differs from the stored "Bengaluru", so the sheet opens and nothing is handed back
  // until it is answered.
  expect(sender.sheets.opened?.name).toBe('city');
  expect(updateSenderDetails).not.toHaveBeenCalled();
  sender.answerCity(true);
  expect(saved()).toMatchObject({
    senderCity: 'New Delhi',
    sCityBackup: 'New Delhi',
    primaryCountryCode: '+91',
  });

  sender.toggleRecipientsCity();
  expect(sender.form.values.senderCity).toBe('Mumbai, IND');
  sender.save();
  sender.answerCity(false);
  // The first save gave the page a copy, so the model's own parameters still say "Bengaluru", and
  // that is what a refusal brings back.
  expect(saved()).toMatchObject({ senderCity: 'Bengaluru', sCityBackup: 'Bengaluru' });
  expect(updateSenderDetails.mock.calls.at(-1)?.[0].defaultValueToShowCity).toBe('N');
});

test('cities are asked for once and narrowed down', async () => {
  const { sender } = open();
  const cities = () => sender.cities.store.getState().cities;
  const type = async (text: string) => {
    sender.typeText('senderCity', text);
    // Typing starts a search without waiting for it; this second call gives the test a promise to
    // wait for.
    await sender.cities.follow(text);
    return cities();
  };
  expect(await type('ne')).toEqual([]);
  sender.typeText('senderCity', 'new');
  // Shares the first three letters with "new", so no second request goes out. The reply is
  // narrowed by the text typed last, "new d".
  sender.typeText('senderCity', 'New D');
  while (!cities().length) await new Promise((resolve) => setTimeout(resolve, 5));
  expect(cities()).toEqual(['New Delhi']);
  expect(await type('New X')).toEqual([]);
  expect(shop.sent.map(({ text }) => text)).toEqual(['getSuggestedCities?cityHint=new']);
  sender.chooseCity('New Delhi');
  expect([sender.form.values.senderCity, cities()]).toEqual(['New Delhi', []]);
});
