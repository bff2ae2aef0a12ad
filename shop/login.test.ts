/*
 * Checks how visitors log in, by code or through another company, and how they get back in after a
 * session is lost. Each test has a shop of its own, so codes, sessions and the clock never carry
 * over. `ask` keeps no cookies: a test passes the session in and takes the next one from the reply
 * with `sessionOf`. An empty session stands for somebody who has none yet.
 */
import { known } from './catalogue';
import { type Shop, startShop } from './server';

let shop: Shop;
beforeEach(async () => {
  shop = await startShop();
});
afterEach(() => shop.close());

interface Reply {
  status: number;
  data: Record<string, unknown>;
  JSESSIONID?: string;
  isLoggedIn?: boolean;
  responseStatus?: string;
}

/** Sends like the app: a form when there are fields to send. */
const ask = async (session: string, operation: string, form?: Record<string, string>): Promise<Reply> => {
  // Spaces become "+" in a form, while a real plus sign is already "%2B" by now; so the
  // replacement touches spaces only.
  const body = form && new URLSearchParams(form).toString().replaceAll('+', '%20');
  const response = await fetch(`${shop.origin}/api/v1.3/${operation}`, {
    method: form ? 'POST' : 'GET',
    headers: { cookie: `JSESSIONID=${session}`, 'content-type': 'application/x-www-form-urlencoded' },
    body,
  });
  return (await response.json()) as Reply;
};

const sessionOf = (reply: Reply): string => reply.JSESSIONID ?? '';

const logInAsha = async (session: string): Promise<Reply> => {
  const USERNAME = 'asha.rao@example.com';
  await ask(session, 'sendOTP', { USERNAME });
  return ask(session, 'validateCustomerOTP', { USERNAME, OTP: '1234' });
};

/** Asha's login id and access token as the app enciphers them with the session keys. */
const SEALED_ID = 'gEWgXwAGSaXu01CVf6VxrUxoekUbWR+luMw/yRfczuTvwCXu1dw7zpE7as2lNLeG';
const SEALED_TOKEN = '7UvxCTsC+cV0PPJ7jOWaP0ErmZ4zstIdeXG9gbUFN5Y=';

test('a lost login comes back with the sealed id and token, and the cart with it', async () => {
  const guest = sessionOf(await ask('', 'fvId'));
  const cake = { product_id: known.cakeFromTomorrow, quantity: '1', pinCode: '560038' };
  expect((await ask(guest, 'addToCart', cake)).status).toBe(200);
  const login = await logInAsha(guest);
  expect((await ask(sessionOf(login), 'userSavedAddresses?viewIndex=0')).status).toBe(200);

  shop.visitors.forget(sessionOf(login));
  const refused = await ask(sessionOf(login), 'userSavedAddresses?viewIndex=0');
  expect(refused).toMatchObject({ status: 401, isLoggedIn: false });

  // The refusal brings a session of its own, under which the keys can be fetched without a login.
  const keys = await ask(sessionOf(refused), 'getHashParams');
  // The keys are compared with fixed values because the sealed id and token above were made with
  // them; under other keys these could not be read.
  expect(keys.data).toEqual({
    sk: 'rgwCazTZ0lWOgCTJ4tLNhi4Rw/lKHpHkKlsnCg/OSuY=',
    ik: 'SxY1GTajfSBzj2XWZrdsXdH9i3o+iyOfpGDoPPHwd5I=',
  });
  // By then the next session may have ended, too.
  const again = await ask(sessionOf(login), 'loginByAccessToken', { uli: SEALED_ID, fat: SEALED_TOKEN });
  expect(again).toMatchObject({ status: 200, responseStatus: 'success' });
  expect((await ask(sessionOf(again), 'userSavedAddresses?viewIndex=0')).status).toBe(200);
  // The cake was put in by the guest, so it has survived both the login and the loss of the
  // session.
  expect((await ask(sessionOf(again), 'cartItemCount')).data.carttotalquantity).toBe(1);

  // A sealed id in place of the token does not open the account, although it was enciphered with
  // the right keys.
  const wrong = await ask('', 'loginByAccessToken', { uli: SEALED_ID, fat: SEALED_ID });
  expect(wrong.responseStatus).not.toBe('success');
});

