/** Where credentials are kept. */
export interface SecureStore {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
}

const texts = new Map<string, string>();

/** A browser has no safe place for credentials, so they last as long as the page. */
export const secureStore: SecureStore = {
  get: async (key) => texts.get(key) ?? null,
  set: async (key, text) => {
    texts.set(key, text);
  },
  remove: async (key) => {
    texts.delete(key);
  },
};
