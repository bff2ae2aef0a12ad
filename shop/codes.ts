/** Every code is this one, so that nobody has to look it up; the app's entry has four cells. */
export const ONE_TIME_CODE = '1234';
/** The same for wallets, whose codes have six digits. */
export const WALLET_CODE = '123456';

const MINUTE = 60_000;
const VALID_FOR = 2 * MINUTE;
const MOST_WRONG_CODES = 5;
const BLOCKED_FOR = 30 * MINUTE;

type Outcome = 'right' | 'wrong' | 'expired' | 'blocked';

interface Receiver {
  /** The last code; nothing once it was used. */
  code?: string;
  sentAt: number;
  wrongCodes: number;
  blockedUntil: number;
}

/** One-time codes on their way to e-mail addresses and telephone numbers. Whoever sends one does it here. */
export class Codes {
  private receivers = new Map<string, Receiver>();
  /** Hears of each message with a code, as the phone that it is sent to. */
  onMessage: (text: string, code: string) => void = () => undefined;

  private of(name: string): Receiver {
    const known = this.receivers.get(name.toLowerCase());
    const receiver = known ?? { sentAt: 0, wrongCodes: 0, blockedUntil: 0 };
    if (!known) this.receivers.set(name.toLowerCase(), receiver);
    return receiver;
  }

  /** Too many wrong codes were entered for this receiver. */
  isBlocked(name: string, now: number): boolean {
    return this.of(name).blockedUntil > now;
  }

  send(name: string, now: number, code = ONE_TIME_CODE): void {
    Object.assign(this.of(name), { code, sentAt: now });
    this.onMessage(`${code} is your one-time code. It is valid for 2 minutes.`, code);
  }

  /** A code is good for one use. */
  check(name: string, code: string, now: number): Outcome {
    const receiver = this.of(name);
    if (receiver.blockedUntil > now) return 'blocked';
    if (code !== receiver.code) {
      receiver.wrongCodes += 1;
      if (receiver.wrongCodes < MOST_WRONG_CODES) return 'wrong';
      Object.assign(receiver, { wrongCodes: 0, blockedUntil: now + BLOCKED_FOR });
      return 'blocked';
    }
    const isInTime = now - receiver.sentAt <= VALID_FOR;
    Object.assign(receiver, { code: undefined, wrongCodes: 0 });
    return isInTime ? 'right' : 'expired';
  }

  clear(): void {
    this.receivers.clear();
  }
}
