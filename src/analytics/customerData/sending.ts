import type { LooseRecord } from '@/base/records';
import { Preferences } from '@/config/preferences';
import { settings } from '@/config/settings';
import { Api } from '@/network/transport';
import { commonObject, type Place } from './envelope';
import { CDP_EVENTS } from './eventTypes';

const MOST_TRIES = 3;

/** Leaves out what is not known: as JSON it would say "null". */
const onlyKnown = (_key: string, value: unknown): unknown =>
  value === null || Number.isNaN(value) ? undefined : value;

/** Tells the platform something, once. Gives its answer, or nothing when it did not take what it was told. */
export const post = async (path: 'id' | 'event', record: LooseRecord): Promise<string | undefined> => {
  const waiting = new AbortController();
  const timer = setTimeout(() => waiting.abort(), Api.timeout);
  try {
    const response = await fetch(`${settings.customerDataHost}/${path}`, {
      method: 'POST',
      headers: { 'Content-type': 'application/json' },
      credentials: 'omit',
      body: JSON.stringify(record, onlyKnown),
      signal: waiting.signal,
    });
    return response.status === 200 ? await response.text() : undefined;
  } catch {
    return undefined;
  } finally {
    clearTimeout(timer);
  }
};

const deliver = async (event: LooseRecord): Promise<void> => {
  for (let tries = 0; tries < MOST_TRIES; tries += 1) {
    if ((await post('event', event)) !== undefined) return;
  }
};

/**
 * Events go out one after the other. A system allows a few connections to one host, and a platform that hangs must not
 * hold them all: the pages of the shop may come from the same host.
 */
let lastDelivery = Promise.resolve();

/** Sends one event. The platform takes none from a device that it does not know yet: those are dropped. */
export const report = async (type: string, place: Place, details: LooseRecord): Promise<void> => {
  if ((await Preferences.getItem(Preferences.isDeviceIDFetch)) !== '1') return;
  const common = await commonObject(place);
  lastDelivery = lastDelivery.then(() => deliver({ common: { ...common, ename: type }, ...details }));
};

/** What a page load can tell about; the platform wants all of them each time. */
const NOTHING_TOLD = { item: {}, menu: {}, findGift: {}, search: {}, productDetail: {} };

export const reportPage = (place: Place, told: Partial<Record<keyof typeof NOTHING_TOLD, LooseRecord>>) =>
  report(CDP_EVENTS.PAGELOAD, place, { ...NOTHING_TOLD, ...told });
