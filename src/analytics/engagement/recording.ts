import { readAppState } from '@/base/appState';
import { logError } from '@/base/errorLog';
import type { LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import { Preferences } from '@/config/preferences';
import { engagementSdk } from '@/platform/engagementSdk';
import { system } from '@/platform/system';
import { guarded } from '../guarded';
import type { EventProperties } from './eventProperties';

const isTold = (value: unknown): boolean =>
  value !== undefined &&
  value !== null &&
  value !== '' &&
  !Number.isNaN(value instanceof Date ? value.getTime() : value);

const filtered = (record: LooseRecord | undefined, isKept: (value: unknown) => boolean): LooseRecord =>
  Object.fromEntries(Object.entries(record ?? {}).filter(([, value]) => isKept(value)));

/** Leaves out what would reach the service as the name of a missing value. */
export const removeEmptyNullAndUndefinedFromObject = (record?: LooseRecord): LooseRecord =>
  filtered(record, isTold);

export const setData = (record?: LooseRecord): LooseRecord => filtered(record, (value) => value !== '');

/** The service's id of this installation. */
export const getEngagementId = (): Promise<string> =>
  new Promise((resolve, reject) =>
    engagementSdk.getCleverTapID((error, id) => (id ? resolve(id) : reject(error))),
  );

const placeOfUse = (): EventProperties => ({ browsing_city: runValues.browsingCity, platform: system });

/** What every event tells, whatever its caller says about the same things. */
const commonProperties = async (): Promise<EventProperties> => {
  const [ctid, loginFlag] = await Promise.all([
    getEngagementId().catch(() => undefined),
    Preferences.getItem(Preferences.IS_LOGIN),
  ]);
  return {
    ...placeOfUse(),
    ctid,
    login_status: loginFlag === 'true',
    analytics_sessionid: readAppState('appConfig', 'ctapSessionId'),
  };
};

const record = (name: string, properties: EventProperties): void =>
  engagementSdk.recordEvent(name, removeEmptyNullAndUndefinedFromObject(properties));

/** Records one event. A failure costs it the properties that are not known by then, and a second one the event. */
export const trackCustomEvent = async (name: string, properties?: EventProperties): Promise<void> => {
  let known: EventProperties = { ...properties };
  try {
    known = { ...known, ...(await commonProperties()) };
    record(name, known);
  } catch (error) {
    logError('trackCustomEvent', error);
    guarded('trackCustomEvent', record)(name, { ...known, ...placeOfUse() });
  }
};

/** An operation that records one event, with properties made from what a screen has in its hands. */
export const event = <Inputs extends unknown[]>(
  name: string,
  properties: (...inputs: Inputs) => EventProperties | undefined,
) => guarded(name, (...inputs: Inputs) => trackCustomEvent(name, properties(...inputs)));

/** For screens that put the properties together themselves. */
export const plainEvent = (name: string) => event(name, (properties?: EventProperties) => properties);

/** For screens that add some of their own, or replace some. */
export const eventWithExtra = <Subject>(
  name: string,
  properties: (subject: Subject, ...more: unknown[]) => EventProperties | undefined,
) =>
  event(name, (subject: Subject, extra?: EventProperties, ...more: unknown[]) => ({
    ...properties(subject, ...more),
    ...extra,
  }));
