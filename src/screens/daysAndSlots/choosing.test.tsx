/*
 * Plays a shopper on the delivery block of the product page against a test shop, and compares what
 * the shop books with what the page shows. The first test is repeated with ten seeds: each run
 * taps at random while replies are delayed or fail, waits for quiet, completes what is missing and
 * orders. The others follow fixed steps through closing slots, blocked days and methods abroad.
 * All share one store and one cart, which are reset before each test, and a clock that starts on
 * the same morning.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { deviceNow } from '@/base/clockTime';
import { HashMap } from '@/base/hashMap';
import { newLocationDetails } from '@/base/location';
import { pause } from '@/base/pause';
import { PageSheet } from '@/components/sheets/PageSheet';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { journal } from '@/platform/journal';
import { PdpAction } from '@/store/pdp/pdpAction';
import store, { useAppSelector } from '@/store/store';
import { getTimeSlot12hr } from '@/utils/slotTimes';
import { setTime } from '../../../scripts/testClock';
import { testShop } from '../../../scripts/testShop';
import { known } from '../../../shop/catalogue/known';
import { bookedOutPincode } from '../../../shop/delivery';
import type { CartLine } from '../../../shop/orderTypes';
import { findMissing } from '../product/missing';
import type { PdpModel } from '../product/pdpModel';
import { openPage, request, sendTo, shown } from '../product/testPage';
import { DeliverySlotIntl } from './abroad/DeliverySlotIntl';
import { DeliverOn } from './DeliverOn';
import { daysText, nearDayText } from './dayTexts';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

/** A Wednesday. */
const MORNING = '2027-05-12T08:10:00+05:30';

const shop = testShop(MORNING);
/**
 * The list is the one the shop itself keeps for the visitor of the stored session token, so
 * changes to it are changes to the cart.
 */
const cart = async (): Promise<CartLine[]> =>
  shop.visitors.of(`${await Preferences.getItem(Preferences.SESSION_TOKEN)}`).visitor.cart;

/** Until nothing that the page waits for is on its way. */
const rest = async () => {
  // The pause comes before the first look, which gives work that was only just started the time to
  // raise `isLoading`.
  do await pause(5);
  while (store.getState().loader.isLoading);
};

/** The same numbers for the same seed. */
const dice = (seed: number) => {
  // A fixed sequence makes a failing seed repeatable. Seed 1 starts at 7919, and the first draw
  // makes the state 7919 * 48271 = 382258049; `below(2)` then gives 1. The products stay under
  // 2^53, so no digits are lost.
  let state = seed * 7919;
  const below = (end: number): number => {
    state = (state * 48271) % 2147483647;
    return state % end;
  };
  return {
    below,
    // An empty list counts as length 1, since a remainder by 0 would be NaN; the pick is then
    // undefined and callers have to allow for it.
    pick: <Item,>(items: readonly Item[]): Item | undefined => items[below(items.length || 1)],
  };
};

beforeEach(async () => {
  setTime(MORNING);
  store.dispatch(PdpAction.resetPdpData());
  // Emptied in place, because a new array would leave the shop's own list as it was.
  (await cart()).length = 0;
});

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

/**
 * Reads the gift from the store, so it has to be rendered inside `wrapper`.
 */
const Delivery = ({ page: { days, sheets } }: { page: PdpModel }) => (
  <>
    <DeliverOn
      host={days}
      gift={useAppSelector(({ pdp }) => pdp.productDetailsMain)}
      isChoiceMissing={false}
    />
    <PageSheet sheets={sheets} name="shippingAbroad" label="Delivery">
      {() => <DeliverySlotIntl host={days} close={() => sheets.close('shippingAbroad')} />}
    </PageSheet>
  </>
);

const sendAbroad = (pincode: string) => {
  const city = { ...newLocationDetails(), pincode, cityName: pincode, catalogID: 'uk' };
  return store.dispatch(PdpAction.setCity(city, new HashMap([['uk', city]]), 'uk'));
};

