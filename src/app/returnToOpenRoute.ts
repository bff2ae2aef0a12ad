import type { CommonNavigationAction, NavigationState, Router } from '@react-navigation/native';
import { traitsOf } from './pages';

type Navigate = Extract<CommonNavigationAction, { type: 'NAVIGATE' }>;

/** The navigator itself would put a second copy on top, and wipe the parameters of a route named without any. */
const asMeant = ({ payload, ...action }: Navigate) => {
  const { name, params, merge = params === undefined } = payload;
  const page = traitsOf(name);
  if (page?.opensAnew) return { ...action, type: 'PUSH', payload };
  // Without `pop` only the page in front is returned to, after a double tap.
  return { ...action, payload: { ...payload, pop: !page?.ofOpener, merge } };
};

/** Navigating to a route that is open returns to it, but for those that belong to one opening or one opener. */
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
