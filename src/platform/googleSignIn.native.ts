/*
 * Signs in through Google's package if both client ids are set, and otherwise hands out the local
 * form. Both methods wait for `load`, so the package is configured before either calls it.
 */
import { googleSignIn as local } from './googleSignIn.ts';
import { once } from './sdk';

const webClientId = process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID;
const iosClientId = process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_IOS;

const load = once(async () => {
  const { GoogleSignin } = await import('@react-native-google-signin/google-signin');
  // Offline access is what makes Google give a `serverAuthCode`.
  GoogleSignin.configure({ webClientId, iosClientId, offlineAccess: true });
  return GoogleSignin;
});

const sdk: typeof local = {
  async choose() {
    const google = await load();
    await google.hasPlayServices();
    const { data } = await google.signIn();
    // A dismissed dialog comes back without data, not as an error.
    if (!data) throw new Error('cancelled');
    const { id, email, givenName, familyName } = data.user;
    return {
      id,
      email,
      givenName: givenName ?? '',
      familyName: familyName ?? '',
      serverAuthCode: data.serverAuthCode ?? '',
    };
  },
  async signOut() {
    await (await load()).signOut();
  },
};

export const googleSignIn = webClientId && iosClientId ? sdk : local;
