import { checkForUpdate, startUpdate } from 'expo-in-app-updates';
import { InAppUpdates as local } from './appUpdates.ts';

export { getStoreVersion } from './appUpdates.ts';

const sdk: typeof local = {
  ...local,
  async checkNeedsUpdate() {
    const { updateAvailable, updateInProgress, storeVersion, immediateAllowed } = await checkForUpdate();
    return {
      updateAvailability: updateInProgress ? 3 : updateAvailable ? 2 : 1,
      // Missing while an update is under way
      versionCode: storeVersion ?? '',
      isImmediateUpdateAllowed: immediateAllowed ?? false,
    };
  },
  async startUpdate() {
    await startUpdate(true);
  },
};

/** Only an app that came from the store can be updated by it. */
export const InAppUpdates = process.env.EXPO_PUBLIC_ANDROID_STORE ? sdk : local;
