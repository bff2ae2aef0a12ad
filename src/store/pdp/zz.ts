/*
 * Holds a table of handlers for partial page state against two types, one for its shape and one
 * for stray keys.
 */
import type { PdpState } from './state';
type Ch = Record<string, (state: PdpState, ...payload: never) => Partial<PdpState>>;
/**
 * A handler whose result has a key outside `PdpState` is mapped to `never`, which no function
 * satisfies.
 */
type Exact<T extends Ch> = {
  [K in keyof T]: Exclude<keyof ReturnType<T[K]>, keyof PdpState> extends never ? T[K] : never;
};
export const changes = {
  b: () => ({ showLocation: true }),
  a: (_, showLocation: boolean) => ({ showLocation, bogus: 1 }),
  c: (_, p?: { x: number }) => ({ pinCode: `${p?.x}` }),
  d: (state) => ({ pinCode: state.pinCode }),
  f: (state) => (state.pinCode ? { pinCode: state.pinCode } : { showLocation: true, dogus: 1 }),
  // Spreading undefined adds nothing, so a missing payload gives an empty change.
  e: (_, p: { pinCode: string } | undefined) => ({ ...p }),
} satisfies Ch;
const table: Record<string, unknown> = changes satisfies Exact<typeof changes>;
export const x = table;
