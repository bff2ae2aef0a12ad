import type { StorageAnswer } from './downloads';

/** The browser has a folder for downloads, and needs no path. */
export const downloads = {
  askPermission: async (): Promise<StorageAnswer> => 'granted',
  pathFor: (name: string): string => name,
  /** What was fetched lives in the page's memory until the browser stores it. */
  keep: async (uri: string, name: string): Promise<boolean> => {
    const link = document.createElement('a');
    link.href = uri;
    link.download = name;
    link.click();
    return true;
  },
};
