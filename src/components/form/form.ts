import { createStore, type StoreApi } from 'zustand/vanilla';
import { logError } from '@/base/errorLog';
import { String as Texts } from '@/config/texts';
import { showAlert } from '@/platform/alert';
import { Drafts } from '@/store/drafts';
import { shopperChanges } from '@/store/shopper';
import { type FieldKind, readTyped } from './fieldKinds';

export type NameIn<Values> = keyof Values & string;

/** The values that are typed; others, such as a country, are chosen. */
export type TextNameIn<Values> = {
  [Name in NameIn<Values>]: Values[Name] extends string ? Name : never;
}[NameIn<Values>];

interface Rule<Values, Value> {
  /** "text" without it. */
  kind?: FieldKind;
  /** Drops from a typed text what cannot stand in it, groups its digits, and only then cuts it to its length. */
  tidy?: (text: string, values: Values) => string;
  /** What the shopper reads when the value is wrong; "" when it is fine. */
  check?: (value: Value, values: Values) => string;
}

export type Rules<Values> = { [Name in NameIn<Values>]?: Rule<Values, Values[Name]> };

export interface FormState<Values> {
  values: Values;
  errors: { [Name in NameIn<Values>]?: string };
  /** What was filled in is on its way. */
  isBusy: boolean;
  /** The last field on the page that is typed into. */
  lastField?: NameIn<Values>;
}

/** A field on the page. */
interface Place {
  isTyped: boolean;
  /** Brings it into view, and the caret into it. */
  show: () => void;
}

const drafts = new Drafts<object>();

/**
 * What a form holds and checks, without React. `initial` names the fields in the order of the page, `rules` in the
 * order of the checks. Everything typed stays until `reset`, whatever becomes of it.
 */
export class Form<Values extends object> {
  readonly store: StoreApi<FormState<Values>>;
  private readonly places = new Map<NameIn<Values>, Place>();
  private start: Values;

  constructor(
    private readonly initial: Values,
    private readonly rules: Rules<Values> = {},
    /** Hears of each failed check, for the trackers. */
    private readonly onFault: (name: NameIn<Values>, message: string) => void = () => undefined,
  ) {
    this.start = initial;
    this.store = createStore<FormState<Values>>(() => ({ values: initial, errors: {}, isBusy: false }));
  }

  get values(): Values {
    return this.store.getState().values;
  }

  kindOf(name: NameIn<Values>): FieldKind {
    return this.rules[name]?.kind ?? 'text';
  }

  /** Changes values; what was wrong with them is forgotten. */
  set(changes: Partial<Values>): void {
    const { values, errors } = this.store.getState();
    const left = Object.entries(errors).filter(([name]) => !(name in changes));
    this.store.setState({
      values: { ...values, ...changes },
      errors: Object.fromEntries(left) as typeof errors,
    });
  }

  /** Takes what was typed into a field. */
  type(name: TextNameIn<Values>, text: string): void {
    const typed = readTyped(text, this.kindOf(name));
    this.set({ [name]: this.rules[name]?.tidy?.(typed, this.values) ?? typed } as Partial<Values>);
  }

  /** Begins anew, with other values where given. */
  reset(changes: Partial<Values> = {}): void {
    this.start = { ...this.initial, ...changes };
    this.store.setState({ values: this.start, errors: {} });
  }

  /** Takes over what the server says by now. What was changed here stays. */
  refresh(newer: Partial<Values>): void {
    const { changes } = this;
    this.start = { ...this.start, ...newer };
    const left = Object.entries(newer).filter(([name]) => !(name in changes));
    this.set(Object.fromEntries(left) as Partial<Values>);
  }

  /** What differs from what the form has begun with. */
  private get changes(): Partial<Values> {
    const names = Object.keys(this.start) as NameIn<Values>[];
    const changed = names.filter((name) => this.values[name] !== this.start[name]);
    return Object.fromEntries(changed.map((name) => [name, this.values[name]])) as Partial<Values>;
  }

  get isChanged(): boolean {
    return Object.keys(this.changes).length > 0;
  }

  /**
   * Lets what was changed outlast the login. When that ends the form is empty; once the same shopper is back the changes
   * are there again, also in a new form about the same thing, whose other values may be newer. Gives the way to end that,
   * for when the page closes.
   */
  keepDraft(about: string): () => void {
    let keep = drafts.keeper(about);
    const resume = () => {
      const draft = drafts.find(about) as Partial<Values> | undefined;
      drafts.drop(about);
      if (draft && !this.isChanged) this.set(draft);
    };
    resume();
    return shopperChanges.add((change) => {
      if (change === 'ended') {
        if (this.isChanged) keep(this.changes);
        this.reset();
      } else {
        keep = drafts.keeper(about);
        resume();
      }
    });
  }

  /** Takes away what the checks found, and leaves the values. */
  forgive(): void {
    this.store.setState({ errors: {} });
  }

  /** What is wrong with one value, without showing it. */
  faultOf(name: NameIn<Values>): string {
    return this.rules[name]?.check?.(this.values[name], this.values) ?? '';
  }

  /** Shows under a field what is wrong with it, also for a server that refuses a value, and leads there. */
  refuse(name: NameIn<Values>, message: string): void {
    this.store.setState({ errors: { [name]: message } as FormState<Values>['errors'] });
    this.places.get(name)?.show();
  }

  /** Shows what is wrong with a value, if anything, and leaves the shopper where they are. Gives whether it is wrong. */
  mark(name: NameIn<Values>): boolean {
    const message = this.faultOf(name);
    if (!message) return false;
    this.store.setState(({ errors }) => ({ errors: { ...errors, [name]: message } }));
    this.onFault(name, message);
    return true;
  }

  /** Whether all is well. The first check that fails ends it and shows its field. */
  check(): boolean {
    for (const name of Object.keys(this.rules) as NameIn<Values>[]) {
      const message = this.faultOf(name);
      if (!message) continue;
      this.refuse(name, message);
      this.onFault(name, message);
      return false;
    }
    this.forgive();
    return true;
  }

  /** Hands the values to `send` once they pass the checks. Until it has ended, another call does nothing. */
  async submit(send: (values: Values) => Promise<unknown>): Promise<void> {
    if (this.store.getState().isBusy || !this.check()) return;
    this.store.setState({ isBusy: true });
    try {
      await send(this.values);
    } catch (error) {
      logError('Form', error);
      showAlert(Texts.some_thing_went_wrong);
    } finally {
      this.store.setState({ isBusy: false });
    }
  }

  /** A field has come onto the page; the answer takes it off again. */
  place(name: NameIn<Values>, place: Place): () => void {
    this.places.set(name, place);
    this.noteLastField();
    return () => {
      if (this.places.get(name) === place) this.places.delete(name);
      this.noteLastField();
    };
  }

  /** Leads to a field, as when the form has come onto the page. */
  focus(name: NameIn<Values>): void {
    this.places.get(name)?.show();
  }

  /** Leads from a field to the next one that is typed into. */
  next(name: NameIn<Values>): void {
    const typed = this.typedFields();
    const following = typed[typed.indexOf(name) + 1];
    if (following) this.places.get(following)?.show();
  }

  private typedFields(): NameIn<Values>[] {
    return (Object.keys(this.initial) as NameIn<Values>[]).filter((name) => this.places.get(name)?.isTyped);
  }

  private noteLastField(): void {
    this.store.setState({ lastField: this.typedFields().at(-1) });
  }
}
