import { createStore } from 'zustand/vanilla';
import { latestOnly } from '@/base/latestOnly';

/** Milliseconds after which a tap that still waits says so. */
const PATIENCE = 300;

/**
 * For taps that have to find out where they lead. The last one counts, until the page is left. `LatestTapMark` shows
 * meanwhile that it was heard, and blocks nothing.
 */
export class LatestTap {
  readonly state = createStore(() => ({ isWaiting: false }));
  private readonly takeTurn = latestOnly();
  private timer?: ReturnType<typeof setTimeout>;

  /** Takes the place of the tap before. The work is told whether its own is still the last one. */
  async follow(work: (isLatest: () => boolean) => unknown): Promise<void> {
    this.forget();
    const isLatest = this.takeTurn();
    this.timer = setTimeout(() => this.state.setState({ isWaiting: true }), PATIENCE);
    try {
      await work(isLatest);
    } finally {
      if (isLatest()) this.forget();
    }
  }

  /** The shopper has gone elsewhere. */
  forget(): void {
    this.takeTurn();
    clearTimeout(this.timer);
    this.state.setState({ isWaiting: false });
  }
}
