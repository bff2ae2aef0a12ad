import { asNumber, asText } from '@/base/records';
import { device } from '@/platform/device';
import { perSystem, system } from '@/platform/system';

/** Names of Android's versions by the first API level of each, the newest first; later ones have none. */
const ANDROID_NAMES: [firstLevel: number, name: string][] = [
  [30, ''],
  [29, 'android10'],
  [28, 'pie'],
  [26, 'oreo'],
  [24, 'nougat'],
  [23, 'marshmallow'],
  [21, 'lollipop'],
  [19, 'kitkat'],
  [16, 'jellybean'],
  [14, 'icecreamsandwich'],
  [11, 'honeycomb'],
  [9, 'gingerbread'],
  [8, 'froyo'],
  [5, 'eclair'],
  [4, 'donut'],
  [1, 'cupcake'],
];

/** Takes the API level on Android and the version on iOS. A browser has no level, and so no name. */
export const getOSVersionName = (version: unknown): string =>
  system === 'ios'
    ? asText(version)
    : (ANDROID_NAMES.find(([firstLevel]) => asNumber(version) >= firstLevel)?.[1] ?? '');

/** Of the phone that the app runs on. */
export const ownOSVersionName = (): string =>
  getOSVersionName(perSystem<unknown>({ android: device.apiLevel, ios: device.osVersion }));
