/*
 * Runs the real crash reporting library against a fake request class and a mocked fetch, then
 * searches the bodies it tried to send. The modules under test are required inside the tests,
 * because imports at the top would be loaded before the address above them is set.
 */
import { render } from '@testing-library/react-native';
import { createElement } from 'react';

// The modules below read it when they are loaded.
process.env.EXPO_PUBLIC_CRASH_REPORT_ADDRESS = 'https://key@reports.example/1';

// Passes each call straight to the real library, so its effects are there when the test goes on.
jest.mock('@/platform/sdk', () => ({
  tellLater: () => (say: (sdk: object) => unknown) => say(jest.requireActual('@sentry/react-native')),
}));

/** A phone's requests, as far as the service follows them. */
class PhoneRequest extends EventTarget {
  readyState = 0;
  status = 200;
  open(_method: string, _address: string): void {}
  setRequestHeader(): void {}
  send(): void {
    // 4 is the state of a finished request; the event lets the library's listener close its record
    // of it.
    this.readyState = 4;
    this.dispatchEvent(new Event('readystatechange'));
  }
}

test('what the service notes of requests by itself has no query, which may hold the number of a card', async () => {
  // Has to come before the start, when the library puts its own wrappers around the request class.
  Object.assign(globalThis, { XMLHttpRequest: PhoneRequest });
  const reports = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());
  // Only some payments are timed.
  jest.spyOn(Math, 'random').mockReturnValue(0);
  const { startCrashReports } = require('./crashReporting');
  const sentry = require('@sentry/react-native');
  startCrashReports();

  // The request leaves two traces: a timed step within this transaction and a breadcrumb that
  // travels with the error below. Both are checked.
  sentry.startSpan({ name: 'Pay', forceTransaction: true }, () => {
    const request = new PhoneRequest();
    request.open('GET', 'https://shop.example/api/checkPaymentCardType?cardNumber=4111111111111111');
    request.send();
  });
  sentry.captureException(new Error('The page broke'));
  // Reports leave in the background; this waits for them, for ten seconds at most.
  await sentry.getClient().flush(10_000);

  const sent = reports.mock.calls.map(([, report]) => `${report?.body}`).join();
  // The address must end right after the path, with "?cardNumber=" and all that follows cut off.
  expect(sent).toMatch(/"category":"xhr","data":{"method":"GET","url":"[^"]*\/checkPaymentCardType"/);
  expect(sent).toMatch(/"sentry.op":"http.client","url":"[^"]*\/checkPaymentCardType"/);
  // Part of the number is enough, so a shortened one would be found as well.
  expect(sent).not.toContain('41111111');
});

test('the service learns that the start is over', () => {
  const { startCrashReports } = require('./crashReporting');
  const { crashReports } = require('@/platform/crashReports');
  startCrashReports();
  // The library adds this integration when the wrapped component mounts, so wrapping alone would
  // not do.
  render(createElement(crashReports.wrap(() => null)));
  expect(
    require('@sentry/react-native').getClient().getIntegrationByName('ReactNativeProfiler'),
  ).toBeDefined();
});
