/*
 * Checks that late and overlapping replies do not leave a mixed state on the gift page. Each seed
 * gives a random run of quick steps against a local shop whose replies are delayed. When all is
 * quiet, the final choice is repeated in a new store, slowly and in order, and both stores have to
 * show the same. The last wishes of the shopper are then compared with what is in force, so that
 * two equally wrong states do not pass.
 */
import { configureStore } from '@reduxjs/toolkit';
import { runValues } from '@/base/runValues';
import { addressesOn, settings } from '@/config/settings';
import { getSavedLocationDateDetails } from '@/utils/locations';
import { listMethods } from '@/utils/shippingMethods';
import { known } from '../../../shop/catalogue/known';
import { bookedOutPincode } from '../../../shop/delivery';
import { type Shop, startShop } from '../../../shop/server';
import { rootReducer } from '../rootReducer';
import { chooseDay, noteChoice } from './chooseDay';
import { getDateAndShippingDetails } from './chooseLocation';
import { updateVariantInfo } from './chooseVariant';
import { setSelectedPosition, setSelectedSlotPosition } from './dates';
import { getProductDetails } from './loadProduct';
import { resetPdpData } from './reset';

let shop: Shop;
/**
 * Requests that are under way, counted by the wrapped `fetch` and read by `rest`.
 */
let waiting = 0;
beforeAll(async () => {
  shop = await startShop();
  Object.assign(settings, addressesOn(shop.origin));
  runValues.host = `${shop.origin}/platform`;
  const { fetch } = globalThis;
  globalThis.fetch = async (...request) => {
    waiting += 1;
    try {
      return await fetch(...request);
    } finally {
      // In `finally`, so a failed request is counted off as well; otherwise `rest` would never
      // end.
      waiting -= 1;
    }
  };
});
afterAll(() => shop.close());

const openApp = () =>
  configureStore({
    reducer: rootReducer,
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });
type App = ReturnType<typeof openApp>;

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Waits until the last reply has been taken in. */
const rest = async () => {
  // Needs three pauses in a row without a request. A reply may start the next request a moment
  // later, and that sets the count back to 0.
  for (let quiet = 0; quiet < 3; quiet = waiting ? 0 : quiet + 1) await pause(5);
};

/**
 * Only the saved places and the PIN code are handed on from the gift before.
 */
const open = ({ dispatch, getState }: App, productId: string) => {
  const { locationDetailsList, pinCode } = getState().pdp;
  dispatch(resetPdpData({ locationDetailsList, pinCode }));
  dispatch(getProductDetails({ productId, currencyUomId: 'INR', catalogId: 'india' }));
};
const sendTo = ({ dispatch, getState }: App, pincode: string) => {
  const saved = getSavedLocationDateDetails(getState().pdp.locationDetailsList, 'india');
  dispatch(getDateAndShippingDetails({ ...saved, pincode, cityName: 'x', catalogID: 'india' }));
};
/**
 * Does nothing without a day or without a method at that position, so a random step may come too
 * early. The first slot of the method is noted with it.
 */
const takeMethod = ({ dispatch, getState }: App, position: number) => {
  const { deliveryDay, selectedDeliveryDate, currentShippingData } = getState().pdp;
  const method = listMethods(currentShippingData)[position];
  if (!method || !selectedDeliveryDate) return;
  dispatch(setSelectedPosition(position, deliveryDay));
  dispatch(noteChoice(selectedDeliveryDate, method.slots[0]?.timeSlotId));
};
const takeSlot = ({ dispatch, getState }: App, index: number) => {
  const { selectedPosition, selectedDeliveryDate, currentShippingData } = getState().pdp;
  const slot = listMethods(currentShippingData)[selectedPosition]?.slots[index];
  if (!slot?.timeSlotId || !selectedDeliveryDate) return;
  dispatch(setSelectedSlotPosition(index, slot.timeSlotId));
  dispatch(noteChoice(selectedDeliveryDate, slot.timeSlotId));
};

/** What the shopper sees and orders. */
const inForce = ({ getState }: App) => {
  const { pdp, loader } = getState();
  return {
    isLoading: loader.isLoading,
    gift: pdp.productDetailsMain?.productId,
    variant: pdp.productDetails?.productId,
    variantKey: pdp.variantKey,
    place: [pdp.pinCode, pdp.locationDetails?.pincode, pdp.delivery_location],
    days: pdp.calenderList,
    isNoDateAvailable: pdp.isNoDateAvailable,
    day: pdp.selectedDeliveryDate,
    deliveryDay: pdp.deliveryDay,
    methods: pdp.currentShippingData,
    method: [pdp.selectedPosition, pdp.sShipMethodId, pdp.sShipMethodName, pdp.sShipMethodPrice],
    slot: [pdp.slotSelectedPosition, pdp.sTimeSlotId],
    price: pdp.productPrice?.price,
    blocked: pdp.blockedDates,
    isProductAddedToCart: pdp.isProductAddedToCart,
  };
};

