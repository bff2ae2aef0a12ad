/*
 * Runs the tracker from its operations to the server at customerDataHost and compares what that
 * server says it took. A wrapper around fetch stands in between, so a test can have posts refused
 * or left hanging and can count them. Operations that send events are not awaited, so results are
 * found by asking the server again until they are there. The server's list and `seen` carry over
 * from test to test, so each test must collect the events it causes, and the first test has to
 * stay first.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { pause } from '@/base/pause';
import { asRecord, asRecords, type LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import { Preferences } from '@/config/preferences';
import { settings } from '@/config/settings';
import { Api } from '@/network/transport';
import { device } from '@/platform/device';
import { notifications } from '@/platform/notifications';
import { testShop } from '../../../scripts/testShop';
import type { CDPCommonObject } from './envelope';
import { CDPAnalyticsTracker as Tracker } from './tracker';

// perSystem looks up phone.system when it is called, and the factory gives everyone the same
// object, so a later change of system reaches modules that were loaded before.
jest.mock('@/platform/system', () => {
  const phone = { system: 'android', perSystem: (values: LooseRecord) => values[phone.system] };
  return phone;
});
const usePhone = (system: 'android' | 'ios') =>
  Object.assign(jest.requireMock<object>('@/platform/system'), { system });

testShop();
let nodeFetch: typeof fetch;
/** What the platform does with the next posts, in place of taking them. */
let refusals: (() => Promise<Response>)[] = [];
let posts = 0;
/**
 * Posts under way now. It is not reset between tests, since each post takes itself off again when
 * it ends.
 */
let open = 0;
let mostOpen = 0;

/**
 * Makes a new Response on each call: a body can be read only once, and one function may serve
 * several posts in refusals.
 */
const answering =
  (status: number, text = '') =>
  async () =>
    new Response(text, { status });
const hanging = () => new Promise<Response>(() => undefined);

beforeAll(() => {
  // Kept so that told can ask the server without being counted, refused or held up.
  nodeFetch = globalThis.fetch;
  globalThis.fetch = async (address, init) => {
    posts += 1;
    open += 1;
    mostOpen = Math.max(mostOpen, open);
    // Refusals are used up in order, one for each post; once they run out, posts reach the server.
    const answer = refusals.shift() ?? (() => nodeFetch(address, init));
    // A prepared refusal knows nothing of the signal, so the rejection that a real fetch gives on
    // abort is made here.
    const givenUp = new Promise<Response>((_, reject) =>
      init?.signal?.addEventListener('abort', () => reject(new Error('aborted'))),
    );
    return Promise.race([answer(), givenUp]).finally(() => {
      open -= 1;
    });
  };
});

type Told = LooseRecord & { common: CDPCommonObject };
const told = async (kind: 'registrations' | 'events') =>
  asRecords(asRecord(await (await nodeFetch(`${settings.customerDataHost}/told`)).json())[kind]);
/**
 * How many events of the server's list earlier calls have passed. AsyncStorage.clear does not
 * empty that list, so this is not reset either.
 */
let seen = 0;
/** The next events that the platform takes; waits until they have arrived. */
const nextEvents = async (count: number): Promise<Told[]> => {
  // With seen at 4 and a count of 3, this asks until the list holds 7 and gives the last 3. If too
  // few arrive, it goes on until the test times out.
  for (;;) {
    const events = await told('events');
    if (events.length >= seen + count) {
      seen = events.length;
      return events.slice(-count) as Told[];
    }
    await pause(5);
  }
};

const { DEVICE_ID, NOTIFICATION_STATUS, isDeviceIDFetch } = Preferences;
const registered = async () => {
  while (!(await Preferences.getItem(DEVICE_ID))) await pause(5);
};

