const KEY = 'open-screens';

export const pageMemory = {
  keep: (value: unknown): void => sessionStorage.setItem(KEY, JSON.stringify(value)),
  read: (): unknown => JSON.parse(sessionStorage.getItem(KEY) ?? 'null'),
};
