/*
 * Runs the operations on carts, coupons and addresses against the test shop, with fields made by
 * `ParameterBuilder`, to show that the shop reads them as they are meant. A change is sent first,
 * and the state is then read back through other operations, so that a reply of 200 alone does not
 * suffice. The tests share one login and one shop, and go in order: the long cart test leaves the
 * cart empty for the campaign test, and the address test removes what it added.
 */
import { provideAppState } from '@/base/appState';
import { asList, asRecord, asText } from '@/base/records';
import type { ServerResponse } from '@/base/serverResponse';
import { testShop } from '../../../scripts/testShop';
import { known } from '../../../shop/catalogue/known';
import { LOOKUP_KEY } from '../../../shop/content/landmarks';
import { ParameterBuilder } from '../parameterBuilder';
import { ServiceApi } from '../serviceApi';
import {
  deleteAddress,
  fetchAddress,
  getAddressSelection,
  getAddressSelectionDetails,
  saveAddress,
  updateAddress,
} from './addresses';
import {
  addToCart,
  deleteCartItems,
  fetchCartCount,
  getCartItem,
  setCartItemValues,
  updateBaseProductQuantity,
  updateQty,
} from './cart';
import { addDonation, applyPromoCode, removeCouponCode, updateMessageCard } from './checkout';
import { getDateAndShippingDetails } from './product';

const shop = testShop('2027-03-01T10:00:00+05:30');
beforeAll(() => shop.logInAsha());

const cake = `${known.cakeOfThreeChoices}A`;
const home = { pinCode: '560038', countryGeoId: 'IND' };
/**
 * The outer list holds one entry, the list of pictures. The cart later gives back that inner list
 * as a JSON text.
 */
const photos = { fieldName: 'photo', contentType: 'IMAGE' as const, value: [['a.jpg', 'b.jpg']] };

test('price and days are those of the variant, or of both twins', async () => {
  const ask = (ids: string, variantId: string, isVariant?: boolean) =>
    getDateAndShippingDetails(
      ParameterBuilder.getDateAndShippingDetails(
        ids,
        home.pinCode,
        variantId,
        'INR',
        'india',
        'IND',
        isVariant,
      ),
    );
  // Asked for one variant, the shop gives its details directly in `data`. For two ids joined by a
  // comma, `data` has an entry under each id instead.
  const { data: ofVariant } = await ask(known.cakeOfThreeChoices, cake, true);
  expect(ofVariant).toMatchObject({ priceDetails: { price: 499 } });
  const { data: ofTwins } = await ask(`${known.plantByHand},${known.plantByCourier}`, '');
  expect(Object.keys(asRecord(ofTwins))).toEqual([known.plantByHand, known.plantByCourier]);
});

test('the shop understands every change of a cart', async () => {
  const { updateAddonQuantity, addAddonsToCart, deleteAddonFromCart } = ServiceApi;
  // The add-on steps pass index 1 and so mean ADDN202, the love letter. ADDN201 came along with
  // the cake and stays in the cart throughout.
  const item = {
    cartItemIndex: 0,
    orderItemSeqId: '00001',
    products: [{ productId: cake }],
    filteredAddons: [{ productId: 'ADDN101' }, { productId: 'ADDN202' }],
    addressInfo: home,
    deliveryDetails: {},
  };
  const card = {
    cartItemIndex: 0,
    sendersName: 'Asha & Ravi',
    messagecard: 'Happy birthday!',
    occasion: 'Birthday',
    receipientsName: 'Kamala',
    checked: true,
    partyId: '100234',
  };
  // Every step works on the cart that the one before has left, so a new step changes the numbers
  // of those after it. Pieces count cakes and add-ons, but not the donation. Of the 697 at the
  // start 499 is the cake; a second cake makes 1196, a love letter adds 129 for 1325, and three of
  // them add 387 for 1583.
  const steps: [step: string, work: () => Promise<ServerResponse>, pieces: number, total: number][] = [
    [
      'a cake for a fixed time, with a card',
      () =>
        addToCart(
          ParameterBuilder.getAddToCart({
            ...home,
            productId: known.cakeOfThreeChoices,
            variantProductId: cake,
            deliveryDate: '03-03-2027',
            shippingMethodId: 'FIXED_TIME',
            timeSlotId: '22',
            personalizedOptions: [photos],
          }),
          '&addonProductId=ADDN201_1',
        ),
      2,
      697,
    ],
    [
      'a second cake',
      () =>
        updateBaseProductQuantity({ productId_quantity: `${cake}_2_0`, isBaseProductQuantityModify: 'Y' }),
      3,
      1196,
    ],
    ['a love letter', () => updateQty(addAddonsToCart, ParameterBuilder.addAddonsToCart(item, 1)), 4, 1325],
    [
      'three of them',
      () => updateQty(updateAddonQuantity, ParameterBuilder.updateAddonQuantity('00001', 'ADDN202', 3)),
      6,
      1583,
    ],
    ['none', () => updateQty(deleteAddonFromCart, ParameterBuilder.deleteAddonFromCart(item, 1)), 3, 1196],
    [
      'any time of another day',
      () => {
        // Leaving the fixed time lowers the total by 99, from 1196 to 1097. The donation then adds
        // 10. The coupon takes a tenth of the 1097 without the donation, 109.7, which leaves 997.3
        // of 1107.
        const change = { deliveryDateId: '04-03-2027', shippingMethodId: 'STANDARD', timeSlotId: '11' };
        return setCartItemValues(ParameterBuilder.setCartItemValues(change, 0));
      },
      3,
      1097,
    ],
    ['words for the card', () => updateMessageCard(ParameterBuilder.updateMessageCard(card)), 3, 1097],
    ['a donation', () => addDonation(), 3, 1107],
    ['a tenth off', () => applyPromoCode({ productPromoCodeId: 'SAVE10' }), 3, 997.3],
    ['no coupon', () => removeCouponCode({ promoCode: 'SAVE10' }), 3, 1107],
  ];
  // One after the other, since steps running side by side would mix up their totals.
  for (const [step, work, pieces, total] of steps) {
    const { status } = await work();
    // Both only read, so they may run together once the change is answered. The amounts stand
    // beside `data` in the reply, not in it.
    const [{ data }, { cartAmountDetails }] = await Promise.all([fetchCartCount(), getCartItem()]);
    const amounts = asRecord(cartAmountDetails);
    // The name of the step is compared as well, so that a failure tells where in the chain it
    // happened.
    expect([step, status, asRecord(data).carttotalquantity, amounts.orderGrandTotal]).toEqual([
      step,
      200,
      pieces,
      total,
    ]);
  }

  // An array has to match in length too: the two cakes are one line of the cart. The "&" in the
  // sender's name shows that the fields are encoded, as it would otherwise end the value.
  // `checked` comes back as "Y".
  expect((await getCartItem({ sdl: 'Y' })).data).toMatchObject([
    {
      personalizedImageUrl: '["a.jpg","b.jpg"]',
      cardMsg: 'Happy birthday!',
      sendername_card: 'Asha & Ravi',
      dontShowSName: 'Y',
    },
  ]);
  // The empty list matches only an empty one, so nothing is left in the cart for the next test.
  expect(await deleteCartItems({ pageType: 'deliveryaddress' }, 0)).toMatchObject({ status: 200, data: [] });
});

