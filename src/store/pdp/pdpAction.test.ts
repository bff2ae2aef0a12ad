import { configureStore } from '@reduxjs/toolkit';
import { getSavedLocationDateDetails } from '@/utils/locations';
import { listMethods } from '@/utils/shippingMethods';
import { testShop } from '../../../scripts/testShop';
import { known } from '../../../shop/catalogue/known';
import { bookedOutPincode } from '../../../shop/delivery';
import { rootReducer } from '../rootReducer';
import { PdpAction } from './pdpAction';

const HOME = '560038';
// A Wednesday.
const shop = testShop('2027-05-12T10:30:00+05:30');

/** A product page and what a shopper can do on it. */
const openApp = () => {
  const { dispatch, getState } = configureStore({
    reducer: rootReducer,
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });
  const page = () => getState().pdp;
  const isLoading = () => getState().loader.isLoading;
  const note = (slotId?: string) =>
    dispatch(PdpAction.setSelectedDateAndTime(page().selectedDeliveryDate, slotId));
  const methodAt = (position: number) =>
    page().selectedDeliveryDate ? listMethods(page().currentShippingData)[position] : undefined;
  return {
    dispatch,
    page,
    isLoading,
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
      const method = methodAt(position);
      if (!method) return;
      dispatch(PdpAction.setSelectedPosition(position, page().deliveryDay));
      note(method.slots[0]?.timeSlotId);
    },
    takeSlot: (index: number) => {
      const { timeSlotId } = methodAt(page().selectedPosition)?.slots[index] ?? {};
      if (!timeSlotId) return;
      dispatch(PdpAction.setSelectedSlotPosition(index, timeSlotId));
      note(timeSlotId);
    },
  };
};
type App = ReturnType<typeof openApp>;

/** What the shopper sees and would order. */
const inForce = ({ page }: App) => {
  const state = page();
  return {
    gift: state.productDetailsMain?.productId ?? '',
    variant: state.variantKey,
    shown: state.productDetails?.productId,
    place: state.pinCode,
    placeText: state.delivery_location,
    days: state.calenderList,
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

describe('while replies come late and in any order', () => {
  const gifts = [known.cakeOfThreeChoices, known.dearerOnOneDay, known.plantByHand, known.mugWithOnePhoto];
  const places = [HOME, known.closedPincode, bookedOutPincode];

  /** The same choices, each made when all is loaded. */
  const chooseCalmly = async (choice: ReturnType<typeof inForce>) => {
    const app = openApp();
    await app.open(choice.gift);
    await app.sendTo(choice.place);
    if (choice.variant) await app.takeVariant(choice.variant);
    if (choice.day) await app.takeDay(choice.day);
    if (choice.method) app.takeMethod(choice.methodPosition);
    if (choice.slot) app.takeSlot(choice.slotPosition);
    return inForce(app);
  };

  const seeds = Array.from(
    { length: Number(process.env.SEEDS ?? 8) },
    (_, i) => i + Number(process.env.FROM ?? 1),
  );
  test.each(seeds)('the page comes to rest on what was chosen last (%i)', async (seed) => {
    let state = seed * 7919;
    const random = (below: number): number => {
      state = (state * 48271) % 2147483647;
      return state % below;
    };
    const pick = <Item>(items: Item[] = []): Item | undefined => items[random(items.length || 1)];

    const app = openApp();
    const wanted = { gift: pick(gifts) ?? '', place: HOME, variant: '', day: '' };
    const taps = {
      gift: () => {
        Object.assign(wanted, { gift: pick(gifts), variant: '', day: '' });
        return app.open(wanted.gift);
      },
      place: () => {
        wanted.place = pick(places) ?? '';
        return app.sendTo(wanted.place);
      },
      variant: () => {
        const variant = pick(app.page().hmVariants?.keys());
        if (!variant) return;
        wanted.variant = variant;
        return app.takeVariant(variant);
      },
      day: () => {
        const day = pick(app.page().calenderList.slice(0, 4));
        if (!day) return;
        wanted.day = day;
        return app.takeDay(day);
      },
      // Under the loader the list of methods is about to change.
      method: () => (app.isLoading() ? undefined : app.takeMethod(random(3))),
      slot: () => (app.isLoading() ? undefined : app.takeSlot(random(3))),
    };

    await app.open(wanted.gift);
    await app.sendTo(wanted.place);
    const loads: unknown[] = [];
    for (let tap = 0; tap < 8; tap += 1) {
      shop.faults.clear();
      for (let reply = 0; reply < 30; reply += 1)
        shop.faults.add({ operation: '*', kind: 'late', ms: random(50) });
      const name = pick(['gift', 'place', 'variant', 'day', 'day', 'method', 'slot'] as const) ?? 'day';
      loads.push(taps[name]());
      if (random(3)) await new Promise((resolve) => setTimeout(resolve, random(60)));
    }
    await Promise.all(loads);
    shop.faults.clear();

    const seen = inForce(app);
    if (process.env.STATS)
      require('fs').appendFileSync(
        '/tmp/stats',
        `${seen.gift} ${seen.variant} ${seen.place} ${seen.day} ${seen.method} ${seen.slot} ${seen.price}\n`,
      );
    expect(seen).toEqual(await chooseCalmly(seen));
    expect(app.isLoading()).toBe(false);
    expect(seen.place).toBe(wanted.place);
    // Where only its other form arrives, that one is on the page.
    expect([wanted.gift, `${wanted.gift}C`]).toContain(seen.gift);
    if (wanted.variant) expect(seen.variant).toBe(wanted.variant);
    if (wanted.day && seen.days.includes(wanted.day)) expect(seen.day).toBe(wanted.day);
  });
});
