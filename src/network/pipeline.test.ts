/*
 * Runs the request pipeline against a test shop whose faults are queued beforehand, then checks
 * both the reply that a caller gets and how often each operation was sent. A request passes from
 * `get` or `post` through the pipeline to the shop, and on the way it may renew the login, be sent
 * again or be given up. The tests share the shop, the stored preferences, the host, the time limit
 * and the global `fetch`; those that replace `fetch` keep the real one at hand or put it back
 * themselves.
 */
import { Alert } from 'react-native';
import { startMonitoring } from '@/app/monitoring';
import { pause } from '@/base/pause';
import { asList, asRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import { Preferences } from '@/config/preferences';
import { journal } from '@/platform/journal';
import { otherTabs } from '@/platform/otherTabs';
import { isConnected } from '@/platform/reachability';
import { testShop } from '../../scripts/testShop';
import { known } from '../../shop/catalogue/known';
import type { Fault } from '../../shop/faults';
import type { Person } from '../../shop/people';
import { ServerRequestHelper } from './pipeline';
import { loginEndings } from './relogin';
import { Api } from './transport';
import { type RequestParams, UrlBuilder } from './urls';

jest.mock('@/platform/reachability', () => ({ isConnected: jest.fn(async () => true) }));
// The mock keeps the listener that is registered while the modules load; a test further down takes
// it from the recorded calls to play a message from another tab.
jest.mock('@/platform/otherTabs', () => ({ otherTabs: { onChange: jest.fn() } }));

const shop = testShop();
/** Operations in the order in which they were sent. */
const sent = () => shop.sent.map(({ operation }) => operation);
const timesSent = (operation: string) => sent().filter((name) => name === operation).length;

/** Every test begins with Asha logged in. */
beforeEach(async () => {
  shop.visitors.clear();
  // One test empties the host and several shorten the time limit, so both are set anew before the
  // login, which needs them.
  runValues.host = `${shop.origin}/platform`;
  Api.timeout = 10_000;
  await shop.logInAsha();
  journal.clear();
});

const get = (operation: string, params?: RequestParams) =>
  ServerRequestHelper.getRequest(UrlBuilder.getRequestUrl(operation, params));
const post = (operation: string, params?: RequestParams) =>
  ServerRequestHelper.getRequest(UrlBuilder.getUrl(operation), 'Post', UrlBuilder.getPostRequestBody(params));
/**
 * Each reply is used up by one request, in the order given. After the last one the shop answers by
 * itself again, so a test can queue two failures and then expect a real result.
 */
const answer = (operation: string, ...replies: unknown[]) => {
  for (const reply of replies) shop.faults.add({ operation, kind: 'fail', reply });
};
const session = async () => (await Preferences.getItem(Preferences.SESSION_TOKEN)) ?? '';
const logOut = async () => {
  await post('logout');
  Preferences.clearLoginDetails();
};

const OK = { status: 200, data: 'fine' };
const FAILED = { status: 500 };

test('what a server writes as null is missing, however deep', async () => {
  answer('viewCart', {
    ...OK,
    note: null,
    days: ['02-03-2027', null, '04-03-2027'],
    gifts: [null, { price: null, name: 'Rose', addOns: [{ id: null }] }],
  });
  // A null among records is dropped from its list, but among plain texts it keeps its place: the
  // third day is still found at index 2. The strict comparison also fails for a key that is
  // present but undefined.
  const { days, ...reply } = asRecord(await get('viewCart'));
  expect(reply).toStrictEqual({ ...OK, gifts: [{ name: 'Rose', addOns: [{}] }] });
  expect(asList(days)[2]).toBe('04-03-2027');
});

test('a lost login is renewed silently, once for many requests, whenever they hear that it is lost', async () => {
  shop.visitors.forget(await session());
  // Two of the eight replies come 300 ms late and may tell of the loss when the renewal is already
  // over. Those requests must go on with the new login instead of starting a second renewal.
  shop.faults.add({ operation: 'userSavedAddresses', kind: 'late', ms: 300, times: 2 });
  const replies = await Promise.all(Array.from({ length: 8 }, () => get('userSavedAddresses')));
  expect(replies.map(({ status }) => status)).toEqual(Array(8).fill(200));
  expect(timesSent('loginByAccessToken')).toBe(1);
  expect(shop.visitors.of(await session()).visitor.person?.loginId).toBe(shop.asha().loginId);
});

describe('a login', () => {
  const lost = { status: 401 };
  const told = jest.fn();
  beforeAll(() => loginEndings.add(told));
  beforeEach(async () => {
    told.mockClear();
    await Preferences.setItem(Preferences.USER_ID, shop.asha().partyId);
    // Two lost replies, because each row below sends two requests at once.
    answer('userSavedAddresses', lost, lost);
  });

  const refused = (reply: unknown): Omit<Fault, 'operation'> => ({ kind: 'fail', reply });

  // Only an answer that turns the login down ends it. A time-out, a damaged text, a 500, a 103 or
  // missing keys say nothing about the token, so nobody is told, although the callers still get
  // their 401.
  test.each<[isOver: 'is over' | 'stays', what: string, Omit<Fault, 'operation'>, operation?: string]>([
    ['is over', 'refuses the token', refused(lost)],
    ['is over', 'forbids it', refused({ status: 403 })],
    ['is over', 'has succeeded in refusing it', refused({ status: 200, isLoggedIn: false })],
    ['is over', 'has closed the account', refused({ status: 400, userStatus: 'disabled' })],
    ['stays', 'does not answer', { kind: 'hang' }],
    ['stays', 'answers with half a text', { kind: 'malformed' }],
    ['stays', 'has failed', refused(FAILED)],
    ['stays', 'is not there', refused({ status: 103 })],
    ['stays', 'gives no keys', refused({ status: 200, data: {} }), 'getHashParams'],
  ])('%s when the server %s', async (isOver, _what, fault, operation = 'loginByAccessToken') => {
    Api.timeout = 300;
    shop.faults.add({ operation, ...fault });
    // The fault spoils one silent login only, so a second one would succeed and the callers would
    // not see 401. Their lost replies thus also show that the renewal is not repeated.
    expect(await Promise.all([get('userSavedAddresses'), get('userSavedAddresses')])).toEqual([lost, lost]);
    expect(told.mock.calls).toEqual(isOver === 'is over' ? [[shop.asha().partyId]] : []);
  });

  test('stays when its token has changed meanwhile, as another window may do', async () => {
    const { fetch } = globalThis;
    const held = jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
      const isRenewal = `${address}`.endsWith('loginByAccessToken');
      if (isRenewal) {
        // Only the first renewal is held up, so the real `fetch` goes back at once. The shop
        // changes its token before the request arrives and therefore refuses the old one; the new
        // token is stored before the pipeline sees the refusal. It must notice the change and log
        // in once more, which makes two logins and no ending.
        held.mockRestore();
        shop.asha().accessToken = 'newer';
      }
      const reply = await fetch(address, init);
      if (isRenewal) await Preferences.setItem(Preferences.USER_LOGIN_TOKEN, 'newer');
      return reply;
    });
    // Drops the two lost replies queued before each test; with one of them left over, the repeated
    // request would be turned away again.
    shop.faults.clear();
    answer('userSavedAddresses', lost);
    expect(await get('userSavedAddresses')).toMatchObject({ status: 200 });
    expect([told.mock.calls, timesSent('loginByAccessToken')]).toEqual([[], 2]);
  });
});