beforeEach(async () => {
  usePhone('android');
  jest.spyOn(device, 'uniqueId').mockResolvedValue('PHONE-7');
  jest.spyOn(notifications, 'areAllowed').mockResolvedValue(true);
  refusals = [];
  posts = 0;
  mostOpen = 0;
  // These two show up in expected places: 'Our Picks' as the clicked [our-picks], 'search' as
  // where cdp_onBack comes from.
  runValues.widgetClicked = 'Our Picks';
  runValues.fromBack = 'search';
  // Clearing comes before setting the flag: without '1' in isDeviceIDFetch, report drops every
  // event.
  await AsyncStorage.clear();
  await Preferences.setItem(isDeviceIDFetch, '1');
  await Preferences.setItem(Preferences.USER_AGENT, 'gifts/5');
});

test('a device is registered once; what happened before is never told', async () => {
  await AsyncStorage.clear();
  // Acts like one start of the app. setDeviceId is called twice to show that overlapping calls
  // make one post, and EARLY must add none. The count returned is the total since the test began.
  const start = async () => {
    Tracker.setDeviceId();
    Tracker.setDeviceId();
    Tracker.cdp_promoCode('EARLY');
    await pause();
    return posts;
  };
  expect(await start()).toBe(0);

  await Tracker.getNotificationPermissions();
  // Each of these answers leaves the device unregistered, so each next start posts once more and
  // the total goes 1, 2, 3. The fourth post finds no refusal and reaches the server.
  refusals = [answering(201, 'ID'), answering(200, ''), async () => Promise.reject(new Error('no network'))];
  for (const tries of [1, 2, 3]) expect(await start()).toBe(tries);

  expect(await start()).toBe(4);
  await registered();
  expect(await told('registrations')).toEqual([
    {
      ename: 'registration',
      dname: '127.0.0.1',
      dev: { dId: '', appos: 'android' },
      fngId: 'PHONE-7',
      wegId: '',
      webPush: 'true',
    },
  ]);

  await Preferences.removeItem(isDeviceIDFetch);
  // With DEVICE_ID still stored, a start makes no new registration, but it must bring the flag
  // back, or LATE would be dropped.
  expect(await start()).toBe(4);
  Tracker.cdp_promoCode('LATE');
  expect(await nextEvents(1)).toMatchObject([{ code: 'LATE' }]);
  // The whole list holds LATE alone, so none of the six EARLY codes got through. This needs a
  // server that has taken no events before.
  expect(await told('events')).toHaveLength(1);
});

test.each([
  ['twice arrives', 2, ['FIRST', 'SECOND']],
  ['three times is given up', 3, ['SECOND']],
])('an event that is refused %s', async (_what, times, arrived) => {
  // SECOND waits until FIRST is delivered or given up, so the refusals all fall on FIRST.
  refusals = Array(times).fill(answering(500));
  Tracker.cdp_promoCode('FIRST');
  Tracker.cdp_promoCode('SECOND');
  expect((await nextEvents(arrived.length)).map(({ code }) => code)).toEqual(arrived);
  // Both cases make four posts: two refusals, FIRST taken and SECOND taken, or three refusals and
  // SECOND taken.
  expect(posts).toBe(4);
});

test('a platform that hangs holds one connection, and only for a while', async () => {
  Api.timeout = 300;
  // Both hang on A: its first two tries are aborted after 300 ms each and the third arrives, so B
  // and C wait some 600 ms.
  refusals = [hanging, hanging];
  for (const code of ['A', 'B', 'C']) Tracker.cdp_promoCode(code);
  expect((await nextEvents(3)).map(({ code }) => code)).toEqual(['A', 'B', 'C']);
  expect(mostOpen).toBe(1);
  Api.timeout = 30_000;
});

