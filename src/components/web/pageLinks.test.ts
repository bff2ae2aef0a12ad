/*
 * Checks where a tapped link leads on each system, and which requests a web view may load itself.
 * Opening outside is mocked to write into a list, and the screen and home callbacks write into the
 * same one, so a result shows both what happened and that nothing else did. The system is switched
 * on a shared mock object between groups, and link parsing runs unmocked.
 */
import type { LooseRecord } from '@/base/records';
import { FeatureControl } from '@/config/featureControl';
import { settings } from '@/config/settings';
import { handleUrlNavigation, mayLoad } from './pageLinks';

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outer variables only if
 * their names begin with `mock`.
 */
const mockOpened: string[] = [];
jest.mock('@/platform/links', () => ({
  canOpenOutside: async (link: string) => !link.startsWith('unknown:'),
  openOutside: async (link: string) => void mockOpened.push(`outside ${link}`),
}));
jest.mock('@/platform/system', () => {
  // `perSystem` reads the field at call time, so `takePhone` changes its answer too.
  const phone = { system: 'android', perSystem: (values: LooseRecord) => values[phone.system] };
  return phone;
});
const takePhone = (system: 'android' | 'ios') =>
  Object.assign(jest.requireMock<object>('@/platform/system'), { system });

/** What a tap on the link does. */
const follow = async (link: string, isStillWanted = true): Promise<string> => {
  // Emptied in place, because the mocked module writes to this very array.
  mockOpened.length = 0;
  await handleUrlNavigation(link, {
    isStillWanted: () => isStillWanted,
    openScreen: (_link, { targetScreen }) => mockOpened.push(targetScreen),
    goHome: () => mockOpened.push('home'),
  });
  // With nothing opened this gives the empty text that `STAYS` stands for.
  return mockOpened.join();
};

beforeAll(() => {
  settings.ownHosts = ['vlr.test', 'm.vlr.test'];
  FeatureControl.change({
    webDomain: 'vlr.test',
    webviewRedirectUrl: '/pay-link/',
    onClickPopForIssue: true,
  });
});

const OUTSIDE = 'outside';
const STAYS = '';

describe.each(['android', 'ios'] as const)('a tap on %s:', (system) => {
  // A hook rather than a plain call: describe bodies all run before the first test, so a plain
  // call would leave the last system set for both groups.
  beforeAll(() => takePhone(system));

  test.each([
    ['https://vlr.test/cakes', 'GiftListScreen'],
    ['https://m.vlr.test/gift/red-roses', 'ProductDetailScreen'],
    ['https://vlr.test/info/faq', 'WebViewScreen'],
    ['https://vlr.test/account/my-order', 'MyOrderPage'],
    ['https://vlr.test/', 'home'],
    ['https://m.vlr.test/', STAYS],
    ['https://vlr.test/contact-us', STAYS],
    ['https://vlr.test/old/cakes.html', STAYS],
    ['https://vlr.test/appinfo/faq', STAYS],
    ['https://vlr.test/info/testimonials', STAYS],
    ['https://vlr.test/info/testimonials?categoryId=cakes', 'WebViewScreen'],
    ['https://vlr.test/pay-link/7', OUTSIDE],
    ['https://blog.vlr.example/roses', OUTSIDE],
    ['mailto:care@vlr.test', OUTSIDE],
    ['tel:+911234', OUTSIDE, 'outside telprompt:+911234'],
    ['https://www.example.org/', OUTSIDE, STAYS],
    ['unknown:vlr', STAYS],
  ])('%s', async (link, onAndroid, onIos = onAndroid) => {
    // `OUTSIDE` means the link goes out unchanged; for `tel:+911234` iOS has the changed form
    // written out in full.
    const expected = system === 'ios' ? onIos : onAndroid;
    expect(await follow(link)).toBe(expected === OUTSIDE ? `outside ${link}` : expected);
  });
});

test('a shopper who has left the page is not taken anywhere', async () => {
  // One link would open a screen and the next go home; both are held back by the same check after
  // parsing.
  expect(await follow('https://vlr.test/cakes', false)).toBe(STAYS);
  expect(await follow('https://vlr.test/', false)).toBe(STAYS);
});

test('iOS also asks for the page itself and its parts; those load', () => {
  const reviews = 'https://vlr.test/info/testimonials';
  takePhone('ios');
  expect(mayLoad({ url: reviews, navigationType: 'other' }, false)).toBe(true);
  expect(mayLoad({ url: reviews, navigationType: 'other' }, true)).toBe(false);
  expect(mayLoad({ url: reviews, navigationType: 'click' }, false)).toBe(false);
  // A request without a navigation type counts as a click.
  expect(mayLoad({ url: reviews }, false)).toBe(false);
  takePhone('android');
  expect(mayLoad({ url: reviews, navigationType: 'other' }, false)).toBe(false);
});
