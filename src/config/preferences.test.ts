import AsyncStorage from '@react-native-async-storage/async-storage';
import { journal } from '@/platform/journal';
import { Preferences } from './preferences';

const PROTECTED = [
  ...['user_id', 'user_login_token', 'email', 'phone_number', 'user_login_id', 'session_token', 'UserAgent'],
  ...['user_data', 'mobik_access_token', 'random_key', 'LAZY_PAY_ACCESS_TOKEN', 'LAZY_PAY_REFRESH_TOKEN'],
  'lazy_random_key',
];

const setAll = (keys: string[]) => Promise.all(keys.map((key) => Preferences.setItem(key, `my ${key}`)));

beforeEach(() => AsyncStorage.clear());

test('keeps identity, session and payment tokens out of plain sight', async () => {
  await setAll([...PROTECTED, 'first_name']);

  const stored = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  expect(stored.filter(([, text]) => text?.startsWith('my '))).toEqual([['first_name', 'my first_name']]);
  expect(await Preferences.getMultipleItems(PROTECTED)).toEqual(PROTECTED.map((key) => [key, `my ${key}`]));
});

test('tells an empty value from a missing one only when several are read', async () => {
  await Preferences.setItem(Preferences.EMAIL, '');
  await Preferences.setItem('isAddedCartProductIds', '[7]');

  expect(await Preferences.getItem(Preferences.EMAIL)).toBe('');
  expect(await Preferences.getItem(Preferences.FVID)).toBe('');
  expect(await Preferences.getMultipleItems(['fvid', 'isAddedCartProductIds', 'email'])).toEqual([
    ['fvid', null],
    ['isAddedCartProductIds', '[7]'],
    ['email', ''],
  ]);
});

test('reads a damaged value as none and logs it without the value', async () => {
  await AsyncStorage.setItem('email', 'asha@example.com');
  journal.clear();

  expect(await Preferences.getItem('email')).toBeUndefined();
  expect(await Preferences.getMultipleItems(['fvid', 'email'])).toBeUndefined();
  const lines = journal.of('firebase', 'log');
  expect(lines.map(({ details }) => details[0])).toEqual(['Preferences', 'Preferences']);
  expect(JSON.stringify(lines)).not.toContain('asha');
});

test('what a full device neither takes nor gives up holds until the app ends', async () => {
  const { SESSION_TOKEN, IS_LOGIN } = Preferences;
  const readBoth = async () =>
    (await Preferences.getMultipleItems([SESSION_TOKEN, IS_LOGIN]))?.map(([, text]) => text);
  const full = new Error('SQLITE_FULL');
  await Preferences.setItem(SESSION_TOKEN, 'old');

  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(full).mockRejectedValueOnce(full);
  await Promise.all([Preferences.setItem(SESSION_TOKEN, 'new'), Preferences.setItem(IS_LOGIN, 'true')]);
  expect(await Preferences.getItem(SESSION_TOKEN)).toBe('new');
  expect(await readBoth()).toEqual(['new', 'true']);

  jest.mocked(AsyncStorage.removeItem).mockRejectedValueOnce(full);
  await Preferences.removeItem(SESSION_TOKEN);
  expect(await readBoth()).toEqual([null, 'true']);

  await Preferences.setItem(SESSION_TOKEN, 'next');
  await AsyncStorage.removeItem(SESSION_TOKEN);
  expect(await readBoth()).toEqual([null, 'true']);
});

test('the end of a login takes twelve texts and leaves the others', async () => {
  const cleared = [
    ...['user_login_token', 'user_login_id', 'is_login', 'user_id', 'email', 'first_name', 'last_name'],
    ...[
      'phone_number',
      'login_type',
      'mobik_access_token',
      'mobik_access_phone',
      'selectedLocationDetailsList',
    ],
  ];
  const kept = [
    ...['user_data', 'session_token', 'SOCIAL_LOGIN_STATUS', 'selectedPincode', 'selectedLocationDetails'],
    ...['LAZY_PAY_ACCESS_TOKEN', 'device_id'],
  ];
  await setAll([...cleared, ...kept]);
  Preferences.clearLoginDetails();
  expect(await Preferences.getMultipleItems([...cleared, ...kept])).toEqual([
    ...cleared.map((key) => [key, null]),
    ...kept.map((key) => [key, `my ${key}`]),
  ]);
});
