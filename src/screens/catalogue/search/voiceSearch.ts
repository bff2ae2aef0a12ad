/*
 * Leads a voice search from the permissions to the search itself. Its progress is written to the
 * shared search store: isVoicePressed opens and closes the sheet, results holds what was heard,
 * and isFormVoice marks a search text that was spoken. A result is held for a while before
 * searchFor is called, and closing the sheet in that time calls the search off. The owner has to
 * call close when it goes away.
 */
import { Keyboard } from 'react-native';
import type { StoreApi } from 'zustand/vanilla';
import { logError } from '@/base/errorLog';
import { showNotice } from '@/platform/alert';
import { openAppSettings } from '@/platform/links';
import { type SpeechPermission, speechRecognition } from '@/platform/speechRecognition';
import { system } from '@/platform/system';
import { HandleCustomAlert } from '@/utils/systemCalls';
import type { SearchState } from './searchState';

const LANGUAGE = 'en-US';
/** How long the shopper sees what was understood before it is searched. */
const HOLD = 2000;

const NO_VOICE = 'Voice search is not available here. Please type what you are looking for.';
const MICROPHONE_REFUSED =
  'Please Give us the access of Microphone. For giving access please visit settings.';
const RECOGNITION_REFUSED =
  'Please give us the access of Speech Recognition. For giving access please visit settings.';

const addAlert = (message: string): void => HandleCustomAlert('Message', message, 'OK', openAppSettings);

/** Asks for the microphone, listens, shows what it has understood, and searches for it. */
export class VoiceSearch {
  private hold?: ReturnType<typeof setTimeout>;
  /**
   * Set once by close and not taken back: the object is of no use afterwards.
   */
  private isClosed = false;

  constructor(
    private readonly search: StoreApi<SearchState>,
    private readonly searchFor: (text: string) => void,
  ) {}

  handleVoiceSearchPermissions = async (): Promise<void> => {
    if (!speechRecognition.isAvailable()) return showNotice(NO_VOICE);
    const microphone = await speechRecognition.askForMicrophone();
    const recognition = system === 'ios' ? await speechRecognition.askForRecognition() : 'granted';
    // The questions for permission can outlast the page; after close no sheet may open any more.
    if (!this.isClosed) this.handleVoiceSearch(microphone, recognition);
  };

  /**
   * Outside iOS a refusal ends here silently. On iOS a "blocked" microphone or a refused
   * recognition leads to the settings, while a microphone that is only "denied" is passed over.
   */
  private handleVoiceSearch(microphone: SpeechPermission, recognition: SpeechPermission): void {
    if (microphone === 'unavailable') showNotice(NO_VOICE);
    else if (microphone === 'granted' && recognition === 'granted') this.onVoicePressed();
    else if (system !== 'ios') return;
    else if (microphone === 'granted') addAlert(RECOGNITION_REFUSED);
    else if (microphone === 'blocked') addAlert(MICROPHONE_REFUSED);
  }

  private onVoicePressed(): void {
    Keyboard.dismiss();
    this.search.setState({ isVoicePressed: true });
    this.start();
  }

  /** Also for another try. */
  start = async (): Promise<void> => {
    // The old result has to go first: onError is ignored as long as results holds a text.
    this.search.setState({ error: '', results: '', isFormVoice: false });
    try {
      await speechRecognition.start(LANGUAGE, {
        // A result without words, such as [] or [" "], starts listening again.
        onResults: ([text]) => (text?.trim() ? this.take(text) : this.start()),
        onError: () => {
          if (!this.search.getState().results) this.search.setState({ error: 'error' });
        },
      });
    } catch (error) {
      logError('_startRecognizing', error);
    }
  };

  private async take(text: string): Promise<void> {
    // Set before the wait, so that an error reported while the recogniser stops finds a result and
    // is ignored.
    this.search.setState({ results: text });
    try {
      await speechRecognition.stop();
    } catch (error) {
      return logError('_stopRecognizing', error);
    }
    // The sheet may have been closed during the wait; setting the timer now would search after
    // all.
    if (!this.search.getState().isVoicePressed) return;
    this.search.setState({ error: '', isFormVoice: true, searchText: text });
    clearTimeout(this.hold);
    this.hold = setTimeout(() => {
      this.search.setState({ isVoicePressed: false });
      this.searchFor(text);
    }, HOLD);
  }

  /** The sheet was closed: what was understood stays in the search box, and is not searched by itself. */
  cancel = async (): Promise<void> => {
    clearTimeout(this.hold);
    this.search.setState({ isVoicePressed: false });
    try {
      await speechRecognition.cancel();
    } catch (error) {
      logError('_cancelRecognizing', error);
    }
  };

  close = (): void => {
    this.isClosed = true;
    this.cancel();
  };
}