// The numbers are the sendings of `viewCart` and the silent logins. Server errors and lost logins
// count against one common limit: the second row is sent four times in all, with two logins in
// between, and keeps the last failure. In the third row the waiting `OK` is never reached.
test.each([
  ['a server error', [FAILED, { status: 103 }, OK], 3, 0, OK],
  [
    'server errors and lost logins together',
    [FAILED, { status: 401 }, { isLoggedIn: false, ...OK }, FAILED],
    4,
    2,
    FAILED,
  ],
  ['a reply without a status', [{ a: 1 }, { a: 2 }, { a: 3 }, { a: 4 }, OK], 4, 0, { a: 4 }],
  ['any other failure', [{ status: 404 }, OK], 1, 0, { status: 404 }],
])('%s is sent again at most three times', async (_what, replies, times, logins, result) => {
  answer('viewCart', ...replies);
  expect(await get('viewCart')).toEqual(result);
  expect([timesSent('viewCart'), timesSent('loginByAccessToken')]).toEqual([times, logins]);
});

test('a lost login stays lost for a guest, at logging out, and when the token is refused', async () => {
  const lost = { status: 401 };
  answer('logout', lost);
  expect(await post('logout')).toEqual(lost);
  expect(sent()).toEqual(['logout']);

  await Preferences.setItem(Preferences.USER_LOGIN_TOKEN, 'wrong');
  // The first reply meets a login whose token the shop refuses, so it stands. The other two are
  // left for the guest below, who gets the second lost reply without any attempt to log in.
  answer('viewCart', lost, OK, lost);
  expect(await get('viewCart')).toEqual(lost);

  await Preferences.setItem(Preferences.IS_LOGIN, '');
  shop.sent = [];
  expect(await get('viewCart')).toEqual(OK);
  expect(await get('viewCart')).toEqual(lost);
  expect(sent()).toEqual(['viewCart', 'viewCart']);
});

