/*
 * Drives a screen model by hand, without React: the tests call `focus`, `blur`, `back` and `close`
 * in the order a navigator would and compare which hooks ran. `Page` writes each hook into
 * `calls`, which the tests share and which is emptied before each. Payments, login changes and
 * remote switches are the real modules, so each test closes its page to take its listeners away.
 */
import { AppState } from 'react-native';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { payments } from '@/base/payments';
import { runValues } from '@/base/runValues';
import { FeatureControl } from '@/config/featureControl';
import { shopperChanges } from '@/store/shopper';
import { testNavigation } from '../../scripts/testNavigation';
import { ScreenModel } from './screenModel';

const calls: string[] = [];

/**
 * The smallest page that shows the hooks' order. Its one field follows a remote switch, which
 * makes visible whether the model still listens.
 */
class Page extends ScreenModel<{ isChatShown?: boolean }> {
  protected override get pageName() {
    return 'ticketlist';
  }
  protected override onOpen() {
    calls.push('open');
    this.followFeature(
      ({ isChatEnabled }) => isChatEnabled,
      (isChatShown) => this.set({ isChatShown }),
    );
  }
  protected override onReturn() {
    calls.push('return');
  }
  protected override onFocus() {
    calls.push('focus');
  }
  protected override onLoginEnded() {
    calls.push('login ended');
  }
}

beforeEach(() => {
  calls.length = 0;
});

test('a page opens once, tells of the way back, and follows late switches until it closes', () => {
  // Replaced by nothing, so that the report is only counted and not sent.
  const reportBack = jest.spyOn(CDPAnalyticsTracker, 'cdp_onBack').mockImplementation();
  FeatureControl.change({ isChatEnabled: true });
  const { navigation, went } = testNavigation();
  const page = new Page({}, navigation);
  page.focus();
  expect(reportBack).not.toHaveBeenCalled();
  page.blur();
  page.focus();
  // `onOpen` runs on the first focus only and `onReturn` on later ones; `onFocus` comes last both
  // times.
  expect(calls).toEqual(['open', 'focus', 'return', 'focus']);
  expect(reportBack).toHaveBeenCalledWith('ticketlist');

  FeatureControl.change({ isChatEnabled: false });
  expect(page.store.getState().isChatShown).toBe(false);

  page.back();
  expect([went, runValues.fromBack]).toEqual([[['goBack']], 'ticketlist']);
  page.close();
  // `close` has removed the listener, so the page keeps `false` although the switch is on again.
  FeatureControl.change({ isChatEnabled: true });
  expect(page.store.getState().isChatShown).toBe(false);
});

test('that the login has ended is told once, in front of everything, and never during a payment', () => {
  const { navigation } = testNavigation();
  const isFocused = jest.spyOn(navigation, 'isFocused');
  const page = new Page({}, navigation);
  const told = () => calls.filter((call) => call === 'login ended').length;
  page.focus();

  // The notice is held back while the payment runs, and the payment's end delivers it without a
  // new focus.
  const endPayment = payments.begin();
  shopperChanges.tell('ended');
  expect(told()).toBe(0);
  endPayment();
  expect(told()).toBe(1);

  isFocused.mockReturnValue(false);
  shopperChanges.tell('ended');
  expect(told()).toBe(1);
  isFocused.mockReturnValue(true);
  // The first focus delivers the notice kept while another page was in front and clears it, so the
  // second focus adds nothing: 1 becomes 2, not 3.
  page.focus();
  page.focus();
  expect(told()).toBe(2);

  // Whoever has logged in on another page is not asked again.
  isFocused.mockReturnValue(false);
  shopperChanges.tell('ended');
  // A login change other than "ended" withdraws a notice that is still waiting.
  shopperChanges.tell('back again');
  isFocused.mockReturnValue(true);
  page.focus();
  expect(told()).toBe(2);
  page.close();
});

test('what a page shows is loaded again when it comes to the front old or changed, and never during a payment', async () => {
  const answers: boolean[] = [];
  // Takes the prepared answers in turn and succeeds once they are used up.
  const renew = jest.fn(async () => answers.shift() ?? true);
  class ListPage extends Page {
    protected override renew = renew;
    /**
     * Opens the protected `noteChange` to the test.
     */
    change = () => this.noteChange();
  }
  const comeBack = jest.spyOn(AppState, 'addEventListener');
  // Has to come before the first focus, which notes the time of loading from the faked clock.
  jest.useFakeTimers();
  const page = new ListPage({}, testNavigation().navigation);
  // Leaves and returns, lets the renewal finish without moving the clock, and gives the number of
  // renewals so far.
  const back = async () => {
    page.blur();
    page.focus();
    await jest.advanceTimersByTimeAsync(0);
    return renew.mock.calls.length;
  };
  page.focus();
  expect(await back()).toBe(0);
  page.change();
  // The change makes the page old and the renewal fails, so the next return tries again: 1, then
  // 2. That one succeeds, and the count stays at 2.
  answers.push(false);
  expect(await back()).toBe(1);
  // Without an answer the page is still old.
  expect(await back()).toBe(2);
  expect(await back()).toBe(2);

  // Exactly a minute already counts as old, but the payment holds the renewal back.
  jest.advanceTimersByTime(60_000);
  const endPayment = payments.begin();
  expect(await back()).toBe(2);
  endPayment();
  // Calls the listener of the latest focus as if the app came to the front. The payment's end
  // alone renews nothing.
  comeBack.mock.lastCall?.[1]('active');
  expect(renew).toHaveBeenCalledTimes(3);
  page.blur();
  page.close();
  jest.useRealTimers();
});