const HOME = '560038';
const CITIES = ['LON', 'MAN'];

/** What the shop has booked, in the words of the page. */
const wordsOf = ({ booking, place }: CartLine): string[] => {
  // Throws instead of giving an empty list, which would pass as "all words are on the page".
  if (!booking) throw new Error('Nothing is booked.');
  const { days } = booking;
  // Bookings count in hundredths: 59900 becomes "₹599", and 0 is shown as "Free".
  const cost = booking.price / 100;
  return [
    CITIES.includes(place)
      ? nearDayText(booking.day, deviceNow())
      : daysText(days.length > 1 ? days : booking.day),
    getTimeSlot12hr(booking.start, booking.end),
    cost ? `₹${cost}` : 'Free',
  ];
};
/**
 * With `exact: false` a part of a longer text is enough and case does not matter, so a slot is
 * also found inside "15th May, 02:00 pm - 05:00 pm".
 */
const isOnPage = (words: string): boolean => screen.queryAllByText(words, { exact: false }).length > 0;

const gifts = [
  { productId: known.cakeOfThreeChoices, places: [HOME, bookedOutPincode] },
  { productId: known.dearerOnOneDay, places: [HOME, bookedOutPincode] },
  { productId: known.threeDaySurprise, places: [HOME] },
  // Only its couriered form comes to the closed pincode.
  { productId: known.plantByHand, places: [HOME, known.closedPincode] },
  { productId: known.abroad, places: CITIES },
];

const press = (control?: ReturnType<typeof screen.getByRole>) => control && fireEvent.press(control);

/** A shopper who taps about, and then goes on until the page says that nothing is missing. */
const shopperOf = (page: PdpModel, { pick, below }: ReturnType<typeof dice>, places: string[]) => {
  // Compared by identity: a gift abroad has to carry the `CITIES` array itself, as a copy with the
  // same cities would be treated as a place at home.
  const isAbroad = places === CITIES;
  const radios = () => screen.queryAllByRole('radio');
  const buttons = () => screen.queryAllByRole('button');
  const travel = () => (isAbroad ? sendAbroad : sendTo)(pick(places) ?? '');
  // As the month does it, in which the sixth day is blocked.
  const takeDay = () => {
    const day = pick(shown().calenderList.slice(0, 5));
    if (day) page.days.chooseDay(day);
  };
  // An entry that is listed more often is tapped more often: at home three of six are days, so
  // about half of the taps ask for another day. Where no radio is on the page yet, the first
  // button is pressed instead.
  const taps = isAbroad
    ? [
        () => press(pick(radios()) ?? buttons()[0]),
        () => press(pick(radios()) ?? buttons()[0]),
        () => press(pick(buttons())),
      ]
    : [
        takeDay,
        takeDay,
        takeDay,
        travel,
        () => press(pick(radios()) ?? buttons()[0]),
        () => press(pick(buttons())),
      ];
  return {
    travel,
    /** Gives the day that was tapped last. */
    tapAbout: async () => {
      let wanted = '';
      for (let tap = 0; tap < (isAbroad ? 20 : 10); tap += 1) {
        // `void` drops the promise that some taps return, so `act` does not wait for it and the
        // next tap can come before the reply.
        act(() => void pick(taps)?.());
        // The day asked for may be empty again after a tap, so the last one that was seen is kept.
        wanted = shown().dayAskedFor || wanted;
        await act(() => pause(below(12)));
      }
      return wanted;
    },
    complete: async () => {
      // Twelve steps are the limit, so a page that keeps missing something ends the loop and does
      // not hang the test.
      for (let step = 0; step < 12; step += 1) {
        const missing = findMissing(shown());
        if (!missing) return;
        // Each missing part has its own remedy: an offer is loaded, a day at home is taken from
        // the list, and for the rest the last radio is pressed, or the first button when there is
        // none.
        if (missing === 'offer') store.dispatch(PdpAction.loadOffer());
        else if (missing === 'day' && !isAbroad) takeDay();
        else press(radios().at(-1) ?? buttons()[0]);
        await act(rest);
      }
    },
  };
};

