import type { LocationDetails } from '@/base/location';
import type { ParamsInfo } from '@/base/routes/loginAndPlace';
import type { GateReports } from '../gate/gateReports';

/**
 * What the gate gives the entry for India, and does for it. The entry finds a place and reports the choice; storing it,
 * telling the opener and leading the shopper on is the gate's. A call that comes when the gate has closed, or shows
 * another country by then, does nothing.
 */
export interface PinCodeSelectionProps {
  /** Who asks. Its callbacks are the gate's to call, but for `adobePdpTacking`. */
  paramsInfo: ParamsInfo;
  /** The entry stands in the sheet over a list. */
  isPopup: boolean;

  /** The gate hides the saved addresses while the field has the focus. */
  onFocus: () => void;
  onBlur: () => void;

  /** With the pincode's area as its place; everything else of the place saved before may stay as it was. */
  onPincodeChosen: (place: LocationDetails) => void;
  /** For a place of the places service, with its pincode. */
  onAreaChosen: (place: LocationDetails) => void;
  /** Forgets the place saved for India. */
  onCleared: () => void;
  /** For a gate with a button to go on: gets what takes a pincode that was typed and not tapped, if there is one. */
  keepTyped?: (takeTyped: () => boolean) => void;
  /** Says that no place was found. */
  errorMSgForLocation: () => void;

  /** What the events of the gate have in common. */
  reports: GateReports;
}