describe('an order', () => {
  const orders = () => shop.asha().orders;
  // Asha's other orders must not count, so those made here are told apart by their gateway.
  const newOrders = () => orders().filter(({ gateway }) => gateway === 'TEST');
  const placeOrder = () => post('createOrder', { checkOutPaymentId: 'TEST' });

  beforeEach(async () => {
    await post('addToCart', {
      add_product_id: known.plantByHand,
      pinCode: '560038',
      estimatedDateEnabled: 'Y',
      contactMechId: shop.asha().addresses[0]?.id,
    });
    // Forgets the filling of the cart, so that the tests count only what the order itself sends.
    shop.sent = [];
  });

  test('that failed is made when it is sent again', async () => {
    answer('createOrder', FAILED, { status: 401 });
    expect(await placeOrder()).toMatchObject({ status: 200, orderId: newOrders()[0]?.orderId });
    expect(newOrders()).toHaveLength(1);
  });

  // The shop has made the order and only its reply is damaged. The caller learns this from
  // `orderCreated`, and the order is not sent a second time.
  test('is made once when its reply cannot be read', async () => {
    shop.faults.add({ operation: 'createOrder', kind: 'malformed' });
    expect(await placeOrder()).toMatchObject({ orderCreated: true });
    expect([timesSent('createOrder'), newOrders().length]).toEqual([1, 1]);
  });

  test('is not sent again after a time-out, since it may still be made', async () => {
    shop.faults.add({ operation: 'createOrder', kind: 'hang' });
    Api.timeout = 300;
    expect(await placeOrder()).not.toHaveProperty('status');
    expect(timesSent('createOrder')).toBe(1);
  });

  // Success may be told by `status` or by `statusCode`. The first reply stands even though it says
  // that the login is lost.
  test.each([
    ['createOrder', { status: 200 }],
    ['initiatePayment', { statusCode: 200 }],
  ])('by %s is never sent again once it exists', async (operation, success) => {
    const made = { ...success, orderId: '1', isLoggedIn: false };
    answer(operation, made, FAILED);
    // After a failed order the pipeline asks for the cart count once. When that fails too, it
    // cannot tell whether the order exists, so it marks the failure with `orderCreated` and does
    // not send the order again.
    answer('cartItemCount', FAILED);
    expect(await post(operation)).toEqual(made);
    expect(await post(operation)).toEqual({ ...FAILED, orderCreated: true });
    expect(sent()).toEqual([operation, operation, 'cartItemCount']);
  });
});

