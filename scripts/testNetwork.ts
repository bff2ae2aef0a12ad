import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

/** A phone that can be without a network. To be called after `testShop`. */
export const testNetwork = () => {
  const network = { isThere: true };
  beforeAll(() => {
    const { fetch } = globalThis;
    globalThis.fetch = (...asked) =>
      network.isThere ? fetch(...asked) : Promise.reject(new TypeError('Network request failed'));
    jest
      .spyOn(NetInfo, 'fetch')
      .mockImplementation(async () => ({ isConnected: network.isThere }) as NetInfoState);
  });
  beforeEach(() => {
    network.isThere = true;
  });
  return network;
};
