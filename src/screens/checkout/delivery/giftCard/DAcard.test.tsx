/*
 * Draws the card of a gift with one add-on under a fixed clock. The tests check that a press
 * reaches the right callback with the right places and records, and that day, slot and shipping
 * turn into the expected words. Buttons are found by their accessible names, so the labels are
 * checked along the way.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { DADeliveryDetail, DAProductDetail, DeliveryGroup } from '@/base/deliveryGroups';
import { setTime, setTimeBack } from '../../../../../scripts/testClock';
import { DAcard } from './DAcard';

const cake: DAProductDetail = {
  cartItemIndex: 4,
  productId: 'CAKE',
  productName: 'Cake',
  productPrice: 75,
  productListPrice: 30,
  quantity: 3,
  isAddOns: 'N',
};
const candle: DAProductDetail = {
  cartItemIndex: 5,
  productId: 'CANDLE',
  productName: 'Candle',
  productPrice: 49,
  quantity: 1,
  isAddOns: 'Y',
};
const delivery: DADeliveryDetail = {
  isDateAvailable: true,
  isDateNotAdded: false,
  expiredTime: false,
  deliveryDate: '18 Dec',
  deliveryDateId: '18-12-2027',
  timeSlot: '09:00 - 13:00 Hrs',
  shippingMethodName: 'Standard Delivery',
  shippingPrice: '0',
};

/**
 * Changes are laid over a complete delivery, so a test names just what differs. The mocks are new
 * for each drawing and carry no calls over from an earlier one.
 */
const draw = async (changes: Partial<DADeliveryDetail> = {}, product = cake) => {
  const calls = {
    deleteCartItem: jest.fn(),
    updateBaseProductQuantity: jest.fn(),
    changeDeliveryDate: jest.fn(),
    moveToCalendar: jest.fn(),
    changeCakeMessage: jest.fn(),
    changeMessageCard: jest.fn(),
    updateErrorPos: jest.fn(),
  };
  // There is no cardMessageLength, which DAcard takes as 0: the card's field stays away although
  // showMsgCardBox is true.
  const listItem = {
    products: [product, candle],
    deliveryDetails: { ...delivery, ...changes },
    messageDetails: { showCakeMsgBox: true, showMsgCardBox: true, cakeMsg: 'For Amma' },
    cakeMsgMaxLength: 25,
  } as DeliveryGroup;
  render(<DAcard listItem={listItem} cartIndex={2} {...calls} />);
  // Gives updates that settle after the first drawing a chance to run inside act.
  await act(async () => undefined);
  return calls;
};
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

// The clock stands at 16 December, so a deliveryDateId of 16-12-2027 reads 'Today' and the usual
// 18-12-2027 reads '18 Dec'.
beforeAll(() => setTime('2027-12-16T10:00:00+05:30'));
afterAll(setTimeBack);

test('each control hands back what it is about', async () => {
  const calls = await draw();
  screen.getByText('₹90');
  screen.getByText('17% off');
  press('One Cake less');
  expect(calls.updateBaseProductQuantity).toHaveBeenCalledWith(cake, 2);
  press('One Candle more');
  expect(calls.updateBaseProductQuantity).toHaveBeenLastCalledWith(candle, 2);
  press('Remove Candle');
  // 2 is the gift's place on the page and 1 the candle's place among the lines, not its
  // cartItemIndex of 5.
  expect(calls.deleteCartItem).toHaveBeenCalledWith(2, 1, candle);
  press('Change delivery: 18 Dec, 09:00 am - 01:00 pm');
  expect(calls.changeDeliveryDate).toHaveBeenCalledWith(2, false);
  press('Message On cake, For Amma');
  expect(calls.changeCakeMessage).toHaveBeenCalledWith(2, 'For Amma');
  expect(screen.queryByText('Add Free Message Card')).toBeNull();
});

test('a gift without a day asks for one, and says so to who wants to go on', async () => {
  const calls = await draw({ isDateAvailable: false, isDateNotAdded: true });
  screen.getByText('This field is mandatory to place order');
  press('Select Date and Time of Delivery');
  expect(calls.moveToCalendar).toHaveBeenCalledWith(2, true);
});

/**
 * Counts only together with isMultiOrderProduct; the single day of the delivery is then passed
 * over.
 */
const several = {
  deliveryDatesList: {
    deliveryStartDate: { fullDeliveryDate: '18-12-2027' },
    deliveryEndDate: { fullDeliveryDate: '20-12-2027' },
  },
};
test.each<[Partial<DADeliveryDetail>, DAProductDetail, string]>([
  [{ deliveryDateId: '16-12-2027' }, cake, 'Today, 09:00 am - 01:00 pm'],
  [{ timeSlot: '' }, cake, '18 Dec'],
  [
    several,
    { ...cake, isMultiOrderProduct: true },
    '18th Dec - 20th Dec, 09:00 am - 01:00 pm, Standard Delivery: Free',
  ],
])('arrival %#', async (changes, product, text) => {
  await draw(changes, product);
  screen.getByText(text);
});
