/*
 * Shares one SearchModel among the parts of the search page: useSearch gives the model,
 * useSearchState a selected piece of its state.
 */
import { createModelContext, usePageModel, usePageState } from '../../modelContext';
import type { SearchModel } from './searchModel';
import type { SearchState } from './searchState';

const Search = createModelContext<SearchModel>();
export const SearchProvider = Search.Provider;
export const useSearch = () => usePageModel(Search);
export const useSearchState = <Value>(select: (state: SearchState) => Value) => usePageState(Search, select);
