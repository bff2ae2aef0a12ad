import { BackHandler } from 'react-native';

/** Android's back key. Whoever listened last is told first. */
export const backKey = {
  /** Keeps the key from closing the screen. Gives back the way to end it. */
  take: (onBack: () => void): (() => void) => {
    const { remove } = BackHandler.addEventListener('hardwareBackPress', () => {
      onBack();
      return true;
    });
    return () => remove();
  },
  leaveApp: (): void => BackHandler.exitApp(),
};
