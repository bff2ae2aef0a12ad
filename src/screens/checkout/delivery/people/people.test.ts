import type { SendersInfoPopUpParams } from '@/base/routes/deliveryDetails';
import { fillCart } from '../../../../../scripts/fillCart';
import { testNavigation } from '../../../../../scripts/testNavigation';
import { testShop } from '../../../../../scripts/testShop';
import { known } from '../../../../../shop/catalogue/known';
import { DeliveryDetailsModel } from '../deliveryDetailsModel';
import type { DeliveryPage } from '../deliveryPage';

const shop = testShop('2027-03-01T10:00:00+05:30');

const open = async () => {
  const { navigation, went } = testNavigation();
  const page = new DeliveryDetailsModel({}, navigation);
  await page.getCartDetails();
  // What the topics of the page get.
  const { note } = page as unknown as DeliveryPage;
  return { page, note, went, state: () => page.store.getState() };
};

beforeEach(async () => {
  const asha = Object.assign(shop.asha(), { cart: [] });
  fillCart(shop, asha, [
    { productId: known.cakeOfThreeChoices, place: '560038', placeName: 'Bengaluru', inDays: 1 },
    { productId: known.digitalGreeting, place: '110001', placeName: 'New Delhi', inDays: 1 },
  ]);
  await shop.logInAsha();
});

test('each gift leads to its own receiver: to the form without one, to the saved addresses with one', async () => {
  const { page, note, went, state } = await open();
  note((group, index) => ({
    ...group,
    addressDetails: { noAddress: index === 0, ...(index === 1 && { contactMechId: '77' }) },
  }));
  page.people.changeAddress(0, true);
  page.people.changeAddress(1, false);
  expect(went).toEqual([
    [
      'navigate',
      'UpdateAddressScreen',
      expect.objectContaining({
        action: '1001',
        from: 'CheckOut',
        item: expect.objectContaining({ cartItemIndex: 0, contactMechId: '', city: '_NA_' }),
      }),
    ],
    [
      'navigate',
      'CartAddressListScreen',
      expect.objectContaining({ item: expect.objectContaining({ cartItemIndex: 1, contactMechId: '77' }) }),
    ],
  ]);
  expect(state().cart?.productDetails[0]?.addressDetails.noAddress).toBe(false);
});

test('a card begins with the names that are known, and keeps those that were written', async () => {
  const { page, note, went, state } = await open();
  note((group, index) => ({
    ...group,
    addressDetails: { noAddress: false, ...(index === 0 && { toName: 'Amma' }) },
    messageDetails: { ...group.messageDetails, sendername_card: index === 1 ? 'Your neighbours' : '' },
  }));
  page.store.setState({ senderDetails: { ...state().senderDetails, senderName: 'Asha' } });
  await page.people.changeMessageCard(0);
  await page.people.changeMessageCard(1);
  expect(went.map(([, , params]) => params)).toMatchObject([
    { item: { cartItemIndex: 0, recipientname_card: 'Dear Amma', sendername_card: 'From Asha' } },
    { item: { cartItemIndex: 1, recipientname_card: 'Dear ', sendername_card: 'Your neighbours' } },
  ]);
});

test('the message on a cake is still there when the shopper has left the page and comes back', async () => {
  const { page } = await open();
  page.people.changeCakeMessage(1, '');
  page.people.saveCakeMessage('Happy birthday');
  await page.getCartItem();
  const { state } = await open();
  const messages = [page.store.getState(), state()].map(({ cart }) =>
    cart?.productDetails.map(({ messageDetails }) => messageDetails.cakeMsg || ''),
  );
  expect(messages).toEqual([
    ['', 'Happy birthday'],
    ['', 'Happy birthday'],
  ]);
});

test('only the form of the sender is closed when it has something new', async () => {
  const { page, went, state } = await open();
  const { senderInfo, senderDetails } = state();
  page.people.saveMobileNumber(senderInfo, { ...senderDetails, primaryContactNumber: '9876512345' });
  expect(went).toEqual([]);

  page.people.showSenderPopUp();
  const [, , params] = went[0] ?? [];
  (params as SendersInfoPopUpParams).updateSenderDetails(senderInfo, {
    ...state().senderDetails,
    senderName: 'Asha and Ravi',
  });
  expect(went.at(-1)).toEqual(['goBack']);
  // As after a login in between, or on the way back from the payment.
  await page.getCartDetails();
  expect(state().senderDetails).toMatchObject({
    senderName: 'Asha and Ravi',
    primaryContactNumber: '9876512345',
  });
});
