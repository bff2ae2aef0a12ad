/*
 * Keeps the engagement service, the server behind its profiles and the iOS push extension in step
 * with who is logged in. Records from screens pass through setData, which drops empty texts,
 * before the guarded operations forward them.
 */
import { asText, type LooseRecord } from '@/base/records';
import { engagementEvents as events } from '@/config/engagementEvents';
import { Api } from '@/network/transport';
import { engagementSdk } from '@/platform/engagementSdk';
import { notifications } from '@/platform/notifications';
import { guarded } from '../guarded';
import { plainEvent, setData, trackCustomEvent } from './recording';

/** The iOS app's extension that receives pushes has to know whose they are. */
export const setEmailForExtension = guarded('setEmailForExtension', (email: string) =>
  notifications.setEmailForExtension(email),
);

/** Tells the service, and the server that keeps its profiles, who has logged in. */
export const loginEvent = guarded('loginEvent', (profile: LooseRecord) => {
  engagementSdk.onUserLogin(profile);
  // A profile without an email leaves the extension's address as it was; only logout clears it.
  const email = asText(profile.Email);
  if (email) setEmailForExtension(email);
  // setData has removed an empty login_src by now, so the fallback puts the key back for the
  // server.
  return Api.CTApiCall({
    profile: { identity: profile.Identity, login_src: profile.login_src ?? '', platform: 'app' },
  });
});

export const profileUpdateEvent = guarded('profileUpdateEvent', (profile: LooseRecord) =>
  engagementSdk.profileSet(profile),
);

export const userProfile = {
  onUserLogin: (profile?: LooseRecord): void => loginEvent(setData(profile)),
  profileSet: (profile?: LooseRecord): void => profileUpdateEvent(setData(profile)),
  SessionStart: plainEvent(events.Session_Start),
};

export const myAccount = {
  logout: guarded(events.Logout_Success, (properties?: LooseRecord) => {
    // Cleared before the event is recorded, because recording first waits for the service's id and
    // the login flag.
    setEmailForExtension('');
    return trackCustomEvent(events.Logout_Success, properties);
  }),
};
