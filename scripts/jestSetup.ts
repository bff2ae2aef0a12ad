jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// The preset's own form forgets what it is given.
jest.mock('expo-secure-store', () => {
  const texts = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => texts.get(key) ?? null,
    setItemAsync: async (key: string, text: string) => void texts.set(key, text),
    deleteItemAsync: async (key: string) => void texts.delete(key),
  };
});
