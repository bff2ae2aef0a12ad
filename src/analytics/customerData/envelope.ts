import { logError } from '@/base/errorLog';
import { asText } from '@/base/records';
import { Preferences } from '@/config/preferences';
import { Services } from '@/network/services';
import { device } from '@/platform/device';
import { perSystem, system } from '@/platform/system';
import { guarded } from '../guarded';
import type { Known } from '../known';
import { ownOSVersionName } from './osVersion';

/** Where in the app something happened. */
export interface Place {
  from?: Known;
  to?: Known;
  clicked?: Known;
  /** The group of pages. */
  pageName?: Known;
}

/** The page group of everything but home page, lists and gifts. */
export const OTHER = 'Other';

/** What the platform is told with every event. */
export interface CDPCommonObject {
  /** Type of the event; "" until one is sent. */
  ename: string;
  dname: string;
  dev: {
    /** The platform's own id for this device. */
    dId?: string;
    ua: string | null;
    blang: 'en-US';
    ver: '1.0';
    dtype: 'Mobile';
    appos: 'Android' | 'ios';
    appversion: string;
    osver: string;
    model: string;
    brand: string;
    pfspec: 'app';
  };
  user: { id: string; cur: 'INR' };
  webPush: string;
  wegId: string;
  /** The id that the device itself has. */
  fngId?: string;
  pgloc: { from: string; to: string; clikd: string };
  pageName: string;
}

/** The shop's site, by which the platform knows whose events these are. */
export const getServer = (): string => Services.domainId;

const androidId = (): Promise<string | undefined> =>
  device.uniqueId().catch((error) => {
    logError('getMultipleItems', error);
    return undefined;
  });

export const commonObject = async ({ from, to, clicked, pageName }: Place): Promise<CDPCommonObject> => {
  const { EMAIL, DEVICE_ID, APP_VERSION, IOS_DEVICE_ID, LUID, NOTIFICATION_STATUS, USER_AGENT } = Preferences;
  // Some pages wait for this record: when the device's store fails, they get what is known without it.
  const stored = new Map(
    await Preferences.getMultipleItems([
      EMAIL,
      DEVICE_ID,
      APP_VERSION,
      IOS_DEVICE_ID,
      LUID,
      NOTIFICATION_STATUS,
      USER_AGENT,
    ]),
  );
  const ownId = system === 'ios' ? asText(stored.get(IOS_DEVICE_ID)) : await androidId();
  return {
    ename: '',
    dname: getServer(),
    dev: {
      dId: stored.get(DEVICE_ID) || ownId,
      ua: stored.get(USER_AGENT) ?? null,
      blang: 'en-US',
      ver: '1.0',
      dtype: 'Mobile',
      appos: perSystem({ android: 'Android', ios: 'ios' }),
      appversion: asText(stored.get(APP_VERSION)),
      osver: ownOSVersionName(),
      model: device.model,
      brand: device.brand,
      pfspec: 'app',
    },
    user: { id: asText(stored.get(EMAIL)), cur: 'INR' },
    webPush: asText(stored.get(NOTIFICATION_STATUS)),
    wegId: asText(stored.get(LUID)),
    fngId: ownId,
    pgloc: {
      from: asText(from),
      to: asText(to),
      clikd: asText(clicked).trim().replaceAll(' ', '-').toLowerCase(),
    },
    pageName: asText(pageName),
  };
};

/** For pages of the site inside the app, whose script tells the platform itself. Answers later, never within the call. */
export const getCommonObject = guarded(
  'getCommonObject',
  async (
    from: Known,
    to: Known,
    clicked: Known,
    pageName: Known,
    callback: (envelope: { common: CDPCommonObject }) => void,
  ) => callback({ common: await commonObject({ from, to, clicked, pageName }) }),
);
