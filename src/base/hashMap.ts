import { asList, isRecord } from './records';

/**
 * A map that keeps the order in which keys were first set, also for keys that look like numbers. It never changes:
 * `set` and `delete` give a changed copy.
 */
export class HashMap<Value> implements Iterable<string> {
  private readonly entries: ReadonlyMap<string, Value>;

  constructor(entries: Iterable<readonly [string, Value]> = []) {
    this.entries = new Map(entries);
  }

  /** The map that `toText` wrote; entries that are no records are left out. Throws when it is no JSON. */
  static fromText<Value extends object>(text: string): HashMap<Value> {
    const isEntry = (pair: unknown): pair is [string, Value] =>
      Array.isArray(pair) && typeof pair[0] === 'string' && isRecord(pair[1]);
    return new HashMap(asList(JSON.parse(text)).filter(isEntry));
  }

  toText(): string {
    return JSON.stringify([...this.entries]);
  }

  get size(): number {
    return this.entries.size;
  }

  get(key: string): Value | undefined {
    return this.entries.get(key);
  }

  has(key: string): boolean {
    return this.entries.has(key);
  }

  set(key: string, value: Value): HashMap<Value> {
    return new HashMap([...this.entries, [key, value]]);
  }

  delete(key: string): HashMap<Value> {
    return new HashMap([...this.entries].filter(([name]) => name !== key));
  }

  map<Other>(change: (value: Value) => Other): HashMap<Other> {
    return new HashMap([...this.entries].map(([key, value]) => [key, change(value)]));
  }

  keys(): string[] {
    return [...this.entries.keys()];
  }

  [Symbol.iterator](): Iterator<string> {
    return this.entries.keys();
  }
}