test('who and where the shopper is goes along with every event', async () => {
  const envelope = () =>
    new Promise<CDPCommonObject>((resolve) =>
      Tracker.getCommonObject('home', 'info', ' Proceed  to Checkout ', '', ({ common }) => resolve(common)),
    );
  // The clicked text is trimmed, put in lower case and each space inside becomes a hyphen, so two
  // spaces give two. Without a stored DEVICE_ID, dId is the phone's own id.
  const guest = {
    ename: '',
    dname: '127.0.0.1',
    dev: { dId: 'PHONE-7', ua: 'gifts/5', appos: 'Android', appversion: '', pfspec: 'app' },
    user: { id: '', cur: 'INR' },
    webPush: '',
    wegId: '',
    fngId: 'PHONE-7',
    pgloc: { from: 'home', to: 'info', clikd: 'proceed--to-checkout' },
    pageName: '',
  };
  expect(await envelope()).toMatchObject(guest);

  await Preferences.setItem(Preferences.EMAIL, 'asha@example.com');
  await Preferences.setItem(DEVICE_ID, 'KNOWN');
  expect(await envelope()).toMatchObject({
    dev: { dId: 'KNOWN' },
    user: { id: 'asha@example.com' },
    fngId: 'PHONE-7',
  });

  usePhone('ios');
  // On iOS fngId is empty before a registration has been made; on Android it was PHONE-7 from the
  // start.
  expect(await envelope()).toMatchObject({ dev: { dId: 'KNOWN', appos: 'ios' }, fngId: '' });
  await Preferences.removeItem(DEVICE_ID);
  await Preferences.setItem(NOTIFICATION_STATUS, 'false');
  Tracker.setDeviceId();
  await registered();
  expect(await envelope()).toMatchObject({
    dev: { dId: 'known-PHONE-7' },
    fngId: 'PHONE-7',
    webPush: 'false',
  });

  // Pages wait for the record, whatever happens to the device's store.
  jest.spyOn(AsyncStorage, 'multiGet').mockRejectedValueOnce(new Error('no store'));
  // A failed read costs what the store holds, such as the email, while the place given by the
  // caller still arrives.
  expect(await envelope()).toMatchObject({ user: { id: '' }, pgloc: { to: 'info' } });
});

/** What screens have in their hands. */
interface Records {
  word?: string;
  amount?: number;
  gift?: LooseRecord;
  list?: LooseRecord[];
}
/**
 * index counts from 0; cdp_productSend tells it as pos 3.
 */
const gift = { productId: 'ROSE', productName: 'Roses', price: { listPrice: 850 }, index: 2 };
const full: Records = { word: 'Roses', amount: 850, gift, list: [gift] };
/**
 * Holds an empty word, a null price and no amount, the values that must not end up as text in an
 * event.
 */
const sparse: Records = { word: '', gift: { price: { price: null } }, list: [] };

/** Type, origin and destination, what was clicked, and the page group. */
const placeOf = ({ common: { ename, pgloc, pageName } }: Told) =>
  `${ename}: ${pgloc.from}>${pgloc.to} [${pgloc.clikd}] ${pageName}`;

/**
 * A pageload carries all five parts each time, so a case overrides only those it fills.
 */
const noPageLoad = { item: {}, menu: {}, findGift: {}, search: {}, productDetail: {} };
const seenGift = { Id: 'Roses', price: 850, currency: 'inr', freeflow: '~~' };

type Case = [operation: string, report: (given: Records) => void, place: string, told: LooseRecord];
/**
 * Some expected values are not in the call: [our-picks] in cdp_pagination comes from
 * runValues.widgetClicked, and Other in cdp_hamburger is used when no page group is given.
 * cdp_search shows that the page name PdpPage is told as pdp.
 */