test('a campaign brings its coupon without a code', async () => {
  // `applyPromoCode` splits this text at "=" and sends `utm_campaign` with the value `festive` as
  // its only field.
  provideAppState({
    getState: () => ({ deliveryAddress: { campaignCode: 'utm_campaign=festive' } }),
    dispatch: () => undefined,
  });
  // The test before has emptied the cart, so there has to be a gift again for the coupon.
  await addToCart(ParameterBuilder.getAddToCart({ ...home, productId: cake, estimatedDate: true }));
  expect(await applyPromoCode()).toMatchObject({ data: { promoCode: 'FESTIVE75' } });
});

test('an address is added to the book, changed and deleted', async () => {
  const saved = async () => asRecord((await fetchAddress({ viewIndex: 0 })).data);
  // Kept from before the adding, to be compared with the size that the reply to the deletion
  // tells.
  const { completeSize } = await saved();
  const typed = { userId: '100234', toName: 'Meera Iyer', city: 'Chennai', phone: '9840098400' };
  const inChennai = { ...typed, countryGeoId: 'IND', addressLine2: 'Mylapore' };

  // The names shift on the way: `addressLine2` is kept as `address2`, and `address2` as the
  // landmark.
  const form = { ...inChennai, address1: '5 Tank Street', address2: 'By the temple', pincode: '600004' };
  const added = await updateAddress(ParameterBuilder.getUpdateAddress(form, true), true);
  const id = asText(asRecord(added.data).contactMechId);
  const asAdded = { address: '5 Tank Street', address2: 'Mylapore', landmark: 'By the temple' };
  // A new address comes first in the book.
  expect(asList((await saved()).addressList)[0]).toMatchObject({ ...asAdded, postalcode: '600004' });

  // Abroad the code typed as `pinCode` ends up in `address2`, while `postalcode` keeps the short
  // "LON".
  const inLondon = { ...typed, countryGeoId: 'GBR', postalcode: 'LON', pinCode: 'SW1A 1AA' };
  await saveAddress(
    ParameterBuilder.getEditAddress({ ...inLondon, postalAddress: id, address: '1 High Street' }),
  );
  const asChanged = { address: '1 High Street', address2: 'SW1A 1AA', postalcode: 'LON' };
  expect(asList((await saved()).addressList)[0]).toMatchObject(asChanged);

  // The book is as large as before, so the change in between has not added a second entry.
  expect(await deleteAddress({ postalAddress: id, viewIndex: 0 })).toMatchObject({ data: { completeSize } });
});

test('a street abroad is found by the outside address service', async () => {
  const service = `${shop.origin}/lookup/`;
  // These replies are the service's own JSON, without `data` around it: first a list of hits, then
  // the address whose id the first hit gave.
  const found = await getAddressSelection(service, LOOKUP_KEY, { searchText: 'mall|London|UK' });
  const addressId = asText(asRecord(asList(found)[0]).id);
  const street = await getAddressSelectionDetails(service, LOOKUP_KEY, { addressId });
  expect(street).toMatchObject({ streetName: 'The Mall', houseNo: '3' });
});
