import { dispatchToStore } from '@/base/appState';
import { runValues } from '@/base/runValues';
import { Preferences } from '@/config/preferences';
import { addressesOn, settings } from '@/config/settings';
import { UserAction } from '@/store/user';
import type { Person } from '../shop/people';
import { type Shop, startShop } from '../shop/server';
import { setTime, setTimeBack } from './testClock';

export interface SentRequest {
  /** "viewCart", or "lantern/v1/home" for the content platform. */
  operation: string;
  /** The same with its query and its form: "createOrder?retry=Y note=a%20b". */
  text: string;
  headers: Headers;
}

export interface TestShop extends Shop {
  /** What the app has sent since the test began. */
  sent: SentRequest[];
  /** A regular buyer's account, as the shop keeps it. */
  asha(): Person;
  logIn(person: Person): Promise<void>;
  logInAsha(): Promise<void>;
  /** Whether it does what has an id once, as it says in its first answer. Each test begins with true. */
  setKnowsIds(isOn: boolean): void;
}

const read = (address: string, { body, headers }: RequestInit): SentRequest => {
  const text = `${address} ${body ?? ''}`.replace(/^.*?\/(v1\.3|platform)\//, '').trimEnd();
  return { operation: text.split(/[? ]/, 1)[0] ?? '', text, headers: new Headers(headers) };
};

/**
 * A local shop for the tests of the file or block that calls this. The app talks to it; it opens before the first test
 * and closes after the last. `now` is the time for phone and shop; `setTime` moves it.
 */
export const testShop = (now = '2027-03-01T10:00:00+05:30'): TestShop => {
  const shop: TestShop = Object.assign({} as Shop, {
    sent: [],
    asha: () => {
      const asha = shop.visitors.people.find('asha.rao@example.com');
      if (!asha) throw new Error('The shop does not know Asha.');
      return asha;
    },
    logInAsha: () => shop.logIn(shop.asha()),
    setKnowsIds: (isOn: boolean) => {
      shop.once.isOn = isOn;
      runValues.areRequestIdsKnown = isOn;
    },
    logIn: async (person: Person) => {
      const { loginId, accessToken } = person;
      await Preferences.setItem(Preferences.SESSION_TOKEN, shop.visitors.open(person).session);
      await Preferences.setItem(Preferences.IS_LOGIN, 'true');
      await Preferences.setItem(Preferences.USER_LOGIN_ID, loginId);
      await Preferences.setItem(Preferences.USER_LOGIN_TOKEN, accessToken);
      dispatchToStore(UserAction.setLoginStatus(true));
    },
  });

  setTime(now);
  beforeAll(async () => {
    Object.assign(shop, await startShop());
    Object.assign(settings, addressesOn(shop.origin));
    runValues.host = `${shop.origin}/platform`;
    const { fetch } = globalThis;
    globalThis.fetch = (address, init = {}) => {
      shop.sent.push(read(`${address}`, init));
      return fetch(address, init);
    };
  });
  afterAll(() => {
    setTimeBack();
    return shop.close();
  });

  beforeEach(() => {
    shop.faults.clear();
    shop.sent = [];
    shop.setKnowsIds(true);
  });

  return shop;
};
