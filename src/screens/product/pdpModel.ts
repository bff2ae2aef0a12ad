/*
 * Runs the product page: it builds one object per topic, wires them to the shared store while the
 * page is open, and passes the screen's events on to them. Topics meet through one `page` object
 * with the page state, sheets, blocks, reports and `say`, and some also take `loads` or `place`,
 * which therefore have to be built before them. Opening starts the loads, coming back repeats or
 * resumes them, and losing focus or opening a sheet ends passing notices and waiting presses. The
 * store outlives this page and may hold another page's gift, so what the page does on a store
 * change can depend on `isInCharge`.
 */
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { followClock } from '@/base/clock';
import type { ProductPageRequest } from '@/base/productPageRequest';
import { asRecord } from '@/base/records';
import type { PdpParams } from '@/base/routes/productAndCart';
import { PageSheets } from '@/components/sheets/pageSheets';
import { hideToast, showToast, type ToastKind } from '@/components/toasts/toasts';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { ActionTypes } from '@/store/actionTypes';
import { CartCountAction } from '@/store/cartCount';
import { LoginAction } from '@/store/login';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { isLoggedIn } from '@/store/user';
import { watchStore } from '@/store/watchStore';
import { AppUpdateUtils } from '@/utils/appUpdate';
import { initialiseGoogleApiKey } from '@/utils/placesService';
import { GooglePrompt } from '../googlePrompt';
import { ScreenModel } from '../screenModel';
import { PageBlocks } from './blocks';
import { DeliveryDays } from './deliveryDays';
import { HandOffs } from './handOffs';
import { GiftLoads } from './loading';
import { MessageCard } from './messageCard';
import { Offers } from './offers';
import { arrivalOf, Ordering } from './ordering';
import type { PdpPage } from './pdpPage';
import type { PdpSheets } from './pdpSheets';
import { newPdpPageState, type PdpPageState } from './pdpState';
import { Personal } from './personal';
import { GiftFiles } from './personal/giftFiles';
import { Pictures } from './pictures';
import { GiftPlace } from './place';
import { PdpReports } from './reports';
import { Twins } from './twins';
import { Variants } from './variants';

/** A gift with all that one decides about it. Each topic is a class of its own beside this file. */
export class PdpModel extends ScreenModel<PdpPageState> {
  readonly sheets: PdpSheets = new PageSheets();
  readonly blocks = new PageBlocks();
  readonly reports: PdpReports;
  readonly loads: GiftLoads;
  readonly handOffs: HandOffs;
  readonly place: GiftPlace;
  readonly days: DeliveryDays;
  readonly variants: Variants;
  readonly twins: Twins;
  readonly personal: Personal;
  readonly files: GiftFiles;
  readonly card: MessageCard;
  readonly offers: Offers;
  readonly pictures: Pictures;
  readonly ordering: Ordering;

  private readonly googlePrompt = new GooglePrompt(AppConstant.PDP);
  /**
   * Kind of the notice that is up, or undefined when there is none. Only the toast's `onHide`
   * clears it.
   */
  private said?: 'passing' | 'staying';

  constructor({ param }: PdpParams, navigation: ScreenNavigation) {
    super(newPdpPageState(param), navigation);
    // Comes before `page`, which carries it. `sheets`, `blocks` and `say` are field initialisers,
    // so they are already set once `super` has returned.
    this.reports = new PdpReports(this.store, this.sheets);
    const page: PdpPage = {
      state: this.store,
      openedWith: param,
      navigation,
      sheets: this.sheets,
      blocks: this.blocks,
      reports: this.reports,
      say: this.say,
    };
    // The order counts from here on: `handOffs` takes `loads`, and most later topics take `place`.
    // Moving one of them above what it takes would hand it undefined.
    this.loads = new GiftLoads(page);
    this.handOffs = new HandOffs(page, this.loads);
    this.place = new GiftPlace(page);
    this.days = new DeliveryDays(page);
    this.variants = new Variants(page, this.place);
    this.twins = new Twins(page, this.place);
    this.personal = new Personal(page, this.place);
    this.files = new GiftFiles(page, this.place);
    this.card = new MessageCard(page, this.place);
    this.offers = new Offers(page);
    this.pictures = new Pictures(page);
    this.ordering = new Ordering(page, this.place);
    this.untilClosed(this.reports.follow());
    this.untilClosed(
      watchStore(
        ({ pdp }) => pdp.isNoDateAvailable && pdp.showLocation,
        (isOutOfReach) => isOutOfReach && this.state.isInCharge && this.pointAtPlace(),
      ),
    );
    // A passing notice speaks of the gift as it stood, so a new product id in the store ends it.
    this.untilClosed(watchStore(({ pdp }) => pdp.productDetails?.productId, this.endPassingNotice));
    // Whoever leaves drops the loads first, and then the gift.
    const endWait = () => void setTimeout(this.twins.endWait);
    // The timeout puts `endWait` off until the store change has been handled to its end, so that
    // it sees the gift already dropped when both happen in one go.
    this.untilClosed(watchStore(({ loader }) => loader.isLoading, endWait));
    this.untilClosed(watchStore(({ loader }) => loader.isLoading, this.ordering.followLoading));
    this.untilClosed(watchStore(({ pdp }) => arrivalOf(pdp), this.ordering.followArrival));
    // Runs when a sheet opens and not when it closes, because `opened` is then empty.
    this.sheets.store.subscribe(({ opened }) => opened && this.turnAway());
    // Handed over without being called, unlike the watchers above, whose calls return what ends
    // them.
    this.untilClosed(this.handOffs.tellList);
  }

