/*
 * Runs the loading of the remote switches against a test shop and reads back what it stored. The
 * first table feeds update rules for both systems through the whole path, from the served document
 * to the stored decision. The others compare version numbers directly and pin the order in which
 * callback and switches see a document.
 */
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { device } from '@/platform/device';
import { testShop } from '../../scripts/testShop';
import { AppUpdateUtils } from './appUpdate';

/**
 * Jest moves the mock below above the imports and lets its factory use outer variables only when
 * their names start with "mock". The getter reads the variable at each access, so every row can
 * switch the system after the modules have loaded.
 */
let mockSystem = 'android';
jest.mock('@/platform/system', () => ({
  get system() {
    return mockSystem;
  },
  perSystem: (values: Record<string, unknown>) => values[mockSystem],
}));

const shop = testShop();
beforeAll(() => Object.assign(device, { apiLevel: 33 }));

/**
 * Both ends of a range count: API level 33 still fits here, while the row with a maximum of 32
 * does not.
 */
const ANDROID = { minAppVersion: 90, maxAppVersion: 100, minAndroidVersion: 21, maxAndroidVersion: 33 };
const IOS = { minAppVersion: '5.0.0', maxAppVersion: '5.1.3' };
const forced = (rule: object) => ({ ...rule, forceUpdate: true });

/** The version code of this Android app is 95, the version of both is as given. */
test.each<[what: string, system: string, version: string, rules: object | null, decision: string]>([
  ['a rule for this version', 'android', '5.1.3', { android: [forced(ANDROID)] }, 'Y'],
  ['older phones', 'android', '5.1.3', { android: [forced({ ...ANDROID, maxAndroidVersion: 32 })] }, 'N'],
  ['an empty list', 'android', '5.1.3', { android: [], ios: [forced(IOS)] }, 'N'],
  ['rules for iOS alone', 'android', '5.1.3', { ios: [forced(IOS)] }, 'Y'],
  ['two rules that fit', 'ios', '5.1.3', { ios: [IOS, forced(IOS)] }, 'N'],
  ['a newer version', 'ios', '5.1.4', { ios: [forced(IOS)] }, 'N'],
  ['a test build', 'ios', '5.9.9.1', { ios: [forced(IOS)] }, 'Y'],
  ['a rule without versions', 'ios', '5.1.3', { ios: [{ forceUpdate: true }] }, 'before'],
  ['no rules at all', 'ios', '5.1.3', null, 'before'],
])('%s on %s decides about an update', async (_what, system, version, rules, decision) => {
  mockSystem = system;
  await Preferences.setItem(Preferences.APP_VERSION, version);
  await Preferences.setItem(Preferences.APP_VERSION_CODE, '95');
  // This marker survives where no decision is written: without rules nothing is stored, and a rule
  // without versions throws before the store is reached.
  await Preferences.setItem(Preferences.APP_FORCE_UPDATE, 'before');
  shop.visitors.documentChanges.APP_FEATURE_CONTROL = {
    appUpdate: rules && { android: null, ios: null, ...rules },
  };
  await AppUpdateUtils.getFeatureControlData();
  expect(await Preferences.getItem(Preferences.APP_FORCE_UPDATE)).toBe(decision);
});

// 5.1.10 becomes (5 * 10 + 1) * 10 + 10 = 520, which is above 513, while 5.2 is just 52. An
// installed version with four parts is old whatever the store holds.
test.each([
  ['5.1.3', '5.1.10', true],
  ['5.1.3', '5.1.3', false],
  ['5.1.3', '5.2', false],
  ['5.1.3.1', '1.0', true],
  ['', '5.1.4', false],
  ['5.1.3', '', false],
])('with %s installed and %s in the store there is an update: %s', (installed, inStore, isNewer) => {
  expect(AppUpdateUtils.isLatestVersion(installed, inStore)).toBe(isNewer);
});

test('a caller sees the switches before they apply, and nothing of a failed load', async () => {
  shop.visitors.documentChanges.APP_FEATURE_CONTROL = { mediaQueryEmail: 'new@shop.test' };
  const seen: unknown[] = [];
  const see = (document: Record<string, unknown>) =>
    seen.push(document.mediaQueryEmail, FeatureControl.mediaQueryEmail);
  // The old value has to be in place before the load, or the callback could not show that it runs
  // ahead of the change.
  FeatureControl.change({ mediaQueryEmail: 'old@shop.test' });
  await AppUpdateUtils.getFeatureControlData(see);
  // The failed load adds nothing to the seen values and leaves the switch as the first load set
  // it.
  shop.faults.add({ operation: 'getJsonFromContentId', kind: 'fail', reply: { status: 404 } });
  await AppUpdateUtils.getFeatureControlData(see);
  expect([...seen, FeatureControl.mediaQueryEmail]).toEqual([
    'new@shop.test',
    'old@shop.test',
    'new@shop.test',
  ]);
});