/**
 * A repeatable sequence, so a seed that fails can be run again. With seed 1 the state starts at
 * 7920 and becomes 7920 * 48271 = 382306320. The start must not be 0, or it would stay 0; the
 * products are small enough to be exact.
 */
const randomFrom = (seed: number) => {
  let state = seed;
  return (below: number): number => {
    state = (state * 48271) % 2147483647;
    return state % below;
  };
};

const GIFTS = [
  known.cakeOfThreeChoices,
  known.cakeFromTomorrow,
  known.plantByHand,
  known.dearerOnOneDay,
  known.mugWithOnePhoto,
  known.notEverywhere,
];
const PLACES = ['560038', '110001', known.closedPincode, bookedOutPincode];

/**
 * Seeds 1 to 5 by default. `FROM` moves the start and `SEEDS` sets how many are run.
 */
const seeds = Array.from(
  { length: Number(process.env.SEEDS ?? 5) },
  (_, i) => i + Number(process.env.FROM ?? 1),
);
test.each(seeds)('seed %i', async (seed) => {
  const random = randomFrom(seed * 7919 + 1);
  // Gives undefined for an empty list, because a remainder by 0 is NaN and no item has that index.
  const pick = <Item>(items: Item[]): Item | undefined => items[random(items.length)];
  const app = openApp();
  // Holds the last wish of each kind. A new gift clears variant and day, while the place stays
  // wished for.
  const asked = { gift: '', place: '', variant: undefined as string | undefined, day: '' };
  const log: string[] = [];
  const steps = {
    gift: () => {
      asked.gift = pick(GIFTS) ?? '';
      asked.variant = undefined;
      asked.day = '';
      open(app, asked.gift);
    },
    place: () => {
      asked.place = pick(PLACES) ?? '';
      sendTo(app, asked.place);
    },
    variant: () => {
      const key = pick(app.getState().pdp.hmVariants?.keys() ?? []);
      if (!key) return;
      asked.variant = key;
      app.dispatch(updateVariantInfo(key));
    },
    day: () => {
      const day = pick(app.getState().pdp.calenderList.slice(0, 5));
      if (!day) return;
      asked.day = day;
      app.dispatch(chooseDay(day));
    },
    method: () => takeMethod(app, random(3)),
    slot: () => takeSlot(app, random(3)),
  };
  // Refills the delays before a step, each from 0 to 59 ms, so replies can overtake one another.
  const late = () => {
    shop.faults.clear();
    for (let i = 0; i < 60; i++) shop.faults.add({ operation: '*', kind: 'late', ms: random(60) });
  };
  late();
  steps.gift();
  for (let i = 0; i < 12; i++) {
    late();
    // Repeated names make a step more likely: a day is picked three times in twelve, a gift once.
    const name =
      pick([
        'gift',
        'place',
        'place',
        'variant',
        'variant',
        'day',
        'day',
        'day',
        'method',
        'method',
        'slot',
        'slot',
      ] as const) ?? 'slot';
    steps[name]();
    log.push(`${name} ${JSON.stringify(asked)}`);
    // Waits 0 to 79 ms, so the next step may come before or after the replies to this one.
    await pause(random(80));
  }
  shop.faults.clear();
  await rest();
  const seen = inForce(app);

  // The order is that of dependence: gift, place, variant, day, method, slot. With a rest after
  // each reply-bound step nothing can overtake here.
  const fresh = openApp();
  open(fresh, seen.gift ?? '');
  await rest();
  if (seen.place[0]) sendTo(fresh, seen.place[0]);
  await rest();
  if (seen.variantKey) fresh.dispatch(updateVariantInfo(seen.variantKey));
  await rest();
  if (seen.day) fresh.dispatch(chooseDay(seen.day));
  await rest();
  if (seen.day) takeMethod(fresh, Number(seen.method[0]));
  // Index -1 means that no slot was taken, so there is none to repeat.
  if (Number(seen.slot[0]) >= 0) takeSlot(fresh, Number(seen.slot[0]));
  await rest();
  const expected = inForce(fresh);
  try {
    expect(seen).toEqual(expected);
    expect(seen.isLoading).toBe(false);
    const pair = [known.plantByHand, known.plantByCourier];
    // This gift has a courier form that may have taken its place on the page, so either one is
    // right.
    if (asked.gift === known.plantByHand) expect(pair).toContain(seen.gift);
    else expect(seen.gift).toBe(asked.gift);
    if (asked.place) expect(seen.place[0]).toBe(asked.place);
    if (asked.variant) expect(seen.variantKey).toBe(asked.variant);
    // The wished day counts only if the calendar in force still offers it; a later place or
    // variant may not.
    if (asked.day && seen.days.includes(asked.day)) expect(seen.day).toBe(asked.day);
  } catch (error) {
    // Prints the steps with the wishes at each point, since the comparison alone does not tell how
    // the state came about.
    console.log(log.join('\n'));
    throw error;
  }
});