  protected override get pageName(): string {
    return AppConstant.PDP;
  }

  /** The gift, and what the shop says of all gifts. */
  load = (): void => {
    // The gift's own load is started first; offers and place follow without waiting for its
    // result.
    this.loads.load();
    this.offers.load();
    this.place.load();
  };

  /** The gift comes first: nothing else holds it up. */
  protected override onOpen(): void {
    this.load();
    this.handOffs.noteOpening();
    this.findShopper();
    initialiseGoogleApiKey();
    this.findCutOff();
    CDPAnalyticsTracker.getNotificationPermissions();
    store.dispatch(CartCountAction.fetchCartCount());
    this.untilClosed(followClock(this.loads.refreshOnNewDay));
  }

  /**
   * Coming back does not run `onOpen` again, so what may have gone stale meanwhile is looked at
   * here.
   */
  protected override onReturn(): void {
    this.reports.cameBack();
    // After a failed product load there is nothing to resume, so everything is loaded anew, offers
    // and place included.
    if (store.getState().pdp.failedLoads.product) this.load();
    else this.loads.resume();
    // It may have left the cart meanwhile.
    if (store.getState().pdp.isProductAddedToCart) store.dispatch(PdpAction.checkProductAddedToCart());
    this.ordering.sentGifts.check();
  }

  protected override onFocus(): void {
    this.loads.takeFromSearch();
  }

  /**
   * A prompt that was put off must not come up over the next screen, so it is cancelled along with
   * the waiting press.
   */
  protected override onBlur(): void {
    this.googlePrompt.cancel();
    this.turnAway();
  }

  /**
   * The page can be reopened with other params while its model lives on. Without a `param` the
   * present gift stays.
   */
  override onReopened(params: object): void {
    const { param } = asRecord(params);
    if (param) this.loads.take(param as ProductPageRequest);
  }

  protected override onBack(): void {
    // A login that was given up still counts as open.
    if (store.getState().login.toValue === 1) store.dispatch(LoginAction.setToValue(0, 'onBackNavigation'));
    // With a sheet open, back closes just that sheet; it takes another press to leave the page.
    const { opened } = this.sheets;
    if (opened) this.sheets.close(opened.name);
    else this.handOffs.leave();
  }

  /** Until when gifts still go out today, if the start of the app has not found out. */
  private findCutOff(): void {
    // Asks only when the link is switched on for this page and no cut-off time is known yet, so a
    // time found earlier is not fetched again.
    const { showSameDayDeliveryLink, sameDayLinkCutOffTime } = FeatureControl;
    if (showSameDayDeliveryLink.pdp && !sameDayLinkCutOffTime) AppUpdateUtils.getSameDayLinkInfo();
  }

  /** The gift does not reach the place that was chosen. */
  private pointAtPlace(): void {
    // Marks the place as missing, then takes back `showLocation`. That makes the watched condition
    // false again, so a later gift or place can trigger it anew. Last, the place block is brought
    // into view.
    store.dispatch(PdpAction.setRequiredFieldError(ActionTypes.LOCATION_ERROR));
    store.dispatch(PdpAction.setShowLocation(false));
    this.blocks.show('place');
  }

  /**
   * Someone logged in gets the saved addresses; a guest gets the Google prompt, and only if both
   * the feature switch and the login state allow it.
   */
  private findShopper(): void {
    if (isLoggedIn()) store.dispatch(PdpAction.getSavedAddress(0));
    else if (FeatureControl.showGoogleLoginPopupPDP && store.getState().login.showGooglepopup)
      this.googlePrompt.offerLater();
  }

  /**
   * A passing notice gives way to the new one, a staying one does not. For example, a staying
   * notice shown at 0 ms makes one said at 1000 ms drop out for good; it is not queued. From about
   * 3000 ms, once `onHide` has cleared `said`, the next one can show.
   */
  private readonly say = (type: ToastKind, text1: string, isPassing = false): void => {
    this.endPassingNotice();
    if (this.said) return;
    this.said = isPassing ? 'passing' : 'staying';
    showToast({
      type,
      text1,
      bottomOffset: 100,
      visibilityTime: 3000,
      onHide: () => {
        this.said = undefined;
      },
    });
  };

  /** To another page, or to a sheet of this one. */
  private turnAway(): void {
    // A press that still waits for days and prices is forgotten here, so that it cannot turn into
    // an order after the shopper has moved on.
    this.endPassingNotice();
    this.set({ pressed: undefined });
  }

  /**
   * An arrow field, because the store watcher calls it without its object. A staying notice is
   * left to run out by itself.
   */
  private readonly endPassingNotice = (): void => {
    if (this.said === 'passing') hideToast();
  };
}
