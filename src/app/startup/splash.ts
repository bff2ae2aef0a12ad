import { createStore } from 'zustand/vanilla';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { logError } from '@/base/errorLog';
import { latestOnly } from '@/base/latestOnly';
import { pause } from '@/base/pause';
import { waitAtMost } from '@/base/waitAtMost';
import { notifications } from '@/platform/notifications';
import { openingLinks } from '@/platform/openingLinks';
import { isConnected } from '@/platform/reachability';
import { whileBusy } from '@/screens/waits';
import { HomeScreenAction } from '@/store/confirmOrder';
import { GateAction } from '@/store/gatePopUp';
import store from '@/store/store';
import { UserAction } from '@/store/user';
import { reopenPages } from '../openPages';
import { SplashUtils } from './documents';
import { loadAppFonts } from './fonts';
import { type Destination, findDestination, goTo, innerLink, isAttributionLink } from './linkRouter';
import { hasToEnd, readMedia, type SplashMedia } from './splashMedia';
import { UserAgent } from './userAgent';

/** Milliseconds in which another service may bring a better link than the system's. */
const FIRST_LINK_PAUSE = 300;
/** Milliseconds in which the attribution service resolves a link, if it does. */
const ATTRIBUTION_TIME = 1000;
/** Milliseconds for a late link, before the app goes home without one. */
const HOME_PAUSE = 500;
/** Milliseconds after which a start is long. */
const LONG_START = 1500;
/** Milliseconds for what should be there at once. */
const SHORT_WAIT = 4000;

const waitForLateLink = async (milliseconds: number): Promise<void> => {
  if (openingLinks.mayComeLate) await pause(milliseconds);
};

/** Android can open the app anew in the same run: links then go to the last start alone. */
let stopHearingLinks = (): void => undefined;

interface SplashState {
  /** Nothing for the app's own picture. */
  media?: SplashMedia;
  /** There was no network to go home with. */
  isOffline: boolean;
  /** The network may be slow, or gone. */
  isLong: boolean;
  /** The shopper has asked to try again. */
  isTrying: boolean;
}

/**
 * Brings the shopper from the start of the app to its first screen. It outlives the splash: links that come while the
 * app runs go the same way.
 */
export class Splash {
  readonly state = createStore<SplashState>(() => ({ isOffline: false, isLong: false, isTrying: false }));

  private hasLeft = false;
  private isFollowingLink = false;
  private readonly takeTurn = latestOnly();
  /** The video or the animation is over, and the fonts are there. */
  private mayLeave: Promise<unknown> = Promise.resolve();
  /** Home lies beneath the splash. */
  private homeDrawn = Promise.resolve();

  /** For the end of the media, and for their failure. */
  endMedia = (): void => undefined;

  async start(): Promise<void> {
    setTimeout(() => this.state.setState({ isLong: true }), LONG_START);
    const fonts = waitAtMost('fonts', loadAppFonts(), SHORT_WAIT);
    this.showMedia(fonts);
    this.beginInBackground();
    // A phone would not redraw its texts when their fonts have come.
    this.homeDrawn = fonts.then(SplashUtils.drawHome);
    stopHearingLinks();
    stopHearingLinks = openingLinks.onLater((link) => {
      this.state.setState({ media: undefined });
      this.endMedia();
      this.open(link);
    });
    const isLatest = this.takeTurn();
    const link = await waitAtMost('getInitialURL', openingLinks.first(), SHORT_WAIT);
    await waitForLateLink(FIRST_LINK_PAUSE);
    if (isLatest()) this.open(link);
  }

  /** An answer at once would look like none. */
  retry = async (): Promise<void> => {
    await whileBusy(this.state, 'isTrying', () => Promise.all([this.open(), pause(HOME_PAUSE)]));
  };

  private showMedia(fonts: Promise<unknown>): void {
    const { splashConfig } = store.getState().appConfig;
    const media = readMedia(splashConfig);
    this.state.setState({ media });
    const end = new Promise<void>((resolve) => {
      this.endMedia = resolve;
    });
    this.mayLeave = Promise.all([fonts, hasToEnd(media, splashConfig) && waitAtMost('splash media', end)]);
  }

  /** Nothing here is waited for, or fails towards the start. */
  private beginInBackground(): void {
    SplashUtils.fetchLocationData();
    notifications.ask().catch((error) => logError('getPermissionForNotification', error));
    UserAgent.getUserAgent();
    SplashUtils.loadSwitches();
    AnalyticsTracker.init(
      (link) => link && this.follow(link),
      () => store.dispatch(GateAction.updateOpenFromClevertapInapp(true)),
    );
    AnalyticsTracker.setUserScreen(FirebaseConstant.Screen_Splash);
  }

  /** Given what the system says has opened the app. */
  private async open(link?: string | null): Promise<void> {
    if (link && !isAttributionLink(link)) return this.follow(link);
    const target = link && innerLink(link);
    // Nobody is sent home from an open screen, or from the way to one.
    if (!target && (this.hasLeft || this.isFollowingLink)) return;
    const isLatest = this.takeTurn();
    if (link) await pause(ATTRIBUTION_TIME);
    await waitForLateLink(HOME_PAUSE);
    if (isLatest()) await (target ? this.follow(target) : this.goHome(isLatest));
  }

  private async follow(link: string): Promise<void> {
    const isLatest = this.takeTurn();
    this.isFollowingLink = true;
    this.startSession(link);
    CDPAnalyticsTracker.setDeviceId();
    await Promise.all([SplashUtils.getR2Info(link), this.mayLeave]);
    const destination = await waitAtMost('parseDeepLink', findDestination(link), SHORT_WAIT);
    if (isLatest()) this.leave(destination);
  }

  private async goHome(isLatest: () => boolean): Promise<void> {
    this.startSession();
    if (await isConnected()) await SplashUtils.getR2Info();
    const isOffline = !(await isConnected());
    if (!isLatest()) return;
    if (isOffline) {
      this.state.setState({ isOffline });
      return this.endMedia();
    }
    await Promise.all([this.mayLeave, this.homeDrawn]);
    if (!isLatest()) return;
    store.dispatch(UserAction.setPreviousPageName(''));
    CDPAnalyticsTracker.setDeviceId();
    this.leave();
  }

  private leave(destination?: Destination): void {
    this.hasLeft = true;
    openingLinks.followed();
    // What was open before a reload is not what a link leads to, not even one that leads home.
    if (this.isFollowingLink || !reopenPages()) goTo(destination);
    this.isFollowingLink = false;
  }

  /** Once a run: whoever comes back to the app is counted by the app's root. */
  private startSession(link?: string): void {
    if (store.getState().confirmOrder.appOpen) return;
    CleverTapTracker.checkSessionStart(link);
    store.dispatch(HomeScreenAction.changeAppOpen(true));
  }
}