describe('a gift', () => {
  const add = () =>
    post('addToCart', { add_product_id: known.plantByHand, pinCode: '560038', estimatedDateEnabled: 'Y' });
  const inCart = async () => asRecord((await get('cartItemCount')).data).carttotalquantity;

  // The numbers are the sendings and the pieces in the cart afterwards. A damaged reply leads to a
  // second sending but still to one piece. The queued 200 stands in for the shop's own work and
  // adds nothing, so one sending and no piece show that a reported success is not repeated, even
  // with a lost login in it.
  test.each([
    ['whose reply is damaged', 'malformed', undefined, 2, 1],
    ['whose reply tells of a lost login', 'fail', { status: 200, isLoggedIn: false }, 1, 0],
    ['that the server could not add', 'fail', FAILED, 2, 1],
    ['that a lost login kept out', 'fail', { status: 401 }, 2, 1],
  ] as const)('%s is added once at most', async (_what, kind, reply, times, pieces) => {
    shop.faults.add({ operation: 'addToCart', kind, reply });
    await add();
    expect([timesSent('addToCart'), await inCart()]).toEqual([times, pieces]);
  });

  test('is not said to be in the cart when each try put it into a session that nobody uses', async () => {
    const { fetch } = globalThis;
    const spy = jest.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
      const reply = await fetch(...request);
      // Stores another session after each reply and before the pipeline reads it, so the gift
      // always seems to lie in a session that the app has left. After four tries the caller gets a
      // reply without a status rather than a false success.
      await Preferences.setItem(Preferences.SESSION_TOKEN, shop.visitors.open().session);
      return reply;
    });
    answer('addToCart', ...Array(4).fill({ ...OK, JSESSIONID: 'unused' }));
    const reply = await add();
    spy.mockRestore();
    expect(reply).not.toHaveProperty('status');
    expect(timesSent('addToCart')).toBe(4);
  });

  test.each(['addToCart', 'viewCart'])(
    'of a new visitor is in the cart, also when %s is late',
    async (late) => {
      await Preferences.setItem(Preferences.IS_LOGIN, '');
      await Preferences.setItem(Preferences.SESSION_TOKEN, '');
      shop.faults.add({ operation: late, kind: 'late', ms: 200 });
      // Three first requests leave together without a session. If each were given one of its own,
      // the last reply could replace the session that holds the gift; delaying one of them by 200
      // ms tries both orders.
      await Promise.all([add(), get('viewCart'), get('category')]);
      expect(await inCart()).toBe(1);
    },
  );
});

test.each([
  'addToCart',
  'deleteCartItem',
  'addNewAddress',
  'addEditReminderes',
  'createTicketFromContactUs',
  'createticket',
  'updateticket',
  'validateCustomerOTP',
  'generateTokenForMobikwik',
  'somethingNew',
])('a server that knows no ids gets %s once when its reply is damaged', async (operation) => {
  // Without ids the shop could not tell a repeated change from a new one, so each of these goes
  // out once. `somethingNew` shows that an operation the pipeline does not know is treated with
  // the same care.
  shop.setKnowsIds(false);
  shop.faults.add({ operation, kind: 'malformed' });
  await post(operation);
  expect(shop.sent.map(({ headers }) => headers.has('idempotency-key'))).toEqual([false]);
});

test.each(['applyCouponCode', 'removeCouponCode'])(
  'and it gets %s again, so that the price is right',
  async (operation) => {
    shop.setKnowsIds(false);
    shop.faults.add({ operation, kind: 'malformed' });
    await get(operation);
    expect(sent()).toEqual([operation, operation]);
  },
);

test.each([
  'retryPayment',
  'retryInitiatePayment',
  'withdrawMoneyFromMobikwikWallet',
  'checkLazyPayAutoDebitOrOtpFlow',
  'doLazyPayPayment',
])('%s charges once, whatever the server says', async (operation) => {
  // Elsewhere each of these replies leads to another try or a new login. Here each must come
  // straight back, one sending for each call, since the money may have moved already.
  const replies = [FAILED, { isLoggedIn: false, ...OK }, { a: 1 }];
  answer(operation, ...replies);
  for (const reply of replies) expect(await post(operation)).toEqual(reply);
  expect(sent()).toEqual([operation, operation, operation]);

  // A refused login is refused before any money moves.
  answer(operation, { status: 401 }, OK);
  expect(await post(operation)).toEqual(OK);
});

