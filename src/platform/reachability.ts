import NetInfo from '@react-native-community/netinfo';

/** Whether the device has a network. Before the first report nobody knows, which counts as yes. */
export const isConnected = async (): Promise<boolean> => (await NetInfo.fetch()).isConnected !== false;

/** Calls back whenever the network returns. */
export const onReconnect = (callback: () => void): (() => void) => {
  let wasConnected = true;
  return NetInfo.addEventListener(({ isConnected: connected }) => {
    if (connected === null) return;
    if (connected && !wasConnected) callback();
    wasConnected = connected;
  });
};