test('an expired session of a guest is replaced without a word about logins', async () => {
  const guest = sessionOf(await ask('', 'fvId'));
  shop.visitors.forget(guest);
  const reply = await ask(guest, 'cartItemCount');
  expect(reply.status).toBe(200);
  // The flag must be missing, not false: false is what a visitor gets whose login has been lost,
  // as in the test above.
  expect(reply.isLoggedIn).toBeUndefined();
  expect(sessionOf(reply)).not.toBe(guest);
});

test('a code is good for one use, and only for whom it was sent to', async () => {
  const USERNAME = 'asha.rao@example.com';
  // Each try comes without a session, so a code hangs on whom it was sent to and not on the
  // session that asked for it.
  const enter = (form: Record<string, string>) => ask('', 'validateCustomerOTP', { OTP: '1234', ...form });
  expect((await enter({ USERNAME })).status).toBe(400);
  await ask('', 'sendOTP', { USERNAME });
  expect((await enter({ USERNAME: 'vikram.shah@example.com' })).status).toBe(400);
  expect((await enter({ USERNAME, OTP: '4321' })).status).toBe(400);
  // The two wrong tries before have not used up the code.
  expect((await enter({ USERNAME })).status).toBe(200);
  expect((await enter({ USERNAME })).status).toBe(400);

  const MOBILENUMBER = '9000090000';
  await ask('', 'sendOTP', { USERNAME, MOBILENUMBER });
  // With both a name and a number given, the code belongs to the number, and the name cannot be
  // used with it.
  expect((await enter({ USERNAME })).status).toBe(400);
  expect((await enter({ MOBILENUMBER })).status).toBe(200);
});

test('a sign-in opens the account of whom its company names, whatever the form says', async () => {
  const [asha, meera] = ['asha.rao@example.com', 'meera.iyer@example.com'];
  const vikram = { emailAddress: 'vikram.shah@example.com', firstName: 'Vikram' };
  const signIn = async (company: string, proof: Record<string, string>) => {
    // The form names Vikram each time; only the proof differs, so any other account that opens was
    // chosen by the proof.
    const { status, data } = await ask('', `loginOrSignup${company}User`, { ...vikram, ...proof });
    return status === 200 ? data.userLoginId : status;
  };
  expect(await signIn('Google', { googleUserId: '108234', authCode: 'proof-108234' })).toBe(asha);
  expect(await signIn('Facebook', { fbId: '108235', accessToken: 'proof-108235' })).toBe(meera);
  expect(await signIn('Apple', { user: 'apple.108234', authorizationCode: 'proof-apple.108234' })).toBe(
    'apple.108234',
  );
  expect(await signIn('Google', { googleUserId: '7', authCode: 'proof-7' })).toBe(400);
  // The id is Asha's but the proof is Meera's, and the proof decides.
  expect(await signIn('Google', { googleUserId: '108234', authCode: 'proof-108235' })).toBe(meera);
  // An Apple id that looks like the address of an existing account must not open that account.
  expect(await signIn('Apple', { user: asha, authorizationCode: `proof-${asha}` })).toBe(400);

  // Nor does anybody get one before its owner comes.
  const taken = await ask('', 'signUp', { USERNAME: 'apple.108235', USER_FIRST_NAME: 'Vikram' });
  expect(taken.status).toBe(400);
});

test('a code expires, and after too many wrong ones nobody can log in for a while', async () => {
  const USERNAME = 'asha.rao@example.com';
  const start = Date.parse('2027-03-01T10:00:00+05:30');
  const at = (minutes: number) => shop.clock.set(start + minutes * 60_000);
  const enter = (OTP: string) => ask('', 'validateCustomerOTP', { USERNAME, OTP });
  at(0);
  await ask('', 'sendOTP', { USERNAME });
  at(3);
  expect((await enter('1234')).status).toBe(400);

  await ask('', 'sendOTP', { USERNAME });
  for (let tries = 0; tries < 5; tries += 1) await enter('4321');
  // The right code is refused as well once five wrong ones have been entered, and the next line
  // shows that no new code is sent either.
  expect(await enter('1234')).toMatchObject({ status: 400, userStatus: 'disabled' });
  expect((await ask('', 'sendOTP', { USERNAME })).status).toBe(400);

  // Minutes count from `start`, so this is 37 minutes after the wrong codes.
  at(40);
  expect((await ask('', 'sendOTP', { USERNAME })).status).toBe(200);
  expect((await enter('1234')).status).toBe(200);
});
