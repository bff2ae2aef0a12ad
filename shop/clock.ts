/** The shop's own clock: the machine's, moved by what a test has set. */
export class ShopClock {
  private offset = 0;

  now(): number {
    return Date.now() + this.offset;
  }

  /** Moves the clock to an instant, from which it runs on; without one it is the machine's again. */
  set(instant?: number): void {
    this.offset = instant === undefined ? 0 : instant - Date.now();
  }

  /** Today in India, moved by some days, as year, month from 1 and day. */
  indianDay(daysFromToday = 0): { year: number; month: number; day: number } {
    const inIndia = new Date(this.now() + 5.5 * 3_600_000 + daysFromToday * 86_400_000);
    return { year: inIndia.getUTCFullYear(), month: inIndia.getUTCMonth() + 1, day: inIndia.getUTCDate() };
  }

  /** The same day as the servers write it: "DD-MM-YYYY". */
  dayText(daysFromToday = 0): string {
    const { year, month, day } = this.indianDay(daysFromToday);
    return `${`${day}`.padStart(2, '0')}-${`${month}`.padStart(2, '0')}-${year}`;
  }

  /** Minutes since midnight in India, the one that runs as a fraction. */
  indianMinutes(): number {
    return ((this.now() + 5.5 * 3_600_000) % 86_400_000) / 60_000;
  }
}