const browsing: Case[] = [
  [
    'cdp_hamburger',
    ({ word, amount }) =>
      Tracker.cdp_hamburger('', 'plp~c', 'menu', 'By Category', 'Gifts', 'P', word, amount),
    'pageload: >plp~c [menu] Other',
    {
      ...noPageLoad,
      menu: { pos: 850, grgParent: 'By Category', gParent: 'Gifts', parent: 'P', clicked: 'Roses' },
    },
  ],
  [
    'cdp_occMenu',
    ({ word, amount }) => Tracker.cdp_occMenu('home', 'plp~c', 'occasion', '', word, amount, 'HOME'),
    'pageload: home>plp~c [occasion] HOME',
    { ...noPageLoad, item: { from: '', name: 'Roses', position: 850 } },
  ],
  [
    'cdp_widget',
    ({ word, list }) => Tracker.cdp_widget('home', 'home', word, 'products', 'New', 1, list, 'HOME_WIDGET'),
    'widgetdisplay: home>home [roses] HOME_WIDGET',
    { widg: { tyCat: 'products', tyNam: 'New', wdpos: 1, attr: [gift] } },
  ],
  [
    'cdp_product',
    ({ word, amount }) =>
      Tracker.cdp_product('pdp', 'pdp', 'For You', 'products', 'New', 1, 'ROSE', amount, 3, word, '', 'PDP'),
    'pageload: pdp>pdp [for-you] PDP',
    {
      ...noPageLoad,
      item: {
        tyCat: 'products',
        tyNam: 'New',
        wdpos: 1,
        Id: 'ROSE',
        pri: 850,
        pos: 3,
        label: 'Roses',
        freeflow: '',
      },
    },
  ],
  [
    'cdp_search',
    ({ word, amount }) => Tracker.cdp_search('PdpPage', 'plp', 'search', '', 'ro', word, amount, 'Other'),
    'pageload: pdp>plp [search] Other',
    { ...noPageLoad, search: { inputvalue: 'ro', from: '', value: 'Roses', pos: 850 } },
  ],
  [
    'cdp_searchlist',
    ({ word, list }) => Tracker.cdp_searchlist('home', '', '', word, list),
    'searchlist: home> [] Other',
    { searchList: { searchValue: 'Roses', searchjson: [gift] } },
  ],
  [
    'cdp_findGift',
    ({ word }) => Tracker.cdp_findGift('home', 'plp', 'findGift', word, 'Cakes', '', '', 'HOME'),
    'pageload: home>plp [findgift] HOME',
    { ...noPageLoad, findGift: { occtype: 'Roses', gftype: 'Cakes', date: '', city: '' } },
  ],
  [
    'cdp_pagination',
    ({ amount, list }) => Tracker.cdp_pagination('home', 'plp~c', 20, amount, list, 'PLP'),
    'productlist: home>plp~c [our-picks] PLP',
    { product: { totProduct: 850, shown: 20 }, productList: [gift] },
  ],
  [
    'cdp_sorting',
    ({ word }) => Tracker.cdp_sorting(word, 'PLP'),
    'sort: plp>plp [sort] PLP',
    { sortby: 'Roses' },
  ],
  [
    'cdp_productSend',
    (given) => Tracker.cdp_productSend('plp~c', given.gift, 'PLP'),
    'pageload: plp~c>pdp [our-picks] PLP',
    {
      ...noPageLoad,
      item: { Id: 'ROSE', pri: 850, pos: 3, label: 'Roses', grid: '2X1', freeflow: '' },
      productDetail: { Id: 'ROSE', price: 850, currency: 'INR', freeflow: '' },
    },
  ],
  [
    'cdp_plpBanner',
    ({ word, amount }) => Tracker.cdp_plpBanner('home', '/a.jpg', 'Sale', amount, word, 'PLP'),
    'pageload: home>plp~Roses [our-picks] PLP',
    { ...noPageLoad, item: { position: 850, src: '/a.jpg', alt: 'Sale' } },
  ],
  ['cdp_onBack', () => Tracker.cdp_onBack('home'), 'pageload: search>home [back] HOME', noPageLoad],
  ['cdp_onBack', () => Tracker.cdp_onBack('plp~c'), 'pageload: search>plp~c [back] PLP~C', noPageLoad],
  ['cdp_onBack', () => Tracker.cdp_onBack(), 'pageload: search> [back] other', noPageLoad],
  [
    'cdp_gateClickEvent',
    ({ word }) => Tracker.cdp_gateClickEvent('home', { device: 'app', city: word }, 'Gate_Viewed'),
    'Gate_Viewed: home> [] ',
    { device: 'app', city: 'Roses' },
  ],
];

