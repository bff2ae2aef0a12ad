import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import type { PincodeEntry } from '@/base/location';
import type { PinSelectionScreenParams } from '@/base/routes/loginAndPlace';
import type { ScreenNavigation } from '@/components/useScreen';
import { initialiseGoogleApiKey } from '@/utils/placesService';
import { ScreenModel } from '../../screenModel';
import type { Found } from '../found';
import { isForAddress, PincodeForForm, type PincodePurpose } from './pincodeForAddress';
import { PincodeForList } from './pincodeForList';
import { createPincodeList } from './pincodes';

interface PinSelectionState {
  text: string;
  /** The text is the opener's; the shopper can only agree or clear it. */
  isPrefilled: boolean;
  /** Those with the first two digits of the text. */
  pincodes: Found<PincodeEntry>;
}

/** Asks for a pincode in India: for the address form, or for a list of gifts. */
export class PinSelectionModel extends ScreenModel<PinSelectionState> {
  private readonly listPincodes: (digits: string) => void;
  private readonly purpose: PincodePurpose;

  constructor(
    private readonly asking: PinSelectionScreenParams,
    navigation: ScreenNavigation,
  ) {
    const { deliveryPinCode: text = '', isPinCodeAvailable: isPrefilled = false } = asking;
    super({ text, isPrefilled, pincodes: undefined }, navigation);
    this.purpose = isForAddress(asking) ? new PincodeForForm(asking) : new PincodeForList(asking);
    this.listPincodes = createPincodeList(Boolean(asking.fromR2), (pincodes) => this.set({ pincodes }));
  }

  protected override get analyticsScreen(): string {
    return FirebaseConstant.Screen_Pin_Selected;
  }

  protected override onOpen(): void {
    initialiseGoogleApiKey();
    if (!this.state.isPrefilled) this.listPincodes(this.state.text);
  }

  readonly type = (text: string): void => {
    if (!/^\d*$/.test(text)) return;
    this.set({ text });
    this.listPincodes(text);
  };

  readonly findPincodes = (): void => this.listPincodes(this.state.text);

  readonly choose = (entry: PincodeEntry): void => this.end(() => this.purpose.choose(entry));
  readonly help = (question: string): void => this.end(() => this.purpose.help(question));
  readonly goOn = (): void => this.end(() => this.asking.handleClose?.());

  readonly clear = (): void => {
    this.purpose.clear();
    this.set({ text: '', isPrefilled: false });
  };

  protected override onBack(): void {
    this.purpose.leave();
    this.leave();
  }

  /** A second tap while the page goes away must not close the one beneath. */
  private end(act: () => void): void {
    if (!this.navigation.isFocused()) return;
    this.leave();
    act();
  }
}
