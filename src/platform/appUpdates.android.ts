import { InAppUpdates as local } from './appUpdates.ts';

export { getStoreVersion } from './appUpdates.ts';

const sdk: typeof local = {
  ...local,
  async checkNeedsUpdate() {
    const { checkForUpdate } = await import('expo-in-app-updates');
    const { updateAvailable, updateInProgress, storeVersion, immediateAllowed } = await checkForUpdate();
    return {
      updateAvailability: updateInProgress ? 3 : updateAvailable ? 2 : 1,
      versionCode: storeVersion,
      isImmediateUpdateAllowed: immediateAllowed ?? false,
    };
  },
  async startUpdate(isImmediate) {
    const { startUpdate } = await import('expo-in-app-updates');
    await startUpdate(isImmediate);
  },
};

/** Only an app that came from the store can be updated by it. */
export const InAppUpdates = process.env.EXPO_PUBLIC_ANDROID_STORE ? sdk : local;
