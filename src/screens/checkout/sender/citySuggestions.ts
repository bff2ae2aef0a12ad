import { createStore } from 'zustand/vanilla';
import { latestOnly } from '@/base/latestOnly';
import { asRecords, asText } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { getSuggestedCities } from '@/network/operations/places';

/** The server lists the cities that begin with so many letters. */
const HINT_LENGTH = 3;
const MOST_SHOWN = 5;

/** Cities for what is being typed: asked for once, then narrowed down. */
export class CitySuggestions {
  readonly store = createStore<{ cities: string[] }>(() => ({ cities: [] }));
  private readonly takeTurn = latestOnly();
  private hint = '';
  private known: string[] = [];
  private typed = '';

  async follow(text: string): Promise<void> {
    this.typed = text.trim().toLowerCase();
    if (this.typed.length < HINT_LENGTH) {
      this.close();
      return;
    }
    const hint = this.typed.slice(0, HINT_LENGTH);
    if (hint !== this.hint) {
      this.hint = hint;
      this.known = [];
      const isLatest = this.takeTurn();
      const reply = await getSuggestedCities({ cityHint: hint });
      if (!isLatest()) return;
      if (isSuccess(reply)) this.known = asRecords(reply.data).map(({ geoName }) => asText(geoName));
      else this.hint = '';
    }
    const cities = this.known.filter((name) => name.toLowerCase().startsWith(this.typed));
    this.store.setState({ cities: cities.slice(0, MOST_SHOWN) });
  }

  /** An answer that is still on its way opens nothing any more. */
  readonly close = (): void => {
    this.takeTurn();
    if (!this.known.length) this.hint = '';
    this.store.setState({ cities: [] });
  };
}
