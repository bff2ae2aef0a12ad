import { configureStore } from '@reduxjs/toolkit';
import { runValues } from '@/base/runValues';
import { addressesOn, settings } from '@/config/settings';
import { getSavedLocationDateDetails } from '@/utils/locations';
import { listMethods } from '@/utils/shippingMethods';
import { known } from '../../../shop/catalogue/known';
import { bookedOutPincode } from '../../../shop/delivery';
import { type Shop, startShop } from '../../../shop/server';
import { rootReducer } from '../rootReducer';
import { PdpAction } from './pdpAction';

const HOME = '560038';
/** A Wednesday morning in India. */
const NOW = Date.parse('2027-05-12T10:30:00+05:30');

let shop: Shop;
let repliesToCome = 0;
beforeAll(async () => {
  shop = await startShop();
  shop.clock.set(NOW);
  Object.assign(settings, addressesOn(shop.origin));
  runValues.host = `${shop.origin}/platform`;
  const { fetch } = globalThis;
  globalThis.fetch = (...request) => {
    repliesToCome += 1;
    return fetch(...request).finally(() => {
      repliesToCome -= 1;
    });
  };
});
afterAll(() => shop.close());

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Waits until the last reply has been taken in. */
const rest = async () => {
  for (let quiet = 0; quiet < 3; quiet = repliesToCome ? 0 : quiet + 1) await pause(3);
};

/** A product page, with the taps of a shopper on it. */
const openApp = () => {
  const { dispatch, getState } = configureStore({
    reducer: rootReducer,
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });
  const page = () => getState().pdp;
  const chosenDay = () => page().selectedDeliveryDate;
  const methods = () => (chosenDay() ? listMethods(page().currentShippingData) : []);
  return {
    dispatch,
    page,
    isLoading: () => getState().loader.isLoading,
    open: (productId: string) => {
      const { locationDetailsList, pinCode } = page();
      dispatch(PdpAction.resetPdpData({ locationDetailsList, pinCode }));
      return dispatch(PdpAction.getProductDetails({ productId, currencyUomId: 'INR', catalogId: 'india' }));
    },
    sendTo: (pincode: string) => {
      const saved = getSavedLocationDateDetails(page().locationDetailsList, 'india');
      const location = { ...saved, pincode, cityName: `City of ${pincode}`, catalogID: 'india' };
      return dispatch(PdpAction.getDateAndShippingDetails(location));
    },
    takeVariant: (key: string) => dispatch(PdpAction.updateVariantInfo(key)),
    takeDay: (day: string) => dispatch(PdpAction.getShippingAndDateSlotTomorrow(day)),
    takeMethod: (position: number) => {
      const method = methods()[position];
      if (!method) return;
      dispatch(PdpAction.setSelectedPosition(position, page().deliveryDay));
      dispatch(PdpAction.setSelectedDateAndTime(chosenDay(), method.slots[0]?.timeSlotId));
    },
    takeSlot: (index: number) => {
      const { timeSlotId } = methods()[page().selectedPosition]?.slots[index] ?? {};
      if (!timeSlotId) return;
      dispatch(PdpAction.setSelectedSlotPosition(index, timeSlotId));
      dispatch(PdpAction.setSelectedDateAndTime(chosenDay(), timeSlotId));
    },
  };
};
type App = ReturnType<typeof openApp>;

/** What the shopper sees and would order. */
const inForce = ({ page, isLoading }: App) => {
  const state = page();
  return {
    isLoading: isLoading(),
    gift: state.productDetailsMain?.productId ?? '',
    variant: state.variantKey,
    shown: state.productDetails?.productId,
    place: state.pinCode,
    placeText: state.delivery_location,
    days: state.calenderList,
    blocked: state.blockedDates.deliveryBlockDates,
    isNoDateAvailable: state.isNoDateAvailable,
    day: state.selectedDeliveryDate,
    deliveryDay: state.deliveryDay,
    methods: state.currentShippingData,
    method: state.sShipMethodId,
    methodName: state.sShipMethodName,
    methodPosition: state.selectedPosition,
    shippingCost: state.sShipMethodPrice,
    slot: state.sTimeSlotId,
    slotPosition: state.slotSelectedPosition,
    price: state.productPrice?.price,
  };
};

describe('with replies that come late and in any order', () => {
  const gifts = [
    known.cakeOfThreeChoices,
    known.cakeFromTomorrow,
    known.plantByHand,
    known.dearerOnOneDay,
    known.mugWithOnePhoto,
  ];
  const places = [HOME, '110001', known.closedPincode, bookedOutPincode];

  const randomFrom = (seed: number) => {
    let state = seed;
    return (below: number): number => {
      state = (state * 48271) % 2147483647;
      return state % below;
    };
  };

  /** The same choices, each made when all is loaded. */
  const chooseCalmly = async (choice: ReturnType<typeof inForce>) => {
    const app = openApp();
    const steps = [
      () => app.open(choice.gift),
      () => choice.place && app.sendTo(choice.place),
      () => choice.variant && app.takeVariant(choice.variant),
      () => choice.day && app.takeDay(choice.day),
      () => choice.method && app.takeMethod(choice.methodPosition),
      () => choice.slot && app.takeSlot(choice.slotPosition),
    ];
    for (const step of steps) {
      step();
      await rest();
    }
    return inForce(app);
  };

  const seeds = Array.from(
    { length: Number(process.env.SEEDS ?? 8) },
    (_, i) => i + Number(process.env.FROM ?? 1),
  );
  test.each(seeds)('the page rests on what was chosen last (%i)', async (seed) => {
    const random = randomFrom(seed * 7919);
    const pick = <Item>(items: Item[] = []): Item | undefined => items[random(items.length || 1)];
    const app = openApp();
    /** What the page must come to. */
    let wanted: { gift?: string; place?: string; variant?: string; day?: string } = {};
    const taps = {
      gift: (gift = pick(gifts) ?? '') => {
        wanted = { gift, place: wanted.place };
        app.open(gift);
      },
      place: () => {
        wanted.place = pick(places) ?? '';
        app.sendTo(wanted.place);
      },
      variant: () => {
        const variant = pick(app.page().hmVariants?.keys());
        if (!variant) return;
        wanted.variant = variant;
        app.takeVariant(variant);
      },
      day: () => {
        const day = pick(app.page().calenderList.slice(0, 4));
        if (!day) return;
        wanted.day = day;
        app.takeDay(day);
      },
      // The list they are in is about to change while the page is covered.
      method: () => app.isLoading() || app.takeMethod(random(3)),
      slot: () => app.isLoading() || app.takeSlot(random(3)),
    };

    taps.gift();
    for (let tap = 0; tap < 14; tap += 1) {
      shop.faults.clear();
      for (let reply = 0; reply < 40; reply += 1)
        shop.faults.add({ operation: '*', kind: 'late', ms: random(60) });
      await pause(random(120));
      taps[pick(['gift', 'place', 'place', 'variant', 'day', 'day', 'method', 'slot'] as const) ?? 'day']();
    }
    await rest();
    shop.faults.clear();

    const seen = inForce(app);
    expect(seen).toEqual(await chooseCalmly(seen));
    expect(seen).toMatchObject({ isLoading: false, place: wanted.place ?? '' });
    // Where only its other form arrives, that one is on the page.
    expect([wanted.gift, `${wanted.gift}C`]).toContain(seen.gift);
    if (wanted.variant) expect(seen.variant).toBe(wanted.variant);
    if (wanted.day && seen.days.includes(wanted.day)) expect(seen.day).toBe(wanted.day);
  });
});
