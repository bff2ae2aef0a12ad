import { logError } from '@/base/errorLog';
import { parseJson } from '@/base/json';
import { getCurrentRoute, type MainScreenName, navigationRef, openScreen } from '@/base/navigation';
import { asRecord, asText } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { settings } from '@/config/settings';
import { saveUserData } from '@/screens/login/storedLogin';
import { persistor } from '@/store/store';

/** Of a callback, only its text can stand in an address: "=>", or "=> 5" for one that answers 5. */
const CALLBACK = /^=>/;

const standIn =
  (name: string, answer: string) =>
  (...given: unknown[]): unknown => {
    console.log(`${name}(${given.map((value) => JSON.stringify(value)).join(', ')})`);
    return answer.trim() ? JSON.parse(answer) : undefined;
  };

const readParams = (text: string): object =>
  JSON.parse(text, (name, value) =>
    typeof value === 'string' && CALLBACK.test(value) ? standIn(name, value.replace(CALLBACK, '')) : value,
  );

const whenStoreIsReady = (): Promise<void> =>
  new Promise((resolve) => {
    if (persistor.getState().isReady) return resolve();
    persistor.subscribe(({ isReady }) => isReady && resolve());
  });

/** Logs in somebody whom the local shop knows; no other server offers this. */
const logIn = async (name: string): Promise<void> => {
  const reply = await fetch(`${new URL(settings.apiDomain).origin}/shop/login`, {
    method: 'POST',
    body: name,
  });
  const { session, user } = asRecord(parseJson(await reply.text(), 'tryOut'));
  if (!session) throw new Error(`The shop knows nobody called ${name}.`);
  await Preferences.setItem(Preferences.SESSION_TOKEN, asText(session));
  await whenStoreIsReady();
  saveUserData(user, AppConstant.OTP_LOGIN);
};

/** Opens a screen as soon as the start has come to the home tabs. */
const openAfterStart = (screen: string, params?: object): void => {
  const end = navigationRef.addListener('state', () => {
    const route = getCurrentRoute()?.name;
    if (!route || route === 'Splash') return;
    end();
    // The tabs are still being put in place.
    setTimeout(() => openScreen(screen as MainScreenName, params as never));
  });
};

/**
 * Starts the app as a known shopper, at any screen, as the page’s address says. Only builds made for it have this.
 * `/?open=Calender&with={"data":{"startDate":"2027-03-01","selectedDate":"2027-03-05","from":"reminder"},"returnData":"=>"}`
 */
export const tryOut = async (): Promise<void> => {
  const asked = new URLSearchParams(globalThis.location?.search ?? '');
  const name = asked.get('as');
  const screen = asked.get('open');
  const params = asked.get('with');
  const switches = asked.get('on')?.split(',') ?? [];
  try {
    // For those that no document of the shop can switch.
    FeatureControl.change(Object.fromEntries(switches.map((feature) => [feature, true])));
    if (name) await logIn(name);
    if (screen) openAfterStart(screen, params ? readParams(params) : undefined);
  } catch (error) {
    logError('tryOut', error);
  }
};
