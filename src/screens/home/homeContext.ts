/*
 * Ties the shared context helpers to the home model, for components that need its methods or a
 * selected value of its state.
 */
import { createModelContext, usePageModel, usePageState } from '../modelContext';
import type { HomeModel } from './homeModel';
import type { HomeState } from './homeState';

const Home = createModelContext<HomeModel>();
export const HomeProvider = Home.Provider;
export const useHome = () => usePageModel(Home);
export const useHomeState = <Value>(select: (state: HomeState) => Value) => usePageState(Home, select);
