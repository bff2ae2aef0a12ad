/*
 * Checks which characters a cake message may hold, and that addresses are worked out from the
 * settings at each read, not when the module loads.
 */
import { AppConstant } from './constants';
import { addressesOn, settings } from './settings';

test.each([
  ['', true],
  ['Happy 50th, Asha & Ravi!\n(100% love) {*_*} ^^', true],
  ['%$#@!+,.;:<>\'"/\\|`~-()[]*{}^&?', true],
  ['José', false],
  ['Love 🎂', false],
  ['1+1=2', false],
])('the message on a cake %j is accepted: %s', (message, accepted) => {
  expect(AppConstant.INPUT_MESSAGE_REGEX.test(message)).toBe(accepted);
});

test('addresses follow the shop that the settings point to', () => {
  // The settings are one shared object, changed in place below, so this copy is what they are
  // restored from.
  const before = { ...settings };
  Object.assign(settings, addressesOn('http://shop.test:81'));
  expect(AppConstant.VLR_DOMAIN).toEqual(['shop.test']);
  for (const address of [
    AppConstant.geoApi,
    AppConstant.CountryListURL,
    AppConstant.INDIA_FLAG,
    AppConstant.Singapore_URL,
    AppConstant.Corporate_Gifts_URL,
    AppConstant.KEEPSAKE_PLAN_URL,
  ])
    expect(address).toMatch(/^http:\/\/shop\.test:81\/\w/);
  Object.assign(settings, before);
});
