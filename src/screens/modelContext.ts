import { type Context, createContext, use } from 'react';
import { type StoreApi, useStore } from 'zustand';

type StateOf<Model> = Model extends { readonly store: StoreApi<infer State> } ? State : never;

export const createModelContext = <Model>() => createContext<Model | undefined>(undefined);

/** The model of the page that the component stands on. */
export const usePageModel = <Model>(context: Context<Model | undefined>): Model => {
  const model = use(context);
  if (!model) throw new Error('A view of a page stands outside its provider.');
  return model;
};

/** A field of that model's state for drawing with. */
export const usePageState = <Model extends { readonly store: StoreApi<object> }, Value>(
  context: Context<Model | undefined>,
  select: (state: StateOf<Model>) => Value,
): Value => useStore(usePageModel(context).store as unknown as StoreApi<StateOf<Model>>, select);
