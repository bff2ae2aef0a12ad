import { hasDayBegunSince } from '@/base/clockTime';
import { notePreview } from '@/base/giftPreviews';
import type { ProductPageRequest } from '@/base/productPageRequest';
import { asText } from '@/base/records';
import { Preferences } from '@/config/preferences';
import { withoutListPage } from '@/store/pdp/loadProduct';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import type { PdpPage } from './pdpPage';
import { ofOneGift } from './pdpState';

/** All product pages share the one gift of the store; this one has put it there. */
let inCharge: PdpPage | undefined;

/** The strip "What Others Are Viewing" goes on where it stopped for the last gift. */
export const nextStripPage = (): number => {
  const { lastViewIndex, totalIndex } = store.getState().pdp;
  return lastViewIndex + 1 < totalIndex ? lastViewIndex + 1 : 0;
};

/** Puts the page's gift into the store, and another one in its place. */
export class GiftLoads {
  private isUnderWay = false;
  /** Only the first gift that the page shows is reported as seen, however many tries it takes. */
  private isViewed = false;

  constructor(private readonly page: PdpPage) {}

  /** Loads the gift that the page is about, with all that hangs on it. */
  load = async ({ stripPage = nextStripPage() } = {}): Promise<void> => {
    const { state } = this.page;
    if (inCharge !== this.page) inCharge?.state.setState({ isInCharge: false });
    inCharge = this.page;
    const param = withoutListPage(state.getState().param);
    store.dispatch(PdpAction.leaveGift());
    state.setState({ param, isInCharge: true });

    this.isUnderWay = true;
    if (param.productId) store.dispatch(PdpAction.getPriceSurgeDetails(param.productId));
    const noteView = () => {
      this.isViewed = true;
    };
    const options = { lastViewIndex: stripPage, onViewed: this.isViewed ? undefined : noteView };
    await store.dispatch(PdpAction.getProductDetails(param, options));
    if (state.getState().param !== param || inCharge !== this.page) return;
    this.isUnderWay = false;
    const { productId } = store.getState().pdp.productDetailsMain ?? {};
    if (!param.productId && productId) store.dispatch(PdpAction.getPriceSurgeDetails(productId));
    this.remember(param);
  };

  /** Asks once more for days and prices. */
  loadOffer = (): Promise<void> => store.dispatch(PdpAction.loadOffer());

  /** Shows another gift on the same page. */
  show = (param: ProductPageRequest, stripPage?: number): Promise<void> => {
    const { state, blocks } = this.page;
    const isOther = !param.productId || param.productId !== state.getState().param.productId;
    state.setState({ param, ...(isOther && ofOneGift) });
    blocks.show('top');
    return this.load({ stripPage });
  };

  /** The page is in front again. Another one may have had the store's gift meanwhile. */
  resume = (): void => {
    const isThere = this.isUnderWay || Boolean(store.getState().pdp.productDetails?.productId);
    if (inCharge !== this.page || !isThere) this.load();
    else this.refreshOnNewDay();
  };

  /** Once a day has begun in India, other days and slots are on offer. For the clock to call. */
  refreshOnNewDay = (): void => {
    const { datesLoadedAt } = store.getState().pdp;
    const isOld = datesLoadedAt !== undefined && hasDayBegunSince(datesLoadedAt);
    if (isOld && inCharge === this.page && this.page.navigation.isFocused()) this.loadOffer();
  };

  /** Somebody has opened the page again, for the same gift or another one. */
  take = (param: ProductPageRequest): void => {
    store.dispatch(PdpAction.clearProductParams());
    const { productDetails, productDetailsMain, pinCode } = store.getState().pdp;
    const isShown =
      inCharge === this.page &&
      param.productId !== undefined &&
      [productDetails?.productId, productDetailsMain?.productId].includes(param.productId) &&
      (param.pincode ?? '') === pinCode;
    this.page.state.setState({ routeParam: param });
    if (!isShown) {
      this.show(param);
      return;
    }
    this.page.state.setState({ param });
    this.page.blocks.show('place');
  };

  /** A list that was opened from the page's search has left the gift that was tapped there. */
  takeFromSearch = async (): Promise<void> => {
    const [isSearched, productId] = await Promise.all([
      Preferences.getItem(Preferences.IS_SEARCHED),
      Preferences.getItem(Preferences.PRODUCT_ID),
    ]);
    if (isSearched !== 'true') return;
    Preferences.setItem(Preferences.IS_SEARCHED, 'false');
    if (!productId || productId === this.page.state.getState().param.productId) return;
    this.show({ productId: asText(productId), currencyUomId: 'INR', catalogId: '', categoryId: '' });
  };

  /** The page closes: whoever lies beneath loads its own gift again. */
  leave = (): void => {
    if (inCharge !== this.page) return;
    inCharge = undefined;
    store.dispatch(PdpAction.leaveGift());
  };

  /** Back on this gift later, the page need not start empty. */
  private remember({ productId }: ProductPageRequest): void {
    const { productDetails: gift, productDetailsMain } = store.getState().pdp;
    const [picture = ''] = gift?.productContent?.productImages ?? [];
    if (!productId || !gift) return;
    notePreview(productId, {
      name: gift.productName ?? '',
      picture: `${productDetailsMain?.imageDomain ?? ''}${picture}`,
      price: gift.productPrice ?? {},
    });
  }
}
