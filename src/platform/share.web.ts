/*
 * Offers an address through the browser's share sheet or the clipboard, and answers false only
 * when the sheet is dismissed.
 */
import type { shareAddress as shared } from './share';

/** Browsers without a share sheet copy the address. */
export const shareAddress: typeof shared = async (address) => {
  if (!navigator.share) {
    await navigator.clipboard.writeText(address);
    return true;
  }
  try {
    await navigator.share({ url: address });
    return true;
  } catch (error) {
    // A dismissed sheet rejects with AbortError; other failures go on to the caller.
    if (error instanceof DOMException && error.name === 'AbortError') return false;
    throw error;
  }
};
