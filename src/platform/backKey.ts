import { BackHandler } from 'react-native';

/** Android's back key, or the browser's back button. Whoever listened last is told first. */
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
  /** Told after every change how many pages lie over the home page; a browser needs an entry of its history for each. */
  follow: (_pages: number, _goBack: () => void): void => undefined,
  /** The same for a sheet that the key closes before the page. Gives back the way to end it. */
  coverPage: (): (() => void) => () => undefined,
};