/**
 * cdp_addProduct stands twice because its fourth argument picks the event: 'AddToCart' gives
 * addtocart, undefined gives buynow. cdp_productGet and cdp_digital_product get the gift as a
 * record and as single arguments, yet must tell the same productDetail.
 */
const productPage: Case[] = [
  [
    'cdp_productGet',
    ({ word, amount }) =>
      Tracker.cdp_productGet(
        { ...seenGift, from: 'plp', next: 'pdp', productId: word, price: amount },
        'PDP',
      ),
    'productdetail: plp>pdp [our-picks] PDP',
    { productDetail: seenGift },
  ],
  [
    'cdp_digital_product',
    ({ word, amount, list }) =>
      Tracker.cdp_digital_product(
        list,
        2,
        true,
        'M',
        'T',
        word,
        amount,
        'inr',
        '~~',
        'pdp',
        'pdp',
        'continue',
      ),
    'productdetail: pdp>pdp [continue] PDP',
    { productDetail: seenGift, digital: { images: [gift], noi: 2, msg: true, model: 'M', type: 'T' } },
  ],
  [
    'cdp_addProduct',
    (given) => Tracker.cdp_addProduct('plp', 'pdp', given.gift, 'AddToCart', 'PDP'),
    'addtocart: plp>pdp [] PDP',
    { productDetail: gift },
  ],
  [
    'cdp_addProduct',
    (given) => Tracker.cdp_addProduct('plp', 'pdp', given.gift, undefined, 'PDP'),
    'buynow: plp>pdp [] PDP',
    { productDetail: gift },
  ],
  [
    'cdp_imageTouch',
    ({ amount }) => Tracker.cdp_imageTouch('/a.jpg', amount, 'Click', 'PDP'),
    'imageclick: pdp>images [click] PDP',
    { imageDetail: { imageUrl: '/a.jpg', index: 850 } },
  ],
  [
    'cdp_description',
    () => Tracker.cdp_description('plp', 'pdp', true, 'PDP'),
    'productdescription: plp>pdp [] PDP',
    { description: true },
  ],
  [
    'cdp_getLocation',
    ({ word }) => Tracker.cdp_getLocation('plp', 'pdp', '560038', false, word, 'PDP'),
    'location: plp>pdp [] PDP',
    { location: { pin: '560038', avail: false, pid: 'Roses' } },
  ],
  [
    'cdp_delivery',
    ({ word, amount }) => Tracker.cdp_delivery('plp', '14-03-2027', '1', word, amount, '09:00-13:00'),
    'deliverydate: plp>pdp [] Other',
    { delDate: { date: '14-03-2027', days: '1', shiptype: 'Roses', shippri: 850, time: '09:00-13:00' } },
  ],
  [
    'cdp_addonload',
    ({ list }) => Tracker.cdp_addonload('pdp', 'AddonScreen', 'Y', 'ROSE', list),
    'addon: pdp>AddonScreen [buy-now] Other',
    { addOn: { from: 'Buy now', productFor: 'ROSE', product: [gift] } },
  ],
  [
    'cdp_addon',
    ({ list }) => Tracker.cdp_addon('pdp', 'AddonScreen', 'addon', 'ROSE', list),
    'addonadd: pdp>AddonScreen [addon] Other',
    { from: 'addon', proforid: 'ROSE', addOnadd: [gift] },
  ],
];

/**
 * Many of these operations set much of the place themselves: cdp_proceedToCheckout takes no
 * arguments and still tells CART, CheckOut and the click.
 */