describe('after a logout nobody is logged in', () => {
  const whoIsLoggedIn = async () => shop.visitors.of(await session()).visitor.person;

  test.each(['during', 'after'])('by a silent login whose reply comes %s it', async (when) => {
    let isAnswered = false;
    let deliver = () => {};
    const delivery = new Promise<void>((resolve) => {
      deliver = resolve;
    });
    const { fetch } = globalThis;
    // Lets the silent login reach the shop and be answered, but holds its reply back until
    // `deliver` is called. By then the shop has opened a session that the app must not take over.
    const held = jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
      const reply = await fetch(address, init);
      if (`${address}`.endsWith('loginByAccessToken')) {
        isAnswered = true;
        await delivery;
      }
      return reply;
    });
    answer('viewCart', { status: 401 });
    const cart = get('viewCart');
    // Waits until the shop has answered the login; otherwise the logout could begin before there
    // is a renewal to cross it.
    while (!isAnswered) await new Promise(setImmediate);

    const loggedOut = logOut();
    // In the `after` case the logout is complete before the login's reply is let through; in the
    // `during` case the reply arrives while the logout still runs.
    if (when === 'after') await loggedOut;
    deliver();
    await loggedOut;
    expect(await cart).toEqual({ status: 401 });
    expect(await whoIsLoggedIn()).toBeUndefined();
    expect(await Preferences.getItem(Preferences.USER_LOGIN_TOKEN)).toBe('');
    held.mockRestore();
  });

  test('by the session that the server did not end', async () => {
    // Four failures use up the first sending and its three repeats, so the shop still holds Asha's
    // session. The app must give that session up by itself.
    answer('logout', ...Array(4).fill(FAILED));
    await logOut();
    expect([timesSent('logout'), await whoIsLoggedIn()]).toEqual([4, undefined]);
  });

  test('before a slow server has heard of it, which then does not log the next person out', async () => {
    const ended = await session();
    const hasHeard = () => shop.visitors.of(ended).isLoginLost;
    shop.faults.add({ operation: 'logout', kind: 'late', ms: 4000 });
    await logOut();
    expect([hasHeard(), await whoIsLoggedIn()]).toEqual([false, undefined]);

    await shop.logInAsha();
    const next = await session();
    while (!hasHeard()) await pause(50);
    // The shop has now ended the old session; this pause gives its late reply time to arrive, and
    // it must not replace the session of the next login.
    await pause(100);
    expect(await session()).toBe(next);
  });
});

describe('what is lost on its way', () => {
  const reads = ['viewCart', 'storePaymentGatewayResponse'];
  const changes = ['addToCart', 'addAddonToCart', 'addNewAddress', 'applyCouponCode'];
  const [[, hearOfOtherTab] = []] = jest.mocked(otherTabs.onChange).mock.calls;
  const logInVikram = () => shop.logIn(shop.visitors.people.find('vikram.shah@example.com') as Person);

  // `again` lists what may be sent again once the connection breaks. If another person has logged
  // in meanwhile, only the reads are, because a change would land in the wrong account. After a
  // renewed login of the same person, or the login of a guest, the changes follow too.
  test.each<[end: string, who: string, meanwhile: () => Promise<unknown>, again: string[]]>([
    ['changes nothing for the next shopper', 'Asha', () => logOut().then(logInVikram), reads],
    [
      'changes nothing for who has logged in in another tab',
      'Asha',
      () => {
        hearOfOtherTab?.(shop.asha().partyId);
        return logInVikram();
      },
      reads,
    ],
    [
      'is sent again after a renewed login',
      'Asha',
      async () => {
        shop.visitors.forget(await session());
        // The shop no longer knows the session, so this read makes the pipeline log Asha in again.
        await get('userSavedAddresses');
      },
      [...reads, ...changes],
    ],
    ['is sent again after the login of a guest', 'a guest', logInVikram, [...reads, ...changes]],
  ])('%s', async (_end, who, meanwhile, again) => {
    if (who === 'a guest') {
      await Preferences.setItem(Preferences.IS_LOGIN, '');
      await Preferences.setItem(Preferences.SESSION_TOKEN, shop.visitors.open().session);
    }
    let breakOff = () => {};
    const end = new Promise<void>((resolve) => {
      breakOff = resolve;
    });
    const held = jest.spyOn(globalThis, 'fetch').mockImplementation(async (address) => {
      await end;
      // This one has arrived, in a session that is over.
      if (`${address}`.endsWith('addAddonToCart'))
        return Response.json({ ...OK, JSESSIONID: 'the last one' });
      throw new TypeError('Failed to fetch');
    });
    const all = [...reads, ...changes];
    const replies = all.map((operation) =>
      ['viewCart', 'applyCouponCode'].includes(operation) ? get(operation) : post(operation),
    );
    // All six requests have to be under way before the login changes, since the test is about the
    // shopper who began them.
    while (held.mock.calls.length < all.length) await new Promise(setImmediate);
    // The six held calls still wait for `end`, while everything from here on, repeats included,
    // goes to the shop.
    held.mockRestore();
    await meanwhile();
    shop.sent = [];
    breakOff();
    await Promise.all(replies);
    // Filtering the full list gives a fixed order and passes over the logins and other requests
    // sent in between.
    expect(all.filter((operation) => sent().includes(operation))).toEqual(again);
  });
});

