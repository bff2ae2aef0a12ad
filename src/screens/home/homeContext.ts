import { createContext, use } from 'react';
import { useModelState } from '../screenModel';
import type { HomeModel } from './homeModel';
import type { HomeState } from './homeState';

const HomeContext = createContext<HomeModel | undefined>(undefined);

export const HomeProvider = HomeContext.Provider;

/** The home page that the component stands on: `useHome().leadTo.cart()`. */
export const useHome = (): HomeModel => {
  const home = use(HomeContext);
  if (!home) throw new Error('useHome() works only inside a HomeProvider.');
  return home;
};

/** A field of the home page's state for drawing with: `useHomeState(({ countdown }) => countdown)`. */
export const useHomeState = <Value>(select: (state: HomeState) => Value): Value =>
  useModelState(useHome(), select);
