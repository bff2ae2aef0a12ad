import { logError } from '@/base/errorLog';
import { Preferences } from '@/config/preferences';
import { device } from '@/platform/device';
import { notifications } from '@/platform/notifications';
import { perSystem, system } from '@/platform/system';
import { guarded } from '../guarded';
import { getServer } from './envelope';
import { post } from './sending';

const { DEVICE_ID, IOS_DEVICE_ID, NOTIFICATION_STATUS, isDeviceIDFetch } = Preferences;

/** Asks the platform for its id of this device; not before it is known whether the shopper allows notifications. */
const askForId = async (ownId: string): Promise<string | undefined> => {
  const webPush = await Preferences.getItem(NOTIFICATION_STATUS);
  if (!webPush) return undefined;
  return post('id', {
    ename: 'registration',
    dname: getServer(),
    dev: { dId: '', appos: system },
    fngId: ownId,
    wegId: '',
    webPush,
  });
};

const register = async (ownId: string): Promise<void> => {
  const knownId = await Preferences.getItem(DEVICE_ID);
  const id = knownId || (await askForId(ownId));
  if (!id) return;
  if (!knownId) await Preferences.setItem(DEVICE_ID, id);
  await Preferences.setItem(isDeviceIDFetch, '1');
};

/** The start may ask twice in a row; the device is registered once. */
let registering: Promise<void> | undefined;

export const setUniqueId = guarded('setUniqueId', (ownId: string) => {
  registering ??= register(ownId).finally(() => {
    registering = undefined;
  });
  return registering;
});

export const setAndroidDeviceId = guarded('setAndroidDeviceId', async () => {
  const ownId = await device.uniqueId();
  if (ownId) setUniqueId(ownId);
});

export const getIOSDeviceID = guarded('getIOSDeviceID', async () => {
  const ownId = await device.uniqueId();
  if (!ownId) return;
  await Preferences.setItem(IOS_DEVICE_ID, ownId);
  setUniqueId(ownId);
});

/** Makes the device known to the platform, unless it is already. */
export const setDeviceId = (): void => perSystem({ android: setAndroidDeviceId, ios: getIOSDeviceID })();

/** Notes whether the shopper allows notifications; each event tells the platform. */
export const getNotificationPermissions = async (): Promise<void> => {
  try {
    await Preferences.setItem(NOTIFICATION_STATUS, `${await notifications.areAllowed()}`);
  } catch (error) {
    logError('getNotificationPermissions', error);
  }
};
