import type { ProductPageRequest } from '@/base/productPageRequest';
import type { ToastKind } from '@/components/toasts/toasts';
import type { ScreenNavigation } from '@/components/useScreen';
import type { PageBlocks } from './blocks';
import type { PdpSheets } from './pdpSheets';
import type { PdpPageStore } from './pdpState';
import type { PdpReports } from './reports';

/** What every topic of the page works with. */
export interface PdpPage {
  state: PdpPageStore;
  /** How the page was opened. `state` has the gift that it is about now. */
  openedWith: ProductPageRequest;
  navigation: ScreenNavigation;
  sheets: PdpSheets;
  /** Brings a part of the page into view. */
  blocks: PageBlocks;
  reports: PdpReports;
  /**
   * Says something in a line that goes by itself; nothing while another one is up. A passing one is about the gift as it
   * stands, and goes as soon as another sheet, page or gift opens.
   */
  say: (kind: ToastKind, text: string, isPassing?: boolean) => void;
}
