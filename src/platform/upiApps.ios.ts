import { AppState, Linking } from 'react-native';

/** The system tells when the other app opens, and then when this one is in front again. */
const comeBack = (): Promise<void> =>
  new Promise((resolve) => {
    let isAway = AppState.currentState !== 'active';
    const { remove } = AppState.addEventListener('change', (state) => {
      if (state !== 'active') isAway = true;
      else if (isAway) {
        remove();
        resolve();
      }
    });
  });

/** Has a payment made in the app that the link leads to; fails when there is none. */
export const payInUpiApp = async (link: string): Promise<boolean> => {
  await Linking.openURL(link);
  await comeBack();
  return true;
};
