/*
 * Plays random shoppers against the test shop and checks that what gets booked is what the page
 * shows. Each seed fixes a gift, the places and the taps; three rounds of tapping run while
 * replies are delayed or fail, then the order is completed and the shop's cart line is compared
 * with the screen and the store. Store, cart and clock are shared by the runs, so they are reset
 * before each one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { HashMap } from '@/base/hashMap';
import { newLocationDetails } from '@/base/location';
import { PageSheet } from '@/components/sheets/PageSheet';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { PdpAction } from '@/store/pdp/pdpAction';
import store, { useAppSelector } from '@/store/store';
import { getTimeSlot12hr } from '@/utils/slotTimes';
import { testShop } from '../../../scripts/testShop';
import { known } from '../../../shop/catalogue/known';
import { bookedOutPincode } from '../../../shop/delivery';
import type { CartLine } from '../../../shop/ordering';
import { findMissing } from '../product/missing';
import type { PdpModel } from '../product/pdpModel';
import { openPage, pause, request, sendTo, shown } from '../product/testPage';
import { DeliverySlotIntl } from './abroad/DeliverySlotIntl';
import { DeliverOn } from './DeliverOn';
import { daysText, nearDayText } from './dayTexts';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

/** A Wednesday. Phone and shop show the same time, which tests can move on. */
const MORNING = Date.parse('2027-05-12T08:10:00+05:30');
const HOUR = 3_600_000;
/**
 * Milliseconds by which a test has moved the clock on.
 */
let ahead = 0;
const started = Date.now();
/**
 * Kept from before the mock is set: calling Date.now inside it would call the mock again without
 * end.
 */
const machineNow = Date.now;
jest.spyOn(Date, 'now').mockImplementation(() => MORNING + ahead + machineNow() - started);

const shop = testShop();
const cart = async (): Promise<CartLine[]> =>
  shop.visitors.of(`${await Preferences.getItem(Preferences.SESSION_TOKEN)}`).visitor.cart;

/** Until nothing that the page waits for is on its way. */
const rest = async () => {
  // Pauses before the first look, so that a load started by the last tap has time to show up in
  // the loader.
  do await pause(5);
  while (store.getState().loader.isLoading);
};

/** The same numbers for the same seed. */
const dice = (seed: number) => {
  // Seed 1 starts at 7919; its first draw makes the state 382258049, so below(5) gives 4. A seed
  // of 0 would stay at 0 for good. The products stay far below 2^53, so the numbers are exact.
  let state = seed * 7919;
  const below = (end: number): number => {
    state = (state * 48271) % 2147483647;
    return state % end;
  };
  return {
    below,
    // An empty list gives undefined, but still uses up a draw.
    pick: <Item,>(items: readonly Item[]): Item | undefined => items[below(items.length || 1)],
  };
};

