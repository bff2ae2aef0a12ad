/*
 * Checks that a page left open catches up with what has changed behind its back. Each row of the
 * tables tells how to open a page, what it reads, what then changes in the test shop, and what it
 * must read afterwards. `check` plays a row in that order and moves the clock on before the
 * shopper returns. The suites differ in the return: a page above closes, the app becomes active,
 * or the row brings its own step. Shop, store, clock and navigation are shared by the rows, so the
 * setup before each test puts the starting point back.
 */
import { waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { pause } from '@/base/pause';
import type { CartCalendarData } from '@/base/routes/listsAndDates';
import { AppConstant } from '@/config/constants';
import * as alert from '@/platform/alert';
import * as appUpdates from '@/platform/appUpdates';
import { journal } from '@/platform/journal';
import * as reachability from '@/platform/reachability';
import { AddressAction } from '@/store/addressBook';
import { CartCountAction } from '@/store/cartCount';
import store from '@/store/store';
import { fillCart } from '../../scripts/fillCart';
import { setTime } from '../../scripts/testClock';
import { testNavigation } from '../../scripts/testNavigation';
import { testShop } from '../../scripts/testShop';
import { bookEntry } from '../../shop/addresses';
import { findGift } from '../../shop/catalogue';
import { known } from '../../shop/catalogue/known';
import type { Person } from '../../shop/people';
import { EditProfileModel } from './account/profile/editProfileModel';
import { MyReminderModel } from './account/reminders/myReminderModel';
import { MyAddressModel } from './address/book/myAddressModel';
import { EditAddressModel } from './address/form/editAddressModel';
import { CartModel } from './cart/cartModel';
import { DaCalenderModel } from './daysAndSlots/calendar/calendarModel';
import { HomeModel } from './home/homeModel';
import { TrackOrderModel } from './orders/tracking/trackOrderModel';
import { openPage, request, sendTo, takeDay, takeSlot } from './product/testPage';
import type { ScreenModel } from './screenModel';
import { TicketHistoryModel } from './support/tickets/ticketHistoryModel';

/**
 * Ten hours apart with one midnight between them, so 1 March is today at the first time and
 * yesterday at the second.
 */
const EVENING = '2027-03-01T22:00:00+05:30';
const MORNING = '2027-03-02T08:00:00+05:30';
const shop = testShop(EVENING);
/**
 * Presses the first button of an alert at once, if it has one, so code that waits for the press
 * goes on. The default of [] covers alerts without buttons. The calls stay recorded, and the
 * sold-out row reads the title from them.
 */
const showAlert = jest
  .spyOn(alert, 'showAlert')
  .mockImplementation((_title, _text, [ok] = []) => ok?.onPress?.());
/**
 * Records the subscriptions, so that `takeUpPhone` can call their handlers itself.
 */
const listen = jest.spyOn(AppState, 'addEventListener');
// Home asks a store that no test reaches, and would say so at any time.
jest.spyOn(appUpdates, 'getStoreVersion').mockResolvedValue('');
const { navigation } = testNavigation();
/**
 * Two neighbouring days: the calendar row expects the first at the head of the list in the
 * evening, and the second after midnight. The cast allows the product and delivery details to stay
 * empty.
 */
const gift = {
  calenderList: ['01-03-2027', '02-03-2027'],
  productId: known.cakeOfThreeChoices,
  pinCode: '560038',
  countryGeoId: 'india',
  productDetails: {},
  deliveryDetails: {},
} as unknown as CartCalendarData;

/**
 * `says` is a function, not a value, because `check` reads it again and again until it matches.
 */
interface Opened {
  page: ScreenModel<object>;
  /** What the shopper reads. */
  says(): unknown;
}

/** A page that stays open while another phone, customer care or the night changes what it shows. */
type Row = [
  name: string,
  open: (asha: Person) => Opened | Promise<Opened>,
  before: unknown,
  change: (asha: Person) => unknown,
  after: unknown,
];

/**
 * Focuses the page before handing it over, so these rows begin with the page in front. The rows of
 * `steps` skip this helper.
 */
const inFront = <Page extends ScreenModel<object>>(page: Page, says: (page: Page) => unknown): Opened => {
  page.focus();
  return { page, says: () => says(page) };
};
/**
 * The outer call picks what to read while the table is built. The inner one makes the model only
 * when the row runs, after the clock and the shopper have been set.
 */
const openHome = (says: (home: HomeModel) => unknown) => () => {
  const home = new HomeModel({}, navigation);
  home.draw();
  return inFront(home, says);
};

/**
 * These rows run twice, once for each way of coming back. A change edits the shop's own data in
 * place or moves the clock, and does not touch the page, which has to ask again to learn of it.
 */
const pages: Row[] = [
  [
    'Edit Profile',
    () => {
      const page = new EditProfileModel(navigation);
      // Typed but not saved. The return must bring the new phone number and still leave this name,
      // although the last name in the shop changes too.
      page.form.type('name', 'Asha Iyer');
      return inFront(page, ({ form }) => [form.values.name, form.values.phone]);
    },
    ['Asha Iyer', '9876543210'],
    (asha) => Object.assign(asha, { lastName: 'Menon', phone: '9000000001' }),
    ['Asha Iyer', '9000000001'],
  ],
  [
    'Edit Address',
    ({ addresses: [, kamala] }) => {
      const item = kamala ? bookEntry(kamala) : {};
      const page = new EditAddressModel({ item, sInfo: {}, onAddressEdited: jest.fn() }, navigation);
      return inFront(page, ({ form }) => form.values.phone);
    },
    '9845012345',
    ({ addresses: [, kamala] }) => Object.assign(kamala ?? {}, { phone: '9000000001' }),
    '9000000001',
  ],
  [
    'Edit Reminder',
    async () => {
      const page = new MyReminderModel({}, navigation);
      // Reminder 1 is the one written anew before each test, with the note 'Likes tea'. The form
      // is filled before the page comes to the front.
      await page.edit({ occasionReminderId: '1' });
      return inFront(page, ({ form }) => form.fields.values.note);
    },
    'Likes tea',
    ({ reminders: [reminder] }) => Object.assign(reminder ?? {}, { note: 'Likes coffee' }),
    'Likes coffee',
  ],
  [
    'Ticket History',
    () => {
      const page = new TicketHistoryModel({}, navigation);
      // Undefined while the list has no ticket, which makes `waitFor` try again until the count is
      // there.
      return inFront(page, ({ store: { getState } }) => getState().queryList[0]?.communications.length);
    },
    2,
    ({ tickets }) => tickets?.[0]?.messages.push({ at: Date.now(), text: 'Is she in?', pictures: [] }),
    4,
  ],
  [
    'Order Details',
    () => {
      const order = { orderId: '12340003', subOrderId: '22340003' };
      const page = new TrackOrderModel(
        { subOrderId: order.subOrderId, subOrderDetailData: order },
        navigation,
      );
      return inFront(page, ({ store }) => {
        const { isLoading, subOrderDetails } = store.getState();
        // False while loading, which equals neither status, so the check waits for the answer.
        // Nobody edits this order: moving the clock from 1 to 5 March is the whole change.
        return !isLoading && subOrderDetails?.subOrderStatus;
      });
    },
    'Shipped',
    () => setTime('2027-03-05T08:00:00+05:30'),
    'Delivered',
  ],
  [
    'the strip on home',
    openHome(() => store.getState().confirmOrder.confirmOrderData.map((order) => order.subOrderStatus)),
    ['Shipped'],
    ({ orders }) => Object.assign(orders.at(-1) ?? {}, { paidAt: Date.now() }),
    ['Confirmed', 'Shipped'],
  ],
];

/**
 * Only the clock changes here, from 22:00 to 08:00 the next day. These rows run with the return
 * from another app alone.
 */
const nights: Row[] = [
  [
    'home',
    openHome(({ store: { getState } }) => getState().countdown?.deliveryDay),
    "Tomorrow's ",
    () => setTime(MORNING),
    "Today's ",
  ],
  [
    'the day page of the cart',
    () => {
      const page = new DaCalenderModel({ data: gift, returnData: jest.fn() }, navigation);
      return inFront(page, ({ store: { getState } }) => getState().calenderList[0]);
    },
    '01-03-2027',
    () => setTime(MORNING),
    '02-03-2027',
  ],
];

/** Here the next step asks. */
const steps: [...row: Row, next: (page: ScreenModel<object>) => unknown][] = [
  [
    'Saved Addresses, when it opens after the sheet for the place',
    async () => {
      // Fills the shared address book before the page exists. The page is handed over without
      // focus, so its first focus is the step under test; by then the first address is gone and
      // the second has moved up.
      await store.dispatch(AddressAction.fetchAddresses({ viewIndex: 0 }));
      const says = () => store.getState().addressReducer.addressList[0]?.toName;
      return { page: new MyAddressModel({}, navigation), says };
    },
    'Asha Rao',
    (asha) => asha.addresses.shift(),
    'Kamala Rao',
    (page) => page.focus(),
  ],
  [
    'the icon of the cart, when that is read',
    async (asha) => {
      // The same cake for two different days makes two entries. Removing the first in the shop
      // leaves 1, while the shared count still holds 2 until the cart page comes to the front.
      const cake = { productId: known.cakeFromTomorrow, place: '560038', placeName: 'Bengaluru', inDays: 2 };
      fillCart(shop, asha, [cake, { ...cake, inDays: 3 }]);
      await store.dispatch(CartCountAction.fetchCartCount());
      return { page: new CartModel({}, navigation), says: () => store.getState().cartCount.count };
    },
    2,
    (asha) => asha.cart.shift(),
    1,
    (page) => page.focus(),
  ],
  [
    'a gift that is sold out, when it is ordered',
    async () => {
      // Place, day and slot are chosen while the gift is in stock, so when it is ordered the stock
      // is what has changed. No alert has been shown before that, hence the expected `undefined`.
      const { page } = await openPage(request(gift.productId));
      await sendTo('560038');
      await takeDay(1);
      takeSlot(0);
      return { page, says: () => showAlert.mock.lastCall?.[0] };
    },
    undefined,
    () => Object.assign(findGift(gift.productId) ?? {}, { inStock: false }),
    'This gift is no longer available.',
    (page) =>
      (page as Awaited<ReturnType<typeof openPage>>['page']).ordering.addToCart(AppConstant.ADDTOCART),
  ],
];

// The clock is set first, so the login already happens in the evening. The stock is put back
// because the sold-out row leaves it false in the shared catalogue. The spies are cleared last:
// subscriptions and alerts from before the page opens do not count.
beforeEach(async () => {
  setTime(EVENING);
  shop.visitors.clear();
  Object.assign(findGift(gift.productId) ?? {}, { inStock: true });
  const reminder = { id: '1', name: 'Amma', occasion: 'Birthday', relation: 'Mother', day: '2027-11-30' };
  shop.asha().reminders = [{ ...reminder, note: 'Likes tea' }];
  await shop.logInAsha();
  listen.mockClear();
  showAlert.mockClear();
});

/**
 * The old text must show before anything changes; otherwise a page that had loaded late could pass
 * with the new text without having asked again.
 */
const check = async (
  [, open, before, change, after]: Row,
  comeBack: (page: ScreenModel<object>) => unknown,
): Promise<void> => {
  const { page, says } = await open(shop.asha());
  await waitFor(() => expect(says()).toEqual(before));
  change(shop.asha());
  wait();
  await comeBack(page);
  await waitFor(() => expect(says()).toEqual(after));
  page.blur();
  page.close();
};
/**
 * Counts from where the clock stands, so it adds to a change that has set it: 08:00 becomes 08:03.
 */
const wait = () => setTime(new Date(Date.now() + 3 * 60_000).toISOString());

const closePageAbove = (page: ScreenModel<object>) => {
  page.blur();
  page.focus();
};

/** Nobody has asked for anything: no tracker is told, and without a network the page just stays as it is. */
const takeUpPhone = async () => {
  // Calls the recorded handlers as if the app had come to the front, gives what they start 100 ms,
  // and then expects neither an alert nor a journal entry.
  const tell = async () => {
    for (const [, hear] of listen.mock.calls) hear('active');
    await pause(100);
    expect([showAlert.mock.calls, journal.entries]).toEqual([[], []]);
  };
  // Lets the work of opening the page end first, so its entries are cleared and not taken for
  // those of the return.
  await pause(100);
  journal.clear();
  // The first return finds no network and must stay quiet. The mock is removed even if that fails.
  // Three minutes later the second return has the network back and can fetch what `check` then
  // waits for.
  const network = jest.spyOn(reachability, 'isConnected').mockResolvedValue(false);
  await tell().finally(() => network.mockRestore());
  wait();
  await tell();
};

// `%s` prints the row's first entry, its name. A row of `steps` has a sixth entry, which is split
// off here and passed to `check` as the way to come back.
describe('who comes back reads what is true:', () => {
  test.each(pages)('%s, from the page above', (...row) => check(row, closePageAbove));
  test.each([...pages, ...nights])('%s, from another app', (...row) => check(row, takeUpPhone));
  test.each(steps)('%s', (...[name, open, before, change, after, next]) =>
    check([name, open, before, change, after], next),
  );
});