const orderFrom = async (page: PdpModel): Promise<CartLine | undefined> => {
  await act(() => page.ordering.addToCart(AppConstant.ADDTOCART));
  // The cart is emptied before each test, so the first line is the one just ordered, or undefined
  // when the order was refused.
  return (await cart())[0];
};

test.each(Array.from({ length: 10 }, (_, index) => index + 1))(
  'whatever is tapped while replies are late, lost and out of order, the page orders what it shows (%i)',
  async (seed) => {
    const random = dice(seed);
    // The remainder spreads ten seeds over five gifts, two for each: seeds 4 and 9 take the one
    // abroad, seeds 5 and 10 the first.
    const { productId, places } = gifts[seed % gifts.length] as (typeof gifts)[number];
    const { page, leave } = await openPage(request(productId));
    const shopper = shopperOf(page, random, places);
    // The place is set before the block is rendered, so that the first days it shows belong to a
    // place.
    await shopper.travel();
    const { unmount } = render(<Delivery page={page} />, { wrapper });

    for (let round = 0; round < 3; round += 1) {
      // About one round in three loses replies, and in it about one reply in six; in the other
      // rounds replies are late by 0 to 49 ms but none fails.
      const isLossy = random.below(3) === 0;
      for (let reply = 0; reply < 60; reply += 1) {
        const kind = isLossy && random.below(6) === 0 ? 'fail' : 'late';
        shop.faults.add({ operation: '*', kind, ms: random.below(50) });
      }
      const wanted = await shopper.tapAbout();
      // Faults that are left over are removed before waiting, so that they do not spoil the
      // completion and the order.
      shop.faults.clear();
      await act(rest);
      // After lost replies the page may rightly stand on another day, and a change of place may
      // have taken the wanted day off the list; only otherwise must the last day tapped have won.
      if (!isLossy && shown().calenderList.includes(wanted))
        expect(shown().selectedDeliveryDate).toBe(wanted);
    }

    await shopper.complete();
    const line = await orderFrom(page);
    const { price } = shown().productPrice ?? {};
    // Lists the booked words that the page does not show. Without an order the value is undefined,
    // which is not an empty list, so that fails too.
    expect(line && wordsOf(line).filter((words) => !isOnPage(words))).toEqual([]);
    expect(line && line.price / 100).toBe(price);
    const { start = '', end = '', price: cost = 0 } = line?.booking ?? {};
    expect(line?.fields).toMatchObject({ price: `${price}`, shippingCost: `${cost / 100}` });
    // The times in the fields are optional, and the booking's own stand in for them. `toContain`
    // also accepts a shorter form, as "14:00" within "14:00:00".
    const { dynamicStartTime = start, dynamicEndTime = end } = line?.fields ?? {};
    expect(start).toContain(dynamicStartTime);
    expect(end).toContain(dynamicEndTime);
    unmount();
    leave();
  },
);

/** Of several with that name the last one: sheets lie over the page. */
const tap = async (name: RegExp) => {
  // Radios are listed before buttons, so when both match the name, the last button is the one
  // pressed.
  const controls = () =>
    ['radio', 'button'].flatMap((role) => screen.queryAllByRole(role as 'radio', { name }));
  await waitFor(() => expect(controls()).not.toEqual([]));
  press(controls().at(-1));
  await act(rest);
};

