/*
 * Joins the changes of several modules in one table by action type. The reducer looks up the type,
 * gets the fields that change and lays them over the state. Leaving a gift and a logout bypass the
 * table, since they build a whole state instead of a part.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { ActionTypes } from '../actionTypes';
import { abroadChanges } from './abroad';
import { actionsOf, type OnlyMembers } from './changes';
import { dateChanges, leavePlace } from './dates';
import { locationChanges } from './location';
import { personalisationChanges } from './personalisation';
import { productChanges } from './product';
import { relatedChanges } from './related';
import { requiredFieldChanges } from './requiredFields';
import { forgetAll, leaveGift } from './reset';
import { initialPdpState, type PdpState } from './state';
import { twinChanges } from './twins';

const changes = {
  ...locationChanges,
  ...productChanges,
  ...relatedChanges,
  ...dateChanges,
  ...twinChanges,
  ...abroadChanges,
  ...personalisationChanges,
  ...requiredFieldChanges,
};

/** Makes the action of any change, with the payload that the change takes. */
export const pdpChange = actionsOf<typeof changes>();

type AnyChange = (state: PdpState, payload: unknown) => Partial<PdpState>;
const table = changes satisfies OnlyMembers<typeof changes> as Record<string, AnyChange>;

export const pdpReducers = (
  state: PdpState = initialPdpState,
  { type, payload }: UnknownAction,
): PdpState => {
  if (type === ActionTypes.LEAVE_GIFT) return leaveGift(state);
  if (type === ActionTypes.RESET_PDP_DATA) return forgetAll(state);
  // `hasOwn` keeps names that objects inherit, such as `toString`, from passing as changes. An
  // unknown type gives back the same state object.
  const change = Object.hasOwn(table, type) ? table[type] : undefined;
  if (!change) return state;
  const changed = change(state, payload);
  // By whichever road another place comes into force, nothing of the last one is left.
  const isMoved = changed.pinCode !== undefined && changed.pinCode !== state.pinCode;
  // The order matters: the change's own fields go last, or clearing the old place could wipe the
  // new dates. Without a move `false` is spread, which adds nothing.
  return { ...state, ...(isMoved && leavePlace(state)), ...changed };
};
