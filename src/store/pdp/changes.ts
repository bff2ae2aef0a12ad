import type { PdpState } from './state';

/** What an action changes, by its type: gives the members of the slice that get another value. */
export type Changes = Record<string, (state: PdpState, ...payload: never) => Partial<PdpState>>;

type PayloadOf<Change> = Change extends (state: PdpState, ...payload: infer Payload) => unknown
  ? Payload
  : never;

/** Makes the actions of a table of changes; the payload is what the change itself takes. */
export const actionsOf =
  <Known extends Changes>() =>
  <Type extends keyof Known & string>(type: Type, ...[payload]: PayloadOf<Known[Type]>) => ({
    type,
    payload,
  });

/** Its members, also those that only one of several results has. */
type MemberOf<Changed> = Changed extends unknown ? keyof Changed : never;

/** Refuses a change that sets a member which the slice does not have. */
export type OnlyMembers<Known extends Changes> = {
  [Type in keyof Known]: Exclude<MemberOf<ReturnType<Known[Type]>>, keyof PdpState> extends never
    ? Known[Type]
    : never;
};