test('a server that hangs or talks nonsense gives a reply without a status', async () => {
  Api.timeout = 100;
  shop.faults.add({ operation: 'viewCart', kind: 'hang' });
  // A time-out is not followed by another try, even for a plain read, whereas the damaged replies
  // below use up all four: one sending before and four now make five.
  expect(await get('viewCart')).toEqual({ error: expect.any(String) });
  expect(sent()).toEqual(['viewCart']);
  Api.timeout = 10_000;

  shop.faults.add({ operation: 'viewCart', kind: 'malformed', times: 4 });
  expect(await get('viewCart')).toEqual({ error: expect.any(String) });
  expect(timesSent('viewCart')).toBe(5);
});

test('a document of the content platform is asked for once, and only when its host is known', async () => {
  const ask = () => ServerRequestHelper.getRequest(UrlBuilder.getTalvo2Url('/home', '/lantern/'));
  answer('/lantern/v1/home', { status: 500, isLoggedIn: false });
  expect(await ask()).toEqual({ status: 500, isLoggedIn: false });
  // The address is built anew for each call, so the second one finds no host and ends with an
  // error before anything is sent.
  runValues.host = '';
  expect(await ask()).toEqual({ error: expect.any(String) });
  expect(sent()).toEqual(['lantern/v1/home']);
});

test('requests without a network send nothing and say so, once until the shopper has read it', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  jest.mocked(isConnected).mockResolvedValue(false);
  expect(await Promise.all([get('viewCart'), get('viewCart')])).toEqual([{}, {}]);
  expect(alert).toHaveBeenCalledTimes(1);
  // Presses the first button of the alert. Until then further requests stay silent; afterwards the
  // next one may warn again.
  alert.mock.calls[0]?.[2]?.[0]?.onPress?.();
  await get('viewCart');
  expect(alert).toHaveBeenCalledTimes(2);
  expect(sent()).toEqual([]);
  // The mocked value outlasts this test, and without the reset the later tests would send nothing.
  jest.mocked(isConnected).mockResolvedValue(true);
});

test('no secret reaches the journal or the console', async () => {
  const consoles = (['log', 'info', 'warn', 'error', 'debug'] as const).map((name) =>
    jest.spyOn(console, name).mockImplementation(),
  );
  const secrets = {
    cardNumber: '4111111111111111',
    cvv: '7372',
    OTP: '558812',
    password: 'pa55word',
    lazyPayAccessToken: 'money-token',
    JSESSIONID: 'LSECRETSESSION',
  };
  // Hides the secrets in a JSON text within another JSON text, which a search of the outer fields
  // alone would miss.
  const inside = JSON.stringify({ deep: JSON.stringify([secrets]) });
  startMonitoring();
  // Half of a login reply, with the session in it.
  answer('viewCart', { status: 401 });
  shop.faults.add({ operation: 'loginByAccessToken', kind: 'malformed' });
  await get('viewCart');
  expect(timesSent('loginByAccessToken')).toBe(1);
  // `*` stands for whatever operation comes next; twenty replies are enough for every try, so each
  // failure carries the secrets.
  answer('*', ...Array(20).fill({ status: 500, ...secrets, data: inside }));
  await post('retryPayment', { ...secrets, data: inside });
  await get('checkPaymentCardType', { ...secrets, data: inside });
  // Drops the unused ones of the twenty, which would otherwise be served before the damaged
  // replies.
  shop.faults.clear();
  shop.faults.add({ operation: 'viewCart', kind: 'malformed', times: 4 });
  await get('viewCart', secrets);

  const seen = JSON.stringify([journal.entries, consoles.map(({ mock }) => mock.calls)]);
  // An empty journal would hold no secret either, so the counts make sure that there was something
  // to search.
  expect(journal.of('firebase', 'logEvent').length).toBeGreaterThan(8);
  expect(journal.of('monitoring', 'request').length).toBeGreaterThan(8);
  for (const secret of [...Object.values(secrets), 'JSESSIONID', shop.asha().accessToken])
    expect(seen).not.toContain(secret);
});
