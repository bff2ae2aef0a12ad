import type { SecureStore } from './secureStore';

interface TextStore extends SecureStore {
  getMany?(keys: string[]): Promise<readonly (readonly [string, string | null])[]>;
}

/** A full device takes nothing new. What could not be written holds until the app ends: a login works all the same. */
export const holdUnwritten = <Store extends TextStore>(store: Store): Store => {
  /** Null for what could not be removed. */
  const held = new Map<string, string | null>();

  const write = async (key: string, text: string | null): Promise<void> => {
    held.set(key, text);
    await (text === null ? store.remove(key) : store.set(key, text));
    // A newer one may be on its way.
    if (held.get(key) === text) held.delete(key);
  };

  return {
    ...store,
    get: async (key) => (held.has(key) ? (held.get(key) ?? null) : store.get(key)),
    getMany: async (keys) => {
      const newer = new Map(held);
      const stored = (await store.getMany?.(keys)) ?? [];
      return stored.map(([key, text]) => [key, newer.has(key) ? (newer.get(key) ?? null) : text] as const);
    },
    set: write,
    remove: (key) => write(key, null),
  };
};
