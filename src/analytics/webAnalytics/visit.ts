import { asRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { guarded } from '../guarded';
import { type AdobeContextData, trackState, type UtmData } from './bridge';
import {
  baseAction,
  basePageNameAction,
  getAdobeTrackOSType,
  getInLowerCase,
  identityKeys,
  withShopper,
} from './tagging';

/** Sent once for a login, however often it is reported: the name of the last one is kept. */
export const baseLogin = guarded('baseLogin', async (linkName: string, data: AdobeContextData) => {
  const name = getInLowerCase(linkName);
  if (getInLowerCase(await Preferences.swapItem(Preferences.PREVIOUS_LINK_NAME, linkName)) === name) return;
  await withShopper(({ identity }) => basePageNameAction(name, { ...data, ...identity }));
});

export const login = guarded('login', (pageName: string, category: string) => {
  Preferences.setItem(Preferences.PREVIOUS_LINK_NAME, '');
  return withShopper(({ loginStatus, loginType }) =>
    baseLogin(getInLowerCase(`${pageName}:${loginType}`), {
      'app.loginStatus': loginStatus,
      'app.loginmethod': getInLowerCase(loginType),
      'app.event.login': '1',
      'app.pagecategory': category,
    }),
  );
});

/** The login screen was closed without a login. */
export const skip = guarded('skip', (pageName: string) =>
  basePageNameAction(getInLowerCase(pageName), { 'app.event.skiplogin': '1', 'app.loginStatus': 'guest' }),
);

export const onRegister = guarded('onRegister', (reply: unknown) => {
  const { customerId, emailAddress, phoneNum } = asRecord(asRecord(reply).data);
  const linkName = 'signup:continue';
  baseAction(linkName, {
    ...identityKeys(customerId, emailAddress, phoneNum),
    'app.linkpagename': `${getAdobeTrackOSType()}${linkName}`,
    'app.event.register': '1',
    'app.registertype': 'normal',
  });
});

/** How many of the first clicks of this run were made. */
export const firstClicks = { count: 0 };

/** Only counts: the service is not told of the first clicks. */
export const userClicks = (_name: string): void => {
  if (firstClicks.count < AppConstant.CLICK_NAMES.length) firstClicks.count += 1;
};

/** The app was opened by a link of a campaign. */
export const appRedirectOpen = guarded('appRedirectOpen', (pageName: string, campaign: UtmData) => {
  const { utm_source, utm_medium, utm_campaign } = campaign;
  const told = Object.entries({ utm_source, utm_medium, utm_campaign })
    .filter(([, value]) => value)
    .map(([key, value]) => [key, getInLowerCase(value)]);
  if (told.length) trackState(pageName, Object.fromEntries(told));
});
