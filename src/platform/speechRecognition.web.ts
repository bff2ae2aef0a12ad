/*
 * Gives the browser's speech recogniser the same shape as the phone's. Each start makes a new
 * recogniser and keeps it in `current`, which decides whose events still count. The first result,
 * error or end clears it, so a start leads to one answer at most.
 */
import type { SpeechPermission, speechRecognition as shared } from './speechRecognition';

interface Recogniser {
  lang: string;
  onresult: (event: { results: ArrayLike<ArrayLike<{ transcript: string }>> }) => void;
  onerror: () => void;
  onend: () => void;
  start: () => void;
  stop: () => void;
  abort: () => void;
}

type Browser = Partial<Record<'SpeechRecognition' | 'webkitSpeechRecognition', new () => Recogniser>>;

const findRecogniser = () => {
  const { SpeechRecognition, webkitSpeechRecognition } = window as Browser;
  return SpeechRecognition ?? webkitSpeechRecognition;
};

/** A recogniser listens once. */
let current: Recogniser | undefined;

/**
 * `current` is cleared before the abort, so that the error or end that an abort brings finds no
 * match and stays unheard.
 */
const cancel = async (): Promise<void> => {
  const last = current;
  current = undefined;
  last?.abort();
};

export const speechRecognition: typeof shared = {
  // Without a safe connection a browser gives nobody the microphone.
  isAvailable: () => findRecogniser() !== undefined && navigator.mediaDevices !== undefined,

  askForMicrophone: async (): Promise<SpeechPermission> => {
    try {
      const sound = await navigator.mediaDevices.getUserMedia({ audio: true });
      // The sound was opened only to bring up the question for permission; unstopped tracks would
      // keep the microphone on.
      for (const track of sound.getTracks()) track.stop();
      return 'granted';
    } catch (error) {
      return error instanceof DOMException && error.name === 'NotAllowedError' ? 'denied' : 'unavailable';
    }
  },
  askForRecognition: async () => 'granted',

  start: async (language, { onResults, onError }) => {
    await cancel();
    const Recogniser = findRecogniser();
    if (!Recogniser) throw new Error('there is no speech recognition');
    const recogniser = new Recogniser();
    current = recogniser;
    // Lets one event through for each recogniser. After a result, the end that follows finds
    // `current` empty and does not become an error.
    const answer = (tell: () => void) => {
      if (current !== recogniser) return;
      current = undefined;
      tell();
    };
    recogniser.lang = language;
    // The first result holds several wordings of the same speech, which become the list of texts.
    recogniser.onresult = ({ results }) =>
      answer(() => onResults(Array.from(results[0] ?? [], ({ transcript }) => transcript)));
    recogniser.onerror = () => answer(onError);
    // Some browsers end without a word when they have heard none.
    recogniser.onend = () => answer(onError);
    recogniser.start();
  },
  // `current` stays set, so a result that comes after the stop is still told.
  stop: async () => current?.stop(),
  cancel,
};
