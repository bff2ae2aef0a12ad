/*
 * Plays shoppers who tap at random while replies come late or fail, and checks that each order
 * carries what the page showed just before the press. A run seeds its own numbers, opens a gift
 * and goes through 25 rounds of faults, one tap and one order. A press has to open a screen
 * exactly when nothing is missing and the loader is idle. The slots that were ordered are gathered
 * across the runs, so the express test has to come after them.
 */
import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { pause } from '@/base/pause';
import { asRecord, asRecords, type LooseRecord } from '@/base/records';
import { describeInZones } from '@/base/testInZones';
import { AppConstant } from '@/config/constants';
import { fetchCartItems } from '@/network/operations/cart';
import { PdpAction } from '@/store/pdp/pdpAction';
import store, { useAppSelector } from '@/store/store';
import { testShop } from '../../../scripts/testShop';
import { known } from '../../../shop/catalogue/known';
import { DeliverOn } from '../daysAndSlots/DeliverOn';
import { findMissing } from './missing';
import type { PdpModel } from './pdpModel';
import { openPage, request, rest, sendTo, shown, takeDay, takeMethod, takeSlot } from './testPage';

// Gifts are brought by express, too, at hours that count from the order.
const shop = testShop('2027-05-12T10:40:00+05:30');
const gifts = [known.cakeOfThreeChoices, known.dearerOnOneDay, known.plantByHand];
/**
 * The closed pincode stands last: the first place is drawn with random(2) and so is an open one,
 * and only later taps can reach it.
 */
const places = ['560038', '110001', known.closedPincode];

/**
 * Takes the first item of the cart as the newest. An empty cart gives an empty record, which fails
 * the comparison instead of throwing.
 */
const newestLine = async (): Promise<LooseRecord> =>
  asRecords(asRecord((await fetchCartItems()).data).items)[0] ?? {};

/** What the shopper reads on the page. */
const onScreen = () => {
  const { productDetails, productPrice, selectedDeliveryDate, sTimeSlotId, pinCode } = shown();
  return {
    productId: productDetails?.productId,
    price: productPrice?.price,
    selectedDeliveryDate,
    sTimeSlotId,
    pinCode,
  };
};

/** The part of the page that notes the hours of a slot that counts from the order. */
const Delivery = ({ page }: { page: PdpModel }) => (
  <DeliverOn
    host={page.days}
    gift={useAppSelector(({ pdp }) => pdp.productDetailsMain)}
    isChoiceMissing={false}
  />
);

const orderedSlots: string[] = [];
/** Of express delivery. */
const EXPRESS_SLOT = '41';

// Replies draw the page whenever they come, not when a test waits for them.
beforeAll(() => Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }));

const shopAbout = async (seed: number): Promise<void> => {
  // The numbers repeat for a seed. Seed 1 starts at 7919, the first call makes 7919 * 48271 =
  // 382258049, and that modulo 3 is 2, so the run opens the third gift.
  let state = seed * 7919;
  const random = (below: number): number => {
    state = (state * 48271) % 2147483647;
    return state % below;
  };
  const { page, went, leave } = await openPage(request(gifts[random(gifts.length)] ?? ''));
  const { unmount } = render(
    <Provider store={store}>
      <Delivery page={page} />
    </Provider>,
  );
  await sendTo(places[random(2)] ?? '');
  const taps = [
    () => sendTo(places[random(places.length)] ?? ''),
    () => takeDay(random(4)),
    () => takeDay(random(4)),
    () => takeMethod(random(4)),
    () => takeSlot(random(3)),
    () => page.variants.onVariantSelect(shown().hmVariants?.keys()[random(6)] ?? shown().variantKey),
    () => store.dispatch(PdpAction.refreshDataForSku(page.store.getState().param)),
    () => page.loads.show(request(gifts[random(gifts.length)] ?? '')),
  ];
  let ordered = 0;
  for (let round = 0; round < 25; round += 1) {
    for (let reply = 0; reply < 6; reply += 1) {
      // random(8) is 0 about once in eight draws, and only then does the reply fail.
      const kind = random(8) ? 'late' : 'fail';
      shop.faults.add({ operation: '*', kind, ms: random(30), reply: { status: 502 } });
    }
    // Not awaited, so that the order may fall between the tap and its replies.
    taps[random(taps.length)]?.();
    if (random(2)) await pause(random(20));
    else await rest();
    shop.faults.clear();
    // The last steps to an order are the same for everybody.
    if (random(2)) {
      await rest();
      if (!shown().selectedDeliveryDate) await takeDay(random(2));
      takeMethod(random(4));
      takeSlot(0);
      await rest();
    }

    const seen = onScreen();
    const isComplete = !findMissing(shown()) && !store.getState().loader.isLoading;
    const ways = went.length;
    // This shopper is faster than the gap between two presses.
    Object.assign(page.ordering, { isResting: false });
    await page.ordering.addToCart(AppConstant.ADDTOCART);
    // `seen` stands on both sides so that a failure prints what the page showed.
    expect([seen, went.length > ways]).toEqual([seen, isComplete]);
    if (!isComplete) continue;
    ordered += 1;
    orderedSlots.push(seen.sTimeSlotId);
    const line = await newestLine();
    expect(line).toMatchObject({ productId: seen.productId, price: seen.price });
    const { text = '' } = shop.sent.findLast(({ operation }) => operation === 'addToCart') ?? {};
    expect(Object.fromEntries(new URLSearchParams(text.split(' ')[1]))).toMatchObject({
      add_product_id: seen.productId,
      price: `${seen.price}`,
      pinCode: seen.pinCode,
      itemDesiredDeliveryDate: seen.selectedDeliveryDate,
      timeSlotId: seen.sTimeSlotId,
    });
  }
  // Without this a run in which no round was complete would pass without comparing anything.
  expect(ordered).toBeGreaterThan(2);
  unmount();
  leave();
};

describeInZones(() => {
  test.each([1, 2, 3, 4])(
    'whatever was tapped, and however the replies came, the cart has what the page shows (%i)',
    shopAbout,
  );
  // splice(0) also empties the list, so that orders already counted here cannot satisfy a later
  // check.
  test('some of it went by express', () => expect(orderedSlots.splice(0)).toContain(EXPRESS_SLOT));
}, ['Asia/Kolkata', 'Europe/London', 'America/Los_Angeles']);
