import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { runValues } from '@/base/runValues';
import { FeatureControl } from '@/config/featureControl';
import { testNavigation } from '../../scripts/testNavigation';
import { ScreenModel } from './screenModel';

const calls: string[] = [];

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
}

test('a page opens once, tells of the way back, and follows late switches until it closes', () => {
  const reportBack = jest.spyOn(CDPAnalyticsTracker, 'cdp_onBack').mockImplementation();
  FeatureControl.change({ isChatEnabled: true });
  const { navigation, went } = testNavigation();
  const page = new Page({}, navigation);
  page.focus();
  expect(reportBack).not.toHaveBeenCalled();
  page.blur();
  page.focus();
  expect(calls).toEqual(['open', 'focus', 'return', 'focus']);
  expect(reportBack).toHaveBeenCalledWith('ticketlist');

  FeatureControl.change({ isChatEnabled: false });
  expect(page.store.getState().isChatShown).toBe(false);

  page.back();
  expect([went, runValues.fromBack]).toEqual([[['goBack']], 'ticketlist']);
  page.close();
  FeatureControl.change({ isChatEnabled: true });
  expect(page.store.getState().isChatShown).toBe(false);
});
