/*
 * Puts Expo's Apple sign-in behind the same shape as the local form; a build setting picks which
 * one is exported. Each method loads the package when it is called, so a build on the local form
 * never loads it.
 */
import { type AppleCredentialState, appleSignIn as local } from './appleSignIn.ts';

const load = () => import('expo-apple-authentication');

const sdk: typeof local = {
  isSupported: true,
  async ask() {
    const { AppleAuthenticationScope, signInAsync } = await load();
    const { user, authorizationCode, fullName } = await signInAsync({
      requestedScopes: [AppleAuthenticationScope.FULL_NAME, AppleAuthenticationScope.EMAIL],
    });
    // What Apple leaves null becomes "", so callers find text in each field.
    return {
      user,
      authorizationCode: authorizationCode ?? '',
      fullName: { givenName: fullName?.givenName ?? '', familyName: fullName?.familyName ?? '' },
    };
  },
  async stateOf(user) {
    const { AppleAuthenticationCredentialState, getCredentialStateAsync } = await load();
    // The enum is numeric, so indexing it with a state gives that state's name: 1 becomes
    // 'AUTHORIZED'.
    return AppleAuthenticationCredentialState[await getCredentialStateAsync(user)] as AppleCredentialState;
  },
};

export const appleSignIn = process.env.EXPO_PUBLIC_APPLE_SIGN_IN ? sdk : local;