test('a slot that closes while one looks is not sold, and the page then shows those that are open', async () => {
  const { page, leave } = await openPage(request(known.cakeOfThreeChoices));
  await sendTo(HOME);
  const { unmount } = render(<Delivery page={page} />, { wrapper });
  await tap(/Today/);
  await tap(/01:00 pm - 05:00 pm/);
  // Ten minutes past one: the chosen slot has begun, while the one from 05:00 pm is still ahead.
  setTime('2027-05-12T13:10:00+05:30');
  // The order is refused and the cart stays empty; the later tap on another slot needs the page to
  // have loaded the slots anew.
  expect(await orderFrom(page)).toBeUndefined();
  await tap(/05:00 pm - 09:00 pm/);
  expect(screen.queryByText(/01:00 pm/)).toBeNull();
  await act(() => pause(500));
  expect((await orderFrom(page))?.booking).toMatchObject({ day: '12-05-2027', start: '17:00:00' });
  unmount();
  leave();
});

test('a day on which nobody can come is not offered, however near it is', async () => {
  const { page, leave } = await openPage(request(known.cakeOfThreeChoices));
  const reply = { status: 200, deliveryBlockDates: ['12-05-2027'] };
  // The fault carries a reply of its own with status 200, so the page gets a valid answer in which
  // the present day is blocked.
  shop.faults.add({ operation: 'getBlockedDates', kind: 'fail', reply });
  await sendTo(HOME);
  const { unmount } = render(<Delivery page={page} />, { wrapper });
  await waitFor(() => expect(screen.queryByText('Today')).not.toBeOnTheScreen());
  expect(screen.getByText('Tomorrow')).toBeOnTheScreen();
  unmount();
  leave();
});

test('abroad a method that is not available ends the chosen day, and leaves all methods', async () => {
  const { page, leave } = await openPage(request(known.abroad));
  await sendAbroad('LON');
  const { unmount } = render(<Delivery page={page} />, { wrapper });
  await tap(/Select Date/);
  await tap(/Fixed Time/);
  await tap(/15 May/);
  await tap(/02:00 pm/);
  expect(screen.getByText('15th May, 02:00 pm - 05:00 pm')).toBeOnTheScreen();

  await tap(/Change/);
  // Set only after the first choice is complete, so the failure meets the change of method and not
  // the first request for days.
  shop.faults.add({ operation: 'getDeliveryDatesForINTL', kind: 'fail', times: 5 });
  await tap(/Standard/);
  await screen.findByText('Select Date & Time');
  // The old day must not outlive the failed change, or it could be ordered with a method that was
  // never confirmed for it.
  expect(findMissing(shown())).toBe('day');
  expect(screen.getAllByRole('radio')).toHaveLength(2);
  unmount();
  leave();
});

test('abroad, while the days stand on the page, the first slot of a method comes with it', async () => {
  const feature = jest.replaceProperty(FeatureControl, 'intlShippingMethodOldflow', true);
  const { page, leave } = await openPage(request(known.abroad));
  await sendAbroad('MAN');
  // A successful answer that says there are no days, which is another case than a failed request.
  const reply = { status: 200, data: { isDatesAvailable: false } };
  shop.faults.add({ operation: 'deliveryDates', kind: 'fail', reply });
  const { unmount } = render(<Delivery page={page} />, { wrapper });
  // The event shows that the answer without days has been dealt with for MAN; only then does the
  // place change to LON.
  await waitFor(() =>
    expect(journal.of('engagement').at(-1)?.details[1]).toMatchObject({
      validation_for: 'changeDeliveryDate',
    }),
  );
  await act(() => sendAbroad('LON'));
  await tap(/Tomorrow/);
  // Nobody has tapped a slot yet: the first one is checked as soon as the day has its methods, and
  // again after the change of method below.
  expect(await screen.findByRole('radio', { name: /09:00 am/, checked: true })).toBeOnTheScreen();
  await tap(/Fixed Time/);
  expect(screen.getByRole('radio', { name: /10:00 am/, checked: true })).toBeOnTheScreen();
  await tap(/02:00 pm/);
  // Tomorrow is the 13th by the test clock, and the price in hundredths stands for 599.
  expect((await orderFrom(page))?.booking).toMatchObject({
    day: '13-05-2027',
    methodId: 'INTL_FIXED',
    price: 599_00,
    start: '14:00:00',
  });
  unmount();
  leave();
  feature.restore();
});
