import { useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { useStore } from 'zustand';
import { createStore, type StoreApi } from 'zustand/vanilla';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { paymentEndings, payments } from '@/base/payments';
import { asRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import type { ScreenNavigation } from '@/components/useScreen';
import { FeatureControl, type Features, featureListeners } from '@/config/featureControl';
import { quietly } from '@/network/pipeline';
import { backKey } from '@/platform/backKey';
import { shopperChanges } from '@/store/shopper';
import { type MarkOf, whileBusy } from './waits';

/** Milliseconds for which a page trusts what it has loaded. */
const FRESH_FOR = 60_000;

/**
 * What a screen knows and does, without React: its state, and its operations as methods. The views draw fields of the
 * state and call the operations. Timers and listeners belong to the model and end with it.
 */
export abstract class ScreenModel<State extends object> {
  readonly store: StoreApi<State>;
  private readonly endings: (() => void)[] = [];
  private releaseBackKey = (): void => undefined;
  private stopWatching = (): void => undefined;
  private visits = 0;
  private hasLoginEnded = false;
  private loadedAt = 0;
  private isOutdated = false;

  constructor(
    initial: State,
    protected readonly navigation: ScreenNavigation,
  ) {
    this.store = createStore(() => initial);
  }

  /**
   * The page's name for the customer-data platform, such as `AppConstant.CART`. With it, going back from the page and
   * coming back to it are reported; a page without a name reports neither.
   */
  protected get pageName(): string {
    return '';
  }

  /** The page's name for Firebase and the install attribution, reported when it opens: a `FirebaseConstant`. */
  protected get analyticsScreen(): string {
    return '';
  }

  protected get state(): State {
    return this.store.getState();
  }

  protected set(changes: Partial<State>): void {
    this.store.setState(changes);
  }

  protected whileBusy<Result>(mark: MarkOf<State>, work: () => Promise<Result>): Promise<Result> {
    return whileBusy(this.store, mark, work);
  }

  /** Keeps what is to be done once the screen closes, however it does: ending a timer, telling the page beneath. */
  protected untilClosed(end: () => void): void {
    this.endings.push(end);
  }

  /**
   * Hands over a remote switch: at once, and again when a document brings another value, for documents may be late.
   * `read` picks a value and builds none: `this.followFeature(({ isChatEnabled }) => isChatEnabled, this.showChat)`.
   */
  protected followFeature<Value>(read: (features: Features) => Value, take: (value: Value) => void): void {
    let last = read(FeatureControl);
    take(last);
    const end = featureListeners.add(() => {
      const value = read(FeatureControl);
      if (value === last) return;
      last = value;
      take(value);
    });
    this.untilClosed(end);
  }

  /** The page is drawn, perhaps beneath another one, and may never be seen: what it loads, but nothing it reports. */
  protected onDraw(): void {}
  /** The page is in front for the first time: the place to begin loading. */
  protected onOpen(): void {}
  /** The page is in front: after `onOpen`, and each time a screen above it closes. */
  protected onFocus(): void {}
  /** The page is in front again. */
  protected onReturn(): void {}
  protected onBlur(): void {}
  /** The page is open already, and somebody opens it again with other parameters. */
  onReopened(_params: object): void {}

  /**
   * Loads again what the page shows, and tells whether an answer came. Called when the page is in front again, from the one
   * above it or with the whole app, and what it shows is older than a minute or was changed meanwhile. Nobody has asked
   * for it: no loader, no jump, no report, no notice of a failure; and what is typed or open stays. Only pages that have
   * this method are renewed.
   */
  protected renew?(): Promise<boolean>;

  /** For a page that hears of a change made on one above it. */
  protected noteChange(): void {
    this.isOutdated = true;
  }

  private readonly renewIfOld = async (): Promise<void> => {
    const isOld = this.isOutdated || Date.now() - this.loadedAt >= FRESH_FOR;
    if (!this.renew || !isOld || payments.isUnderWay()) return;
    this.isOutdated = false;
    this.loadedAt = Date.now();
    if (!(await quietly(() => this.renew?.()))) this.isOutdated = true;
  };

  /**
   * The login has ended by itself: a page that needs one, and does not stand in `MembersOnly`, asks for it here. Called
   * while the page is in front and no payment is under way, or as soon as that is so.
   */
  protected onLoginEnded(): void {}

  private followLogin(): void {
    const end = shopperChanges.add((change) => {
      this.hasLoginEnded = change === 'ended';
      this.tellLoginEnded();
    });
    this.untilClosed(end);
    this.untilClosed(paymentEndings.add(this.tellLoginEnded));
  }

  private readonly tellLoginEnded = (): void => {
    if (!this.hasLoginEnded || !this.navigation.isFocused() || payments.isUnderWay()) return;
    this.hasLoginEnded = false;
    this.onLoginEnded();
  };

  /** For the arrow of the header; the back key does the same. */
  readonly back = (): void => this.onBack();

  /**
   * What "back" does: closes the page, unless a page has to close something else first or to ask. An iPhone's swipe goes
   * round it: what others have to hear belongs into `untilClosed`.
   */
  protected onBack(): void {
    this.leave();
  }

  /** Closes the page. */
  protected leave(): void {
    this.markLeft();
    this.navigation.goBack();
  }

  /** The next page is told that the shopper comes from this one. */
  protected markLeft(): void {
    if (this.pageName) runValues.fromBack = this.pageName;
  }

  /** Called by `useScreenModel`, like the next three. */
  draw(): void {
    this.onDraw();
  }

  focus(): void {
    this.releaseBackKey = backKey.take(this.back);
    const returns = AppState.addEventListener('change', (state) => {
      if (state === 'active') this.renewIfOld();
    });
    this.stopWatching = () => returns.remove();
    this.visits += 1;
    if (this.visits === 1) {
      this.loadedAt = Date.now();
      if (this.analyticsScreen) AnalyticsTracker.setUserScreen(this.analyticsScreen);
      this.onOpen();
      this.followLogin();
    } else {
      if (this.pageName) CDPAnalyticsTracker.cdp_onBack(this.pageName);
      this.onReturn();
    }
    this.onFocus();
    this.tellLoginEnded();
    this.renewIfOld();
  }

  blur(): void {
    this.releaseBackKey();
    this.stopWatching();
    this.onBlur();
  }

  close(): void {
    for (const end of this.endings.splice(0)) end();
  }
}

/** The model of the screen that calls this: made when the screen opens, closed with it. */
export const useScreenModel = <Model extends ScreenModel<object>>(create: () => Model): Model => {
  const [model] = useState(create);
  const { params } = useRoute();
  const [openedWith] = useState(params);
  useEffect(() => {
    model.draw();
    return () => model.close();
  }, [model]);
  useEffect(() => {
    if (params !== openedWith) model.onReopened(asRecord(params));
  }, [model, params, openedWith]);
  // The compiler leaves hooks' callbacks alone only when they are stable.
  useFocusEffect(
    useCallback(() => {
      model.focus();
      return () => model.blur();
    }, [model]),
  );
  return model;
};

/**
 * A field of a model's state for drawing with. Views read the state only through this: React Compiler remembers what a
 * method or getter answered, and the page would show the old answer for ever. `select` picks values and builds none.
 */
export const useModelState = <State extends object, Value>(
  model: ScreenModel<State>,
  select: (state: State) => Value,
): Value => useStore(model.store, select);
