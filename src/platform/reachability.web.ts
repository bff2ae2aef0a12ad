/** Whether the device has a network. */
export const isConnected = async (): Promise<boolean> => navigator.onLine;

/** Calls back whenever the network returns. */
export const onReconnect = (callback: () => void): (() => void) => {
  window.addEventListener('online', callback);
  return () => window.removeEventListener('online', callback);
};
