/*
 * Runs the step between putting a gift into the cart and paying for it: it loads the add-ons for
 * that gift, records the quantities chosen, posts them and navigates on. The offer and its
 * quantities live in the store's addOns slice, which the views read too; the model's own state
 * holds just the category and the busy flag. Opening clears the slice before it loads. An empty
 * offer and the continue button both end in finish, which moves on at once or leaves that to
 * onReturn. From then on isDone keeps a late answer from reporting or navigating.
 */
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import type { AddOn } from '@/base/product';
import type { AddOnsScreenParams } from '@/base/routes/productAndCart';
import { isSuccess } from '@/base/serverResponse';
import { PageSheets } from '@/components/sheets/pageSheets';
import { showToast } from '@/components/toasts/toasts';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { addAddOnsToCart } from '@/network/operations/cart';
import { AddOnsAction } from '@/store/addOns';
import { CartCountAction } from '@/store/cartCount';
import { LoginAction } from '@/store/login';
import store from '@/store/store';
import { isLoggedIn } from '@/store/user';
import { ScreenModel } from '../../screenModel';
import { addOnsForm, chosenOf } from './chosen';
import { fetchAddOns } from './fetchAddOns';
import { AddOnReports } from './reports';

interface AddOnsStepState {
  /** The chosen add-ons are on their way into the cart. */
  isLoading: boolean;
  /** Name of the chosen category. */
  selectedKey: string;
}

/**
 * Reads the slice anew at each call, so code that runs after an await or a dispatch sees the
 * current list.
 */
const offered = () => store.getState().addOns;

/** Offers small things that go with the gift just added, then leads on: to the cart, or after "buy now" to the checkout. */
export class AddOnsModel extends ScreenModel<AddOnsStepState> {
  readonly sheets = new PageSheets<{ details: AddOn }>();
  private readonly reports: AddOnReports;
  /** Nothing is asked here any more. */
  private isDone = false;

  constructor(
    private readonly gift: AddOnsScreenParams,
    navigation: ScreenNavigation,
  ) {
    super({ isLoading: false, selectedKey: 'All' }, navigation);
    this.reports = new AddOnReports(gift);
  }

  protected override get pageName(): string {
    return AppConstant.ADDON;
  }

  protected override get analyticsScreen(): string {
    return FirebaseConstant.Screen_AddOn_Gifts;
  }

  protected override onOpen(): void {
    // Once this has run, an answer that load still waits for is neither reported nor able to
    // navigate.
    this.untilClosed(() => {
      this.isDone = true;
    });
    store.dispatch(AddOnsAction.resetAddOns());
    this.reports.pageViewed();
    this.load();
  }

  protected override onReturn(): void {
    if (this.isDone) this.goOn();
  }

  protected override onBack(): void {
    // The value 1 is what goOn sets before it opens the login page. Stepping back then resets it
    // and goes back plainly, without the closing report.
    if (store.getState().login.toValue === 1) {
      store.dispatch(LoginAction.setToValue(0, 'onBackNavigation'));
      this.navigation.goBack();
      return;
    }
    this.reports.closed(offered().addonsList);
    store.dispatch(AddOnsAction.resetAddOns());
    this.leave();
  }

  private async load(): Promise<void> {
    const { productType, shippingMethod, pinCode, productId, timeSlotId, catalogId, orderItemSeqId } =
      this.gift;
    const query = {
      productType,
      shippingMethod,
      pinCode,
      productId,
      timeSlotId,
      catalogId,
      itemIndex: '0',
      orderItemSeqId,
    };
    // Drops falsy values, so a missing slot or an empty pin code is not sent at all. The itemIndex
    // stays because the string '0' is truthy; the number 0 would be dropped.
    const known = Object.fromEntries(Object.entries(query).filter(([, value]) => value));
    const { isBuyNow, sAddons, freqAddons } = this.gift;
    await store.dispatch(fetchAddOns(known, isBuyNow, sAddons, freqAddons));
    // The shopper need not wait for the offer.
    if (this.isDone) return;
    if (offered().isAddonsAvailable === 'N') {
      this.reports.nothingOffered();
      this.finish();
    } else if (offered().addonsList.length) this.reports.offerViewed();
  }

  // Choosing

  readonly choose = (selectedKey: string): void => this.set({ selectedKey });

  readonly add = (addOn: AddOn): void => {
    this.reports.added(addOn, this.state.selectedKey);
    this.setQuantity(addOn, 1);
  };

  /**
   * Sets the quantity and does not add to it; 0 takes the add-on out of the choice, since chosenOf
   * keeps those above 0. The list is copied with one entry replaced, as store state must not be
   * mutated. An unknown product changes no entry and is not reported.
   */
  readonly setQuantity = ({ productId }: AddOn, quantity: number): void => {
    const changed = offered().addonsList.map((addOn) =>
      addOn.productId === productId ? { ...addOn, quantity } : addOn,
    );
    store.dispatch(AddOnsAction.addOnsUpdateQuantity(changed));
    const addOn = changed.find((entry) => entry.productId === productId);
    if (addOn) this.reports.quantityChanged(addOn);
  };

  // Leading on

  readonly onContinue = async (): Promise<void> => {
    // Taken before the await, so the report and the form describe the same choice.
    const { addonsList, addonCategoryId } = offered();
    const chosen = chosenOf(addonsList);
    this.reports.continued(addonsList, addonCategoryId);
    if (chosen.length) {
      const form = addOnsForm(this.gift, addonCategoryId, chosen);
      const reply = await this.whileBusy('isLoading', () => addAddOnsToCart(form));
      // A refusal does not hold the shopper up: after the toast the choice is cleared, the count
      // is fetched and the step ends as it does after a success.
      if (!isSuccess(reply))
        showToast({
          type: 'infoToast',
          text1: 'Your add-ons may be missing',
          text2: AppConstant.TryAfterSomeTime,
        });
      store.dispatch(AddOnsAction.resetAddOns());
      store.dispatch(CartCountAction.fetchCartCount());
    }
    this.finish();
  };

  /** Another page may have come over this one meanwhile: then it leads on when it is in front again. */
  private finish(): void {
    // Set before the focus check, because onReturn acts on it when the page is not in front now.
    this.isDone = true;
    if (this.navigation.isFocused()) this.goOn();
  }

  private goOn(): void {
    if (this.gift.isBuyNow === 'N') {
      store.dispatch(AddOnsAction.resetAddOns());
      // Replacing this page, here and below, keeps it out of the history, so going back does not
      // lead to a finished step.
      this.navigation.replace('CartScreen');
      return;
    }
    if (isLoggedIn()) {
      this.navigation.replace('DeliveryAddress', {
        isFrom: 'AddonScreen',
        VLRCashView: FeatureControl.vlrWalletSelected === 'Y',
      });
      return;
    }
    this.reports.loginAsked();
    store.dispatch(LoginAction.setToValue(1, AppConstant.AddonScreen));
    this.navigation.replace('LoginScreen', {
      onLoginClose: () => {
        if (!offered().addonsList.length) this.navigation.pop();
      },
    });
  }
}
