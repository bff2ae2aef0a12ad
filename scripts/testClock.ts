const RealDate = globalThis.Date;
let ahead = 0;
const now = (): number => RealDate.now() + ahead;

/** The machine's clock, moved; everything else about dates stays as it is. */
const MovedDate = new Proxy(RealDate, {
  get: (date, member) => (member === 'now' ? now : Reflect.get(date, member)),
  construct: (date, given) => (given.length ? Reflect.construct(date, given) : new date(now())),
  apply: () => new RealDate(now()).toString(),
});

/** Puts the clock of phone and shop to an instant, such as "2027-03-01T10:00:00+05:30", from which it runs on. */
export const setTime = (instant: string): void => {
  ahead = RealDate.parse(instant) - RealDate.now();
  globalThis.Date = MovedDate;
};

export const setTimeBack = (): void => {
  globalThis.Date = RealDate;
};

/** From now on all pauses and time limits of this file of tests are so many times shorter. */
export const shortenPauses = (times: number): void => {
  const { setTimeout } = globalThis;
  const start = (run: () => void, milliseconds = 0) => setTimeout(run, milliseconds / times);
  Object.assign(globalThis, { setTimeout: start });
};
