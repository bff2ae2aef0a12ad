const KEY = 'open-screens';

export const pageMemory = {
  keep: (text: string): void => {
    try {
      sessionStorage.setItem(KEY, text);
    } catch {
      // The browser is full: a reload then begins at home, not where the shopper was before.
      sessionStorage.removeItem(KEY);
    }
  },
  read: (): string | null => sessionStorage.getItem(KEY),
};
