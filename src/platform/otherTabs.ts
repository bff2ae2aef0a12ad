/** The browser's other tabs, which share all that is stored. A phone has none. */
export const otherTabs = {
  /** Calls back when another tab has changed or removed what is stored under a key, with the text that stood there. */
  onChange: (_key: string, _hear: (before: string | null) => void): (() => void) => {
    return () => undefined;
  },
  /** Loads this tab anew. */
  reload: (): void => undefined,
};
