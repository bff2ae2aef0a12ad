import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';

/** The sheet that is open, with what it is about. */
type Opened<Sheets> = {
  [Name in keyof Sheets]: {
    name: Name;
    about: Sheets[Name];
    /** Another one each time a sheet comes in. */
    opening: number;
  };
}[keyof Sheets];

/** A sheet about nothing is opened by its name alone. */
type About<Subject> = [Subject] extends [undefined] ? [] : [about: Subject];

/**
 * Knows which sheet of a page is open: one or none. `Sheets` names them, each with what it is about, `undefined` for
 * a sheet that always shows the same: `new PageSheets<{ variants: Gift; location: undefined }>()`. One sheet opens
 * another by `open` alone, and nothing that the first one still says closes the second.
 */
export class PageSheets<Sheets extends object> {
  readonly store = createStore<{ opened?: Opened<Sheets> }>(() => ({}));
  private openings = 0;

  /** For a model. Views ask `useSheet`. */
  get opened(): Opened<Sheets> | undefined {
    return this.store.getState().opened;
  }

  open = <Name extends keyof Sheets>(name: Name, ...[about]: About<Sheets[Name]>): void => {
    if (this.opened?.name !== name) this.openings += 1;
    this.store.setState({ opened: { name, about, opening: this.openings } as Opened<Sheets> });
  };

  /** Does nothing while another sheet is open. */
  close = (name: keyof Sheets): void => {
    if (this.opened?.name === name) this.store.setState({ opened: undefined });
  };
}

/** One sheet of a page for drawing with; `about` is there while it is open. `PageSheet` is simpler where it fits. */
export const useSheet = <Sheets extends object, Name extends keyof Sheets>(
  sheets: PageSheets<Sheets>,
  name: Name,
) => {
  const opened = useStore(sheets.store, (state) => (state.opened?.name === name ? state.opened : undefined));
  return {
    isOpen: opened !== undefined,
    about: opened?.about as Sheets[Name] | undefined,
    opening: opened?.opening,
    close: () => sheets.close(name),
  };
};
