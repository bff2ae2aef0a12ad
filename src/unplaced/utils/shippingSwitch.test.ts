/*
 * Checks that the switch is on for status 200 with the value Y, and off for another value, an
 * error status or an empty reply.
 */
import { ServerRequestHelper } from '@/network/pipeline';
import { getSystemPropertyValue } from './shippingSwitch';

test.each([
  [{ status: 200, data: { value: 'Y' } }, true],
  [{ status: 200, data: { value: 'N' } }, false],
  [{ status: 500, data: { value: 'Y' } }, false],
  [{}, false],
])('the reply %j means %s', async (reply, expected) => {
  const getRequest = jest.spyOn(ServerRequestHelper, 'getRequest').mockResolvedValue(reply);
  expect(await getSystemPropertyValue()).toBe(expected);
  // The closing $ makes the test fail if anything follows the name.
  expect(getRequest.mock.lastCall?.[0]).toMatch(
    /getSystemProperty\?resource=vlr&name=includeShippingDetails$/,
  );
});
