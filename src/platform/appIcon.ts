import { journal } from './journal';

let inUse = '';

/** The app's picture on the phone's home page; "" is the usual one. */
export const appIcon = {
  name: async (): Promise<string> => inUse,
  change: async (name: string): Promise<void> => {
    inUse = name;
    journal.write('appIcon', 'change', name);
  },
};
