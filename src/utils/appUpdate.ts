import { asNumber, asRecord, asRecords, type LooseRecord } from '@/base/records';
import { waitAtMost } from '@/base/waitAtMost';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { fetchDocument } from '@/network/operations/content';
import { device } from '@/platform/device';
import { system } from '@/platform/system';

/**
 * The parts of a version as the digits of one number: 513 for 5.1.3. A part of two digits carries over, and a missing
 * one makes the number shorter; the rules on the server are written for these numbers.
 */
const numberOf = (version: string): number =>
  version.split('.').reduce((number, part) => number * 10 + Math.floor(Number(part)), 0);

/** Test builds have a fourth part, and always count as old. */
const isTestBuild = (version: string): boolean => version.split('.').length > 3;

/** Whether the store holds a newer version than the installed one. */
const isLatestVersion = (installed = '', inStore = ''): boolean =>
  installed !== '' && inStore !== '' && (isTestBuild(installed) || numberOf(inStore) > numberOf(installed));

/** Nothing in a record of rules is certain; a bound that is missing fits nobody. */
const isBetween = (value: number, lowest: unknown, highest: unknown): boolean =>
  asNumber(lowest, Number.NaN) <= value && value <= asNumber(highest, Number.NaN);

const fitsAndroid = async (): Promise<(rule: LooseRecord) => boolean> => {
  const versionCode = asNumber(await Preferences.getItem(Preferences.APP_VERSION_CODE));
  return (rule) =>
    isBetween(versionCode, rule.minAppVersion, rule.maxAppVersion) &&
    isBetween(device.apiLevel, rule.minAndroidVersion, rule.maxAndroidVersion);
};

const fitsIos = async (): Promise<(rule: LooseRecord) => boolean> => {
  const version = (await Preferences.getItem(Preferences.APP_VERSION)) ?? '';
  const bound = (text: unknown): number => {
    if (typeof text !== 'string') throw new TypeError('an update rule without its versions');
    return numberOf(text);
  };
  return ({ minAppVersion, maxAppVersion }) =>
    isBetween(numberOf(version), bound(minAppVersion), bound(maxAppVersion)) || isTestBuild(version);
};

/** Notes whether this version has to be updated before the shopper goes on: the first rule that fits decides. */
const applyUpdateRules = async ({ android, ios }: LooseRecord): Promise<void> => {
  const isForAndroid = system === 'android' && Boolean(android);
  if (!isForAndroid && !ios) return;
  const fits = await (isForAndroid ? fitsAndroid() : fitsIos());
  const rule = asRecords(isForAndroid ? android : ios).find(fits);
  await Preferences.setItem(Preferences.APP_FORCE_UPDATE, rule?.forceUpdate ? 'Y' : 'N');
};

const loadDocument = async (
  id: string,
  apply: (document: LooseRecord) => void | Promise<void>,
): Promise<void> => {
  const document = await fetchDocument(id);
  if (document) await apply(asRecord(document));
};

export const AppUpdateUtils = {
  isLatestVersion,

  /** Loads the remote switches with the update rules. The callback sees the document before it is applied. */
  getFeatureControlData: (callback?: (document: LooseRecord) => void): Promise<void> =>
    waitAtMost(
      'APP_FEATURE_CONTROL',
      loadDocument('APP_FEATURE_CONTROL', (document) => {
        callback?.(document);
        FeatureControl.setFeatureControl(document);
        return waitAtMost('update rules', applyUpdateRules(asRecord(document.appUpdate)));
      }),
    ),

  /** Loads until when gifts can still go out today, and where the link to them leads. */
  getSameDayLinkInfo: (): Promise<void> =>
    waitAtMost(
      'APP_FEATURE_CONTROL',
      loadDocument('calenderFooterMsg', FeatureControl.setSameDayDataCutOffTime),
    ),
};
