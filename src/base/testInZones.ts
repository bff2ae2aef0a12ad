import { runInThisContext } from 'node:vm';

/** Jest gives each test file a copy of the environment; only the process's own one moves the clock. */
const setZone = (zone: string | undefined): void => {
  runInThisContext(zone ? `process.env.TZ = '${zone}'` : 'delete process.env.TZ');
  const current = Intl.DateTimeFormat().resolvedOptions().timeZone;
  if (zone && !['Asia/Calcutta', zone].includes(current)) throw new Error(`The clock stayed in ${current}`);
};

/** Runs the tests with the phone in India, west of Greenwich, and far east with summer time in January. */
export const describeInZones = (tests: () => void): void => {
  const ownZone = process.env.TZ;
  describe.each(['Asia/Kolkata', 'America/Los_Angeles', 'Pacific/Auckland'])('in %s', (zone) => {
    beforeAll(() => setZone(zone));
    afterAll(() => setZone(ownZone));
    tests();
  });
};
