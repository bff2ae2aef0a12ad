import { asRecord, type LooseRecord } from './records';

/**
 * The store stands above the helpers and trackers that want to know a little of it or note something in it. It
 * hands them this way to it when it is created.
 */
interface AppStateAccess {
  getState(): LooseRecord;
  dispatch(action: unknown): unknown;
}

let access: AppStateAccess = { getState: () => ({}), dispatch: () => undefined };

export const provideAppState = (given: AppStateAccess): void => {
  access = given;
};

/** One field of one slice, such as ("appConfig", "ctapSessionId"); nothing before the store exists. */
export const readAppState = (slice: string, field: string): unknown =>
  asRecord(access.getState()[slice])[field];

export const dispatchToStore = (action: unknown): unknown => access.dispatch(action);
