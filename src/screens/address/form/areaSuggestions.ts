import { createStore } from 'zustand/vanilla';
import { latestOnly } from '@/base/latestOnly';
import { waitAtMost } from '@/base/waitAtMost';
import {
  getAutocompletePredictions,
  lookUpPlaceByID,
  type PlaceDetails,
  type PlaceSuggestion,
} from '@/utils/placesService';
import { plainText } from '../plainText';
import type { AddressForm } from './addressForm';

const FEWEST_LETTERS = 3;
const TYPING_PAUSE = 1000;
/** Milliseconds for which an address waits for the position of its area. */
const LONGEST_WAIT = 2000;

/** Places in India for the area that is being typed, and the position of the one that was chosen. */
export class AreaSuggestions {
  readonly store = createStore<{ placeData: PlaceSuggestion[] }>(() => ({ placeData: [] }));
  private readonly takeTurn = latestOnly();
  private timer?: ReturnType<typeof setTimeout>;
  private chosen?: { name: string; place: Promise<PlaceDetails | undefined> };

  constructor(private readonly form: AddressForm) {}

  follow(text: string): void {
    if (text.trim().length < FEWEST_LETTERS) {
      this.close();
      return;
    }
    clearTimeout(this.timer);
    const isLatest = this.takeTurn();
    this.timer = setTimeout(async () => {
      const placeData = await getAutocompletePredictions(text);
      if (!isLatest()) return;
      this.store.setState({ placeData });
      // Brings the list into view.
      if (placeData.length) this.form.focus('addressLine2');
    }, TYPING_PAUSE);
  }

  readonly close = (): void => {
    clearTimeout(this.timer);
    this.takeTurn();
    this.store.setState({ placeData: [] });
  };

  readonly choose = ({ placePrediction }: PlaceSuggestion): void => {
    this.close();
    const area = plainText(placePrediction?.text?.text ?? '');
    const [name = ''] = area.split(',', 1);
    this.chosen = { name, place: lookUpPlaceByID(placePrediction?.placeId) };
    this.form.set({ addressLine2: area });
  };

  /** Where the area is, as long as its text still names the place that was chosen. */
  async positionOf(area: string): Promise<PlaceDetails['location']> {
    if (!this.chosen || !area.includes(this.chosen.name)) return undefined;
    return (await waitAtMost('lookUpPlaceByID', this.chosen.place, LONGEST_WAIT))?.location;
  }
}
