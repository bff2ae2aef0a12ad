import { AppConstant } from '@/config/constants';
import store from '@/store/store';
import type { PdpPage } from './pdpPage';

/** Where the gift goes. */
export class GiftPlace {
  constructor(private readonly page: PdpPage) {}

  /** Runs when the page opens. */
  load = async (): Promise<void> => {};

  /** Opens the gate, in which the shopper says where the gift goes. */
  onClickGate = (): void => {
    const { locationDetails, productDetails } = store.getState().pdp;
    this.page.navigation.navigate('GateMainViewScreen', {
      paramsInfo: {
        pageName: AppConstant.PDP,
        selectedCountry: { ...locationDetails },
        catalogId: productDetails?.catalogId,
      },
    });
  };

  /** Whether the place is known. If not, a sheet asks for it, and what was tapped waits. */
  isPincodeSelected = (): boolean => {
    const isKnown = Boolean(store.getState().pdp.locationDetails?.pincode);
    if (!isKnown) this.page.sheets.open('placeFirst');
    return isKnown;
  };

  /** The place as the footer names it when the gift does not reach it. */
  getDeliverLocation = (): string => store.getState().pdp.pinCode;
}
