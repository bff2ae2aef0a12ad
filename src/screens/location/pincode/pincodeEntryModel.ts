import { createStore } from 'zustand/vanilla';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import type { PincodeEntry } from '@/base/location';
import type { ParamsInfo } from '@/base/routes/loginAndPlace';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import store from '@/store/store';
import { getLocationDetails, getSavedLocationDateDetails } from '@/utils/locations';
import {
  initialiseGoogleApiKey,
  lookUpPlaceByID,
  openSearchModal,
  type PlaceDetails,
  type PlaceSuggestion,
  suggestPlaces,
} from '@/utils/placesService';
import { type Found, isList, isNothingFound } from '../found';
import { isAskedInIndia } from '../gate/handBack';
import { locatePlace } from './locatePlace';
import type { PinCodeSelectionProps } from './pincodeEntry';
import { PincodeReports } from './pincodeReports';
import { createPincodeList, matchPincodes, PINCODE_LENGTH, pincodeAndArea } from './pincodes';

const { INDIA_CATALOG } = AppConstant;

const FEWEST_LETTERS = 3;
const TYPING_PAUSE = 1000;
const READING_PAUSE = 1000;

interface PincodeEntryState {
  text: string;
  /** Those with the first two digits of the text. */
  pincodes: Found<PincodeEntry>;
  /** For the name of a place. */
  places: Found<PlaceSuggestion>;
  /** It is being found out which pincode a place has. */
  isLocating: boolean;
}

const isDigits = (text: string): boolean => /^\d*$/.test(text);

/** The pincodes that the text begins like. */
export const matchesOf = ({ text, pincodes }: PincodeEntryState): Found<PincodeEntry> =>
  isDigits(text) ? matchPincodes(pincodes, text) : undefined;

/** What has been typed is no place that gifts go to. */
export const isUnknown = (state: PincodeEntryState): boolean =>
  isNothingFound(state.places) || (state.text.length >= PINCODE_LENGTH && isNothingFound(matchesOf(state)));

/** The place in force, as the field shows it to who looks at gifts of India. */
const savedText = (asking: ParamsInfo): string => {
  const places = store.getState().pdp.locationDetailsList;
  const { pincode, deliveryLocation } = getSavedLocationDateDetails(places, INDIA_CATALOG);
  return pincode && isAskedInIndia(asking) ? `${pincode},${deliveryLocation}` : '';
};

/** Finds a place in India by its pincode or its name. */
export class PincodeEntryModel {
  readonly store = createStore<PincodeEntryState>(() => ({
    text: '',
    pincodes: undefined,
    places: undefined,
    isLocating: false,
  }));
  private readonly reports: PincodeReports;
  private readonly listPincodes: (digits: string) => void;
  private searching?: ReturnType<typeof setTimeout>;
  private isOpen = false;
  /** The shopper has gone on, and the list of pincodes is still to say whether there is one that was typed. */
  private isAwaited = false;

  constructor(private readonly gate: PinCodeSelectionProps) {
    this.store.setState({ text: savedText(gate.paramsInfo) });
    this.reports = new PincodeReports(gate.reports, gate.paramsInfo);
    this.listPincodes = createPincodeList(Boolean(gate.paramsInfo.fromR2), (pincodes) => {
      this.store.setState({ pincodes });
      if (this.isAwaited) this.takeTyped();
    });
    gate.keepTyped?.(this.takeTyped);
  }

  /** Gives the way to close it. */
  readonly open = (): (() => void) => {
    this.isOpen = true;
    AnalyticsTracker.setUserScreen(FirebaseConstant.Screen_Pin_Selected);
    initialiseGoogleApiKey();
    const endReports = this.reportFaults();
    return () => {
      this.isOpen = false;
      clearTimeout(this.searching);
      endReports();
    };
  };

  /** A fault counts once the shopper has had time to read it. */
  private reportFaults(): () => void {
    let reading: ReturnType<typeof setTimeout>;
    const end = this.store.subscribe((state, before) => {
      if (isUnknown(state) === isUnknown(before)) return;
      clearTimeout(reading);
      if (isUnknown(state)) reading = setTimeout(this.reports.faultShown, READING_PAUSE);
    });
    return () => {
      clearTimeout(reading);
      end();
    };
  }

  readonly type = (text: string): void => {
    clearTimeout(this.searching);
    this.isAwaited = false;
    if (isDigits(text)) {
      this.store.setState({ text, places: undefined });
      this.listPincodes(text);
    } else this.typeName(text);
  };

  private typeName(text: string): void {
    if (!FeatureControl.mergePinAndLocation) {
      this.store.setState({ text, places: text.length < PINCODE_LENGTH ? undefined : [] });
    } else if (text.trim().length < FEWEST_LETTERS) {
      this.store.setState({ text, places: undefined });
    } else {
      // Places found for fewer letters stay until there are others.
      const { places } = this.store.getState();
      this.store.setState({ text, places: isList(places) && places.length ? places : 'searching' });
      this.searching = setTimeout(this.findPlaces, TYPING_PAUSE);
    }
  }

  readonly findPincodes = (): void => this.listPincodes(this.store.getState().text);

  readonly findPlaces = async (): Promise<void> => {
    const { text, places: held } = this.store.getState();
    if (held === 'failed') this.store.setState({ places: 'searching' });
    const places = (await suggestPlaces(text)) ?? 'failed';
    if (text === this.store.getState().text) this.store.setState({ places });
  };

  readonly choosePincode = (entry: PincodeEntry): void => {
    const places = store.getState().pdp.locationDetailsList;
    const place = getLocationDetails(places, INDIA_CATALOG, entry, pincodeAndArea(entry)[0]);
    this.reports.pincodeChosen(place);
    this.gate.onPincodeChosen(place);
  };

  readonly choosePlace = async ({ placePrediction }: PlaceSuggestion): Promise<void> => {
    this.store.setState({ isLocating: true });
    await this.takePlace(await lookUpPlaceByID(placePrediction?.placeId, true), placePrediction?.text?.text);
  };

  /** Takes the pincode that stands there in full, as soon as it is known. Tells whether it is one, or may be. */
  private readonly takeTyped = (): boolean => {
    const state = this.store.getState();
    const isWhole = this.isOpen && state.text.length === PINCODE_LENGTH;
    const matches = isWhole ? matchesOf(state) : undefined;
    this.isAwaited = matches === 'searching';
    const [entry] = isList(matches) ? matches : [];
    if (entry) this.choosePincode(entry);
    return this.isAwaited || entry !== undefined;
  };

  /** For a shopper who does not know the pincode. */
  readonly search = async (): Promise<void> => {
    this.reports.searchOpened();
    await this.takePlace(await openSearchModal());
  };

  private async takePlace(details?: PlaceDetails | null, area?: string): Promise<void> {
    this.store.setState({ isLocating: true });
    const place = details ? await locatePlace(details) : undefined;
    if (!this.isOpen) return;
    this.store.setState({ isLocating: false });
    if (!place) return this.gate.errorMSgForLocation();
    this.reports.areaChosen(place, area || place.deliveryLocation);
    this.gate.onAreaChosen(place);
  }

  /** The place in force goes only where the field shows it, not with a few digits that were typed. */
  readonly clear = (): void => {
    const { text } = this.store.getState();
    this.reports.cleared(text);
    if (text === savedText(this.gate.paramsInfo)) this.gate.onCleared();
    this.type('');
  };
}
