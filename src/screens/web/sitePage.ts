import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { openCall } from '@/base/navigation';
import type { LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import type { ScreenNavigation } from '@/components/useScreen';
import type { DeepLinkTarget } from '@/utils/deepLinks';
import { followLink } from '@/utils/linkScreens';
import { ScreenModel } from '../screenModel';

interface SitePageState {
  /** What the page is told about the shopper. */
  cookies: LooseRecord;
}

/** A page of the mobile site: tells it about the shopper, and opens the app's screens for its links. */
export class SitePage extends ScreenModel<SitePageState> {
  constructor(
    navigation: ScreenNavigation,
    /** The mark of the screen that has opened the page. */
    private readonly isFrom: string,
  ) {
    super({ cookies: {} }, navigation);
    const { widgetClicked } = runValues;
    CDPAnalyticsTracker.getCommonObject(isFrom, 'info', widgetClicked, '', (cookies) =>
      this.set({ cookies }),
    );
  }

  /** A link without a screen in the app does nothing. */
  openLink = (link: string, target: DeepLinkTarget): void =>
    followLink(link, target, openCall, { Pdp: { isFrom: this.isFrom } });
}
