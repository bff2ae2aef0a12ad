/** What a test can make the next answers of one operation do. */
export interface Fault {
  /** Operation name ("createOrder") or platform path ("/vantor/v1/productList"); "*" for whatever comes. */
  operation: string;
  /** fail: answer `reply`, a status 500 by default. hang: no answer. late: the right answer after `ms`.
   *  aged: the same, but made at once, so that it lacks what has changed since. malformed: half a JSON. cut: the
   *  connection breaks, and the work is done after `ms` all the same. */
  kind: 'fail' | 'hang' | 'late' | 'aged' | 'malformed' | 'cut';
  /** How many answers; one by default. */
  times?: number;
  ms?: number;
  reply?: unknown;
}

export class Faults {
  private waiting: Fault[] = [];

  add(fault: Fault): void {
    this.waiting.push({ times: 1, ...fault });
  }

  clear(): void {
    this.waiting = [];
  }

  /** The fault for this answer, used up by one. */
  take(operation: string): Fault | undefined {
    const fault = this.waiting.find((entry) => entry.operation === operation || entry.operation === '*');
    if (!fault) return undefined;
    fault.times = (fault.times ?? 1) - 1;
    if (fault.times <= 0) this.waiting = this.waiting.filter((entry) => entry !== fault);
    return fault;
  }
}
