import { createStore } from 'zustand/vanilla';
import { AnalyticsTracker } from '@/analytics/facade';
import { latestOnly } from '@/base/latestOnly';
import { asText } from '@/base/records';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { smsCode } from '@/platform/smsCode';
import { tellFailure } from '../failure';

export const CODE_LENGTH = 4;

/** Seconds until another code can be asked for. */
export const RESEND_AFTER = 30;

/** The shopper sees the code that came by itself before it is checked. */
const TIME_TO_SEE = 500;

/** "lost": no answer has come, so the code may well be right. */
export type CodeFault = 'empty' | 'notDigits' | 'refused' | 'lost';

export interface CodeState {
  otpCode: string;
  /** Why the code was not accepted; gone with the next digit. */
  fault?: CodeFault;
  /** What the server says of the refused code. */
  errorMessage: string;
  /** What the last refusal says of the account: "disabled" when no code is accepted any more. */
  isUserStatus: string;
  isValidating: boolean;
  /** A code was accepted, and no other one is checked any more. */
  isVerified: boolean;
  /** The countdown is over: another code can be asked for. */
  isTimerRemove: boolean;
  /** Which countdown it is. */
  countdown: number;
  /** What became of the message with the code; "unread" when it is left to the shopper. */
  message: 'awaited' | 'read' | 'missed' | 'unread';
}

interface CodeService {
  /** Asks the server about a code. */
  check: (code: string) => Promise<ServerResponse>;
  /** Sends another code. */
  send: () => Promise<ServerResponse>;
  /** Called once. */
  onAccepted: (reply: ServerResponse) => void;
  onFault?: (fault: CodeFault) => void;
  /** Nobody can ask for another code before the countdown is over. */
  isCountdownStrict?: boolean;
}

const isAccepted = ({ statusCode, status, statusMessage, responseStatus }: ServerResponse): boolean =>
  Number(statusCode ?? status) === 200 && (statusMessage ?? responseStatus) === 'success';

/** Without a status no answer came; from 500 on the server could not give one. */
const isAnswered = ({ statusCode, status }: ServerResponse): boolean => {
  const answer = Number(statusCode ?? status);
  return answer >= 200 && answer < 500;
};

/** A one-time code that was sent: typed or read from the message, checked, and sent again. It knows no screen. */
export class CodeCheck {
  readonly store = createStore<CodeState>(() => ({
    otpCode: '',
    errorMessage: '',
    isUserStatus: '',
    isValidating: false,
    isVerified: false,
    isTimerRemove: false,
    countdown: 0,
    message: 'unread',
  }));
  private readonly takeTurn = latestOnly();
  private checking?: Promise<void>;
  private readonly takeTurnToSend = latestOnly();
  /** Another code was asked for, and has not gone out yet. */
  private isSending = false;
  private reading?: AbortController;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly service: CodeService) {}

  private get state(): CodeState {
    return this.store.getState();
  }

  private set(changes: Partial<CodeState>): void {
    this.store.setState(changes);
  }

  type = (text: string): void => {
    if (text !== this.state.otpCode) this.set({ otpCode: text, fault: undefined });
  };

  /** Takes a whole code at once, as the keyboard or the clipboard offers it. */
  fillIn = (code: string): void => {
    this.type(code);
    this.confirm();
  };

  /** The shopper turns to the field, and need not wait for a message any longer. */
  takeOver = (): void =>
    this.set({
      isTimerRemove: this.state.isTimerRemove || !this.service.isCountdownStrict,
      message: 'unread',
    });

  endCountdown = (): void =>
    this.set({ isTimerRemove: true, message: this.state.message === 'awaited' ? 'missed' : 'unread' });

  confirm = (): Promise<void> => {
    if (!this.checking || !this.state.isValidating) this.checking = this.check();
    return this.checking;
  };

  private async check(): Promise<void> {
    const { otpCode, isVerified } = this.state;
    if (isVerified) return;
    if (!otpCode) return this.refuse('empty');
    if (!/^\d+$/.test(otpCode)) return this.refuse('notDigits');

    const isLatest = this.takeTurn();
    this.set({ isValidating: true });
    const reply = await this.service.check(otpCode);
    if (!isLatest()) return;
    this.set({ isValidating: false });
    if (isAccepted(reply)) {
      this.set({ isVerified: true, fault: undefined });
      this.service.onAccepted(reply);
    } else if (isAnswered(reply)) {
      this.takeOver();
      this.set({ errorMessage: asText(reply.errorMessage), isUserStatus: asText(reply.userStatus) });
      this.refuse('refused');
    } else {
      this.refuse('lost');
    }
  }

  private refuse(fault: CodeFault): void {
    this.set({ fault });
    this.service.onFault?.(fault);
  }

  private startCountdown(): void {
    this.set({ isTimerRemove: false, countdown: this.state.countdown + 1 });
  }

  /** Sends another code, also during a countdown. Who presses again before it has gone out gets no third one. */
  resend = async (): Promise<void> => {
    if (this.isSending) return;
    this.isSending = true;
    const isLatest = this.takeTurnToSend();
    this.startCountdown();
    // It may still be right.
    await this.checking;
    if (isLatest() && !this.state.isVerified) await this.send(isLatest);
    if (isLatest()) this.isSending = false;
  };

  /** Empties the field for the new code, unless it holds that one by then. */
  private async send(isLatest: () => boolean): Promise<void> {
    const { otpCode: old } = this.state;
    this.startCountdown();
    const reply = await this.service.send();
    if (!isLatest()) return;
    if (isSuccess(reply)) {
      this.set({ fault: undefined, ...(this.state.otpCode === old && { otpCode: '' }) });
      this.readMessage();
    } else {
      // Nothing was sent that the countdown could wait for.
      this.takeOver();
      tellFailure(reply);
    }
  }

  /** The code goes to somebody else from now on: what was typed or is being checked counts no more. */
  startOver = (): void => {
    this.takeTurn();
    this.takeTurnToSend();
    clearTimeout(this.timer);
    this.isSending = false;
    this.checking = undefined;
    this.set({ otpCode: '', fault: undefined, isValidating: false });
    this.startCountdown();
    this.readMessage();
  };

  /** Fills the code in as soon as its message has come. */
  readMessage = async (): Promise<void> => {
    this.reading?.abort();
    if (!smsCode.canRead) return;
    this.reading = new AbortController();
    const { signal } = this.reading;
    this.set({ message: 'awaited' });
    try {
      const code = await smsCode.next(signal);
      if (signal.aborted || !code || this.state.isVerified) return;
      this.type(code);
      this.set({ message: 'read' });
      this.timer = setTimeout(this.confirm, TIME_TO_SEE);
    } catch (error) {
      if (!signal.aborted) AnalyticsTracker.logError('handleOtpAutoRead', error);
    }
  };

  /** The page is gone. The answer to a check under way is dropped unless it is still wanted. */
  close = (isAnswerWanted = false): void => {
    if (!isAnswerWanted) this.takeTurn();
    this.reading?.abort();
    clearTimeout(this.timer);
  };
}
