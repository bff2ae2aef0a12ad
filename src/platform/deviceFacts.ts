import * as Device from 'expo-device';

/** What the device says about itself. */
export const deviceFacts = {
  brand: Device.brand ?? '',
  manufacturer: Device.manufacturer ?? '',
  model: Device.modelName ?? '',
  osVersion: Device.osVersion ?? '',
  /** Android's API level; 0 elsewhere. */
  apiLevel: Device.platformApiLevel ?? 0,
};
