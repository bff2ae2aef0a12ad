import type { PincodeEntry } from '@/base/location';
import type { PincodeForAddress, PinSelectionScreenParams } from '@/base/routes/loginAndPlace';
import { AppConstant } from '@/config/constants';

/** For a shopper who does not get on with the pincode alone. */
export const HELP = ["Don't know Pincode?", "Don't see your Pincode?"] as const;

/** What becomes of a pincode: it depends on who asks for it. */
export interface PincodePurpose {
  choose: (entry: PincodeEntry) => void;
  help: (question: string) => void;
  /** The field has been cleared. */
  clear: () => void;
  /** The shopper goes back without a choice. */
  leave: () => void;
}

export const isForAddress = (asking: PinSelectionScreenParams): asking is PincodeForAddress =>
  'savePincodeAndLocation' in asking;

/** A pincode for the address form, which takes it and keeps it. */
export class PincodeForForm implements PincodePurpose {
  readonly choose: PincodePurpose['choose'];

  constructor(private readonly asking: PincodeForAddress) {
    this.choose = asking.savePincodeAndLocation;
  }

  help = (question: string): void => {
    const { dontKnowPincode, dontSeePincode } = AppConstant;
    this.asking.openSearchModal();
    this.asking.adobePdpTacking?.('pdp:pincode', question === HELP[0] ? dontKnowPincode : dontSeePincode);
  };

  clear = (): void => undefined;
  leave = (): void => undefined;
}
