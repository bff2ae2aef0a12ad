import { runInThisContext } from 'node:vm';

/** Jest gives each test file a copy of the environment; only the process's own one moves the clock. */
const setZone = (zone: string | undefined): void => {
  runInThisContext(zone ? `process.env.TZ = '${zone}'` : 'delete process.env.TZ');
  const current = Intl.DateTimeFormat().resolvedOptions().timeZone;
  if (zone && !['Asia/Calcutta', zone].includes(current)) throw new Error(`The clock stayed in ${current}`);
};

/**
 * Runs the tests with the phone in each of these places: in India, west of Greenwich, and far east with summer time in
 * January, where nothing else is said.
 */
export const describeInZones = (
  tests: () => void,
  zones = ['Asia/Kolkata', 'America/Los_Angeles', 'Pacific/Auckland'],
): void => {
  const ownZone = process.env.TZ;
  describe.each(zones)('in %s', (zone) => {
    beforeAll(() => setZone(zone));
    afterAll(() => setZone(ownZone));
    tests();
  });
};
