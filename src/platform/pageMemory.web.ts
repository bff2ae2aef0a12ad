const KEY = 'open-screens';

export const pageMemory = {
  keep: (text: string): void => sessionStorage.setItem(KEY, text),
  read: (): string | null => sessionStorage.getItem(KEY),
};
