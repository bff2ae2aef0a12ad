import type { ClockTime } from '@/base/clockTime';
import { String } from '@/config/texts';
import { PdpAction } from '@/store/pdp/pdpAction';
import type { PdpState } from '@/store/pdp/state';
import store from '@/store/store';
import { getDayName, getEarliestDelivery } from '@/utils/dayTexts';
import { priceText } from '@/utils/prices';
import { isCourierProduct } from '@/utils/productKinds';
import { nextStripPage } from './loading';
import type { PdpPage } from './pdpPage';
import type { GiftPlace } from './place';

/** The two ways of delivery. */
export type Form = 'express' | 'courier';

export const shownForm = ({ productDetailsMain }: PdpState): Form =>
  isCourierProduct(productDetailsMain) ? 'courier' : 'express';

/** What the gift costs in one of its forms; nothing while that is not known. */
export const priceOf = (pdp: PdpState, form: Form): string => {
  const { productId = '', productPrice } =
    pdp.productDetailsMain?.assocProductDetails?.substituteProduct ?? {};
  const { price } =
    form === shownForm(pdp)
      ? (pdp.productPrice ?? {})
      : (pdp[`${form}Price`] ?? productPrice?.[productId] ?? {});
  return price === undefined ? '' : priceText(price);
};

/** The first day on which a form arrives: at the place, or anywhere as long as there is none. */
export const firstDayOf = (pdp: PdpState, form: Form, today: ClockTime): string => {
  const [day] = pdp[`${form}Ship`]?.deliveryDates?.deliveryDates ?? [];
  if (day) return getDayName(day, 'plain', today);
  return pdp.pinCode ? '' : getEarliestDelivery({ earliestDate: pdp[`${form}EarliestDate`] }, today);
};

/** A gift that is sold both ways: brought by hand and sent by courier. */
export class Twins {
  constructor(
    private readonly page: PdpPage,
    private readonly place: GiftPlace,
  ) {}

  /** Shows the gift in this form. While another one is on its way, the one on the page can be gone back to. */
  choose = (form: Form): void => {
    const { state } = this.page;
    const { formAskedFor, param } = state.getState();
    const shown = shownForm(store.getState().pdp);
    if (form === (formAskedFor ?? shown) || !this.place.isPincodeSelected()) return;
    const isBack = form === shown;
    state.setState({
      formAskedFor: isBack ? undefined : form,
      pressed: undefined,
      ...(form === 'express' && { toolTipVisible: false }),
    });
    // The days of the one on the page may have been overtaken.
    if (isBack) store.dispatch(PdpAction.loadOffer());
    else store.dispatch(PdpAction.refreshDataForSku(param, nextStripPage()));
  };

  /**
   * For each time that the page has ended to wait for days and prices. A form that is not there by then will not come:
   * its answer was lost, or another place was chosen meanwhile.
   */
  endWait = (): void => {
    const { state, say } = this.page;
    const { formAskedFor, isInCharge } = state.getState();
    const { pdp, loader } = store.getState();
    if (!formAskedFor || loader.isLoading) return;
    state.setState({ formAskedFor: undefined });
    // The shopper may have gone on to another gift, or have left.
    const isGiftThere = isInCharge && pdp.productDetailsMain;
    if (!isGiftThere || formAskedFor === shownForm(pdp)) return;
    // The press was for the form that is missing.
    state.setState({ pressed: undefined });
    say('infoToast', 'This option did not arrive. Please choose it again.');
  };

  /** Once for each place that no rider reaches. */
  tellNoHandDelivery = (): void => {
    this.page.say('infoToast', String.hand_delivery_not_available);
    store.dispatch(PdpAction.disableToast());
  };
}
