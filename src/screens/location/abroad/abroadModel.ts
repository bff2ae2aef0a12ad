import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { latestOnly } from '@/base/latestOnly';
import { resetToHome } from '@/base/navigation';
import type { CountryEntry } from '@/base/runValues';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { AppConfigAction } from '@/store/appConfig';
import store from '@/store/store';
import { ScreenModel } from '../../screenModel';
import { findCountryPage } from '../findCountryPage';

interface AbroadState {
  visible: boolean;
  /** Catalogue id of the country chosen last. */
  selectedItem?: string;
  /** It is being found out what the chosen country has. */
  isLeading: boolean;
}

const { abroad, BOTTOM_NAV_MENU, INDIA_CATALOG } = AppConstant;

/** The tab that leads to the gifts of another country. It saves no place: that is asked for there. */
export class AbroadModel extends ScreenModel<AbroadState> {
  private readonly takeTurn = latestOnly();
  /** To the chosen country, as soon as the tab is left. */
  private lead?: () => void;

  constructor(navigation: ScreenNavigation) {
    super({ visible: false, isLeading: false }, navigation);
  }

  protected override onOpen(): void {
    AdobeAnalyticsTracker.onSelectCategory('app_footer_abroad', 'app_footer_abroad');
  }

  protected override onFocus(): void {
    this.set({ visible: true });
    store.dispatch(AppConfigAction.setSelectedTabName(abroad));
  }

  /**
   * Not before: a tab that is left and covered in one step is never told of it, nor that it is in front the next time, and
   * its sheet would stay closed.
   */
  protected override onBlur(): void {
    const { lead } = this;
    this.lead = undefined;
    lead?.();
  }

  /** Beneath the sheet the home page comes back. */
  readonly handleClose = (): void => {
    this.takeTurn();
    this.set({ visible: false, isLeading: false });
    this.navigation.goBack();
  };

  readonly onPressCountry = async (entry: CountryEntry): Promise<void> => {
    const { catelogID: catalogId, countryCategoryID: categoryId } = entry;
    if (catalogId === INDIA_CATALOG) {
      this.handleClose();
      return resetToHome();
    }
    const isLatest = this.takeTurn();
    this.set({ selectedItem: catalogId, isLeading: true });
    const openedFrom = { isFromGate: true, fromScreen: BOTTOM_NAV_MENU };
    const lead = await findCountryPage({ catalogId, categoryId, geoId: catalogId, openedFrom });
    if (!isLatest()) return;
    this.lead = lead;
    this.handleClose();
  };
}
