/*
 * Loads the home page from a test shop that fails the first question about the platform, and
 * checks that a failed search is not kept: later callers ask again.
 */
import { runValues } from '@/base/runValues';
import { FeatureControl } from '@/config/featureControl';
import { testShop } from '../../scripts/testShop';
import { fetchHomePageData } from './operations/content';

const shop = testShop();

test('a platform that could not be found is looked for again by whoever needs it next', async () => {
  runValues.host = '';
  shop.faults.add({ operation: 'getJsonFromContentId', kind: 'fail', reply: { status: 404 } });
  expect(await fetchHomePageData()).toHaveProperty('error');
  expect(await Promise.all([fetchHomePageData(), fetchHomePageData()])).toEqual([
    expect.not.objectContaining({ error: expect.anything() }),
    expect.not.objectContaining({ error: expect.anything() }),
  ]);
  expect(FeatureControl.isPlpSwitchToR2).toBe(true);
  // The first entry is the failed search; the two calls made together share the second, and one
  // home request.
  expect(shop.sent.map(({ operation }) => operation)).toEqual([
    'getJsonFromContentId',
    'getJsonFromContentId',
    'lantern/v1/home',
  ]);
});
