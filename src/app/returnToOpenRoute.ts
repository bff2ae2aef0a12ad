import type { CommonNavigationAction, NavigationState, Router } from '@react-navigation/native';
import { PAGES_OF_THEIR_OWN } from '@/base/navigation';

type Navigate = Extract<CommonNavigationAction, { type: 'NAVIGATE' }>;

/** The navigator itself would put a second copy on top, and wipe the parameters of a route named without any. */
const asMeant = ({ payload, ...action }: Navigate) =>
  PAGES_OF_THEIR_OWN.includes(payload.name)
    ? { ...action, type: 'PUSH', payload }
    : { ...action, payload: { ...payload, pop: true, merge: payload.merge ?? payload.params === undefined } };

/** Navigating to a route that is open returns to it; lists and web pages open anew each time. */
export const returnToOpenRoute = <State extends NavigationState, Action extends { type: string }>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) =>
    original.getStateForAction(
      state,
      (action.type === 'NAVIGATE' ? asMeant(action as unknown as Navigate) : action) as Action,
      options,
    ),
});