beforeEach(async () => {
  ahead = 0;
  store.dispatch(PdpAction.resetPdpData());
  (await cart()).length = 0;
});

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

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
  if (!booking) throw new Error('Nothing is booked.');
  const { days } = booking;
  // The shop counts in hundredths of a rupee: 4900 is looked for as ₹49, and 0 as Free.
  const cost = booking.price / 100;
  return [
    CITIES.includes(place) ? nearDayText(booking.day) : daysText(days.length > 1 ? days : booking.day),
    getTimeSlot12hr(booking.start, booking.end),
    cost ? `₹${cost}` : 'Free',
  ];
};
/**
 * Part of a text is enough, and several hits count like one.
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

/** A shopper who taps about, and then goes on until the page says that nothing is missing. */
const shopperOf = (page: PdpModel, { pick, below }: ReturnType<typeof dice>, places: string[]) => {
  // Compared by identity: a gift for abroad has to carry the CITIES array itself, not a copy with
  // the same entries.
  const isAbroad = places === CITIES;
  const radios = () => screen.queryAllByRole('radio');
  const buttons = () => screen.queryAllByRole('button');
  // The default also steps in when a pick from an empty list hands over undefined: then the first
  // button is pressed, or nothing if there is none.
  const press = (control = buttons()[0]) => control && fireEvent.press(control);
  const travel = () => (isAbroad ? sendAbroad : sendTo)(pick(places) ?? '');
  // As the month does it, in which the sixth day is blocked.
  const takeDay = () => {
    const day = pick(shown().calenderList.slice(0, 5));
    if (day) page.days.chooseDay(day);
  };
  const taps = isAbroad
    ? [() => press(pick(radios())), () => press(pick(radios())), () => press(pick(buttons()))]
    : [takeDay, takeDay, takeDay, travel, () => press(pick(radios())), () => press(pick(buttons()))];
  return {
    travel,
    /** Gives the day that was tapped last. */
    tapAbout: async () => {
      let wanted = '';
      for (let tap = 0; tap < (isAbroad ? 20 : 10); tap += 1) {
        // The result is dropped with void, so act does not wait for a journey that is still
        // loading. The next tap can then overtake it.
        act(() => void pick(taps)?.());
        // An empty dayAskedFor leaves the earlier one standing.
        wanted = shown().dayAskedFor || wanted;
        // At most 11 ms between taps, while a reply may be up to 49 ms late, so several taps can
        // fall before one answer.
        await act(() => pause(below(12)));
      }
      return wanted;
    },
    complete: async () => {
      for (let step = 0; step < 12; step += 1) {
        // Asked anew at each step, as filling one gap may open another. Abroad a missing day is
        // left to the radios, because there the days are rows and not a month. After twelve steps
        // it gives up silently, and the checks on the order have to notice.
        const missing = findMissing(shown());
        if (!missing) return;
        if (missing === 'offer') store.dispatch(PdpAction.loadOffer());
        else if (missing === 'day' && !isAbroad) takeDay();
        else press(radios().at(-1));
        await act(rest);
      }
    },
  };
};

test.each(Array.from({ length: 10 }, (_, index) => index + 1))(
  'whatever is tapped while replies are late, lost and out of order, the page orders what it shows (%i)',
  async (seed) => {
    const random = dice(seed);
    // Ten seeds over five gifts: each gift gets two runs.
    const { productId, places } = gifts[seed % gifts.length] as (typeof gifts)[number];
    const { page, leave } = await openPage(request(productId));
    const shopper = shopperOf(page, random, places);
    await shopper.travel();
    // Slots may close while they are looked at.
    ahead = random.below(3) ? 0 : random.below(12) * HOUR;
    const { unmount } = render(<Delivery page={page} />, { wrapper });

    for (let round = 0; round < 3; round += 1) {
      const isLossy = random.below(3) === 0;
      for (let reply = 0; reply < 60; reply += 1) {
        // In a lossy round about one reply in six fails; the others are merely late.
        const kind = isLossy && random.below(6) === 0 ? 'fail' : 'late';
        shop.faults.add({ operation: '*', kind, ms: random.below(50) });
      }
      const wanted = await shopper.tapAbout();
      shop.faults.clear();
      await act(rest);
      // The last wanted day can be insisted on only if no reply was lost, the clock was not moved
      // and the day is on offer at the place where the shopper ended up.
      if (!isLossy && !ahead && shown().calenderList.includes(wanted))
        expect(shown().selectedDeliveryDate).toBe(wanted);
    }

    const order = async () => {
      await shopper.complete();
      await act(() => page.ordering.addToCart(AppConstant.ADDTOCART));
      return (await cart())[0];
    };
    let line = await order();
    // Only a moved clock excuses a first order that books nothing, since the slot on show may have
    // closed.
    if (!line && ahead) {
      // The page has looked up by now what is still open.
      await act(() => pause(510));
      line = await order();
    }
    const { price } = shown().productPrice ?? {};
    // Without a line this is undefined, which does not equal [], so an order that never arrived
    // fails here too. Otherwise a failure lists the words that the page lacks.
    expect(line && wordsOf(line).filter((words) => !isOnPage(words))).toEqual([]);
    expect(line && line.price / 100).toBe(price);
    const { start = '', end = '', price: cost = 0 } = line?.booking ?? {};
    expect(line?.fields).toMatchObject({ price: `${price}`, shippingCost: `${cost / 100}` });
    // Fields without dynamic times fall back to the booked ones, which makes the next check hold
    // by itself. Where they are present, the booked time has to contain them.
    const { dynamicStartTime = start, dynamicEndTime = end } = line?.fields ?? {};
    expect([start, end]).toEqual([dynamicStartTime, dynamicEndTime].map(expect.stringContaining));
    unmount();
    leave();
  },
);
