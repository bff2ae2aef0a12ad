import { logoutListeners } from '@/config/preferences';

let logouts = 0;
logoutListeners.add(() => {
  logouts += 1;
});

/**
 * For an answer about the shopper that may come after a logout, when it belongs to nobody:
 * `const isSameShopper = noteShopper(); const reply = await load(); if (!isSameShopper()) return;`
 */
export const noteShopper = (): (() => boolean) => {
  const before = logouts;
  return () => logouts === before;
};
