import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import type { PdpPage } from './pdpPage';
import type { GiftPlace } from './place';

/** A gift that is sold both ways: brought by hand and sent by courier. */
export class Twins {
  constructor(
    private readonly page: PdpPage,
    private readonly place: GiftPlace,
  ) {}

  /** Shows the gift in its other form. */
  change = (): void => {
    if (!this.place.isPincodeSelected()) return;
    store.dispatch(PdpAction.refreshDataForSku(this.page.state.getState().param));
  };
}
