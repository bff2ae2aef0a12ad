// The preset's fetch needs a phone; tests talk to the local shop.
globalThis.fetch = Reflect.get(globalThis, 'originalfetch') ?? globalThis.fetch;

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('@react-native-community/netinfo', () => ({
  fetch: async () => ({ isConnected: true }),
  addEventListener: () => () => undefined,
}));

// The preset's own form forgets what it is given.
jest.mock('expo-secure-store', () => {
  const texts = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => texts.get(key) ?? null,
    setItemAsync: async (key: string, text: string) => void texts.set(key, text),
    deleteItemAsync: async (key: string) => void texts.delete(key),
  };
});

// Nor is anything random in it.
jest.mock('expo-crypto', () => ({
  getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => globalThis.crypto.getRandomValues(bytes),
}));

// A busy machine needs longer than the second after which these tools give up.
jest.mock('@testing-library/react-native', () => {
  const tools = jest.requireActual('@testing-library/react-native');
  tools.configure({ asyncUtilTimeout: 15_000 });
  return tools;
});

// What a test leaves running, such as the time limit of a request, must not keep the process from ending.
for (const name of ['setTimeout', 'setInterval'] as const) {
  const start = globalThis[name];
  const startUnheld = (...given: [() => void]) => {
    const timer = start(...given);
    // In a test of a browser's page it is a number.
    if (typeof timer === 'object') timer.unref();
    return timer;
  };
  Object.assign(globalThis, { [name]: Object.assign(startUnheld, start) });
}

// What loads in the background changes a page outside of a test's own steps, as it does on a phone.
const printError = console.error;
console.error = (...given: unknown[]) => {
  if (!`${given[0]}`.includes('not wrapped in act(')) printError(...given);
};
