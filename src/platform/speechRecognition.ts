import { requireOptionalNativeModule } from 'expo';

/** "blocked": refused for good, only the settings of the phone can change it. "unavailable": there is no such thing. */
export type SpeechPermission = 'granted' | 'denied' | 'blocked' | 'unavailable';

export interface SpeechListener {
  /** What was said, the likeliest text first; empty when no word was understood. */
  onResults: (texts: string[]) => void;
  onError: () => void;
}

interface Permission {
  granted: boolean;
  canAskAgain: boolean;
}

interface Subscription {
  remove: () => void;
}

/** The part of the package `expo-speech-recognition` that is used here. */
interface SpeechModule {
  isRecognitionAvailable: () => boolean;
  requestMicrophonePermissionsAsync: () => Promise<Permission>;
  requestSpeechRecognizerPermissionsAsync: () => Promise<Permission>;
  start: (options: { lang: string; interimResults: boolean }) => void;
  stop: () => void;
  abort: () => void;
  addListener: {
    (event: 'result', listener: (heard: { results: { transcript: string }[] }) => void): Subscription;
    (event: 'nomatch' | 'error' | 'end', listener: () => void): Subscription;
  };
}

/** Missing in builds of the app that are made without the package. */
const recogniser = requireOptionalNativeModule<SpeechModule>('ExpoSpeechRecognition');

const answerOf = async (asked?: Promise<Permission>): Promise<SpeechPermission> => {
  if (!asked) return 'unavailable';
  const { granted, canAskAgain } = await asked;
  return granted ? 'granted' : canAskAgain ? 'denied' : 'blocked';
};

let subscriptions: Subscription[] = [];

const endListening = (): void => {
  for (const subscription of subscriptions) subscription.remove();
  subscriptions = [];
};

/** The phone's one speech recogniser: whoever starts it is the only one who hears from it. */
export const speechRecognition = {
  isAvailable: (): boolean => recogniser?.isRecognitionAvailable() ?? false,
  askForMicrophone: (): Promise<SpeechPermission> =>
    answerOf(recogniser?.requestMicrophonePermissionsAsync()),
  /** On iOS a permission of its own. */
  askForRecognition: (): Promise<SpeechPermission> =>
    answerOf(recogniser?.requestSpeechRecognizerPermissionsAsync()),

  start: async (language: string, { onResults, onError }: SpeechListener): Promise<void> => {
    endListening();
    if (!recogniser) throw new Error('there is no speech recognition');
    // Android also says so when it gives up, and then tells of an error.
    let hasUnderstoodNothing = false;
    subscriptions = [
      recogniser.addListener('result', ({ results }) =>
        onResults(results.map(({ transcript }) => transcript)),
      ),
      recogniser.addListener('nomatch', () => {
        hasUnderstoodNothing = true;
      }),
      recogniser.addListener('error', () => {
        hasUnderstoodNothing = false;
        onError();
      }),
      recogniser.addListener('end', () => {
        if (hasUnderstoodNothing) onResults([]);
      }),
    ];
    recogniser.start({ lang: language, interimResults: false });
  },
  /** What was said until now counts. */
  stop: async (): Promise<void> => recogniser?.stop(),
  /** Nobody hears from it any more. */
  cancel: async (): Promise<void> => {
    endListening();
    recogniser?.abort();
  },
};
