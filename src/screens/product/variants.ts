import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import type { PdpPage } from './pdpPage';
import type { GiftPlace } from './place';

/** Weight, kind and flavour of the gift. */
export class Variants {
  constructor(
    private readonly page: PdpPage,
    private readonly place: GiftPlace,
  ) {}

  /** The first level reports the place of the tapped variant, from 0. */
  onVariantSelect = (key: string, _position?: number): void => {
    const { fromScreen = '' } = this.page.state.getState().param;
    store.dispatch(PdpAction.updateVariantInfo(key, fromScreen));
  };

  /** The second level asks for the place first. */
  onSecondVarientPress = (key: string): void => {
    if (this.place.isPincodeSelected()) this.onVariantSelect(key);
  };
}
