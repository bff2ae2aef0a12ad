import { Linking } from 'react-native';
import { Preferences } from '@/config/preferences';
import { chatSdk } from '@/platform/chatSdk';
import { journal } from '@/platform/journal';
import { FreshChat } from './chat';

const settled = () => new Promise((resolve) => setTimeout(resolve, 5));
const told = (call: string) => journal.of('chat', call).map(({ details }) => details[0]);

const start = async (isLogin: string, account: string): Promise<void> => {
  await Preferences.setItem(Preferences.IS_LOGIN, isLogin);
  await Preferences.setItem(Preferences.USER_DATA, account);
  journal.clear();
  FreshChat.appOpen();
  await settled();
};

beforeEach(() => FreshChat.logout());

const nameless = { firstName: '', lastName: '', email: '' };

test.each([
  [
    'with a phone',
    '{"customerId":"C1","firstName":"Asha","phoneNum":"9845012345"}',
    'C1',
    { ...nameless, firstName: 'Asha', phoneCountryCode: '+91', phone: '9845012345' },
  ],
  ['without one', '{"customerId":"C2","countryCode":"+1"}', 'C2', nameless],
  ['of whom nothing is stored', '', '', nameless],
])('the chat knows a shopper %s', async (_what, account, id, user) => {
  await start('true', account);
  expect(told('setUser')).toEqual([user]);
  expect(told('identifyUser')).toEqual([id]);
});

test('nobody is introduced twice, and no guest', async () => {
  await start('', '{"customerId":"C1"}');
  expect(told('identifyUser')).toEqual([]);
  await start('true', '{"customerId":"C1"}');
  await start('true', '{"customerId":"C1"}');
  expect(told('identifyUser')).toEqual([]);
  expect(await chatSdk.getUser()).toEqual({ externalId: 'C1' });
});

test('opening the chat shows how to reach the shop', () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  FreshChat.open();
  expect(open).toHaveBeenCalledWith(expect.stringMatching(/\/site\/info\/contact-us$/));
});