const checkout: Case[] = [
  [
    'cdp_cartDetail',
    ({ word }) => Tracker.cdp_cartDetail('home', 'CART', word),
    'cartvalue: home>CART [] Other',
    { cartValue: 'Roses' },
  ],
  [
    'cdp_removePro',
    ({ word }) => Tracker.cdp_removePro('home', 'CART', 'VISIT', word),
    'removefromcart: home>CART [delete] Other',
    { cartid: 'VISIT', proids: 'Roses' },
  ],
  [
    'cdp_proceedToCheckout',
    () => Tracker.cdp_proceedToCheckout(),
    'pageload: CART>CheckOut [proceed-to-checkout] Other',
    noPageLoad,
  ],
  [
    'cdp_addonslide',
    ({ list }) => Tracker.cdp_addonslide('CART', list),
    'addoninteraction: CART>CheckOut [place-order] Other',
    { addOnInteraction: [gift] },
  ],
  [
    'cdp_cardMess',
    ({ word }) => Tracker.cdp_cardMess('Birthday', 'T1', 'Ravi', word, 'Asha'),
    'cardmessage: CheckOut>cardmessage [] Other',
    { card: { card: { occat: 'Birthday', temsg: 'T1', dear: 'Ravi', from: 'Asha', custmsg: 'Roses' } } },
  ],
  [
    'cdp_promoCode',
    ({ word }) => Tracker.cdp_promoCode(word),
    'promocode: CheckOut>promocode [apply] Other',
    { code: 'Roses' },
  ],
  [
    'cdp_focusOut',
    ({ word }) => Tracker.cdp_focusOut('myaccount', word),
    'addressform: myaccount>address [] Other',
    { inputval: 'Roses' },
  ],
  [
    'cdp_addAddress',
    (given) => Tracker.cdp_addAddress('CheckOut', 'New Address', given.gift),
    'fulladdress: CheckOut>address [new-address] Other',
    { address: gift },
  ],
  [
    'cdp_payList',
    ({ list }) => Tracker.cdp_payList('CheckOut', list),
    'paymentoptions: CheckOut>payment [] Other',
    { payOption: { paylist: [gift] } },
  ],
  [
    'cdp_payment',
    (given) => Tracker.cdp_payment('Net Banking', given.gift),
    'paynow: payment> [net-banking] Other',
    { paynow: gift },
  ],
  [
    'cdp_paystatus',
    () => Tracker.cdp_paystatus(false),
    'paymentstatus: CheckOut>payment [] Other',
    { status: false },
  ],
];

test.each([...browsing, ...productPage, ...checkout])(
  '%s tells the platform',
  async (_operation, report, place, details) => {
    // Events go out one after the other, so the first of the three belongs to full.
    for (const given of [full, sparse, {}]) report(given);
    const events = await nextEvents(3);
    const [first] = events;
    if (!first) throw new Error('no event');
    const { common: _common, ...rest } = first;
    expect([placeOf(first), rest]).toEqual([place, details]);
    // Unknown values are left out as JSON is made; what this catches is one that was built into a
    // text, or that sits in a list, where undefined becomes null.
    expect(JSON.stringify(events)).not.toMatch(/undefined|null|NaN/);
  },
);

test('a login is told by its kind, and without the access token', async () => {
  await Preferences.setItem(Preferences.USER_ID, 'C1');
  await Preferences.setItem(Preferences.LOGIN_TYPE, 'google_Login');
  await Preferences.setItem(
    Preferences.USER_DATA,
    JSON.stringify({ customerId: 'C1', firstName: 'Asha', accessToken: 'S3CRET' }),
  );
  Tracker.cdp_login('login', 'HOME');
  const [event] = await nextEvents(1);
  // 'google_Login' is told as 'googlelogin', both as the click and in login.from.
  expect(event && placeOf(event)).toBe('login: login>HOME [googlelogin] Other');
  expect(event?.login).toMatchObject({ from: 'googlelogin', id: 'C1', resjson: { firstName: 'Asha' } });
  expect(JSON.stringify(event)).not.toContain('S3CRET');

  await AsyncStorage.clear();
  // The clear above also removed the flag, and without it report would drop this login.
  await Preferences.setItem(isDeviceIDFetch, '1');
  Tracker.cdp_login();
  expect(await nextEvents(1)).toMatchObject([
    { login: { from: 'normallogin', id: '', resjson: { customerId: '', emailAddressExists: false } } },
  ]);
});
