/**
 * Passes on the browser's storage event, which fires in the other tabs and not in the one that
 * wrote.
 */
export const otherTabs = {
  onChange: (key: string, hear: (before: string | null) => void): (() => void) => {
    const listen = (event: StorageEvent) => event.key === key && hear(event.oldValue);
    window.addEventListener('storage', listen);
    return () => window.removeEventListener('storage', listen);
  },
  reload: (): void => window.location.reload(),
};
