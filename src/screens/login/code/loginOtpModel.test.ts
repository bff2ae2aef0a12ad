/*
 * Plays LoginOtpModel against the test shop without rendering a screen. The tests follow an
 * accepted code into the stored login, let two logins overtake each other, and change the phone
 * number before its code is entered. They look at the outcome from both sides: the requests and
 * visitors of the shop, and the preferences and journal of the app.
 */
import { waitFor } from '@testing-library/react-native';
import type { CountryCodeWithFlag, LoginOtpScreenParams } from '@/base/routes/loginAndPlace';
import { Preferences } from '@/config/preferences';
import { fetchAddress } from '@/network/operations/addresses';
import { journal } from '@/platform/journal';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { LoginOtpModel } from './loginOtpModel';

const shop = testShop();
const EMAIL = 'asha.rao@example.com';
const SINGAPORE: CountryCodeWithFlag = {
  countryName: 'Singapore',
  countryCode: '65',
  catelogID: 'singapore',
  logo: '',
};

const open = (params: LoginOtpScreenParams) => new LoginOtpModel(params, testNavigation().navigation);
const sentCodes = () => shop.sent.filter(({ operation }) => operation === 'sendOTP').map(({ text }) => text);

test('a right code logs in: the shopper is stored before the login goes on, and the login outlives its session', async () => {
  const loginTypes: Promise<string | undefined>[] = [];
  // Reads the login type at the very moment the login goes on. Reading it after confirm() would
  // not show that it was stored first.
  const checkLoginNavigation = jest.fn(() => {
    loginTypes.push(Preferences.getItem(Preferences.LOGIN_TYPE));
  });
  const page = open({ email: EMAIL, phoneNum: '9876543210', checkLoginNavigation });
  // Goes to the CodeCheck directly, since resend() of the model sends nothing while the countdown
  // runs.
  await page.code.resend();
  page.code.type('1234');
  await page.code.confirm();
  expect(checkLoginNavigation.mock.calls).toEqual([['loginOtp']]);
  expect(await loginTypes[0]).toBe('otp_Login');
  await waitFor(() =>
    expect(journal.of('engagement', 'recordEvent').at(-1)?.details).toEqual([
      'Login Success',
      expect.objectContaining({ login_status: true }),
    ]),
  );

  // The shop no longer knows the session, yet the next request must still succeed.
  shop.visitors.forget((await Preferences.getItem(Preferences.SESSION_TOKEN)) ?? '');
  expect(await fetchAddress({ viewIndex: 0 })).toMatchObject({ status: 200 });
});

test('a login that comes after another one is dropped', async () => {
  await Preferences.setItem(Preferences.IS_LOGIN, '');
  await Preferences.setItem(Preferences.SESSION_TOKEN, shop.visitors.open().session);
  const logIn = async (email: string) => {
    const page = open({ email, phoneNum: '', checkLoginNavigation: jest.fn() });
    await page.code.resend();
    page.code.type('1234');
    // The promise is wrapped in an object on purpose: returned bare from an async function it
    // would be awaited, and the second login could not start before the first was answered.
    return { page, answer: page.code.confirm() };
  };
  // Holds back the first check by 300 ms, so that the second login can be answered before it.
  shop.faults.add({ operation: 'validateCustomerOTP', kind: 'late', ms: 300 });
  const slow = await logIn('vikram.shah@example.com');
  // Outside the new user flow, closing the page keeps the answer wanted, so CodeCheck itself does
  // not drop this one.
  slow.page.close();
  await (await logIn(EMAIL)).answer;
  await slow.answer;
  const { visitor } = shop.visitors.of(await Preferences.getItem(Preferences.SESSION_TOKEN));
  // The visitor in the shop and the name in the preferences must both belong to the second login.
  expect([visitor.person?.firstName, await Preferences.getItem(Preferences.FIRST_NAME)]).toEqual([
    'Asha',
    'Asha',
  ]);
});

test('another number gets a code of its own country, and its code proves that number', async () => {
  const handleChangeMobileNum = jest.fn();
  const mobileNumberValidated = jest.fn();
  const page = open({
    email: EMAIL,
    phoneNum: '9876543210',
    isNewUserFlow: true,
    isFromEditProfie: true,
    handleChangeMobileNum,
    mobileNumberValidated,
  });
  page.openChange();
  page.change.type('mobileNum', '987654321');
  page.changeNumber();
  // Nine digits fail the check for the first country, so the sheet stays open and nothing is sent.
  expect(page.sheets.opened?.name).toBe('number');
  expect(shop.sent).toEqual([]);

  // The same nine digits pass once the country is changed.
  page.chooseCountry(SINGAPORE);
  page.changeNumber();
  expect(page.sheets.opened).toBeUndefined();
  expect(handleChangeMobileNum).toHaveBeenCalledWith('987654321', SINGAPORE);
  // One is on its way already.
  await page.code.resend();
  // Exactly one code goes out: changeNumber() has asked for it, and the resend() above finds that
  // one still on its way.
  await waitFor(() => expect(sentCodes()).toEqual([expect.stringMatching(/=987654321\b.*countryCode=65\b/)]));

  page.code.type('1234');
  await page.code.confirm();
  expect(mobileNumberValidated).toHaveBeenCalledTimes(1);
  // In the new user flow the check names the phone number, and it must be the new one.
  expect(shop.sent.at(-1)?.text).toMatch(/^validateCustomerOTP .*MOBILENUMBER=987654321\b/);
});
