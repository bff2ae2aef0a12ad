import { AppState } from 'react-native';
import { paymentEndings, payments } from '@/base/payments';
import { Preferences } from '@/config/preferences';
import { otherTabs } from '@/platform/otherTabs';
import { ActionTypes } from '@/store/actionTypes';
import { pdpChange } from '@/store/pdp/reducer';
import store from '@/store/store';
import { closePersonalPages } from './pagesOfShopper';

const { USER_ID } = Preferences;

/**
 * The tabs of a browser share the login. When another one has changed it, this tab would go on showing the last shopper,
 * and save their details for the next one: it loads anew as soon as somebody looks at it and no payment is under way.
 */
export const followOtherTabs = (): (() => void) => {
  /** Whom this tab has been showing since another one changed the login. */
  let shown: string | undefined;

  const check = async (): Promise<void> => {
    const userId = await Preferences.getItem(USER_ID);
    if (shown === undefined || AppState.currentState !== 'active' || payments.isUnderWay()) return;
    const isSame = userId === shown;
    shown = undefined;
    if (isSame) return;
    closePersonalPages();
    otherTabs.reload();
  };

  const returns = AppState.addEventListener('change', check);
  const endings = [
    () => returns.remove(),
    paymentEndings.add(check),
    otherTabs.onChange(USER_ID, (before) => {
      shown ??= Preferences.readable(USER_ID, before) ?? '';
      // What this tab stores from now on, the next shopper reads.
      store.dispatch(pdpChange(ActionTypes.FORGET_RECEIVERS));
      check();
    }),
  ];
  return () => {
    for (const end of endings) end();
  };
};
